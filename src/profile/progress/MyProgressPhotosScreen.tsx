import { useEffect } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { useNow } from '@/components/hooks/useNow';
import { OptionsNativeModal } from '@/components/photo/OptionsNativeModal';
import { EmptyList } from '@/components/small/EmptyList';
import { PROGRESS_PHOTOS_TEXT } from '@/constants/texts';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, H3, ZaravovadiText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { errorReports } from '@/platform/errorReports';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch } from '@/store/hooks';
import { getProgressItems } from '../api/progressItems';
import type { ProgressItem } from '../state/progress';
import { dayOf, weightOf } from './itemTexts';
import { ProgressPhotoCard } from './ProgressPhotoCard';
import { useProgressItems } from './useProgressItems';
import { useProgressPhotoSheet } from './useProgressPhotoSheet';

/** Her diary of photos, and the way to a new one. */
export function MyProgressPhotosScreen({ navigation }: ScreenProps<'MyProgressPhotos'>) {
  const dispatch = useAppDispatch();
  const items = useProgressItems();
  const { failure, reload } = useFetched(() => dispatch(getProgressItems()), useNow());
  const { openSheet, sheet } = useProgressPhotoSheet({
    moreButtons: [
      { title: PROGRESS_PHOTOS_TEXT.AddCollage, onPress: () => navigation.navigate('Collage') },
    ],
    onChosen: ({ image, filename, type }) =>
      navigation.navigate('LogProgress', { image, filename, type }),
  });

  useEffect(() => {
    errorReports.leaveBreadcrumb('Rendering progress photos', { count: items.length });
  }, [items]);

  const title = PROGRESS_PHOTOS_TEXT.MyPhotos;
  if (failure && items.length === 0) {
    return (
      <UnloadedScreen navigation={navigation} title={title} failure={failure} reload={reload} />
    );
  }

  const add = () => {
    errorReports.leaveBreadcrumb('Showing progress image picker', {});
    openSheet();
  };
  const edit = (id: number) => {
    const progressItem = items.find(({ metadata }) => metadata.id === id);
    if (progressItem) navigation.navigate('EditProgressPhoto', { progressItem });
  };
  const renderItem: ListRenderItem<ProgressItem> = ({ item }) => (
    <ProgressPhotoCard
      id={item.metadata.id}
      date={dayOf(item)}
      weight={weightOf(item)}
      contentImageURL={item.url}
      notes={item.metadata.notes}
      onEdit={edit}
    />
  );

  return (
    <Screen navigation={navigation} title={title} over={<OptionsNativeModal {...sheet} />}>
      <FlatList
        data={items}
        renderItem={renderItem}
        keyExtractor={({ key }) => String(key)}
        initialNumToRender={3}
        windowSize={5}
        ListHeaderComponent={<Introduction onAdd={add} />}
        ListEmptyComponent={
          <EmptyList icon={ICON_TYPE.TakePicture} text={PROGRESS_PHOTOS_TEXT.NoProgressPhotos} />
        }
      />
    </Screen>
  );
}

const Introduction = ({ onAdd }: { onAdd: () => void }) => (
  <View style={styles.introduction}>
    <View style={styles.title}>
      <ZaravovadiText
        text={PROGRESS_PHOTOS_TEXT.MyProgressPhotos}
        accessibilityRole="header"
        fontSize={FONT_SIZE.Mh3}
        uppercase
        style={Styles.flex}
      />
      <ButtonIconCircle
        aria-label="Add photo"
        icon={ICON_TYPE.ExpandIcon}
        iconSize={ICON_SIZE.R}
        iconColor={PrimaryColour.ActiveBlue}
        size={BUTTON_SIZE.Large}
        backgroundColor={PrimaryColour.White}
        onPress={onAdd}
        style={Styles.shadowBlackDark}
      />
    </View>
    <AppText text={PROGRESS_PHOTOS_TEXT.TrackYourPrgressCTA} color={GraysColour.OriginalGray} />
    <H3 text="Progress Photos" style={styles.subtitle} />
  </View>
);

const styles = StyleSheet.create({
  introduction: { gap: SPACING.Xxs, padding: SPACING.Xs },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  subtitle: { marginTop: SPACING.Xs },
});
