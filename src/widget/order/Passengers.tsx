import { StyleSheet } from 'react-native';

import type { FlightInfo } from '@/service/records/Order';
import { InfoRows } from '../record/InfoRows';

const sexes = ['', '男', '女'];

/** Who flies on an order's tickets, a block for each. */
export const Passengers = ({ of }: { of: FlightInfo[] }) =>
  of.map(({ name, passport, sex, country, birthday, start_time }, at) => (
    <InfoRows
      // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
      key={at}
      style={styles.block}
      rows={[
        ['乘机人姓名', name],
        ['证件号码', passport],
        ['性别', sexes[sex] ?? ''],
        ['国籍', country],
        ['出生日期', birthday],
        ['出发日期', start_time],
      ]}
    />
  ));

const styles = StyleSheet.create({ block: { marginTop: 10 } });
