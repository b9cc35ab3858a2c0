/*
 * Provides the list that the claim and application pages share, with paging, swipe actions and an
 * optional add button. The caller supplies the service calls and the drawing of a row, while
 * ClaimList turns the last row into the next cursor. After a successful deletion or switch it
 * changes the held rows itself instead of loading them again.
 */
import type { ReactElement } from 'react';
import { getFormatDateStr } from '@/core/dateFormat';
import { showAlert } from '@/platform/alert';
import type { ClaimRow } from '@/service/records/claimRows';
import { CertificationDraftStore } from '@/widget/claim/CertificationDraftStore';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { AddButton } from '@/widget/page/AddButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';

/**
 * A row must carry a time under one of these two names, because the next page is asked for by it.
 */
type Listed = ClaimRow & ({ create_time: string | number } | { time: string });

interface ClaimListProps<Row> {
  title?: string;
  /** Opens the form of the list's kind. */
  add?: () => void;
  /**
   * The cursor is a time: the current one for the first page, then that of the last row held.
   */
  load: (cursor: string | number, isFirst: boolean) => Promise<Row[]>;
  entry: (row: Row) => ReactElement;
  onPress?: (row: NoInfer<Row>) => void;
  /** Left out: rows offer no deletion. */
  remove?: ((id: string) => Promise<unknown>) | 'unfinished';
  /**
   * Gets the state that is wanted, not the one that the row has now.
   */
  deactivate?: (id: string, isOff: boolean) => Promise<unknown>;
}

export const now = () => getFormatDateStr(Date.now());

export const unfinished = () => showAlert('', '未完成');

/** A list of the earlier claim services. It ends only with an empty page. */
export function ClaimList<Row extends Listed>(props: ClaimListProps<Row>) {
  const { title, add, load, entry, onPress, remove, deactivate } = props;
  useHeader({ title, right: add && <AddButton label="添加" onPress={add} /> });

  // A row with a time field is read by it, any other by create_time. With no row yet, the current
  // time opens the list.
  const cursorOf = (last?: Row) => (last ? ('time' in last ? last.time : last.create_time) : now());
  // The whole last row serves as the cursor, so that load can tell the first page by its absence
  // as well as read its time.
  const { list, setRows } = usePagedList<Row, Row | undefined>({
    load: (last) => load(cursorOf(last), !last),
    cursor: (last) => last,
    pageLength: 1,
    idOf: ({ id }) => id,
  });

  // Rows leave the list only after the server's success, and the claim's certification draft goes
  // with them. With 'unfinished' the action is offered but merely raises the notice.
  const drop = ({ id }: Row) =>
    typeof remove === 'function'
      ? submitOnce(() => succeeding(remove(id)), {
          onSuccess: () => {
            setRows((rows) => rows.filter((row) => row.id !== id));
            return CertificationDraftStore.remove(id);
          },
        })
      : unfinished();

  // A row without the field counts as switched on: undefined asks for true, and after success the
  // held row has true, so the next press asks for false.
  const turn = ({ id, deactivate: wasOff }: Row) =>
    deactivate &&
    submitOnce(() => succeeding(deactivate(id, !wasOff)), {
      onSuccess: () =>
        setRows((rows) =>
          rows.map((row) => (row.id === id ? { ...row, deactivate: !wasOff } : row)),
        ),
    });

  // The text 'unfinished' is truthy too, so it also brings the delete action; only a list without
  // remove lacks it.
  const swipes = useSwipeActions((row: Row) => [
    !!remove && { ...deleteAction(() => drop(row)), width: 60 },
    { name: '停用', color: Colors.amber, width: 60, onPress: () => turn(row) },
  ]);

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        {...swipes}
        bounceFirstRowOnMount={false}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => (
          <PressRow onPress={onPress && (() => onPress(item))}>{entry(item)}</PressRow>
        )}
      />
    </PageContainer>
  );
}
