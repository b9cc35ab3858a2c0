import type { LayoutChangeEvent } from 'react-native';

import { ZText } from '../ZText';

interface HeaderTitleProps {
  children?: string;
  tintColor?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The name of a screen, in the letters of all other texts. */
export const HeaderTitle = ({ children, tintColor: color, onLayout }: HeaderTitleProps) => (
  <ZText role="heading" numberOfLines={1} onLayout={onLayout} style={{ fontSize: 18, color }}>
    {children}
  </ZText>
);
