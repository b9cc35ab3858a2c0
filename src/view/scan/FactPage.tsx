/*
 * Lays out pages of read-only facts: a grey, scrolling page with a title, filled with bordered
 * boxes that stand 10 apart. FactPage sets the header and holds the scroller, FactBox frames
 * whatever it is given, and FactText is the selectable body text to put inside.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { SelectableText } from '@/widget/SelectableText';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** A page of boxes about a record that its opener already holds. */
export function FactPage({ title, children }: { title: string; children: ReactNode }) {
  useHeader({ title });
  return (
    <PageContainer isGrey>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </PageContainer>
  );
}

interface FactBoxProps {
  heading?: string;
  /** A blue bar along its lower edge. */
  hasBar?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The caller's style comes last and so overrides the box's own. An empty heading counts as a
 * missing one, which drops the split line as well.
 */
export const FactBox = ({ heading, hasBar, style, children }: FactBoxProps) => (
  <View style={[styles.box, hasBar && styles.aboveBar, style]}>
    {heading ? (
      <>
        <ZText role="heading" style={styles.heading}>
          {heading}
        </ZText>
        <ZSplitLine />
      </>
    ) : null}
    {children}
    {hasBar ? <View style={styles.bar} /> : null}
  </View>
);

export const FactText = ({ text }: { text: string }) => (
  <SelectableText style={styles.text}>{text}</SelectableText>
);

/**
 * The bar lies over the bottom of its box, so aboveBar's padding must equal the bar's height of
 * 10, or the last line would be covered. The hidden overflow cuts the bar to the box's round
 * corners.
 */
const styles = StyleSheet.create({
  content: { padding: 12, rowGap: 10 },
  box: {
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 8,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  aboveBar: { paddingBottom: 10 },
  heading: { ...TextStyles.heading, fontSize: 16, paddingHorizontal: 15, paddingVertical: 12 },
  text: { ...TextStyles.body, paddingHorizontal: 15, paddingVertical: 12, lineHeight: 24 },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 10,
    backgroundColor: Colors.brand,
  },
});
