/*
 * Holds the `Bill` type, the header button that starts a bill and the row that draws one. What
 * differs between the two lists, such as the colon, picture size and address builder, comes in as
 * props, so the row itself calls no service.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import type { ResponseGetInvoiceData } from '@/service/ServiceInvoice';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { Picture } from '@/widget/picture/Picture';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

// What the two lists of bills share.

export type Bill = ResponseGetInvoiceData;

/**
 * Passing `data: null` opens the form without a bill, and `useBill` then begins a new one.
 */
export const AddBillButton = () => (
  <HeaderPicture
    label="添加账单"
    source={{ uri: `${ImageRoots.HOME_ICON}add.png` }}
    onPress={() => NavigationService.gotoAddInVoice({ data: null })}
  />
);

interface BillRowProps {
  bill: Bill;
  /** What follows "店铺" and "消费金额". */
  colon: string;
  /**
   * Turns the file id in `bill.img` into an address. It is called only when that id is not empty.
   */
  addressOf: (fileId: string) => string;
  pictureSize: { width: number; height: number };
  onPress: () => void;
}

/**
 * The time loses a trailing fraction of a second: "10:20:30.0" is shown as "10:20:30", while a
 * time without a fraction stays as it is.
 */
export const BillRow = ({ bill, colon, addressOf, pictureSize, onPress }: BillRowProps) => (
  <Pressable role="button" style={styles.row} onPress={onPress}>
    <Picture uri={bill.img && addressOf(bill.img)} style={pictureSize} />
    <View style={styles.texts}>
      <ZText numberOfLines={1} style={TextStyles.body}>
        {`店铺${colon}${bill.shop_name}`}
      </ZText>
      <ZSplitLine />
      <ZText style={TextStyles.body}>
        {`消费金额${colon}`}
        <ZText style={TextStyles.price}>{shortYuan(bill.pay_price)}</ZText>
      </ZText>
      <ZText style={styles.time}>{bill.time.replace(/\.\d+$/, '')}</ZText>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    paddingVertical: 10,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  texts: { flex: 1, rowGap: 6 },
  time: { ...TextStyles.note, textAlign: 'right' },
});
