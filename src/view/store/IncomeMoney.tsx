/*
 * Shows a store's order income: the week's total, a column for each weekday and the month's total.
 * One request brings all the figures, and `shortYuan` formats each of them. The month's row leads
 * on to a screen of its own.
 */
import { StyleSheet, View } from 'react-native';
import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceStoreIncome } from '@/service/ServiceStoreIncome';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { ImageRow } from '@/widget/row/ImageRow';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Pairs a day's label with the field of the reply that holds its sum, in the order shown: under 周三
 * stands `wednesday_income`. `as const` keeps the field names as literal types; as plain strings
 * they could not index `sums` in a type-checked way.
 */
const weekdays = [
  ['周一', 'monday_income'],
  ['周二', 'tuesday_income'],
  ['周三', 'wednesday_income'],
  ['周四', 'thursday_income'],
  ['周五', 'friday_income'],
  ['周六', 'saturday_income'],
  ['周日', 'sunday_income'],
] as const;

/** What the store has earned this week and this month. */
export default function IncomeMoney() {
  useHeader({ title: '收入资产' });
  const income = useLoaded(() => new ServiceStoreIncome().callGetIncomeMoneyInfo());
  return (
    <LoadedPage of={income} isGrey>
      {(sums) => (
        <>
          <Block style={styles.head}>
            <ZText style={TextStyles.detail}>本周订单收入 （元）</ZText>
            <ZText style={TextStyles.figure}>{shortYuan(sums.week_income)}</ZText>
            <View style={styles.week}>
              {weekdays.map(([name, field]) => (
                <View key={name} style={styles.day}>
                  <ZText style={TextStyles.note}>{name}</ZText>
                  <ZText style={styles.amount}>{shortYuan(sums[field])}</ZText>
                </View>
              ))}
            </View>
          </Block>
          <Section>
            <ImageRow
              title="本月订单收入"
              msg={`¥${shortYuan(sums.month_income)}`}
              onPress={NavigationService.gotoThisMonthIncome}
            />
          </Section>
        </>
      )}
    </LoadedPage>
  );
}

/**
 * `head` centres its children, so `week` must stretch itself to get the full width. Its seven days
 * then share that width equally: a row 350 wide gives each 50. `amount` may not grow wider than
 * its day, so a long sum stays within its own column.
 */
const styles = StyleSheet.create({
  head: { paddingTop: 28, paddingHorizontal: 8, alignItems: 'center', rowGap: 8 },
  week: {
    alignSelf: 'stretch',
    marginTop: 16,
    paddingTop: 15,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  day: { flex: 1, alignItems: 'center', rowGap: 6 },
  amount: { maxWidth: '100%', fontSize: 13, textAlign: 'center', color: Colors.text },
});
