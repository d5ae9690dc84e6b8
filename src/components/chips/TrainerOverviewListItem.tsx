import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ChevronRightIcon } from '@/components/icons';
import { getFormattedImageUrl } from '@/components/images/getFormattedImageUrl';
import { NewLabel } from '@/components/small/NewLabel';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { GraysColour } from '@/design/theme';
import { feUnitTypeFormat } from '@/helpers/units';
import { AppText, Size } from '../older/text';
import { FallbackImage } from './FallbackImage';

type TrainerOverviewListItemProps = {
  title: string;
  subTitle?: string;
  subTitleSuffix?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  uri: { uri?: string | null };
  isNew?: boolean;
  /** It is the present choice, which cannot be chosen again. */
  selected?: boolean;
  /** Says so behind the title. */
  selectedSuffix?: string;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A trainer to choose from a list. */
export const TrainerOverviewListItem = ({
  title,
  subTitle,
  subTitleSuffix,
  subtitleStyle,
  uri,
  isNew,
  selected,
  selectedSuffix,
  onPress,
  testID,
  style,
}: TrainerOverviewListItemProps) => (
  <Touchable
    testID={testID}
    activeOpacity={0.7}
    disabled={selected}
    onPress={() => onPress?.()}
    style={[styles.row, selected && Styles.inactive, style]}
  >
    <FallbackImage
      uri={getFormattedImageUrl({ url: uri.uri, width: 66, height: 66 })}
      style={Styles.avatarSquareRoundMedium}
    />
    <View style={Styles.flex}>
      <View style={styles.title}>
        <AppText text={title} semiBold size={Size.S} style={Styles.flex} />
        {selected && <AppText text={selectedSuffix} semiBold size={Size.XS} />}
      </View>
      {subTitle && (
        <AppText style={subtitleStyle}>
          {subTitle}
          {subTitleSuffix && (
            <AppText
              text={` | ${feUnitTypeFormat(subTitleSuffix)}`}
              semiBold
              size={Size.S}
              style={Styles.textGreyLight}
            />
          )}
        </AppText>
      )}
    </View>
    {isNew && <NewLabel style={{ alignSelf: 'center' }} />}
    <ChevronRightIcon height={12} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
