export const ProfileSettingsText = {
  PUSH_LABEL: 'Push',
  FORUM_SECTION_TITLE: 'Forum',
  FORUM_SECTION_DESCRIPTION:
    "Receive updates from your community to ensure you don't miss out on what's happening.",
} as const;
