import { useAppSelector } from '@/store/hooks';

/** The kind of workout whose colour the headers have taken; null for the usual one. */
export const useNavColorTheme = () => useAppSelector(({ general }) => general.navColorTheme);
