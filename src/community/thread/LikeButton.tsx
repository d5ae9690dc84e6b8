/*
 * Makes the like count a button that screen readers announce with its total, as `Like 3`, and its
 * selected state.
 */
import { Touchable } from '@/design/Touchable';
import { LikeWithCount } from '../rows/counters';

type LikeButtonProps = { liked: boolean; totalLikes: number; onPress: () => void };

export const LikeButton = ({ liked, totalLikes, onPress }: LikeButtonProps) => (
  <Touchable aria-label={`Like ${totalLikes}`} aria-selected={liked} hitSlop={12} onPress={onPress}>
    <LikeWithCount liked={liked} totalLikes={totalLikes} />
  </Touchable>
);
