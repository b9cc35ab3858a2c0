/*
 * Lists booked tables as cards with the shop, the time, the party and the number of the booking.
 * The cards are drawn from a fixed table that is completed once when the module loads. Both
 * buttons of a card only raise an alert, so nothing on the screen changes.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { shopPicture } from '@/widget/picture/shopPicture';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { InfoRows } from '@/widget/record/InfoRows';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { layout } from './shared';

/**
 * The title finds the picture and is also the React key, so two bookings at one shop would clash.
 */
const appointments = [
  { title: '荷塘小厨', time: '今天12:00', position: '靠窗', number: '12号' },
  { title: '红泥火锅', time: '今天18:30', position: '大厅', number: '35号' },
  { title: '石桥面馆', time: '今天20:00', position: '包间', number: '48号' },
].map((appointment) => ({ ...appointment, img: shopPicture(appointment.title), count: 3 }));

/** Sample tables that the user has booked. */
export default function MyAppointment() {
  useHeader({ title: '我的预约' });
  return (
    <PageContainer isGrey>
      <ScrollView contentContainerStyle={styles.list}>
        {appointments.map((appointment) => (
          <AppointmentCard key={appointment.title} data={appointment} />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

/**
 * The keys are the button labels and must match the names given to `ButtonBar`. One object serves
 * all cards, since neither handler needs to know its booking.
 */
const actions = {
  修改预约: () => showAlert('修改预约'),
  点击进入点单: () => showAlert('进入点单'),
};

function AppointmentCard({ data }: { data: (typeof appointments)[number] }) {
  // An element and not a string, because only the count is blue. It needs a key as it sits in an
  // array, the row below.
  const party = (
    <ZText key="party" style={TextStyles.body}>
      <ZText style={[TextStyles.body, styles.blue]}>{data.count}</ZText> {data.position}
    </ZText>
  );
  // The third entry of a row is a style for its value; the party leaves it out and colours itself.
  return (
    <View style={styles.card}>
      <View style={[layout.line, styles.shop]}>
        <Picture uri={data.img} size={36} />
        <ZText style={TextStyles.heading}>{data.title}</ZText>
      </View>
      <InfoRows
        labelWidth={50}
        rows={[
          ['时间', data.time, styles.blue],
          ['人数', party],
          ['预约号', data.number, styles.blue],
        ]}
      />
      <ButtonBar isOnCard buttons={['修改预约', '点击进入点单']} actions={actions} />
    </View>
  );
}

/**
 * `overflow` cuts the button bar to the card's rounded corners.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: 15, rowGap: 15, alignItems: 'center' },
  card: {
    width: '85%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  shop: { paddingHorizontal: 15, paddingTop: 15, columnGap: 10 },
  blue: { color: Colors.link },
});
