import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { RefreshState } from '@/widget/list/RefreshState';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { Colors } from '@/widget/theme';

const noRows: never[] = [];

/** A list of the equity nanny whose rows have their look, but no service to come from. */
export const UnfilledList = <Row,>({ rowOf }: { rowOf: (row: Row) => ReactElement }) => (
  <PageContainer isGrey>
    <ZFlatList<Row>
      data={noRows}
      refreshState={RefreshState.Idle}
      onHeaderRefresh={() => {}}
      renderItem={({ item }) => rowOf(item)}
    />
  </PageContainer>
);

/** Of a notice in a feed: its time above a white box. */
export const feedStyles = StyleSheet.create({
  time: { paddingVertical: 12, fontSize: 12, textAlign: 'center', color: Colors.muted },
  box: {
    marginHorizontal: 15,
    padding: 12,
    rowGap: 10,
    borderRadius: 8,
    backgroundColor: Colors.surface,
  },
});
