import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import type { ShareType } from '@/components/sharing/ShareType';
import { EmptyList } from '@/components/small/EmptyList';
import { APP_TITLE } from '@/constants/appTitle';
import { DashboardText, PersonalBestsText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, ZaravovadiText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import {
  getPersonalBests,
  type PersonalBestEntry,
  type PersonalBestEvent,
  refineRawPbItem,
} from '../api/personalBests';
import { PersonalBestForm } from './PersonalBestForm';
import { PersonalBestsItem } from './PersonalBestsItem';
import { PersonalBestsContext } from './usePersonalBests';

const SHARE_TITLE = `Personal bests on ${APP_TITLE}`;

/** The most that she has lifted in each exercise, to be changed and to be shown to others. */
export function PersonalBests({ navigation }: ScreenProps<'PersonalBests'>) {
  const { data, failure, reload } = useFetched(required(getPersonalBests));
  const [isModalOpen, togglePersonalBestModal] = useState(false);
  const [selectedPersonalBest, selectPersonalBest] = useState<PersonalBestEntry>();
  const [shareType, setShareType] = useState<ShareType | null>(null);
  const view = useRef<ViewCaptureHandle>(null);
  const title = DashboardText.PERSONAL_BESTS;
  // It is asked for anew after a change, so what is still here is no longer right.
  if (!data || failure) {
    return (
      <UnloadedScreen
        navigation={navigation}
        title={title}
        hideBackText
        failure={failure}
        reload={reload}
      />
    );
  }

  const openForm = (entry?: PersonalBestEntry) => {
    selectPersonalBest(entry);
    togglePersonalBestModal(true);
  };
  const closeForm = () => {
    togglePersonalBestModal(false);
    selectPersonalBest(undefined);
  };
  const form = { isModalOpen, togglePersonalBestModal, selectedPersonalBest, selectPersonalBest };

  return (
    <Screen
      navigation={navigation}
      title={title}
      hideBackText
      scroll
      background={PrimaryColour.IceBlue}
      over={
        isModalOpen && (
          <PersonalBestsContext value={form}>
            <PersonalBestForm onClosePressed={closeForm} onFormSubmit={reload} />
          </PersonalBestsContext>
        )
      }
    >
      <ViewCapture ref={view} style={styles.page}>
        {shareType ? (
          <ZaravovadiText text={title} uppercase textAlign="center" style={styles.title} />
        ) : (
          <View style={styles.introduction}>
            <AppText
              text={PersonalBestsText.HEADER_CTA}
              color={GraysColour.OriginalGray}
              style={Styles.flex}
            />
            <ButtonIconCircle
              aria-label="Add personal best"
              icon={ICON_TYPE.ExpandIcon}
              iconSize={ICON_SIZE.R}
              size={BUTTON_SIZE.Large}
              backgroundColor={PrimaryColour.FireOrange}
              onPress={() => openForm()}
            />
          </View>
        )}
        {data.length === 0 && (
          <EmptyList icon={ICON_TYPE.Trophy} text={PersonalBestsText.START_TRACKING_YOUR_PB} />
        )}
        <View style={styles.list}>
          {[...data].sort(byName).map((event, place) => (
            <PersonalBestsItem
              // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may be there twice.
              key={`${place} ${event.metadata.exercise_id}`}
              item={refineRawPbItem(event)}
              onPress={openForm}
            />
          ))}
        </View>
        <ShareButtons
          creatingShareImage={shareType}
          setCreatingShareImage={setShareType}
          viewShotRef={view}
          shareTitle={SHARE_TITLE}
          shareSubject={SHARE_TITLE}
        />
      </ViewCapture>
    </Screen>
  );
}

/** By character codes: capitals come before small letters. */
function byName({ metadata: one }: PersonalBestEvent, { metadata: other }: PersonalBestEvent) {
  if (one.exercise_name === other.exercise_name) return 0;
  return one.exercise_name < other.exercise_name ? -1 : 1;
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: SPACING.Xs,
    padding: SPACING.Xs,
    backgroundColor: PrimaryColour.IceBlue,
  },
  introduction: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  title: { paddingVertical: SPACING.Xs },
  list: { flexGrow: 1, gap: SPACING.Xxxs },
});
