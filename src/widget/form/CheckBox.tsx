import type { ReactNode } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageRoots } from '@/core/config';
import { ThumbRoom } from '../ThumbRoom';
import { TextStyles } from '../theme';
import { ZText } from '../ZText';

export interface CheckBoxProps {
  isChoice: boolean;
  canNotClicked?: boolean;
  onValueChange: (value: boolean) => void;
  /** Stands beside the box, and can be pressed too. */
  text?: string;
  /** What is chosen, for people who cannot see it, where no `text` says so. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn in place of the round box. */
  children?: ReactNode;
}

/** Shows what its owner passes: a choice that is refused never looks made. */
export function CheckBox(props: CheckBoxProps) {
  const { isChoice, canNotClicked, onValueChange, text, label = text ?? '选择' } = props;
  const uri = `${ImageRoots.MINE_ICON}${isChoice ? 'yesChoose' : 'noChoose'}.png`;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChoice}
      accessibilityLabel={label}
      disabled={canNotClicked}
      onPress={() => onValueChange(!isChoice)}
      style={[styles.row, props.style]}
    >
      <ThumbRoom />
      <View style={canNotClicked && styles.fixed}>
        {props.children ?? <Image source={{ uri }} style={styles.box} />}
      </View>
      {text ? <ZText style={styles.text}>{text}</ZText> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  box: { width: 20, height: 20 },
  fixed: { opacity: 0.5 },
  text: { ...TextStyles.body, flexShrink: 1 },
});
