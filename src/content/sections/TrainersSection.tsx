import { StyleSheet, View } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { PictureShade } from '@/components/small/PictureShade';
import { DeviceWidth } from '@/constants/appConstants';
import { H3, H4 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { present } from '@/helpers/lists';
import { useTrainers } from '@/programs/state/useTrainers';
import { setupClickAction } from '../actions/setupClickAction';
import { Strip } from '../items/Strip';
import type { ContentSection } from '../types';
import type { SectionFrame } from './SectionWrapper';
import { TitledSection } from './TitledSection';

type TrainersSectionProps = { section: ContentSection; frame: SectionFrame };

const { White } = PrimaryColour;

/** Large pictures of trainers, side by side. */
export function TrainersSection({ section, frame }: TrainersSectionProps) {
  const known = useTrainers();
  const trainers = present(section.trainers).filter(({ isEnabled }) => isEnabled);
  if (trainers.length === 0) return null;
  return (
    <TitledSection section={section} frame={frame}>
      <Strip
        items={trainers}
        style={styles.strip}
        renderItem={({ imageUrl, title, subtitle, clickAction }, index) => (
          <CardTouchable
            activeOpacity={0.9}
            onPress={setupClickAction(clickAction, frame.navigation, known)}
          >
            <AdvancedBackgroundImage
              url={imageUrl}
              width={DeviceWidth - 32}
              height={1.25 * DeviceWidth}
              contentPosition="top"
              forcedLoad
              style={[
                styles.picture,
                index === 0 && styles.first,
                index > 0 && index === trainers.length - 1 && styles.last,
              ]}
            >
              <View style={styles.texts}>
                <PictureShade text="behind" />
                <H3 text={title ?? ''} color={White} textAlign="center" />
                <H4 text={subtitle ?? ''} color={White} textAlign="center" />
              </View>
            </AdvancedBackgroundImage>
          </CardTouchable>
        )}
      />
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  strip: { paddingRight: SPACING.S },
  picture: { justifyContent: 'flex-end', overflow: 'hidden' },
  first: { borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  last: { borderTopRightRadius: 12, borderBottomRightRadius: 12 },
  texts: { padding: SPACING.S, paddingTop: SPACING.Xl },
});
