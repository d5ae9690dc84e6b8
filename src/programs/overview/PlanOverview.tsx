import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMissing } from '@/components/hooks/useMissing';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { GuideText } from '@/constants/texts';
import { GraysColour, SPACING } from '@/design/theme';
import { getTrainerDisplayName, withNames } from '@/helpers/trainers';
import { formatUserGuideData } from '@/helpers/userGuides';
import { Analytics } from '@/services/analytics/Analytics';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch } from '@/store/hooks';
import { findUserGuide } from '../api/userGuide';
import { GuideUpgradeCta } from '../cards/GuideUpgradeCta';
import { useUserGuide } from '../state/useUserGuide';
import type { UserGuide } from '../types';
import { AddWeeks } from './AddWeeks';
import { PlanActions } from './PlanActions';
import { PlanWeek } from './PlanWeek';
import { TitleWithDescription } from './TitleWithDescription';

/** The member's program as it is planned for her. */
export function PlanOverview({ navigation }: ScreenProps<'PlanOverview'>) {
  const dispatch = useAppDispatch();
  const userGuide = useUserGuide();
  const isUnknown = userGuide === undefined;
  const { failure, reload } = useMissing(isUnknown, () => dispatch(findUserGuide()));

  if (userGuide) return <Plan navigation={navigation} userGuide={userGuide} />;
  return isUnknown ? (
    <UnloadedScreen navigation={navigation} failure={failure} reload={reload} />
  ) : (
    <UnloadedScreen
      navigation={navigation}
      failure="none"
      errorMsg={GuideText.EMPTY_GUIDE_SETUP_TEXT}
    />
  );
}

function Plan({ navigation, userGuide }: { navigation: Navigation; userGuide: UserGuide }) {
  const { guide, difficulty, ppn_trimester, user_workouts } = userGuide;
  const [hasActions, setActions] = useState(false);
  useEffect(() => Analytics.track('Guide Plan Screen Active'), []);
  useOnDidFocus(navigation, 'dark-content', () => Analytics.track('Plan Overview Active'));

  const openActions = () => {
    Analytics.track('Guide Plan Sub Menu Opened');
    setActions(true);
  };

  return (
    <Screen
      navigation={navigation}
      testID="planOverviewScreen"
      bar={null}
      underBar
      over={
        hasActions && (
          <PlanActions
            navigation={navigation}
            userGuide={userGuide}
            onClose={() => setActions(false)}
          />
        )
      }
    >
      <ParallaxOverviewList
        flatlistID="planOverviewFlatList"
        workout={guide}
        listData={formatUserGuideData(user_workouts)}
        keyExtractor={({ id }) => String(id)}
        renderFlatlistItem={({ item }) => (
          <PlanWeek navigation={navigation} name={item.name} planned={item.children} />
        )}
        renderListHeaderComponent={() => (
          <View style={styles.head}>
            <TitleWithDescription
              title={guide.name}
              subtitle={withNames(getTrainerDisplayName(guide.trainer))}
              difficulty={difficulty}
              trimester={ppn_trimester}
              description={guide.description}
            />
            <GuideUpgradeCta navigation={navigation} />
          </View>
        )}
        renderFooterComponent={() => <AddWeeks />}
        initialNumToRender={2}
        isPlannedWorkout
        canShowMoreAction
        onMoreAction={openActions}
        hideCalendarIcon
        displayFavouriteIcon
        goBack={() => navigation.pop()}
        circleBack
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: {
    gap: SPACING.M,
    marginBottom: SPACING.S,
    padding: SPACING.Xs,
    paddingTop: SPACING.M,
    borderBottomWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
});
