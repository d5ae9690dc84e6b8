/*
 * Gathers the identity service's settings in one constant object, from which the sign-in and
 * sign-out addresses are built. A domain set without a scheme gets https in front; one with http
 * or https stays unchanged. Both redirects lead to the same return address.
 */
import { settings } from '@/constants/settings';
import { returnAddress } from '@/platform/hostedPage';

const { OAUTH_DOMAIN, AMAZON_REGION } = settings;

/** How this build reaches the identity service. */
export const authConfig = {
  Auth: {
    identityPoolId: settings.INDENTITY_POOL_ID,
    region: AMAZON_REGION,
    identityPoolRegion: AMAZON_REGION,
    userPoolId: settings.USER_POOL_ID,
    userPoolWebClientId: settings.USER_POOL_WEB_CLIENT_ID,
    mandatorySignIn: false,
    signUpVerificationMethod: 'code',
    authenticationFlowType: 'USER_PASSWORD_AUTH',
    oauth: {
      domain: /^https?:\/\//.test(OAUTH_DOMAIN) ? OAUTH_DOMAIN : `https://${OAUTH_DOMAIN}`,
      scope: ['email', 'openid', 'profile'],
      redirectSignIn: returnAddress,
      redirectSignOut: returnAddress,
      responseType: 'code',
    },
  },
} as const;
