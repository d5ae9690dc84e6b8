/** The faces are built into the phone apps (app.config.ts), so there is nothing to load. */
export function loadFonts() {}
