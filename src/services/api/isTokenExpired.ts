// Every platform has it, but the types for phones leave it out.
declare function atob(base64: string): string;

/** Whether a JWT is past its end. One that cannot be read counts as expired. */
export function isTokenExpired(token: string, now = Date.now()) {
  const claims = token.split('.')[1] ?? '';
  try {
    const { exp } = JSON.parse(atob(claims.replaceAll('-', '+').replaceAll('_', '/')));
    return !(now / 1000 < exp);
  } catch {
    return true;
  }
}
