import { Pressable, StyleSheet, Switch, type SwitchProps } from 'react-native';
import { ThumbRoom } from '../ThumbRoom';
import { Colors } from '../theme';

interface ThemeSwitchProps extends Pick<SwitchProps, 'value' | 'onValueChange'> {
  label: string;
}

/** The platform's switch in the app's colours. A press close beside it flips it too. */
export const ThemeSwitch = ({ label, ...props }: ThemeSwitchProps) => (
  // In a browser a press on the switch would else go on to the row that holds it.
  <Pressable {...unseen}>
    <Pressable
      {...unseen}
      style={StyleSheet.absoluteFill}
      onPress={() => props.onValueChange?.(!props.value)}
    >
      <ThumbRoom />
    </Pressable>
    <Switch
      {...props}
      accessibilityLabel={label}
      trackColor={{ false: Colors.disabled, true: Colors.brand }}
      thumbColor={Colors.surface}
      {...browserLook}
    />
  </Pressable>
);

/** Keyboards and screen readers find the switch itself. */
const unseen = { accessible: false, tabIndex: -1 } as const;

/** In a browser the switch takes the colour of its knob from a property of its own when it is on. */
const browserLook: object = { activeThumbColor: Colors.surface };
