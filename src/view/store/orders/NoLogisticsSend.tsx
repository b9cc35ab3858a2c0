/*
 * Delivers an order without a parcel, as a code or a text. `readPrepared` fetches and opens what
 * is already held for the order, and `DeliveryForm` starts from it. The user may change the kind
 * and type or scan the content, which is sealed on submission. The form's `kind` is a position in
 * `kinds`, not a `VirtualType`, so it has to be looked up there before the check or the request
 * can use it.
 */
import { StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ScanResultMode } from '@/core/enumerations';
import { VirtualType } from '@/core/orderStates';
import { isOutcomeUnknown } from '@/core/records';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { OrderIdParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { openCardNumber, sealCardNumber } from '@/service/envelope';
import { ServiceMineStoreOrderManagement } from '@/service/ServiceMineStoreOrderManagement';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { DropDown } from '@/widget/form/DropDown';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { hasMoved } from '@/widget/order/soldOrder';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { orderChanged } from './sellerActions';

/**
 * Applies to the input only as a minimum: prepared content of 45 characters raises the limit to
 * 45, while one of 10 leaves it at 30. Prepared content therefore always fits the field.
 */
const longestTyped = 30;

/**
 * The position of an entry is the form's `kind` and its place in the drop-down. The first entry is
 * also the fallback, so reordering the list changes the default.
 */
const kinds = [
  { type: VirtualType.VirtualType_BarCode, label: '条码', hint: '请输入内容或者扫描条码' },
  { type: VirtualType.VirtualType_QRCode, label: '二维码', hint: '请输入内容或者扫描二维码' },
  { type: VirtualType.VirtualType_CardNumber, label: '卡号', hint: '请输入卡号' },
  { type: VirtualType.VirtualType_Other, label: '其他', hint: '请输入卡密内容' },
] as const;

/**
 * Gives the message to show, or false if the content may be sent. A blank text is refused for
 * every kind; the test for letters and digits concerns bar codes alone.
 */
function refusalOf(content: string, type?: number) {
  if (!content.trim()) return '请输入正确的内容';
  // The buyer's screen can draw no other bars.
  const isDrawn = type !== VirtualType.VirtualType_BarCode || Util.IsLetterOrNumber(content);
  return !isDrawn && '条码只能包含字母和数字';
}

/** Delivers goods that need no parcel: a code or a text, sealed for the buyer. */
export default function NoLogisticsSend({ route }: ScreenProps<Partial<OrderIdParam>>) {
  const { OrderId: order_id = '' } = route.params;
  useHeader({ title: '发货' });
  const start = useLoaded(() => readPrepared(order_id));
  return (
    <LoadedPage of={start} scrolls={false} isGrey>
      {(prepared) => <DeliveryForm {...{ order_id, prepared }} />}
    </LoadedPage>
  );
}

/** The number that came with the listing begins the form. Without one, or leave to read it, it is empty. */
async function readPrepared(order_id: string) {
  // The read goes through a service set by `quietly`, and its outcome is judged here.
  const service = new ServiceOrderList().quietly();
  const reply = await service.callGetVirtualMessageByOrderIdAndUser({ order_id });
  // Undefined keeps a failed read apart from an order that has no prepared number: the latter
  // gives a form with empty content.
  if (isOutcomeUnknown(reply)) return undefined;
  const { data } = reply;
  const content = openCardNumber({ card_number: data.data, secret_key: data.secretKey }) ?? '';
  // A type that is not in the list gives -1, which `Math.max` turns into 0, the bar code. A card
  // number gives 2.
  const kind = kinds.findIndex(({ type }) => type === data.type);
  return { kind: Math.max(0, kind), content };
}

interface DeliveryFormProps {
  order_id: string;
  prepared: { kind: number; content: string };
}

function DeliveryForm({ order_id, prepared }: DeliveryFormProps) {
  // The check also receives the chosen kind, so the same text can be refused as a bar code and
  // accepted under another kind.
  const form = useForm(prepared, {
    content: (content, { kind }) => refusalOf(content, kinds[kind]?.type),
  });
  // The fallback keeps the three names defined for a position outside the list.
  const { type, label, hint } = kinds[form.values.kind] ?? kinds[0];
  const content = form.field('content');

  // Sealing takes place inside `send`, so it uses the content of the moment. The sealed text and
  // its `secret_key` come from one call and belong together.
  const send = () => {
    const { card_number: data, secret_key } = sealCardNumber(content.value);
    return new ServiceMineStoreOrderManagement()
      .ifLost(hasMoved(order_id, 'ship'))
      .callSendNoLogisticsSend({ order_id, type, data, secret_key });
  };

  // The scanner calls the field's own `onChange`, so its result replaces the typed text and meets
  // the same check.
  const scan = (
    <ImageButton
      label="扫一扫"
      source={{ uri: `${ImageRoots.MINE_ICON}scan.png` }}
      style={styles.scan}
      onPress={() =>
        NavigationService.gotoQRcode({
          tag: ScanResultMode.DirectReturn,
          callback: content.onChange,
        })
      }
    />
  );

  return (
    <FormPage form={form} action="确定" onSubmit={() => submitOnce(send, orderChanged('发送成功'))}>
      <Section>
        <FormLine title="发货类型">
          <DropDown
            label="发货类型"
            options={kinds.map((kind) => kind.label)}
            {...form.field('kind')}
          />
        </FormLine>
        <FormRow
          title={label}
          placeholder={hint}
          maxLength={Math.max(longestTyped, prepared.content.length)}
          autoCapitalize="none"
          keyboardType={type === VirtualType.VirtualType_BarCode ? 'ascii-capable' : 'default'}
          right={scan}
          value={content.value}
          onChangeText={content.onChange}
        />
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({ scan: { width: 24, height: 24 } });
