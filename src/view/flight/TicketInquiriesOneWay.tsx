/*
 * Lets the user choose two places and a day, then opens the list of flights for them. The form
 * keeps the day itself and leaves the places and the navigation to `useRouteEnds`. It stands alone
 * so that both the screen below and a tab can show it, with or without a `cardbagId`.
 */
import { useState } from 'react';

import { formatDay } from '@/core/dateFormat';
import { Util } from '@/core/Util';
import type { CardBagIdParam } from '@/navigation/params/flight';
import type { ScreenProps } from '@/navigation/stack';
import { DateChooser } from '@/widget/form/DateChooser';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { RouteEnds, useRouteEnds } from './RouteEnds';

export function OneWayForm({ cardbagId = '' }: Partial<CardBagIdParam>) {
  const ends = useRouteEnds();
  // The day is kept as text, and the function form computes the first one only once, on mounting.
  const [startTime, setStartTime] = useState(() => formatDay());
  // The chooser works with dates, so the text is converted on the way in and formatted again on
  // the way out. The earliest day allowed is worked out anew at each render.
  const chooser = (
    <DateChooser
      date={Util.getDate(startTime)}
      minDate={Util.getDate(formatDay())}
      onDateChange={(date) => setStartTime(formatDay(date))}
    />
  );
  // `startTime` is passed twice: as the day inside the web address, and as booking data that the
  // list later hands to the order screen.
  return (
    <FormPage
      action="搜索"
      onSubmit={() => ends.goTicketInquirestList(startTime, { startTime, cardbagId })}
    >
      <Section>
        <RouteEnds of={ends} />
        <FormLine title="出发日期" right={chooser}>
          <ZText style={TextStyles.heading}>{startTime}</ZText>
        </FormLine>
      </Section>
    </FormPage>
  );
}

/** Where a flight coupon leads. */
export default function TicketInquiriesOneWay({ route }: ScreenProps<Partial<CardBagIdParam>>) {
  useHeader({ title: '机票' });
  return <OneWayForm cardbagId={route.params.cardbagId} />;
}
