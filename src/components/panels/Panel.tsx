import type { ReactNode } from 'react';
import { View } from 'react-native';

export const Panel = ({ children }: { children?: ReactNode }) => <View>{children}</View>;
