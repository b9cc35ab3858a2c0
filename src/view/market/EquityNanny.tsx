/*
 * Lists the articles for members and keeps track of which have been read. The number left to read
 * lives in ServiceIM.systemSession, outside the component: loading sets it from the server and
 * opening an unread article lowers it by one. When the screen is left, an event tells the list of
 * conversations to show the new number.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { nanosecondsPerMillisecond } from '@/core/durations';
import { EquityLinkNum } from '@/core/enumerations';
import { AppEvents, ServiceEvents } from '@/core/events';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceIM } from '@/service/im/ServiceIM';
import { type ListSystemArticle, ServiceUserArticle } from '@/service/ServiceUserArticle';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** One request brings all that are shown. */
const mostArticles = 100;

/** The list of conversations shows how many articles are left to read. */
function showWhatIsLeft(): void {
  const show = () => AppEvents.emit(ServiceEvents.messageRefreshFriendList);
  // The first signal goes out at once with the number counted here, and the second follows when
  // the server has answered.
  show();
  // What the server said before the reading may have come in the middle of it.
  void ServiceIM.getArticleMessage().then(show);
}

/**
 * Opens an article without marking it; read does the marking and then comes here.
 */
const open = (data: ListSystemArticle) =>
  NavigationService.gotoPassengerEquity({ linkNum: EquityLinkNum.ArticleNum, data });

/** What members are told of their rights. */
export default function EquityNanny() {
  useHeader({ title: '权益保姆', right: null });

  const { list, setRows } = useWholeList({
    load: async () => {
      const request = { page_size: mostArticles };
      const { success, data } = await new ServiceUserArticle().callListSystemArticle(request);
      // Leaves before the count is touched, so a failed request keeps the last known number.
      if (!success) return undefined;
      // The server's number replaces the one counted down here, so each load starts the count
      // afresh.
      ServiceIM.systemSession.article_data.not_read_count = data.not_read_count;
      return data.list_system_articles;
    },
  });

  // The function is returned, not called: it becomes the cleanup of the effect, and with no
  // dependencies it runs once, when the screen goes away.
  useEffect(() => showWhatIsLeft, []);

  const read = (article: ListSystemArticle) => {
    // Keeps the count from falling twice for one article. With 3 unread, the first tap makes it 2
    // and marks the row; a second tap finds already_read set and only opens it.
    if (!article.already_read) {
      ServiceIM.systemSession.article_data.not_read_count--;
      // The row is found by identity, so article must be the very object in the list; a copy would
      // match nothing. Only that row is replaced by a new object.
      setRows((rows) =>
        rows.map((row) => (row === article ? { ...row, already_read: true } : row)),
      );
    }
    // Runs for read articles too. It passes on the object from before the marking, whose
    // already_read is unchanged.
    open(article);
  };

  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        keyExtractor={({ article_id }) => article_id}
        renderItem={({ item }) => <ArticleRow article={item} onPress={() => read(item)} />}
      />
    </PageContainer>
  );
}

function ArticleRow({ article, onPress }: { article: ListSystemArticle; onPress: () => void }) {
  const { create_time, article_img, article_name, article_abstract } = article;
  // An article without a picture of its own gets a fixed one.
  const picture = article_img
    ? ImageUrl.getEquityNannyImage(article_img)
    : `${ImageRoots.EXPLORE_ICON}shareBike.jpg`;
  // create_time is in nanoseconds and the formatter gets milliseconds: 2,000,000 becomes 2.
  return (
    <Pressable role="button" onPress={onPress}>
      <ZText style={styles.time}>
        {Util.getFormatDateStr(create_time / nanosecondsPerMillisecond)}
      </ZText>
      <View style={styles.article}>
        <View>
          {/* A look at the picture alone leaves the article unread. */}
          <Pressable accessible={false} tabIndex={-1} onPress={() => open(article)}>
            <Picture uri={picture} style={styles.picture} />
          </Pressable>
          <ZText style={styles.name} numberOfLines={2}>
            {article_name}
          </ZText>
        </View>
        <ZSplitLine />
        <ZText style={styles.abstract} numberOfLines={1}>
          {article_abstract}
        </ZText>
      </View>
    </Pressable>
  );
}

/**
 * The name is laid over the lower edge of the picture, whose 180 give the box its height. The
 * half-dark ground keeps the light text readable on any picture.
 */
const styles = StyleSheet.create({
  time: { marginVertical: 12, textAlign: 'center', fontSize: 13, color: Colors.muted },
  article: {
    marginHorizontal: 15,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.surface,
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
