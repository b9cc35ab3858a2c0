/*
 * Puts a shop's picture and name on the left and the order's state on the right. A press on the
 * left part goes to the store of `storeID` through `NavigationService`, while the state is plain
 * text that `stateTextOf` makes from the two status numbers.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { stateTextOf } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import { DefaultImages } from '@/service/ImageUrl';
import { Avatar } from '../people/Avatar';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

interface OrderSellerHeaderProps {
  shopImage: string;
  shopName: string;
  /**
   * When empty, the press is disabled, as there is no store to go to; picture and name still show.
   */
  storeID: string;
  /** Without it no state is told. */
  orderStatus?: number;
  /**
   * Counts as 0 when absent, and matters only together with `orderStatus`.
   */
  refundFlowStatus?: number;
}

/** The seller of an order, whose picture and name lead to their store. */
export function OrderSellerHeader(props: OrderSellerHeaderProps) {
  // `orderStatus` gets no default, because the check below tells undefined from 0: a status of 0
  // still goes to `stateTextOf`.
  const { shopImage, shopName, storeID, orderStatus, refundFlowStatus = 0 } = props;
  return (
    <View style={styles.line}>
      <Pressable
        role="button"
        style={styles.shop}
        disabled={!storeID}
        onPress={() => NavigationService.gotoSellerStore({ storeId: storeID })}
      >
        <Avatar
          picture={shopImage}
          size={24}
          fallback={DefaultImages.defaultUserImage}
          style={styles.head}
        />
        <ZText numberOfLines={1} style={styles.name}>
          {shopName}
        </ZText>
      </Pressable>
      {orderStatus === undefined ? null : (
        <ZText style={styles.state}>{stateTextOf(orderStatus, refundFlowStatus)}</ZText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  shop: { flex: 1, height: 46, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  head: { borderRadius: 12 },
  name: { ...TextStyles.body, flex: 1 },
  state: { maxWidth: '55%', fontSize: 14, textAlign: 'right', color: Colors.warning },
});
