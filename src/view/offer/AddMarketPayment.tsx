/*
 * Collects a shop, a title and the terms of either a provider or a demander, and publishes them as
 * one record. The outer component keeps the chosen type and role, while the inner one holds three
 * forms: the head that both roles share, and one set of terms for each role. On submit the terms
 * of the current role are checked, completed and merged with the head. A successful publish
 * remounts the inner component, which empties the forms but keeps type and role.
 */
import { useState } from 'react';

import { exactPrice, hopedConcession, kindOf, mostMarginPercent } from '@/core/offerTerms';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { TagChooser } from '@/widget/form/TagChooser';
import { type Rules, useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { BranchShopPicker } from './BranchShopPicker';
import { DemandForm, demandRules, noDemandTerms } from './DemandForm';
import { useBillPictures } from './offerParts';
import { ProvideForm, type ProvideTerms, provideRules, provideTermsOf } from './ProvideForm';
import { usePublishing } from './publishing';

const headRules: Rules<{ poi_id: string[]; title: string }> = {
  // Looks at the shops first, so a page with neither shop nor title asks for the shop.
  title: (title, { poi_id }) => (poi_id.length === 0 ? '请输入店铺名称' : !title && '请输入标题'),
  // The picker reports '' for a row whose text is no chosen place. With ['a', ''] indexOf gives 1,
  // and the message names row 2.
  poi_id: (ids) => ids.includes('') && `您的第${ids.indexOf('') + 1}条未选择正确的店铺`,
};

/**
 * A margin of 12.5 is refused as not whole; a whole one may go up to and including
 * mostMarginPercent. An entry of the same name in provideRules would win, being spread last.
 */
const newProvideRules: Rules<ProvideTerms> = {
  margin: (percent) =>
    Number.isInteger(percent)
      ? percent > mostMarginPercent && '保证金需在总金额的0%-50%间'
      : '保证金需为整数百分比',
  ...provideRules,
};

/** Publishes an offer or a demand on one page, for a shop and any of its branches. */
export default function AddMarketPayment() {
  const [choices, setChoices] = useState({ orderType: 0, roleType: 0 });
  const [round, setRound] = useState(0);
  useHeader({ title: '发布' });
  return (
    <OfferForm
      key={round}
      {...choices}
      onChoose={(choice) => setChoices({ ...choices, ...choice })}
      onPublished={() => setRound((last) => last + 1)}
    />
  );
}

/**
 * Both numbers are positions in the TagChooser texts below: roleType 0 provides and 1 demands.
 * Reordering those texts would change what kindOf is given.
 */
interface Choices {
  orderType: number;
  roleType: number;
}

interface OfferFormProps extends Choices {
  onChoose: (choice: Partial<Choices>) => void;
  onPublished: () => void;
}

function OfferForm({ orderType, roleType, onChoose, onPublished }: OfferFormProps) {
  // All three forms live side by side whatever the role, so the terms of the role not shown are
  // kept while the user switches.
  const head = useForm({ poi_id: [] as string[], title: '' }, headRules);
  const provided = useForm(provideTermsOf(), newProvideRules);
  const demanded = useForm(noDemandTerms, demandRules);
  const pictures = useBillPictures();
  const publish = usePublishing();
  const isDemand = roleType === 1;

  function chooseRole(chosen: number) {
    if (chosen === roleType) return;
    // The deposit stays behind: one role's is a percent, the other's an amount.
    const { remark, limit_start_time, limit_end_time } = (isDemand ? demanded : provided).values;
    // isDemand still tells the role being left, so the values go from the visible form into the
    // hidden one before the role turns.
    (isDemand ? provided : demanded).set({ remark, limit_start_time, limit_end_time });
    onChoose({ roleType: chosen });
  }

  // A provider's title doubles as concessional_name. Only a demander's terms carry a price worked
  // out from the total and the hoped concession, and only they wait for the pictures' ids;
  // pictures picked before a switch to provider are not sent.
  async function termsOfRole() {
    if (!isDemand) return { ...provided.values, concessional_name: head.values.title };
    const { amount_total, hope_concessional_type: hope, min_concessional } = demanded.values;
    const accept_pay = exactPrice(amount_total, hopedConcession(hope, min_concessional));
    return { ...demanded.values, accept_pay, images: await pictures.ids() };
  }

  async function _commit() {
    if (!(isDemand ? demanded : provided).check()) return;
    const offer = { ...head.values, user_market_payment_type: kindOf(orderType, roleType) };
    // The terms are passed as a function, so that the pictures are awaited inside publish. If it
    // reports no success, the page keeps what was entered.
    if (await publish(async () => ({ ...offer, ...(await termsOfRole()) }))) onPublished();
  }

  return (
    <FormPage form={head} action={'提\u2003交'} onSubmit={_commit}>
      <Section>
        <FormLine title="类型">
          <TagChooser
            isAtStart
            radioTagsTexts={['代付', '拼单']}
            currentChoiceIndex={orderType}
            currentChoiceFun={(chosen) => onChoose({ orderType: chosen })}
          />
        </FormLine>
        <FormLine title="角色">
          <TagChooser
            isAtStart
            radioTagsTexts={['供给方', '需求方']}
            currentChoiceIndex={roleType}
            currentChoiceFun={chooseRole}
          />
        </FormLine>
        <BranchShopPicker onPOIChange={head.field('poi_id').onChange} />
        <FormRow
          title="标题"
          placeholder="请输入标题名称"
          value={head.values.title}
          onChangeText={head.field('title').onChange}
        />
      </Section>
      {isDemand ? (
        <DemandForm form={demanded} pictures={pictures} />
      ) : (
        <ProvideForm form={provided} currentType={orderType} />
      )}
    </FormPage>
  );
}
