import { StyleSheet } from 'react-native';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors } from '@/constants/texts';
import { PrimaryColour } from '@/design/theme';

type UnloadedBadgesProps = { failure?: unknown; reload: () => void; goBack: () => void };

/** Stands on the dark ground until the badges come. */
export const UnloadedBadges = ({ failure, reload, goBack }: UnloadedBadgesProps) => (
  <LoadingErrorPanel
    loading={!failure}
    errorMsg={Errors.GENERIC}
    onReload={reload}
    goBack={goBack}
    textStyle={styles.text}
    iconColor={PrimaryColour.White}
  />
);

const styles = StyleSheet.create({ text: { color: PrimaryColour.White, paddingHorizontal: 20 } });
