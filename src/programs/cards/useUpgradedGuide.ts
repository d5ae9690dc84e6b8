import { useAppSelector } from '@/store/hooks';
import { canUpgradeGuide } from '../rules/upgrade';
import { useGuides } from '../state/useGuides';
import { useUserGuide } from '../state/useUserGuide';

/** The program that takes the place of the member's own, with all that the program list tells of it. */
export function useUpgradedGuide() {
  const userGuide = useUserGuide();
  const contentData = useAppSelector(({ general }) => general.contentData);
  const { upgradedGuide } = canUpgradeGuide(userGuide, contentData);
  const guides = useGuides();
  const listed = guides.find(({ id }) => id === upgradedGuide?.id);
  const offered = upgradedGuide && { ...upgradedGuide, ...listed };
  // Without the list there is nothing to show of it but what editors may have written.
  return guides.length > 0 && offered?.name ? offered : null;
}
