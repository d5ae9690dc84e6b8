import { StyleSheet, View } from 'react-native';
import { NavigationScreens } from '@/constants/routes';
import { DashboardText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { LETTER_SPACING } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { AchievementsSection } from './AchievementsSection';
import { ActivitySection } from './ActivitySection';
import { DashboardSeparator } from './DashboardSeparator';
import { ProgramChallengeSection } from './ProgramChallengeSection';

/** Her program and challenge, her badges, and the ways to her figures and photos. */
export const DashboardActivity = ({ navigation }: { navigation: Navigation }) => (
  <View style={styles.sections}>
    <ProgramChallengeSection navigation={navigation} />
    <DashboardSeparator />
    <Button
      label={DashboardText.VIEW_MY_STATS}
      size={BUTTON_SIZE.Large}
      letterSpacing={LETTER_SPACING.High}
      onPress={() => navigation.navigate(NavigationScreens.SHARE_STATS)}
    />
    <DashboardSeparator />
    <ActivitySection
      title={DashboardText.ACHIEVEMENTS}
      actionTitle={DashboardText.VIEW_ALL}
      actionCallback={() => navigation.navigate(NavigationScreens.ACHIEVEMENTS)}
    >
      <AchievementsSection navigation={navigation} />
    </ActivitySection>
    <DashboardSeparator />
    <Button
      label={DashboardText.PROGRESS_PHOTOS}
      size={BUTTON_SIZE.Large}
      letterSpacing={LETTER_SPACING.High}
      onPress={() => navigation.navigate(NavigationScreens.MY_PROGRESS_PHOTOS)}
    />
  </View>
);

const styles = StyleSheet.create({ sections: { gap: SPACING.S, paddingTop: SPACING.Xxs } });
