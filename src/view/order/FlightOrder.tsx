/*
 * Asks the server to put a flight on offer, collects one passenger per ticket, and hands the order
 * to checkout. The store and the coupons come from that reply, while the price and the flight
 * details come from the route. The form keeps passengers by position, and the count decides how
 * many of them are shown, checked and sent. The coupon that arrives with the route serves just the
 * offer request; the one that goes into the order is chosen on this page.
 */
import { useRef } from 'react';

import { toast } from '@/core/events';
import { shortYuan } from '@/core/money';
import { isOutcomeUnknown } from '@/core/records';
import type { FlightInfoParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import {
  type ResponseCreateFlightMarketDate,
  ServiceCreateOrder,
} from '@/service/ServiceCreateOrder';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import {
  CheckoutPage,
  CountRow,
  PostageRow,
  PurchaseLine,
  RemarkRow,
  TicketChooser,
} from './checkoutRows';
import { orderTotal } from './orderTotal';
import { type Passenger, PassengerForm } from './PassengerForm';
import { useCheckout } from './useCheckout';

/**
 * Fills a position that has no entry yet. Its sex of 0 counts as not chosen in isComplete.
 */
const nobody: Passenger = { name: '', passport: '', sex: 0, country: '', birthday: '' };

/** Each passenger is a form on the page: a slip of the finger must not ask for thousands. */
const mostForms = 99;

/**
 * All fields but sex are text and must hold more than blanks, so a passport of spaces leaves the
 * passenger incomplete.
 */
const isComplete = ({ sex, ...texts }: Passenger) =>
  sex !== 0 && Object.values(texts).every((text) => text.trim());

/** Turns a seat from the flight list into an order, with a passenger for each ticket. */
export default function FlightOrder({ route }: ScreenProps<Partial<FlightInfoParam>>) {
  const { AirlineCompany = '', FlightNumber = '', ReferencePrice = 0, ...flight } = route.params;
  const form = useForm({
    count: 1,
    remark: '',
    ticketId: '',
    /** By position. Those beyond the count wait for it to rise again. */
    entered: {} as Record<number, Passenger>,
  });
  const { count, remark, ticketId, entered } = form.values;
  // Derived on each render and not stored. With entries at 0, 1 and 2, lowering the count to 2
  // gives two passengers, and raising it to 3 brings the third back with what was typed.
  const passengers = Array.from({ length: count }, (_, at) => entered[at] ?? nobody);
  const checkout = useCheckout();
  useHeader({ title: '确认订单' });

  const askFor = (card_bag_id?: string) =>
    new ServiceCreateOrder().callCreateFlightMarketXC({
      card_bag_id,
      airline_company_image: flight.Image,
      airline_company: AirlineCompany,
      start_time: flight.StartTime,
      flight_number: flight.FlightNumberArray,
      reference_price: ReferencePrice,
    });
  // The coupon that the search began with may be spent: the flight can be had without it.
  const couponId = useRef(flight.cardbagId);
  const offer = useLoaded(
    async () => {
      const reply = await askFor(couponId.current);
      // Just a plain refusal leads to the second request, the one without the coupon. With an
      // unknown outcome the first reply is returned, since it does not show that the coupon was
      // the cause.
      const isRefused = !reply.success && !isOutcomeUnknown(reply);
      return couponId.current && isRefused ? askFor() : reply;
    },
    { reloadsOnReturn: true },
  );

  // Merges the changes into what the form holds at the time of the update, so the passenger's
  // other fields and the other positions are kept. A position without an entry starts from a copy
  // of nobody, which must stay blank because the empty positions share it.
  const change = (at: number, changes: Partial<Passenger>) =>
    form.set((held) => ({
      entered: { ...held.entered, [at]: { ...(held.entered[at] ?? nobody), ...changes } },
    }));

  function content({ store_id, discount_data: tickets }: ResponseCreateFlightMarketDate) {
    const ticket = tickets.find(({ card_id }) => card_id === ticketId);
    // The third argument is the postage, 0 here as in the PostageRow below.
    const total = orderTotal(ReferencePrice, count, 0, ticket);

    function submit() {
      if (!passengers.every(isComplete)) return toast('请填写完整的乘机人信息');
      // An order may hold it from now on, and the refusal would hide what has become of that.
      if (ticket) couponId.current = '';
      // Turns the passengers into one array per field. The arrays belong together by index: the
      // second name, the second passport and the second birthday are one person, so none of them
      // may be filtered or sorted on its own.
      const all = <Field extends keyof Passenger>(field: Field) =>
        passengers.map((passenger) => passenger[field]);
      void checkout(store_id, total, (service) =>
        service.callCreateAirlineOrder({
          store_id,
          card_bag_id: ticket?.card_id ?? '',
          name: all('name'),
          sex: all('sex'),
          passport: all('passport'),
          country: all('country'),
          birthday: all('birthday'),
          buy_num: count,
          buyer_remark: remark,
        }),
      );
    }

    return (
      <CheckoutPage total={shortYuan(total)} disabled={offer.isLoading} onSubmit={submit}>
        <Section>
          <PurchaseLine
            picture={<Picture uri={flight.Image} size={48} resizeMode="contain" />}
            title={AirlineCompany}
            lines={[`航班信息：${FlightNumber}`]}
            price={ReferencePrice}
            count={count}
          />
          <CountRow maximum={mostForms} onChange={form.field('count').onChange} />
          <PostageRow fee={0} />
        </Section>
        {passengers.map((passenger, at) => (
          <PassengerForm
            // biome-ignore lint/suspicious/noArrayIndexKey: a passenger is their position
            key={at}
            title={count > 1 ? `乘机人${at + 1}` : undefined}
            passenger={passenger}
            onChange={(changes) => change(at, changes)}
          />
        ))}
        <Section>
          <RemarkRow {...form.field('remark')} />
        </Section>
        <TicketChooser tickets={tickets} {...form.field('ticketId')} />
      </CheckoutPage>
    );
  }

  return (
    <LoadedPage of={offer} isGrey scrolls={false}>
      {content}
    </LoadedPage>
  );
}
