import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '../Button';
import { Colors } from '../theme';
import { useSingleTap } from '../useSingleTap';

/** A button by its name, or with a look of its own. */
export type BarButton<Name extends string> =
  Name | ({ name: Name } & Pick<ButtonProps, 'kind' | 'disabled' | 'style'>);

interface ButtonBarProps<Name extends string> {
  /** From left to right; the last is the main one. Without any the bar is not there. */
  buttons: readonly (BarButton<Name> | false)[] | undefined;
  /** What each name does. While one runs, no other starts. */
  actions?: Record<NoInfer<Name>, () => unknown>;
  /** Small, at the foot of a card in a list; otherwise the bar ends a page. */
  isOnCard?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * What can be done with a thing in its state:
 *
 *     const buttons = { [WaitPay]: ['取消订单', '付款'], [Finished]: ['删除订单'] } as const;
 *     <ButtonBar buttons={buttons[state]} actions={{ 取消订单: cancel, 付款: pay, 删除订单: remove }} />
 */
export function ButtonBar<Name extends string>(props: ButtonBarProps<Name>) {
  const { buttons = [], actions, isOnCard, style } = props;
  const tap = useSingleTap();
  const shown = buttons
    .filter((button) => button !== false)
    .map((button) => (typeof button === 'string' ? { name: button } : button));
  if (shown.length === 0) return null;
  return (
    <View style={[styles.bar, !isOnCard && styles.endsPage, style]}>
      {shown.map((button, at) => (
        <Button
          key={button.name}
          kind={at < shown.length - 1 ? 'plain' : isOnCard ? 'outline' : 'main'}
          size={isOnCard ? 'small' : 'medium'}
          onPress={() => tap(() => actions?.[button.name]())}
          {...button}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 10,
    backgroundColor: Colors.surface,
  },
  endsPage: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.line },
});
