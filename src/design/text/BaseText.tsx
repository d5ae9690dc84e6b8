import type { ComponentPropsWithRef } from 'react';
import { Text } from 'react-native';

export type BaseTextProps = ComponentPropsWithRef<typeof Text>;

/** The text behind every other text of the app: the phone's font size setting does not scale it. */
export const BaseText = (props: BaseTextProps) => <Text {...props} allowFontScaling={false} />;
