import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';

import { ThemeStyle } from '../theme';
import { useFollowed } from '../useFollowed';

interface NativeCheckBoxProps extends Omit<PressableProps, 'onPress' | 'children'> {
  isChoice?: boolean;
  onValueChange: (value: boolean) => void;
}

/** A plain square box, drawn alike on every platform. */
export function NativeCheckBox({ isChoice = false, onValueChange, ...props }: NativeCheckBoxProps) {
  const [isChosen, setIsChosen] = useFollowed(isChoice);
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      accessibilityLabel="选择"
      {...props}
      onPress={() => {
        setIsChosen(!isChosen);
        onValueChange(!isChosen);
      }}
    >
      <View style={[styles.box, isChosen && styles.chosen]}>
        {isChosen ? <View style={styles.tick} /> : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    margin: 4,
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 3,
    borderColor: '#999',
  },
  chosen: { borderColor: ThemeStyle.backgroundTheme, backgroundColor: ThemeStyle.backgroundTheme },
  tick: {
    width: 6,
    height: 11,
    borderColor: 'white',
    borderRightWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
});
