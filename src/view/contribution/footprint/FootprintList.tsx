/*
 * Pages through the scan history and lets a row be opened, deleted or given a remark. The remark
 * action stores its row in `remarkData` and opens the one dialog that all rows share; confirming
 * it and linking a car owner both work on that stored row. A deletion takes the row out of those
 * already loaded, while a confirmed remark reloads the list.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventNames, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ScanData, ServiceUserRecordScanHistory } from '@/service/ServiceUserRecordScanHistory';
import { Button } from '@/widget/Button';
import { InputDialog } from '@/widget/dialog/InputDialog';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { usePagedList } from '@/widget/list/usePagedList';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { Picture } from '@/widget/picture/Picture';
import { PressRow } from '@/widget/row/PressRow';
import { Colors, TextStyles } from '@/widget/theme';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { FootprintActions, LICENCE } from './FootprintActions';

const page_size = 15;

/**
 * The reply is returned even when it failed, so that the paged list learns of the failure too; the
 * toast only tells the user.
 */
async function loadPage(skip_number: number, common_type: number | undefined) {
  const service = new ServiceUserRecordScanHistory();
  const page = { skip_number, page_size };
  // Compared with undefined and not tested for truth, so a type of 0 would still filter.
  const reply = await (common_type === undefined
    ? service.callSelectTimeDesc(page)
    : service.callSelectTimeDescByCommonType({ ...page, common_type }));
  if (!reply.success) toast(skip_number ? '加载失败！' : '加载失败');
  return reply;
}

/** What the user has scanned: of one `ScanCodeType`, or all of it. */
export function FootprintList({ kind }: { kind?: number }) {
  const navigation = useNavigation();
  const { list, setRows, reload } = usePagedList({
    load: (offset) => loadPage(offset, kind),
    // The id of the scan record, which deletion filters by as well.
    idOf: ({ scan_record_id }) => scan_record_id,
    pageLength: page_size,
    events: [EventNames.meetDataRefresh],
  });
  // Starts as a blank `ScanData`, because the dialog reads its fields before any row has been
  // picked.
  const [remarkData, setRemarkData] = useState(new ScanData());
  const [remark, setRemark] = useState('');
  const dialog = useRef<ModalHandle>(null);
  const tap = useSingleTap();

  const deleteFootPrint = async (row: ScanData) => {
    // A deletion that did not go through leaves the row on the screen.
    if (!(await FootprintActions.deleteFootPrint(row))) return;
    // The updater filters the rows held at this moment; more may have been loaded while the
    // request ran.
    setRows((rows) => rows.filter(({ scan_record_id }) => scan_record_id !== row.scan_record_id));
  };
  // Sets the row and empties the input before the dialog shows, so a text typed for one row does
  // not turn up under another.
  const askRemark = (row: ScanData) => {
    setRemarkData(row);
    setRemark('');
    dialog.current?.show();
  };
  const swipe = useSwipeActions((row: ScanData) => [
    deleteAction(() => deleteFootPrint(row)),
    { name: '备注', color: Colors.muted, onPress: () => askRemark(row) },
  ]);

  // The name may hold a remark; the code of a car is its plate.
  const _gotoRelatedCarBrand = () =>
    NavigationService.gotoRelatedCarLicensePlate({ carBrand: remarkData.code });

  // `isFocused` is handed on inside a function, so that `goto` reads it after its wait and not at
  // the tap.
  const renderRow = ({ item }: { item: ScanData }) => {
    // Under a tab of one kind the tab decides; under the first tab the type of the row does.
    const type = kind ?? item.common_object_type;
    return (
      <FootprintRecordCell
        data={item}
        imgUri={FootprintActions.getImage(item, type)}
        onPress={() => tap(() => FootprintActions.goto(item, type, () => navigation.isFocused()))}
      />
    );
  };

  return (
    <>
      <ZFlatList {...list} {...swipe} renderItem={renderRow} showsVerticalScrollIndicator={false} />
      <InputDialog
        ref={dialog}
        title="备注"
        input={{ value: remark, onChangeText: setRemark, maxLength: 15, placeholder: '最多15字' }}
        onConfirm={() => FootprintActions.commitComment(remark, remarkData).then(reload)}
        renderExtra={({ dismiss }) =>
          remarkData.common_object_type === LICENCE && (
            <Button
              kind="link"
              size="small"
              name="关联车主"
              style={styles.link}
              onPress={() => dismiss(_gotoRelatedCarBrand)}
            />
          )
        }
      />
    </>
  );
}

interface FootprintRecordCellProps {
  data: ScanData;
  imgUri?: string;
  onPress: () => void;
}

/**
 * A row without a name shows its code instead. Only a name can turn bold, and only with
 * `is_mine_authentication` set; a bare code stays regular.
 */
function FootprintRecordCell({ data, imgUri, onPress }: FootprintRecordCellProps) {
  const { name, code, create_time, scan_address, is_mine_authentication } = data;
  return (
    <PressRow onPress={onPress} style={styles.row}>
      <Picture uri={imgUri} size={70} />
      <View style={styles.texts}>
        <ZText
          style={[styles.name, !!name && is_mine_authentication && styles.own]}
          numberOfLines={1}
        >
          {name || code}
        </ZText>
        <ZText style={TextStyles.note}>{create_time}</ZText>
        <ZText style={TextStyles.note} numberOfLines={1}>
          {scan_address || '未知位置'}
        </ZText>
      </View>
      <ZSplitLine style={styles.line} />
    </PressRow>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 10, columnGap: 12 },
  texts: { flex: 1, rowGap: 5 },
  name: { fontSize: 16 },
  own: { fontWeight: '700' },
  line: { position: 'absolute', left: 0, bottom: 0 },
  link: { marginTop: 8, alignSelf: 'flex-end' },
});
