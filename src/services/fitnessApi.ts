/*
 * Creates the one client for the fitness API, shared by all importers.
 */
import { settings } from '@/constants/settings';
import { ApiClient } from './ApiClient';

export const fitnessApi = new ApiClient(settings.FITNESS_API_URL);
