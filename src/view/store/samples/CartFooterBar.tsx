/*
 * Lays out a page in three layers: the caller's content, a hint about the next discount, and a
 * dark bar with the total and an optional button. A round bag with a count lies over the left end
 * of the bar. Everything shown comes in through the props, and the only thing going back is the
 * press of the button.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { PageContainer } from '@/widget/page/PageContainer';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { layout } from './shared';

interface CartFooterBarProps {
  /** How much more must be bought for `cutMoney` off. */
  againMoney?: string;
  cutMoney?: string;
  /**
   * Without a currency sign, as the bar puts ￥ in front.
   */
  money?: string;
  count?: string;
  /** Of the button. */
  text?: string;
  /**
   * May be missing even when there is a button; the press then does nothing.
   */
  onPress?: () => void;
  children: ReactNode;
}

/** A page above the cart of the sample menu. The cart shows what it is given and adds nothing up. */
export function CartFooterBar(props: CartFooterBarProps) {
  // The zeros replace only what is undefined; an empty string would be shown as it is.
  const { againMoney = '0', cutMoney = '0', money = '0', count = '0', text, onPress } = props;
  // The badge comes last so that it is drawn over the bar. Without `text` there is no button, and
  // the total stretches over the whole width.
  return (
    <PageContainer>
      <View style={layout.filling}>{props.children}</View>
      <ZText style={styles.hint}>
        再消费<ZText style={styles.red}>{againMoney}</ZText>元可减
        <ZText style={styles.red}>{cutMoney}</ZText>元(在线支付专享)
      </ZText>
      <View style={styles.bar}>
        <ZText style={styles.total}>￥{money}</ZText>
        {text ? (
          <Pressable role="button" style={styles.button} onPress={() => onPress?.()}>
            <ZText style={styles.buttonText}>{text}</ZText>
          </Pressable>
        ) : null}
      </View>
      <View style={styles.badge}>
        <Image source={bag} accessible={false} style={styles.bag} />
        <ZText style={styles.count}>{count}</ZText>
      </View>
    </PageContainer>
  );
}

const bag = require('@assets/icons/widget/bigBuy.png');

/**
 * The badge is 30 + 2 × 11 = 52 wide, so a radius of 26 makes it a circle. It ends at 15 + 52 =
 * 67, and the total's padding of 82 keeps the figure clear of it.
 */
const styles = StyleSheet.create({
  hint: {
    ...TextStyles.note,
    lineHeight: 26,
    textAlign: 'center',
    backgroundColor: Colors.warningTint,
  },
  red: { fontSize: 12, color: Colors.danger },
  bar: { height: 50, flexDirection: 'row', backgroundColor: Colors.text },
  total: { flex: 1, paddingLeft: 82, fontSize: 18, lineHeight: 50, color: Colors.surface },
  button: {
    width: '33.3%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.button,
  },
  buttonText: { fontSize: 16, color: Colors.surface },
  badge: {
    position: 'absolute',
    left: 15,
    bottom: 10,
    padding: 11,
    borderRadius: 26,
    backgroundColor: Colors.surface,
  },
  bag: { width: 30, height: 30 },
  count: {
    position: 'absolute',
    right: -2,
    width: 18,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
    color: Colors.surface,
    backgroundColor: Colors.danger,
  },
});
