/*
 * Holds the header of a thing's page and the buttons that go with it. `HubHeader` puts the icon
 * and name on the left and a bordered box on the right, where the caller's children stand before a
 * dividing line and the close button. The guard switch draws its state from a hook, while the
 * function button remembers by itself whether it was pressed.
 */
import { type ReactNode, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageButton } from '../ImageButton';
import { edges } from '../page/edges';
import { ExploreImages } from '../picture/ExploreImages';
import { explorePicture } from '../picture/servedPictures';
import { Colors, TextStyles } from '../theme';
import { useSingleTap } from '../useSingleTap';
import { ZText } from '../ZText';
import { useGuardSwitch } from './useGuardSwitch';

/**
 * The header pads itself by `edges.top`, which leaves 64 for its content. `SlidingBar.tsx` places
 * its upper bar by this height too.
 */
export const headerHeight = edges.top + 64;

interface HubHeaderProps {
  icon?: string;
  name: string;
  onOpen?: () => void;
  /** Stands beside the close button. */
  children: ReactNode;
}

/**
 * Without `onOpen` the name is announced as a heading and a press on it does nothing.
 */
export const HubHeader = ({ icon, name, onOpen, children }: HubHeaderProps) => (
  <View style={styles.header}>
    <Pressable role={onOpen ? 'button' : 'heading'} style={styles.thing} onPress={() => onOpen?.()}>
      {icon ? <Image source={{ uri: icon }} accessible={false} style={styles.icon} /> : null}
      <ZText style={styles.name} numberOfLines={1}>
        {name}
      </ZText>
    </Pressable>
    <View style={styles.box}>
      {children}
      <View style={styles.split} />
      <ImageButton
        source={explorePicture('goBack.png')}
        label="关闭"
        style={styles.control}
        onPress={() => NavigationService.tapBack(NavigationService.goBack)}
      />
    </View>
  </View>
);

export const MoreButton = ({ onPress }: { onPress: () => void }) => (
  <ImageButton
    source={explorePicture('threePoint.png')}
    label="更多"
    style={styles.control}
    onPress={onPress}
  />
);

/** A dot marks it until it has been pressed. */
export function FunctionButton({ onPress }: { onPress: () => void }) {
  // Kept in this component alone, so the dot is back whenever the button is mounted anew.
  const [wasPressed, setWasPressed] = useState(false);
  return (
    <View>
      <ImageButton
        source={explorePicture('function.png')}
        label="功能"
        style={styles.round}
        onPress={() => {
          onPress();
          setWasPressed(true);
        }}
      />
      {wasPressed ? null : <View style={styles.dot} />}
    </View>
  );
}

/**
 * The picture shows the present state, but the label names what a tap will do: while protection is
 * on, it offers to switch it off.
 */
export function GuardSwitch({ plate }: { plate: string }) {
  const { isProtecting, changeProtectStatus } = useGuardSwitch(plate);
  const tap = useSingleTap();
  return (
    <ImageButton
      source={isProtecting ? ExploreImages.protectIconV2 : ExploreImages.protectIconGrey}
      label={isProtecting ? '关闭守护' : '开启守护'}
      style={[styles.control, styles.shield, !isProtecting && styles.off]}
      onPress={() => tap(changeProtectStatus)}
    />
  );
}

/**
 * `control` and `shield` take up the same room, margins included: 24 + 2 × 11 and 20 + 2 × 13 are
 * both 46 wide, 24 + 2 × 5 and 28 + 2 × 3 both 34 high. With its border the box is then 36 high,
 * twice its radius of 18, so its ends are round. The dot lets presses through to the button
 * beneath it.
 */
const styles = StyleSheet.create({
  header: {
    height: headerHeight,
    paddingTop: edges.top,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  thing: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  icon: { width: 32, height: 32 },
  name: { ...TextStyles.heading, flexShrink: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Colors.line,
  },
  round: { width: 52, height: 52 },
  dot: {
    position: 'absolute',
    top: 1,
    right: 1,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: Colors.red,
    pointerEvents: 'none',
  },
  split: { width: 1, height: 18, backgroundColor: Colors.line },
  control: { width: 24, height: 24, marginHorizontal: 11, marginVertical: 5 },
  shield: { width: 20, height: 28, marginHorizontal: 13, marginVertical: 3 },
  // The picture is drawn for a coloured ground.
  off: { tintColor: Colors.muted },
});
