import { pallette } from './pallette';

/** The palette, with the colours of single components set over it. */
export const colour = {
  ...pallette,
  buttonActiveOpacity: 0.8,
  disabledText: pallette.textLight,
  radioText: pallette.text,
  radioTextActive: pallette.text,
  inputBackground: 'rgba(0, 0, 192, 0.05)',
  label: pallette.textLightest,
  listBackground: 'white',
  listBackgroundAlt: '#f9f9fa',
  dividerAlt: pallette.secondary,
} as const;
