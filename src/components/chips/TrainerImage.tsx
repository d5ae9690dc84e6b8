import type { StyleProp, ViewStyle } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import type { TrainerName } from '@/helpers/trainers';
import { feUnitTypeFormat } from '@/helpers/units';

type TrainerImageProps = {
  trainer: TrainerName & { image_profile?: string | null };
  onPress?: () => void;
  trainerTestID?: string;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
};

/** A trainer's portrait over her name. */
export const TrainerImage = ({
  trainer,
  onPress,
  trainerTestID,
  style,
  imageStyle,
}: TrainerImageProps) => (
  <Touchable
    testID={trainerTestID}
    activeOpacity={1}
    onPress={() => onPress?.()}
    style={[{ alignItems: 'center' }, style]}
  >
    <AdvancedImage
      url={trainer.image_profile}
      width={80}
      height={80}
      style={[Styles.trainerAvatar, imageStyle]}
    />
    {[trainer.first_name, trainer.last_name].map((name) => (
      <AppText
        key={name}
        text={feUnitTypeFormat(name)}
        fontSize={FONT_SIZE.S}
        weight={WEIGHT.SemiBold}
      />
    ))}
  </Touchable>
);
