import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { nanosecondsPerMillisecond } from '@/core/durations';
import { EquityLinkNum } from '@/core/enumerations';
import { AppEvents, ServiceEvents } from '@/core/events';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceIM } from '@/service/im/ServiceIM';
import { type ListSystemArticle, ServiceUserArticle } from '@/service/ServiceUserArticle';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

const page_size = 100;

/** The list of conversations shows how many articles are left to read. */
function showWhatIsLeft(): void {
  const show = () => AppEvents.emit(ServiceEvents.messageRefreshFriendList);
  show();
  // What the server said before the reading may have come in the middle of it.
  void ServiceIM.getArticleMessage().then(show);
}

/** What members are told of their rights. */
export default function EquityNanny() {
  useHeader({ title: '权益保姆', right: null });

  const { list, setRows } = usePagedList({
    load: async (skip_number: number) => {
      const request = { skip_number, page_size };
      const { success, data } = await new ServiceUserArticle().callListSystemArticle(request);
      if (!success) return undefined;
      ServiceIM.systemSession.article_data.not_read_count = data.not_read_count;
      return data.list_system_articles;
    },
    pageLength: page_size,
  });

  useEffect(() => showWhatIsLeft, []);

  const open = (article: ListSystemArticle) => {
    if (!article.already_read) {
      ServiceIM.systemSession.article_data.not_read_count--;
      setRows((rows) =>
        rows.map((row) => (row === article ? { ...row, already_read: true } : row)),
      );
    }
    NavigationService.gotoPassengerEquity({ linkNum: EquityLinkNum.ArticleNum, data: article });
  };

  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        keyExtractor={({ article_id }) => article_id}
        renderItem={({ item }) => <ArticleRow article={item} onPress={() => open(item)} />}
      />
    </PageContainer>
  );
}

function ArticleRow({ article, onPress }: { article: ListSystemArticle; onPress: () => void }) {
  const { create_time, article_img, article_name, article_abstract } = article;
  const picture = article_img
    ? ImageUrl.getEquityNannyImage(article_img)
    : `${ImageRoots.EXPLORE_ICON}shareBike.jpg`;
  return (
    <View>
      <ZText style={styles.time}>
        {Util.getFormatDateStr(create_time / nanosecondsPerMillisecond)}
      </ZText>
      <PressRow onPress={onPress} style={styles.article}>
        <View>
          <Picture uri={picture} style={styles.picture} />
          <ZText style={styles.name} numberOfLines={2}>
            {article_name}
          </ZText>
        </View>
        <ZSplitLine />
        <ZText style={styles.abstract} numberOfLines={1}>
          {article_abstract}
        </ZText>
      </PressRow>
    </View>
  );
}

const styles = StyleSheet.create({
  time: { marginVertical: 12, textAlign: 'center', fontSize: 13, color: Colors.muted },
  article: {
    width: 'auto',
    marginHorizontal: 15,
    flexDirection: 'column',
    alignItems: 'stretch',
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: 180, backgroundColor: Colors.ground },
  name: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    fontSize: 16,
    color: Colors.surface,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  abstract: { padding: 12, fontSize: 14, color: Colors.muted },
});
