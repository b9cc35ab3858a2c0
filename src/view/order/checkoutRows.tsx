/*
 * Builds an order form whose data lives with the parent: the address, remark and ticket rows show
 * a value passed down and hand changes back through a callback. The count row is the exception,
 * since its stepper starts by itself at 1 and reports upwards. The page component wraps such rows
 * in a scroll view and keeps the total and the submit button in a bar below it. On a touch of that
 * bar it notes the total, closes the keyboard, and at the press compares the noted total with the
 * present one before it lets the order go.
 */
import { type ReactNode, useRef } from 'react';
import { Image, Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import { addressLine, type ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import type { ResponseOrderDiscountData } from '@/service/ServiceCreateOrder';
import { Button } from '@/widget/Button';
import { CheckBox } from '@/widget/form/CheckBox';
import { FormRow } from '@/widget/form/FormRow';
import { NumberStepper, StepperError } from '@/widget/money/NumberStepper';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * The rows that take this keep no copy of the value, so the parent decides what is chosen or
 * typed.
 */
interface Field<Value> {
  value: Value;
  onChange: (value: Value) => void;
}

/**
 * The name is appended as it stands, so the root has to bring any separator itself.
 */
const orvane = (name: string) => ({ uri: ImageRoots.ORVANE_ICON + name });

/** Where the parcel is to go. A tap opens the address book. */
export const AddressBlock = ({ value: address, onChange }: Field<ReceiveAddressInfo>) => (
  <Pressable
    role="button"
    style={styles.address}
    onPress={() => NavigationService.gotoMyAddress({ callback: onChange })}
  >
    {address.receive_name === '' ? (
      <View style={styles.missing}>
        <Image source={orvane('addAddress.png')} style={styles.add} />
        <ZText style={styles.invitation}>添加收货地址</ZText>
      </View>
    ) : (
      <>
        <Image source={orvane('orderAddressShow.png')} style={styles.mark} />
        <View style={styles.lines}>
          <View style={styles.receiver}>
            <ZText style={styles.name}>收货人: {address.receive_name}</ZText>
            <ZText style={TextStyles.body}>{address.phone}</ZText>
          </View>
          <ZText style={styles.place}>收货地址: {addressLine(address)}</ZText>
        </View>
        <Image source={{ uri: `${ImageRoots.MINE_ICON}next.png` }} style={styles.mark} />
      </>
    )}
  </Pressable>
);

/**
 * Nothing is multiplied here: `price` and `count` stand beside each other as given, and `lines`
 * become one text with line breaks between them.
 */
interface PurchaseLineProps {
  picture: ReactNode;
  title: string;
  lines: string[];
  price: number;
  count: number;
}

/** What is about to be bought. */
export const PurchaseLine = ({ picture, title, lines, price, count }: PurchaseLineProps) => (
  <View style={styles.purchase}>
    {picture}
    <View style={styles.lines}>
      <ZText style={TextStyles.body}>{title}</ZText>
      <ZText style={styles.small}>{lines.join('\n')}</ZText>
    </View>
    <View style={styles.price}>
      <ZText style={TextStyles.body}>{shortYuan(price)}元</ZText>
      <ZText style={styles.small}>X{count}</ZText>
    </View>
  </View>
);

/**
 * The stepper's error is the key, so an error without an entry here would have no text to show.
 */
const complaints = {
  [StepperError.Surpass_Err]: '不能超过最大值',
  [StepperError.Below_Err]: '购买数量不能小于1',
};

/** Begins at 1, and reports whole numbers within its bounds only. */
export function CountRow({
  maximum,
  onChange,
}: {
  maximum: number;
  onChange: (count: number) => void;
}) {
  // Complaining and reporting are separate steps: an error brings a toast, but a count that comes
  // with it is still passed on when it fits.
  const report = (count: number, error?: StepperError) => {
    // Compared with undefined and not by truthiness, so that an error whose value is 0 would be
    // told as well.
    if (error !== undefined) toast(complaints[error]);
    // With a maximum of 5, a count of 3 goes to the parent, while 0, 2.5, 6 and NaN are dropped
    // and the parent keeps its last good count.
    if (Number.isInteger(count) && count >= 1 && count <= maximum) onChange(count);
  };
  return (
    <Row
      title="购买数量"
      control={<NumberStepper num={1} minimum={1} maximum={maximum} callBack={report} />}
    />
  );
}

/**
 * Takes the fee in the unit that `shortYuan` expects, like the price of a purchase line. A fee of
 * 0 still gets its row.
 */
export const PostageRow = ({ fee }: { fee: number }) => (
  <Row title="快递费" value={`￥${shortYuan(fee)}`} />
);

export const RemarkRow = (props: Field<string> & { placeholder?: string }) => (
  <FormRow
    title="买家留言"
    placeholder={props.placeholder ?? '选填：填写内容已和卖家协商确认'}
    inputStyle={styles.remark}
    value={props.value}
    onChangeText={props.onChange}
  />
);

/** At most one ticket, held by its id: the list may change under the choice. */
export const TicketChooser = (props: Field<string> & { tickets: ResponseOrderDiscountData[] }) => (
  <Section>
    {props.tickets.map(({ card_id, ticket_name, rule_explain }) => {
      const isChosen = card_id === props.value;
      // One value holds the choice, so picking another ticket replaces the first without a step to
      // clear it, and a tap on the chosen one takes it back. The row and its box share this
      // handler.
      const toggle = () => props.onChange(isChosen ? '' : card_id);
      return (
        <Row
          key={card_id}
          title={ticket_name}
          detail={rule_explain}
          onPress={toggle}
          control={<CheckBox label={ticket_name} isChoice={isChosen} onValueChange={toggle} />}
        />
      );
    })}
  </Section>
);

interface CheckoutPageProps {
  /** In yuan; left out where nothing is to be paid. */
  total?: string;
  disabled?: boolean;
  /**
   * Called at a press of the button, unless the total has changed since the bar was touched.
   */
  onSubmit: () => void;
  children: ReactNode;
}

/** The rows of an order to be, over a bar that stays. For a grey page. */
export function CheckoutPage({ total, disabled, onSubmit, children }: CheckoutPageProps) {
  // A ref, because noting the total must not draw the page again. The object around it tells a
  // touch without a total from no touch at all.
  const seen = useRef<{ total?: string }>(undefined);

  /** A touch of the bar leaves the field above, which may put its number right. */
  function leaveField() {
    // Noted before the keyboard closes: leaving the field can correct a count and with it the
    // total, and the old figure would then be gone.
    seen.current = { total };
    Keyboard.dismiss();
    // Refuses the touch, so that it goes on to the button; true would keep it here and the button
    // would never be pressed.
    return false;
  }

  /** Only what was on screen when the finger came down is ordered. */
  function submit() {
    // If the bar was touched at 28 and the corrected count makes it 48 by the time of the press,
    // nothing is ordered and the user sees the new total first. A press without a noted touch
    // counts as unchanged.
    const hasChanged = seen.current && seen.current.total !== total;
    // Cleared either way, so the next press is judged by its own touch.
    seen.current = undefined;
    if (!hasChanged) onSubmit();
  }

  // The bar stands outside the scroll view and therefore stays put while the rows move.
  return (
    <>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <View style={styles.bar} onStartShouldSetResponderCapture={leaveField}>
        {total === undefined ? null : (
          <ZText style={styles.total}>
            {'合计金额：\u00a0'}
            <ZText style={styles.amount}>￥{total}</ZText>
          </ZText>
        )}
        <Button name="提交订单" disabled={disabled} onPress={submit} />
      </View>
    </>
  );
}

/**
 * Shared by the address, the purchase line and the bar; `as const` keeps 'row' a literal, as the
 * style types demand.
 */
const white = { flexDirection: 'row', backgroundColor: Colors.surface } as const;

/**
 * `lines` and `total` take the free width and push what follows to the right edge. Without a
 * total, `flex-end` on the bar does the same for the button.
 */
const styles = StyleSheet.create({
  address: { ...white, minHeight: 84, padding: 15, alignItems: 'center', columnGap: 10 },
  missing: { flex: 1, alignItems: 'center', rowGap: 6 },
  add: { width: 32, height: 32 },
  invitation: { ...TextStyles.body, color: Colors.link },
  mark: { width: 20, height: 20 },
  lines: { flex: 1, rowGap: 6 },
  receiver: { flexDirection: 'row', columnGap: 12 },
  name: { ...TextStyles.body, flex: 1 },
  place: { ...TextStyles.detail, lineHeight: 20 },
  purchase: { ...white, paddingHorizontal: 15, paddingVertical: 12, columnGap: 12 },
  small: { ...TextStyles.note, lineHeight: 18 },
  price: { alignItems: 'flex-end', rowGap: 6 },
  remark: { fontSize: 14 },
  content: { paddingBottom: 20 },
  bar: {
    ...white,
    paddingHorizontal: 15,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  total: { ...TextStyles.body, flex: 1 },
  amount: { ...TextStyles.price, fontSize: 19 },
});
