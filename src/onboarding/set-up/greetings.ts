import { GuideConstants } from '@/constants/guideConstants';

const { trainerVideos } = GuideConstants;

const FILES: Record<string, number> = {
  [trainerVideos.derud]: require('@/assets/videos/derud.mp4'),
  [trainerVideos.devuru]: require('@/assets/videos/devuru.mp4'),
  [trainerVideos.coria]: require('@/assets/videos/coria.mp4'),
  [trainerVideos.pell]: require('@/assets/videos/pell.mp4'),
  [trainerVideos.nevra]: require('@/assets/videos/nevra.mp4'),
  [trainerVideos.ilor]: require('@/assets/videos/ilor.mp4'),
};

/** The greeting of a trainer, or that of the lead trainer. */
export const greetingOf = (firstName?: string | null) =>
  FILES[trainerVideos[firstName?.toLowerCase() ?? ''] ?? trainerVideos.derud] as number;
