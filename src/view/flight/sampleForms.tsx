/*
 * Draws the return and multi-leg forms, largely from fixed texts. The return form uses the shared
 * route hook, so its places can be picked, swapped and searched. The multi-leg form has no state
 * and passes no submit handler. Both build their rows from the same small parts for pictures, days
 * and travelling companions.
 */
import { Image, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { FormPage } from '@/widget/form/FormPage';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { RouteEnds, useRouteEnds } from './RouteEnds';

/**
 * `name` is appended straight to the root, so it must be the whole file name with its extension.
 * The picture is kept from screen readers, since the text beside it says what matters.
 */
const Mark = ({ name }: { name: string }) => (
  <Image source={{ uri: ImageRoots.EXPLORE_ICON + name }} accessible={false} style={styles.mark} />
);

/**
 * The note is nested in the outer text so that both flow on one line. Nested text inherits its
 * parent's style, which is why `dayNote` sets the weight back to normal.
 */
const Day = ({ day, note }: { day: string; note: string }) => (
  <ZText style={TextStyles.heading}>
    {day} <ZText style={styles.dayNote}>{note}</ZText>
  </ZText>
);

/**
 * Picture, name and age range, in the order that `Companions` unpacks them. `as const` keeps them
 * as fixed triples, and the name serves as the key.
 */
const companions = [
  ['child.png', '携带儿童', '2-12岁'],
  ['infant.png', '携带婴儿', '14天-2岁'],
] as const;

/**
 * The title takes the free width through `flex: 1`, which pushes the two groups to the right.
 */
const Companions = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <ZText style={styles.title}>{title}</ZText>
    {companions.map(([picture, name, ages]) => (
      <View key={name} style={styles.group}>
        <Mark name={picture} />
        <View>
          <ZText style={TextStyles.body}>{name}</ZText>
          <ZText style={TextStyles.note}>{ages}</ZText>
        </View>
      </View>
    ))}
  </View>
);

/** Only its two places can be chosen. */
export function TicketInquiriesReturn() {
  // This call makes a pair of its own, so a swap here leaves the one-way tab's places alone.
  const ends = useRouteEnds();
  // Only the two places vary in this search. The day passed on is a constant, and the day texts in
  // the row below are not read.
  return (
    <FormPage
      action="搜索"
      onSubmit={() => ends.goTicketInquirestList('2018-05-06', { startTime: '', cardbagId: '' })}
      footer={<ZText style={styles.bar}>相关业务</ZText>}
    >
      <Section>
        <RouteEnds of={ends} />
        <View style={styles.row}>
          <Day day="4月20日" note="明天" />
          <Day day="4月21日" note="周四" />
        </View>
        <Companions title="杭州" />
      </Section>
    </FormPage>
  );
}

/** The look of a search with several legs. */
export const TicketInquiriesMultipath = () => (
  <FormPage action="搜索">
    <Section>
      {['1', '2'].map((leg) => (
        <View key={leg} style={styles.row}>
          <View style={styles.group}>
            <ZText style={styles.leg}>{leg}</ZText>
            <ZText style={TextStyles.heading}>杭州</ZText>
            <Mark name="plane.png" />
            <ZText style={TextStyles.heading}>长春</ZText>
          </View>
          <Day day="4月24日" note="周二" />
        </View>
      ))}
      <View style={[styles.row, styles.more]}>
        <Mark name="invoicePlus.png" />
        <ZText style={TextStyles.body}>再加一程</ZText>
      </View>
      <Companions title="经济舱" />
    </Section>
  </FormPage>
);

/**
 * For `leg`, a line height equal to the width of 22 and a radius of 11, half of that, make a
 * circle around the digit, with `overflow` clipping the background to it. `more` is applied after
 * `row`, so its centring and its gap of 6 win over the row's own values.
 */
const styles = StyleSheet.create({
  row: {
    height: 60,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  group: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  more: { justifyContent: 'center', columnGap: 6 },
  mark: { width: 24, height: 24 },
  title: { flex: 1, fontSize: 16 },
  dayNote: { ...TextStyles.note, fontWeight: 'normal' },
  leg: {
    width: 22,
    lineHeight: 22,
    borderRadius: 11,
    overflow: 'hidden',
    textAlign: 'center',
    color: Colors.link,
    backgroundColor: Colors.brandTint,
  },
  bar: {
    ...TextStyles.detail,
    marginTop: 24,
    lineHeight: 40,
    textAlign: 'center',
    backgroundColor: Colors.line,
  },
});
