/*
 * Edits the rules and pictures of a card, starting from the rule in the route. `draftOf` turns
 * that rule into form values, and `writtenRule` turns them back into a request on saving. The
 * opening page, named by `PageInto`, decides whose card it is, and with that the service that
 * saves and the event that tells the opener to reload.
 */
import { useRef } from 'react';
import { ImageRoots } from '@/core/config';
import { CardImageFrom } from '@/core/enumerations';
import { EventNames, StoreEvents, toast } from '@/core/events';
import { isAmount, toFen } from '@/core/money';
import type { CardRuleParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { CardRule, type RequestAddCardRulerInfo } from '@/service/records/CardRule';
import { ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { tellCardLists } from '@/widget/card/tellCardLists';
import { Fold } from '@/widget/form/Fold';
import { FormPage } from '@/widget/form/FormPage';
import { PhotoPickerGrid } from '@/widget/form/PhotoPickerGrid';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { useHeader } from '@/widget/page/useHeader';
import { draftOf, writtenRule } from './ruleDraft';
import { ruleGroups } from './ruleRows';

type Written = Partial<RequestAddCardRulerInfo>;

/** By the page that has opened the editor: whose rule it is. */
const owners = {
  CardInfo: {
    card_from: CardImageFrom.CardImageFrom_CardBag,
    send: (rule: Written) => new ServiceCardBagManager().callUpdateCardRulerInfo(rule),
    event: StoreEvents.REFRESH_CardInfo,
  },
  CardSellDetailSet: {
    card_from: CardImageFrom.CardImageFrom_Store,
    send: (rule: Written) => new ServiceShopManager().callUpdateSellCardRulerInfo(rule),
    event: EventNames.CardSellDetailSet,
  },
};

const arrow = `${ImageRoots.MINE_ICON}next.png`;
/** One 折, in hundredths. */
const lowestDiscount = 100;

/** Sets the rules of a card in the card bag, or of one that the user's store offers. */
export default function UpdateRegulation({ route }: ScreenProps<Partial<CardRuleParam>>) {
  const { CardId = '', cardRuler = new CardRule(), PageInto } = route.params;
  // Stays `undefined` when the route names no opener. Saving then does nothing, while uploads fall
  // back to the card bag as the origin.
  const owner = PageInto && owners[PageInto];
  useHeader({ title: '规则设置' });

  // A check returns its message when the value is refused and `false` when it passes. For the
  // discount 0 passes, 1 to 99 are refused, and 100 or more passes.
  const form = useForm(draftOf(cardRuler), {
    rechargeAmount: (amount) => !isAmount(toFen(amount)) && '请输入正确的金额',
    discount: (discount) => discount > 0 && discount < lowestDiscount && '请输入正确的折扣',
  });
  // A ref and not state, because the choice of a cover changes nothing that this component draws
  // itself. It starts at the first picture.
  const coverAt = useRef(0);
  const pictures = useUploadedPictures(
    ({ path }) =>
      new ServiceCardBagManager().callUploadCardImage(
        { card_id: CardId, card_from: (owner ?? owners.CardInfo).card_from },
        [path],
      ),
    { ids: cardRuler.image_id, addressOf: ImageUrl.getCardBagCardImage },
  );

  // The draft is read before the wait for the picture ids and the cover position after it, so a
  // cover chosen while pictures are still uploading counts.
  const save = () =>
    owner &&
    submitOnce(
      async () =>
        owner.send(writtenRule(CardId, form.values, await pictures.ids(), coverAt.current)),
      {
        onSuccess() {
          // The first picture stands for the card there.
          tellCardLists();
          toast('设置成功');
        },
        failure: '设置失败',
        event: owner.event,
        payload: {},
        back: 1,
      },
    );

  return (
    <FormPage form={form} action="确定" onSubmit={save}>
      {Object.entries(ruleGroups(form)).map(([title, rows]) => (
        <Fold key={title} title={title} arrow={arrow}>
          {rows}
        </Fold>
      ))}
      <Fold title="图片上传（选填）" arrow={arrow} keepsRows>
        <PhotoPickerGrid
          {...pictures.grid}
          maxImageNum={6}
          isShowCoverImage
          coverImageFun={(at) => {
            coverAt.current = at;
          }}
        />
      </Fold>
    </FormPage>
  );
}
