/*
 * Holds the list and the card shared by the advertisement and activity screens. `CampaignList`
 * wraps fixed items in a `ZFlatList` and leaves the drawing to the caller's `renderItem`, which in
 * both screens ends in a `CampaignCard`.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshState } from '@/widget/list/RefreshState';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { Picture } from '@/widget/picture/Picture';
import { PressRow } from '@/widget/row/PressRow';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** Sample campaigns in a list that has nothing to load. */
export const CampaignList = <Item,>(props: {
  /**
   * Keyed by position, so items need no id. This suits lists whose order stays fixed.
   */
  items: Item[];
  /**
   * Gets the bare item, already taken out of the list's render info.
   */
  renderItem: (item: Item) => ReactElement;
}) => (
  <PageContainer isGrey>
    <ZFlatList
      data={props.items}
      refreshState={RefreshState.Idle}
      onHeaderRefresh={() => {}}
      keyExtractor={(_, at) => String(at)}
      renderItem={({ item }) => props.renderItem(item)}
    />
  </PageContainer>
);

interface CampaignCardProps {
  picture: string;
  title: string;
  /** Those that are empty are left out. */
  lines: ReactNode[];
  /**
   * Runs on a press on the picture or the texts. The buttons lie outside that area.
   */
  onPress?: () => void;
  /**
   * A falsy value such as false also removes the split line above the buttons.
   */
  buttons?: ReactNode;
}

/**
 * `filter(Boolean)` lets callers write `condition && text`: a line of false, undefined or an empty
 * string disappears without leaving a gap. A bare number 0 would disappear too, so counts are
 * passed inside a text. The keys are positions after filtering.
 */
export const CampaignCard = ({ picture, title, lines, onPress, buttons }: CampaignCardProps) => (
  <View style={styles.card}>
    <PressRow style={styles.row} onPress={onPress}>
      <Picture uri={picture} style={styles.picture} />
      <View style={styles.texts}>
        <ZText style={styles.title}>{title}</ZText>
        {lines.filter(Boolean).map((line, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines never move
          <ZText key={at} style={styles.line}>
            {line}
          </ZText>
        ))}
      </View>
    </PressRow>
    {buttons ? <ZSplitLine /> : null}
    {buttons}
  </View>
);

/**
 * The margin below each card lets the grey page show between them.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: Colors.surface },
  row: { padding: 15, columnGap: 12 },
  picture: { width: 110, height: 120 },
  texts: { flex: 1, rowGap: 6 },
  title: { ...TextStyles.body, fontWeight: '600' },
  line: { ...TextStyles.detail, fontSize: 13 },
});
