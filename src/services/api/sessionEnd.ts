import { tokenStore } from './tokenStore';
import { SESSION_TOKEN_KEYS, USERNAME } from './tokens';

const nobodyHears = () => {};
let listener = nobodyHears;

/** Hears once when the server ends the session that runs now; without a listener nobody does. */
export function onSessionEnd(hear = nobodyHears) {
  listener = hear;
}

/** The server takes none of the member's credentials any more, so they go. */
export function endRefusedSession() {
  tokenStore.removeItems([...SESSION_TOKEN_KEYS, USERNAME]).catch(() => {});
  const tell = listener;
  listener = nobodyHears;
  tell();
}
