/*
 * Draws the rows that the goods lists of the games share. GoodsRow is the plain layout with a slot
 * at the left, and RecommendRow fills it from a recommendation and decides where a press leads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import type { ResponseMyRecommendData } from '@/service/ServiceBargainRecommend';
import { PressRow } from '@/widget/row/PressRow';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface GoodsRowProps {
  title: string;
  /**
   * An empty text counts as none: the second line is dropped, not left blank.
   */
  detail?: string;
  onPress: () => void;
  /** What stands at the left: a picture or a ranking. */
  children: ReactNode;
}

/**
 * The texts take the width that the children leave, so a long title is cut to one line and does
 * not push the row wider.
 */
export const GoodsRow = ({ title, detail, onPress, children }: GoodsRowProps) => (
  <PressRow style={styles.row} onPress={onPress}>
    {children}
    <View style={styles.texts}>
      <ZText numberOfLines={1} style={styles.title}>
        {title}
      </ZText>
      {detail ? <ZText style={TextStyles.detail}>{detail}</ZText> : null}
    </View>
  </PressRow>
);

interface RecommendRowProps {
  /**
   * Just these four fields are needed, so a record of another type that has them fits too. code_id
   * and scanner_type travel together to the scanner page.
   */
  of: Pick<ResponseMyRecommendData, 'title' | 'recommend' | 'code_id' | 'scanner_type'>;
  children: ReactNode;
}

/** Scanned goods that people have recommended. It leads to the page of their code. */
export const RecommendRow = ({ of, children }: RecommendRowProps) => (
  <GoodsRow
    title={of.title}
    detail={`推荐人数：${of.recommend}`}
    onPress={() =>
      NavigationService.gotoScannerForGoods({ code: of.code_id, scannerType: of.scanner_type })
    }
  >
    {children}
  </GoodsRow>
);

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 15,
    paddingVertical: 12,
    columnGap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  texts: { flex: 1, rowGap: 6 },
  title: { fontSize: 16 },
});
