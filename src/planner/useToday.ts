import { useNow } from '@/components/hooks/useNow';
import { dayText } from '@/helpers/dates';

/** Today as 2025-03-01. */
export const useToday = () => dayText(useNow());
