import { AlternativeImageType } from '@/components/images/alternativeImages';
import { GuideText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { useUserGuide } from '@/programs/state/useUserGuide';
import { useUserGuideIsFetching } from '@/programs/state/useUserGuideIsFetching';
import { PictureCard } from '../PictureCard';
import { useUpcoming } from './useUpcoming';

export function RestDayCard() {
  const userGuide = useUserGuide();
  const isFetching = useUserGuideIsFetching();
  const upcoming = useUpcoming();
  if (isFetching) return <LoadingSpinner />;
  return (
    <PictureCard
      image={userGuide?.guide.rest_day_image}
      alternative={AlternativeImageType.REST_DAY}
      title={GuideText.REST_DAY}
      subtitle={upcoming}
    />
  );
}
