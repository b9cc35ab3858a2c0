/*
 * Lists what the user has published, both offers to pay and wishes, and lets a swipe delete what
 * is no longer running. `OwnList` loads the rows and passes a swiped one to `remove`. `isResting`
 * is shared by the deletion and the row, so the muted tag marks just those entries that may be
 * deleted.
 */
import { View } from 'react-native';
import { marketPaymentText, UserMarketPaymentState } from '@/core/enumerations';
import { toast } from '@/core/events';
import { shortYuan } from '@/core/money';
import { concessionText, hopeText, isProvided, kindText } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type GetMarketPayForOtherByPOI as Offer,
  ServiceMarketPayment,
} from '@/service/ServiceMarketPayment';
import { ask } from '@/widget/dialog/ask';
import { PressRow } from '@/widget/row/PressRow';
import { Tag } from '@/widget/Tag';
import { ZText } from '@/widget/ZText';
import { stillPublished, submitChange } from './changes';
import { OwnList } from './OwnList';
import { Figures, ShopLine, rowStyles as styles } from './offerParts';

const { UserMarketPaymentState_Stop: stopped, UserMarketPaymentState_Completed: completed } =
  UserMarketPaymentState;

/**
 * Only stopped and completed entries rest. A state added to the enumeration counts as still
 * published until it is named here.
 */
const isResting = ({ status }: Offer) => status === stopped || status === completed;

/**
 * These are the owner's pages, not those opened from the market. Their parameters are spelled
 * `paymentId` and `payMentId`, and the difference has to be kept.
 */
function open({ payment_id, user_market_payment_type: kind }: Offer): void {
  if (isProvided(kind)) NavigationService.gotoMineProvideDetail({ paymentId: payment_id });
  else NavigationService.gotoMineDemandDetail({ payMentId: payment_id });
}

/**
 * A running entry is answered with a toast before any question is asked. The list is not touched
 * here: it loads anew on the change events it listens to.
 */
async function remove(offer: Offer): Promise<void> {
  if (!isResting(offer)) return toast(stillPublished);
  if (!(await ask('确定删除?'))) return;
  const { payment_id } = offer;
  await submitChange(
    () => new ServiceMarketPayment().callDeletePayment({ payment_id }),
    '删除成功',
  );
}

/** The user's own offers and demands. */
export const ReleaseList = () => (
  <OwnList<Offer>
    load={(request) => new ServiceMarketPayment().callGetReleaseListByUserId(request)}
    idOf={({ payment_id }) => payment_id}
    draw={(offer) => <PaymentItemCell paymentData={offer} />}
    remove={remove}
  />
);

function PaymentItemCell({ paymentData: offer }: { paymentData: Offer }) {
  const { user_market_payment_type: kind, limit_end_time } = offer;
  // A status without a text gives no tag.
  const state = marketPaymentText[offer.status];
  const [amount, concession] = isProvided(kind)
    ? [`信誉金额:\u2002${offer.margin}%`, concessionText(offer)]
    : [
        `订单总金额:\u2002${shortYuan(offer.total_amount)}`,
        hopeText(offer.hope_concessional_type, offer.min_concessional),
      ];
  return (
    <PressRow onPress={() => open(offer)} style={styles.row}>
      <ShopLine of={offer}>
        <Tag text={kindText(kind)} />
        {state ? <Tag text={state} tone={isResting(offer) ? 'muted' : 'success'} /> : null}
      </ShopLine>
      {limit_end_time ? (
        <ZText style={styles.text}>{`剩余时间:\u2002${limit_end_time}`}</ZText>
      ) : null}
      {isProvided(kind) ? null : <ZText>{offer.concessional_name}</ZText>}
      <View style={styles.line}>
        <ZText style={styles.filling}>{amount}</ZText>
        <Figures text={concession} />
      </View>
    </PressRow>
  );
}
