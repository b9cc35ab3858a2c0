/*
 * Shows a feed of notices, each with its time above a box that holds a title, a picture and some
 * detail. The entries are a constant of this module. Pulling the list down sends a request with
 * today's date, but the answer does not flow into the entries.
 */
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { OrderListApi } from '@/service/OrderListApi';
import { RefreshState } from '@/widget/list/RefreshState';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { dataOf } from '@/widget/record/answers';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { feedStyles } from './UnfilledList';

const sample = {
  title: '夏日会员礼包',
  time: '8-1 12:00',
  picture: `${ImageRoots.MINE_ICON}order.jpg`,
  detail:
    '夏日会员礼包已经备好：咖啡第二杯半价券、超市满百减十券和书店八折券各一张，到店出示会员码即可使用。礼包数量有限，先到先得，每位会员限领一份，领取后三十天内有效。',
};
/**
 * Both rows are the same object, so a change to sample shows in both.
 */
const entries = [sample, sample];

/** Nothing is known of what the server answers, so the entries stay. */
const refresh = () =>
  dataOf(() => new OrderListApi().callGetBeReceivedList(Util.getFormatDateStr(Date.now())));

/** The look of notices about benefits, with made-up ones. */
export default function RightNanny() {
  useHeader({ title: '权益保姆' });
  // NoMoreData tells the list from the start that no further page follows, and accordingly no
  // handler for loading one is passed.
  return (
    <PageContainer isGrey>
      <ZFlatList
        data={entries}
        refreshState={RefreshState.NoMoreData}
        onHeaderRefresh={refresh}
        renderItem={({ item }) => (
          <>
            <ZText style={feedStyles.time}>{item.time}</ZText>
            <View style={feedStyles.box}>
              <ZText style={styles.title}>{item.title}</ZText>
              <Picture uri={item.picture} style={styles.picture} />
              <ZText numberOfLines={3} style={styles.detail}>
                {item.detail}
              </ZText>
            </View>
          </>
        )}
      />
    </PageContainer>
  );
}

/**
 * The line height is set after the spread, so it wins over one from the shared style. At 20 each,
 * the three lines that a row allows come to 60.
 */
const styles = StyleSheet.create({
  title: { fontSize: 18 },
  picture: { height: 140 },
  detail: { ...TextStyles.detail, lineHeight: 20 },
});
