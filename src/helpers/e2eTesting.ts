/*
 * Compares the configured environment with `Environment.E2E` anew on each call.
 */
import { Environment } from '@/constants/enums';
import { settings } from '@/constants/settings';

export const e2eTesting = () => settings.CONFIG_ENV === Environment.E2E;
