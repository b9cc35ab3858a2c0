/*
 * Builds the bar at the bottom of a page out of two kinds of button: a small picture with a
 * caption, and a wide coloured one. The children share the width of the bar by their flex values,
 * so adding a button narrows the others. `MarketCardActionBar` puts three of the first kind and
 * one of the second together for a listing.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** The bar at the foot of a page of the market, filled to its edges. */
export const ActionBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

interface ActionProps {
  text: string;
  onPress?: () => void;
}

/**
 * The arrow function around `onPress` drops the press event, so a handler is called without
 * arguments, and a missing one does nothing. The caption names the button, which is why the
 * picture is hidden from screen readers.
 */
export const PictureAction = ({ text, uri, onPress }: ActionProps & { uri: string }) => (
  <Pressable role="button" style={styles.action} onPress={() => onPress?.()}>
    <Image source={{ uri }} accessible={false} style={styles.picture} />
    <ZText style={styles.caption}>{text}</ZText>
  </Pressable>
);

interface WideActionProps extends ActionProps {
  color: string;
  /** In widths of a `PictureAction`. */
  width?: number;
  disabled?: boolean;
}

/**
 * `disabled` both blocks the press and replaces the given colour. The flex value here comes after
 * `styles.action` and so overrides its 1: with the default width of 2 beside three picture actions
 * there are 3 + 2 = 5 shares, and this button takes two fifths of the bar.
 */
export const WideAction = ({ text, color, width = 2, disabled, onPress }: WideActionProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    style={[
      styles.action,
      { flex: width, backgroundColor: disabled ? Colors.buttonDisabled : color },
    ]}
    onPress={() => onPress?.()}
  >
    <ZText style={styles.wideText}>{text}</ZText>
  </Pressable>
);

/**
 * `canClick` governs the buy button alone; the other three stay active. Left out, it counts as
 * true.
 */
interface MarketCardActionBarProps {
  onGotoStore: () => void;
  onContactSeller: () => void;
  onCollect: () => void;
  onGoBuy: () => void;
  collectionText: string;
  /** The addresses of the three pictures. */
  marketImage: string;
  contactImage: string;
  collectionImage: string;
  /** Whether it can be bought. */
  canClick?: boolean;
}

/** What a buyer can do with a listing. */
export const MarketCardActionBar = ({ canClick = true, ...bar }: MarketCardActionBarProps) => (
  <ActionBar>
    <PictureAction text="进入店铺" uri={bar.marketImage} onPress={bar.onGotoStore} />
    <PictureAction text="联系卖家" uri={bar.contactImage} onPress={bar.onContactSeller} />
    <PictureAction text={bar.collectionText} uri={bar.collectionImage} onPress={bar.onCollect} />
    <WideAction text="立即购买" color={Colors.red} disabled={!canClick} onPress={bar.onGoBuy} />
  </ActionBar>
);

/**
 * The bar takes its own height from this number, so a page that leaves room by it stays in step
 * when it changes.
 */
export const actionBarHeight = 50;

const styles = StyleSheet.create({
  bar: {
    height: actionBarHeight,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 2 },
  picture: { width: 22, height: 22 },
  caption: { fontSize: 11 },
  wideText: { fontSize: 16, fontWeight: '600', color: Colors.surface },
});
