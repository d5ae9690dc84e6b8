/** A page knows no model, and it always runs the version that the server has. */
export const deviceInfo = { model: 'Browser', kind: 'Browser', appVersion: 'web' };
