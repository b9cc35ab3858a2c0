/*
 * Lays out a scrolling page with one card for each kind of claim, and lets the caller draw the
 * content from the kind and its claims. Each card runs its kind's own `load`, so a failure shows
 * in that card alone. A pull raises a counter that reloads all cards, while an event or the retry
 * link reloads a single one.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { EventNames } from '@/core/events';
import { Button } from '../Button';
import { PullRefresh } from '../list/PullRefresh';
import { PageContainer } from '../page/PageContainer';
import { useLoaded } from '../record/useLoaded';
import { Colors, TextStyles } from '../theme';
import { useAppEvent } from '../useAppEvent';
import { ZText } from '../ZText';
import type { ClaimKind, ListedClaim } from './claimKinds';

type Content = (kind: ClaimKind, claims: ListedClaim[]) => ReactNode;

/** A page with a card for each kind of claim. Each card loads by itself. */
export function ClaimCards({ kinds, children }: { kinds: ClaimKind[]; children: Content }) {
  // A count and not a flag, so that each pull is a new value and runs the cards' effects again.
  const [pulls, setPulls] = useState(0);
  return (
    <PageContainer isGrey>
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={<PullRefresh refreshing={false} onRefresh={() => setPulls(pulls + 1)} />}
      >
        {kinds.map((kind) => (
          <Card key={kind.type} kind={kind} pulls={pulls} content={children} />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

function Card({ kind, pulls, content }: { kind: ClaimKind; pulls: number; content: Content }) {
  const { data, isLoading, isFailed, reload } = useLoaded(kind.load);
  // The event names the type of claim it concerns; the other cards keep what they have.
  useAppEvent(EventNames.claimListRefresh, (type) => {
    if (type === kind.type) void reload();
  });
  // The count is 0 until the first pull, so a card mounted before that asks for no reload here.
  useEffect(() => {
    if (pulls > 0) void reload();
  }, [pulls, reload]);

  // The content is drawn with an empty list while there is no data, so it has to cope with one.
  // The retry link goes away while a new attempt runs.
  return (
    <View role="group" accessibilityLabel={kind.title} style={styles.card}>
      {content(kind, data ?? [])}
      {isLoading && !data ? <ActivityIndicator color={Colors.muted} style={styles.state} /> : null}
      {isFailed && !isLoading ? (
        <Button kind="link" name="加载失败，点击重试" style={styles.state} onPress={reload} />
      ) : null}
    </View>
  );
}

interface CardHeadProps {
  color: string;
  title: string;
  detail?: string;
  /** One of the lines under a card's first. */
  isMinor?: boolean;
  children?: ReactNode;
}

/** A line of a card behind its marker. */
export const CardLine = ({ color, title, detail, isMinor, children }: CardHeadProps) => (
  <View style={[styles.line, isMinor && styles.minor]}>
    <View style={[styles.marker, { backgroundColor: color }]} />
    <ZText numberOfLines={2} style={[styles.title, isMinor ? TextStyles.body : TextStyles.heading]}>
      {title}
    </ZText>
    <ZText numberOfLines={1} style={styles.detail}>
      {detail}
    </ZText>
    {children}
  </View>
);

/**
 * The detail's automatic right margin takes the spare width and pushes `children` to the right
 * edge. The title shrinks; the detail does not, but it ends at half the line.
 */
const styles = StyleSheet.create({
  page: { padding: 15, rowGap: 12 },
  card: {
    borderRadius: 5,
    backgroundColor: Colors.surface,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  state: { height: 44, fontSize: 14 },
  line: { minHeight: 60, padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  minor: { minHeight: 44, paddingVertical: 8 },
  marker: { width: 3, height: 20, borderRadius: 2 },
  title: { flexShrink: 1 },
  detail: { ...TextStyles.detail, maxWidth: '50%', marginRight: 'auto', flexShrink: 0 },
});
