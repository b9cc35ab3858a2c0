/*
 * Sells chosen cards of one activity at a single price. The cards and the owner's account are
 * loaded together: the first fill the list, the second decides the pricing. Ticks are kept in the
 * form as card ids, but everything shown or sent goes through `stillHere`, which drops ids that
 * the loaded list does not contain.
 */
import { AccountType } from '@/core/enumerations';
import { StoreEvents, toast } from '@/core/events';
import type { AddToCardStoreParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type CardTicketList, ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { ServiceMine } from '@/service/ServiceMine';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { CardBagCell } from '@/widget/card/CardBagCell';
import { pricingOf } from '@/widget/card/sellTerms';
import { tellCardLists } from '@/widget/card/tellCardLists';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { useHeader } from '@/widget/page/useHeader';
import { allOf } from '@/widget/record/answers';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** Puts cards that came from one activity on sale, all at one price. */
export default function AddToCardStore({ route }: ScreenProps<Partial<AddToCardStoreParam>>) {
  useHeader({ title: '添加到小店' });
  const loaded = useLoaded(() =>
    allOf({
      cards: new ServiceCardBagManager().callGetCardByActiveIdAndUserID({
        come_from_id: route.params.activeId,
      }),
      owner: new ServiceMine().callGetMinePageInfo(),
    }),
  );
  // This runs before the answer has come, so the ordinary user's pricing stands in until the
  // account type is known.
  const pricing = pricingOf(loaded.data?.owner.account_type ?? AccountType.AccountType_User);
  /** What is in the store by now stands here no more, and can be unticked no more. */
  const stillHere = (ids: string[]) =>
    ids.filter((id) => loaded.data?.cards.some((card) => card.id === id));
  const form = useForm(
    { cardIds: [] as string[], price: 0 },
    {
      // Counts only the ticks that still have a card. Ids left over from an earlier list cannot
      // satisfy the rule.
      cardIds: (ids) => stillHere(ids).length === 0 && '请至少选择一张',
      price: (price) => price < 1 && '请输入正确的价格',
    },
  );
  const { price } = form.values;
  // The form may go on holding ids that have gone from the list. With a and b ticked and only b
  // still loaded, this is `[b]`, so the stock line shows 1 and one card is sent.
  const cardIds = stillHere(form.values.cardIds);

  // The id is taken out first and then appended if chosen, so it never stands twice. From `[1,
  // 2]`, ticking 1 again gives `[2, 1]`, and unticking it gives `[2]`.
  const tick = ({ id }: CardTicketList, isChosen: boolean) =>
    form.set((held) => ({
      cardIds: [...held.cardIds.filter((other) => other !== id), ...(isChosen ? [id] : [])],
    }));

  // The stock sent is the number of chosen cards, the same figure that the form shows, and is not
  // typed in.
  const submit = () =>
    submitOnce(
      () =>
        new ServiceShopManager().callAddCardFromCardBag({
          card_bag_id: cardIds,
          price: pricing.sent(price),
          store_count: cardIds.length,
        }),
      {
        onSuccess() {
          tellCardLists();
          toast('添加成功');
        },
        event: StoreEvents.REFRESH_CardInfo,
        payload: {},
        back: 1,
      },
    );

  return (
    <LoadedPage of={loaded} scrolls={false} isGrey>
      {({ cards }) => (
        <FormPage form={form} action={'提\u2003交'} onSubmit={submit}>
          {cards.map((card) => (
            <CardBagCell
              key={card.id}
              itemData={card}
              isChosen={cardIds.includes(card.id)}
              choiceItem={tick}
            />
          ))}
          <Section>
            <FormLine title="库存">
              <ZText style={TextStyles.body}>{cardIds.length}</ZText>
            </FormLine>
            <FormLine title={pricing.title}>
              <MoneyInput
                label={pricing.title}
                placeholder={pricing.hint ?? '请输入售价'}
                onActualMoney={form.field('price').onChange}
              />
            </FormLine>
          </Section>
        </FormPage>
      )}
    </LoadedPage>
  );
}
