import { useState } from 'react';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { AppStrings, ButtonText, UserProfileText } from '@/constants/texts';
import { hasHealthKit } from '@/helpers/canUseHealthKit';
import type { NutritionDietType } from '@/helpers/nutritionRecords';
import { useNutritionSettings } from '@/nutrition/useNutritionSettings';
import { alert } from '@/platform/alert';
import { openExternal } from '@/platform/openExternal';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { useProfileData } from '@/services/profile/useProfileData';
import { useRemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { changeProfile } from '../changeProfile';
import { changeNutritionSettings } from '../diet/changeNutritionSettings';
import { clearOutdatedPlan } from '../diet/clearOutdatedPlan';
import { tellMessagingOfDiet } from '../diet/tellMessagingOfDiet';
import { ProfileSettingsGroup } from './ProfileSettingsGroup';
import { pickDietType, pickStartDay, pickUnits, startDayName, unitsName } from './settingPickers';

const texts = AppStrings.profileSettings;
const { DIET_TYPE, PREV_DIET_TYPE } = analyticsProps;

/** The ways to her settings. Some are changed in place. */
export function ProfileMenu({ navigation }: { navigation: Navigation }) {
  const dispatch = useAppDispatch();
  const { default_metric_unit, week_start_day } = useProfileData();
  const { dietType, availableDietTypes, getNutritionSettings } = useNutritionSettings();
  useEachVisit(getNutritionSettings);
  const { supportUrl, privacyUrl, termsUrl, contactFormUrl } = useRemoteAppSettings() ?? {};
  /** The titles of the rows whose change is on its way. */
  const [changing, setChanging] = useState<readonly string[]>([]);

  const follow = async (title: string, change: Promise<unknown>) => {
    setChanging((titles) => [...titles, title]);
    await change;
    setChanging((titles) => titles.filter((other) => other !== title));
  };
  const changeDiet = async (chosen: NutritionDietType) => {
    if (!(await dispatch(changeNutritionSettings({ dietType: chosen })))) return;
    tellMessagingOfDiet(chosen);
    if (!(await dispatch(clearOutdatedPlan()))) return;
    Analytics.track(analyticsEvent.PROFILE_DIET_TYPE_CHANGED, {
      [PREV_DIET_TYPE]: dietType?.type,
      [DIET_TYPE]: chosen.type,
    });
    Analytics.set({ [DIET_TYPE]: chosen.type });
  };
  const confirmDiet = (chosen: NutritionDietType) =>
    alert(texts.TITLE_CHANGE_DIET, texts.CHANGE_DIET_TEXT, [
      { text: ButtonText.NO, style: 'cancel' },
      { text: ButtonText.YES, onPress: () => follow(texts.TITLE_DIET_TYPE, changeDiet(chosen)) },
    ]);

  const webPage = (title: string, event: string, address?: string) => ({
    title,
    onPress: () => {
      Analytics.track(event);
      if (address) openExternal(address);
    },
  });

  return (
    <>
      <ProfileSettingsGroup
        groupTitle={UserProfileText.MY_PROFILE}
        changing={changing}
        groupItems={[
          {
            title: texts.TITLE_CALORIE_CALCULATOR,
            onPress: () => navigation.navigate('CalorieInformation', { fromProfile: true }),
          },
          dietType?.id
            ? {
                title: texts.TITLE_DIET_TYPE,
                activeOptionTitle: dietType.type,
                onPress: () => pickDietType(availableDietTypes, dietType, confirmDiet),
              }
            : undefined,
          {
            title: texts.TITLE_SAVED_WORKOUTS,
            onPress: () => {
              Analytics.track(analyticsEvent.SAVED_WORKOUTS_OPENED);
              navigation.navigate('SavedWorkouts');
            },
          },
        ]}
      />
      <ProfileSettingsGroup
        groupTitle={UserProfileText.SETTINGS}
        changing={changing}
        groupItems={[
          hasHealthKit
            ? {
                title: texts.TITLE_APPLE_HEALTH,
                onPress: () => navigation.navigate('HealthKitSettings'),
              }
            : undefined,
          {
            title: texts.TITLE_NOTIFICATIONS,
            onPress: () => navigation.navigate('NotificationSettings'),
          },
          {
            title: texts.TITLE_UNIT_TYPE,
            activeOptionTitle: unitsName(default_metric_unit),
            onPress: () =>
              pickUnits(default_metric_unit, (system) =>
                follow(
                  texts.TITLE_UNIT_TYPE,
                  dispatch(changeProfile({ default_metric_unit: system })),
                ),
              ),
          },
          {
            title: texts.TITLE_PLANNER,
            activeOptionTitle: startDayName(week_start_day),
            onPress: () =>
              pickStartDay(week_start_day, (day) =>
                follow(texts.TITLE_PLANNER, dispatch(changeProfile({ week_start_day: day }))),
              ),
          },
        ]}
      />
      <ProfileSettingsGroup
        groupTitle={UserProfileText.GENERAL}
        groupItems={[
          webPage(texts.TITLE_SUPPORT, analyticsEvent.SUPPORT_OPTION_CLICKED, supportUrl),
          {
            title: UserProfileText.GDPR_REQUEST,
            onPress: () => {
              Analytics.track(analyticsEvent.DATA_REQUEST_CLICKED);
              navigation.navigate('FullscreenWebView', {
                url: contactFormUrl,
                title: UserProfileText.GDPR_REQUEST,
              });
            },
          },
          webPage(texts.TITLE_PRIVACY, analyticsEvent.PRIVACY_OPTION_CLICKED, privacyUrl),
          webPage(texts.TITLE_TERMS, analyticsEvent.TERMS_OPTION_CLICKED, termsUrl),
        ]}
      />
    </>
  );
}
