/*
 * Loads all messages of one kind in a single go and lists them with picture, title, time and one
 * line of text. The page that uses it supplies the title and the loader, so this component knows
 * no service. Rows have no press action.
 */
import { StyleSheet, View } from 'react-native';
import { getFormatDateStr } from '@/core/dateFormat';
import type { MessageHistoryItem } from '@/service/ServicePushMessageHistory';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * What one kind of sender needs to bring along.
 */
interface NoticeListProps {
  title: string;
  /** Is given the phone's local time. */
  getMessageList: (time: string) => Promise<MessageHistoryItem[]>;
}

/** The messages of one kind of sender, only to be read. */
export function NoticeList({ title, getMessageList }: NoticeListProps) {
  useHeader({ title });
  // The time is taken inside load, so each loading passes the time at which it starts and not that
  // of the first drawing.
  const { list } = useWholeList({ load: () => getMessageList(getFormatDateStr(Date.now())) });
  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Picture uri={item.msg_image} size={44} style={styles.picture} />
            <View style={styles.texts}>
              <View style={styles.top}>
                <ZText style={styles.title} numberOfLines={1}>
                  {item.msg_title}
                </ZText>
                <ZText style={TextStyles.note}>{item.msg_time}</ZText>
              </View>
              <ZText style={TextStyles.detail} numberOfLines={1}>
                {item.msg_info}
              </ZText>
            </View>
          </View>
        )}
      />
    </PageContainer>
  );
}

/**
 * The column of texts takes the width that the picture leaves. Within it the title takes what the
 * time leaves and is cut to one line.
 */
const styles = StyleSheet.create({
  row: {
    marginBottom: 10,
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  picture: { backgroundColor: Colors.surface },
  texts: { flex: 1, rowGap: 4 },
  top: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { ...TextStyles.body, flex: 1, fontSize: 16 },
});
