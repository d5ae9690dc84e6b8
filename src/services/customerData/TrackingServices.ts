/*
 * Creates the one MparticleService instance that all importers share.
 */
import { MparticleService } from './MparticleService';

export const TrackingServices = { Mparticle: new MparticleService() };
