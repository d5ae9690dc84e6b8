import type { ComponentProps } from 'react';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors } from '@/constants/texts';
import { Screen } from './Screen';

type UnloadedScreenProps = Omit<ComponentProps<typeof Screen>, 'children' | 'scroll'> & {
  /** What went wrong, if anything did. */
  failure?: unknown;
  reload?: () => void;
  errorMsg?: string;
};

/** A screen whose content is on its way, or did not come: then she can try again or, if she came from somewhere, go back. */
export function UnloadedScreen({
  failure,
  reload,
  errorMsg = Errors.GENERIC,
  ...screen
}: UnloadedScreenProps) {
  const { bar, navigation } = screen;
  const canGoBack = navigation.canGoBack();
  return (
    <Screen {...screen} bar={bar === undefined && !canGoBack ? null : bar}>
      <LoadingErrorPanel
        loading={!failure}
        errorMsg={errorMsg}
        onReload={reload}
        goBack={canGoBack ? navigation.goBack : undefined}
      />
    </Screen>
  );
}
