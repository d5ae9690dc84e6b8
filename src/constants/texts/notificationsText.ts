export const NOTIFICATIONS_TEXT = {
  NO_NOTIFICATIONS: 'No notifications',
  MARK_ALL_AS_READ: 'MARK ALL AS READ',
  TURN_ON_NOTIFICATION: 'Turn on notifications',
  NOTIFICATIONS_DESCRIPTION:
    'Get daily reminders for workouts, updates, new challenges, and inspiration from our trainers',
} as const;
