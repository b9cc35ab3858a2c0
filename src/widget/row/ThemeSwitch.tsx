import { Switch, type SwitchProps } from 'react-native';

import { Colors } from '../theme';

interface ThemeSwitchProps extends Pick<SwitchProps, 'value' | 'onValueChange'> {
  label: string;
}

/** The platform's switch in the app's colours. */
export const ThemeSwitch = ({ label, ...props }: ThemeSwitchProps) => (
  <Switch
    {...props}
    accessibilityLabel={label}
    trackColor={{ false: Colors.disabled, true: Colors.brand }}
    thumbColor={Colors.surface}
    {...browserLook}
  />
);

/** In a browser the switch takes the colour of its knob from a property of its own when it is on. */
const browserLook: object = { activeThumbColor: Colors.surface };
