/*
 * Lays out a page for choosing whom to share with: a search field above four sections that fold
 * open. Each ShareSection keeps its own open state, so several can be open at once and the page
 * itself holds no state. An open section draws three rows from ShareFriendItem, whose values are
 * the same in each new object.
 */
import { Fragment, useState } from 'react';
import { Image, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageRoots } from '@/core/config';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

class ShareFriendItem {
  name = '好友名称';
  head = `${ImageRoots.EXPLORE_ICON}shareBike.jpg`;
}

/**
 * Two entries share the title 选择群聊, so the object's keys, not the titles, identify the sections.
 * The order here is the order on the page.
 */
const titles = { friends: '选择好友', groups: '选择群聊', moreGroups: '选择群聊', recent: '最近' };

/**
 * The picture is hidden from screen readers, since the name beside it already says who is meant.
 */
const ShareFriendRow = (props: { data: ShareFriendItem; style: StyleProp<ViewStyle> }) => (
  <View style={props.style}>
    <Image source={{ uri: props.data.head }} accessible={false} style={styles.head} />
    <ZText style={styles.name}>{props.data.name}</ZText>
  </View>
);

function ShareSection({ title }: { title: string }) {
  // Sections start closed. Closing one unmounts its rows, so any state kept inside a row would be
  // lost.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Row title={title} style={styles.title} onPress={() => setIsOpen(!isOpen)} />
      {isOpen
        ? [1, 2, 3].map((place) => (
            <ShareFriendRow key={place} data={new ShareFriendItem()} style={styles.row} />
          ))
        : null}
    </>
  );
}

/** The look of choosing whom to share with, with made-up friends. */
export default function SharingToFriends() {
  useHeader({ title: '分享到Orvane' });
  // The dividing line goes before each section but the first: four titles give three lines.
  return (
    <PageContainer>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        <ZTextInput placeholder="搜索" style={styles.search} />
        {Object.entries(titles).map(([key, title], at) => (
          <Fragment key={key}>
            {at > 0 ? <ZSplitLine /> : null}
            <ShareSection title={title} />
          </Fragment>
        ))}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: '5%' },
  search: {
    height: 30,
    marginVertical: 12,
    borderRadius: 5,
    textAlign: 'center',
    backgroundColor: Colors.ground,
  },
  title: { paddingHorizontal: 0 },
  row: { height: 60, flexDirection: 'row', alignItems: 'center' },
  head: { width: 40, height: 40, marginHorizontal: 10, borderRadius: 20 },
  name: { fontSize: 16 },
});
