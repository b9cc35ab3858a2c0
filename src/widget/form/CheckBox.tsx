import { type Ref, useImperativeHandle } from 'react';
import { Image, type ImageStyle, Pressable, type StyleProp, StyleSheet } from 'react-native';

import { ImageRoots } from '@/core/config';
import { useFollowed } from '../useFollowed';

export interface CheckBoxHandle {
  /** Changes the box without telling `onValueChange`. */
  setIsChoice(value: boolean): void;
}

interface CheckBoxProps {
  isChoice?: boolean;
  canNotClicked?: boolean;
  onValueChange: (value: boolean) => void;
  label?: string;
  style?: StyleProp<ImageStyle>;
  ref?: Ref<CheckBoxHandle>;
}

/** Follows a press at once, and its owner whenever that passes another `isChoice`. */
export function CheckBox({
  isChoice = false,
  canNotClicked = false,
  onValueChange,
  label = '选择',
  style,
  ref,
}: CheckBoxProps) {
  const [isChosen, setIsChoice] = useFollowed(isChoice);
  useImperativeHandle(ref, () => ({ setIsChoice }));

  const clickChoose = () => {
    setIsChoice(!isChosen);
    onValueChange(!isChosen);
  };

  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={label}
      disabled={canNotClicked}
      onPress={clickChoose}
      style={styles.thumb}
    >
      <Image
        source={{ uri: `${ImageRoots.MINE_ICON}${isChosen ? 'yesChoose' : 'noChoose'}.png` }}
        style={[styles.box, style]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: 20, height: 20 },
  // Room for a thumb, without taking any from what stands beside it.
  thumb: { padding: 12, margin: -12 },
});
