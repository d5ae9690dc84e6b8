export const FORGOT_PASSWORD_TEXT = {
  ForgotYourPassword: 'Forgot your Password?',
  PleaseWait: 'Please wait...',
  Send: 'Send',
  NewPassword: 'New Password',
  ConfirmNewPassword: 'Confirm New Password',
  Login: 'Login',
  EnterVerificationCode: 'Enter verification code',
  EmailVerification: 'Email verification',
  CodeSentExplanation: 'We have sent code to your email:',
} as const;
