/*
 * Holds what the two order pages share: the loading and moving of an order, and the layout around
 * its figures. `usePaymentOrder` reloads on change events, unless `isDeaf` is raised, and returns
 * the moves under the names of their buttons. `OrderPage` asks `areaOf` which controls suit the
 * loaded order and finds their handlers in `actions`. A move therefore comes back to the page
 * either through a reload or through `follow`, which writes the new state into the held order.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppEvents, EventNames } from '@/core/events';
import {
  OrderRefundFlow as Flow,
  OrderState,
  orderStateText,
  refundText,
} from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import type { RequestWithPassword, ViewOrderDetail } from '@/service/records/paymentOrders';
import type { ServiceMarketPaymentDemand } from '@/service/ServiceMarketPaymentDemand';
import type { ServiceMarketPaymentProvide } from '@/service/ServiceMarketPaymentProvide';
import { Button } from '@/widget/Button';
import type { Outcome } from '@/widget/form/submitOnce';
import { askPayPassword } from '@/widget/money/askPayPassword';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { type Loaded, useLoaded } from '@/widget/record/useLoaded';
import { useAppEvent } from '@/widget/useAppEvent';
import { useSingleTap } from '@/widget/useSingleTap';
import { changeEvents, submitChange } from './changes';
import { agreed, moving } from './lookups';
import type { Area } from './orderAreas';
import { Ring } from './Ring';

const left = { states: [OrderState.OrderCanceled] };
const withService = {
  flows: [Flow.OrderRefundFlow_RequestService, Flow.OrderRefundFlow_ServiceProcessing],
};

/** An order, and what both of its sides can do with it, each through its own service. */
export function usePaymentOrder(
  side: typeof ServiceMarketPaymentProvide | typeof ServiceMarketPaymentDemand,
  order_id: string,
) {
  // `side` is the service class itself, so the same code loads through the provider's or the
  // demander's service.
  const order = useLoaded(() => new side().callViewOrderDetail({ order_id }));
  // A ref and not state, because the event handler has to see the new value at once, before any
  // new render.
  const isDeaf = useRef(false);
  useAppEvent(changeEvents, () => {
    if (!isDeaf.current) void order.reload();
  });

  async function withPassword(
    send: (request: RequestWithPassword) => Promise<Outcome>,
    done: string,
  ) {
    // Without a proof, nothing is sent and no message is shown. Otherwise `send` receives the
    // digest together with its time, and `done` is the message for success.
    const proof = await askPayPassword();
    if (!proof) return;
    await submitChange(
      () => send({ order_id, pay_password: proof.digest, verify_time: proof.time }),
      done,
    );
  }

  return {
    order,
    withPassword,

    /** An order that is being deleted is not loaded anew: the server would say that there is none. */
    forget(isGone: boolean) {
      isDeaf.current = isGone;
    },

    /** Shows at once what a move has brought about. */
    follow(state: Partial<ViewOrderDetail>) {
      // Only the given fields are replaced: following with an `order_status` alone keeps the
      // amounts and the title as they were.
      order.setData((held) => ({ ...held, ...state }));
      // For the lists: this page has just been brought up to date.
      isDeaf.current = true;
      // The flag is up just for the length of this call, so it holds back the page's own reload
      // only where listeners run before `emit` returns.
      AppEvents.emit(EventNames.buyerOrderRefresh, '');
      isDeaf.current = false;
    },

    /** By `commitEvidencePage`. */
    handIn(pageFrom: number) {
      // The evidence page is given the whole order, so it cannot be opened before one is loaded.
      if (!order.data) return;
      NavigationService.gotoCommitEvidence({
        orderId: order_id,
        pageFrom,
        provideDetail: order.data,
      });
    },

    agree: () =>
      withPassword((request) => moving(side, order_id, agreed).callAgree(request), '已退款'),

    shared: {
      // The keys in `shared` are button names. Both pages spread them into their `actions`, so a
      // renamed key has to match the name used in the areas.
      支付违约金: () =>
        withPassword((request) => moving(side, order_id, left).callCancel(request), '取消成功'),
      查看原因: () => NavigationService.gotoDisputeList({ orderId: order_id }),
      申请客服协助: () =>
        submitChange(
          () => moving(side, order_id, withService).callRequestServices({ order_id }),
          '已成功邀请客服介入，请耐心等待',
        ),
    },
  };
}

/**
 * `Name` is inferred from `areaOf` alone, as `NoInfer` keeps `actions` out of it. A name that an
 * area can show but that has no action is then a type error, not a button that does nothing.
 */
interface OrderPageProps<Name extends string> {
  of: Loaded<ViewOrderDetail>;
  areaOf: (order: ViewOrderDetail) => Area<Name> | undefined;
  actions: Record<NoInfer<Name>, () => unknown>;
  /** The order's figures. */
  children: (order: ViewOrderDetail) => ReactNode;
}

/** An order's figures, and below them what can be done in its state. */
export function OrderPage<Name extends string>({
  of,
  areaOf,
  actions,
  children,
}: OrderPageProps<Name>) {
  // Buttons in the stack and the round one go through `tap`; the bar is handed `actions` directly.
  const tap = useSingleTap();
  const press = (name: Name) => () => void tap(actions[name]);
  // There is no area before the order is loaded, nor where `areaOf` finds none. In the second case
  // a row with the state in words stands in for the buttons.
  const area = of.data && areaOf(of.data);

  // The kinds of area are told apart by the key they carry: `bar` goes to the footer, while
  // `stack`, `round` and `badge` follow the figures. A badge is a ring without a handler.
  const bar = area && 'bar' in area && (
    <ButtonBar
      buttons={area.bar.map((name) => ({ name, kind: name === area.filled ? 'main' : 'outline' }))}
      actions={actions}
    />
  );

  return (
    <LoadedPage of={of} isGrey footer={() => bar}>
      {(order) => (
        <>
          {children(order)}
          {area ? null : <InfoRows style={styles.state} rows={[['状态', stateText(order)]]} />}
          {area && 'stack' in area ? (
            <View style={styles.stack}>
              {area.stack.map((name, at) => (
                <Button
                  key={name}
                  size="wide"
                  kind={at === 0 ? 'main' : 'outline'}
                  name={name}
                  style={styles.stacked}
                  onPress={press(name)}
                />
              ))}
            </View>
          ) : null}
          {area && 'round' in area ? <Ring text={area.round} onPress={press(area.round)} /> : null}
          {area && 'badge' in area ? <Ring text={area.badge} /> : null}
        </>
      )}
    </LoadedPage>
  );
}

/**
 * The refund text is more exact, so it comes first, but only while the order is refunding. A flow
 * without a text of its own falls through to the general text of the state.
 */
const stateText = ({ order_status, order_refund_flow }: ViewOrderDetail) =>
  (order_status === OrderState.OrderRefunding && refundText[order_refund_flow]) ||
  orderStateText[order_status];

const styles = StyleSheet.create({
  state: { marginTop: 10 },
  // The longest name has to fit a small phone.
  stacked: { paddingHorizontal: 8, fontSize: 15 },
  stack: { paddingHorizontal: 15, paddingTop: 8, paddingBottom: 24 },
});
