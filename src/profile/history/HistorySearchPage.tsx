import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchThinIcon } from '@/components/icons';
import { RaisedTextInput } from '@/components/older/inputs';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { NavBar } from '@/shell/header/NavBar';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { SearchFilterCard } from './SearchFilterCard';

type HistorySearchPageProps = {
  navigation: Navigation;
  title: string;
  placeholder: string;
  filterTitle: string;
  children: ReactNode;
};

/** How a search of what she has done will look, with a few samples. */
export const HistorySearchPage = ({
  navigation,
  title,
  placeholder,
  filterTitle,
  children,
}: HistorySearchPageProps) => (
  <Screen
    navigation={navigation}
    bar={<NavBar navigation={navigation} navTitle={title} canGoBack />}
    scroll
    style={styles.page}
  >
    <RaisedTextInput placeholder={placeholder} icon={<SearchThinIcon />} searchFilter />
    <SearchFilterCard filterTitle={filterTitle} />
    {children}
  </Screen>
);

export const Samples = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.samples}>
    <H3 text={title} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: SPACING.M, padding: SPACING.S },
  samples: { gap: SPACING.Xxs },
});
