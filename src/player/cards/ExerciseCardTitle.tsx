import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { H2 } from '@/design/text';

type ExerciseCardTitleProps = { title?: string; style?: StyleProp<ViewStyle> };

export const ExerciseCardTitle = ({ title, style }: ExerciseCardTitleProps) => (
  <View style={[styles.title, style]}>
    <H2 text={title} textAlign="center" />
  </View>
);

const styles = StyleSheet.create({
  title: { width: '80%', alignSelf: 'center', marginTop: 10, marginBottom: 20 },
});
