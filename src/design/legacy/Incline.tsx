import { View } from 'react-native';
import { AppStrings } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Row } from './layout';
import { SemiBNavyRText, Text } from './texts';

/** How steep the treadmill stands, in percent. */
export const Incline = ({ incline }: { incline: number }) => (
  <View>
    <SemiBNavyRText style={Styles.mb5}>{AppStrings.workouts.INCLINE}</SemiBNavyRText>
    <Row style={{ gap: 5 }}>
      <SvgIcons type={ICON_TYPE.Performance} width={20} height={20} />
      <Text style={[Styles.textNavy, Styles.semiBold, Styles.textBase]}>{incline}%</Text>
    </Row>
  </View>
);
