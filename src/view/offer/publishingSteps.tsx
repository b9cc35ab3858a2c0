/*
 * Holds the fields for each step of drafting an offer. The steps share one draft that lives
 * outside them: each shows values from `draft` and reports its changes through `set`. Money is
 * kept in hundredths and turned into text only for the fields. `stepViews` ties each `ViewType` to
 * its component, so a page can show a step by lookup.
 */
import { type ComponentType, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { DevelopmentReturn, ImageRoots } from '@/core/config';
import { yuan } from '@/core/money';
import { marginFromField, marginInField } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import { ChoiceRow, FormLine, FormRow } from '@/widget/form/FormRow';
import { RadioButtonGroup } from '@/widget/form/RadioButtonGroup';
import { TagChooser } from '@/widget/form/TagChooser';
import { type Draft, isDemand, kindOfDraft, ViewType } from './draft';
import { type BillPictures, PicturesRow } from './offerParts';
import { TimeLimitInput } from './TimeLimitInput';
import {
  ConcessionalType,
  ConcessionFields,
  concessionTypeOf,
  Fields,
  inField,
  MoneyField,
  OptionalRow,
} from './termFields';

interface StepProps {
  draft: Draft;
  /**
   * Steps pass only what has changed, so this has to merge into the draft and not replace it.
   */
  set: (changes: Partial<Draft>) => void;
  /**
   * Read by `BillStep` alone; it stands here because all steps share one props type.
   */
  pictures: BillPictures;
}

const ShopStep = ({ draft, set }: StepProps) => (
  <ChoiceRow
    value={draft.shopName}
    placeholder="请输入店铺名称"
    right={
      DevelopmentReturn() ? (
        <Image source={{ uri: `${ImageRoots.MINE_ICON}scan.png` }} style={styles.scan} />
      ) : null
    }
    onPress={() =>
      NavigationService.gotoShopSearch({
        // Name and id are set in one go, so the shop shown and the shop sent cannot drift apart.
        callBack: ({ name, uid }) => set({ shopName: name, POIId: [uid] }),
      })
    }
  />
);

/**
 * The limit of 100 stands in the placeholder, in `maxLength` and in the warning, and has to be
 * changed in all three.
 */
const NeedStep = ({ draft, set }: StepProps) => (
  <FormRow
    multiline
    placeholder="请填写需求（不超过100字）"
    maxLength={100}
    limitText="不能超过100字哦"
    value={draft.needTitle}
    onChangeText={(needTitle) => set({ needTitle })}
  />
);

function DiscountStep({ draft, set }: StepProps) {
  // Worked out from the amounts once, then kept as the user's choice. Derived on each render, it
  // would fall back to discount alone as soon as the money was cleared to 0, and the money field
  // would vanish while being edited.
  const [type, setType] = useState(() => concessionTypeOf(draft));
  // What no field shows any more is not to stay in force.
  const chooseType = (chosen: number) => {
    // With a discount and 500 in money, choosing the discount alone sets the money to 0. Choosing
    // both clears nothing.
    if (chosen === ConcessionalType.Concessional_Discount) set({ concessional_money: 0 });
    if (chosen === ConcessionalType.Concessional_Money) set({ concessional_discount: 0 });
    setType(chosen);
  };
  return (
    <>
      <FormLine>
        <RadioButtonGroup
          radioButtonTexts={['折扣', '金额', '折扣+金额']}
          currentChoiceIndex={type}
          currentChoiceFun={chooseType}
        />
      </FormLine>
      <FormLine title="详细优惠">
        <ConcessionFields type={type} initial={draft} onChange={set} />
      </FormLine>
    </>
  );
}

/**
 * The chosen tag's index goes into the draft as it is, so the order of the texts has to match the
 * values of `paymentType` and `provideType`.
 */
const TypeStep = ({ draft, set }: StepProps) => (
  <>
    <FormLine title="发布需求">
      <TagChooser
        isAtStart
        radioTagsTexts={['  代   付  ', '  拼   单  ']}
        currentChoiceIndex={draft.paymentType}
        currentChoiceFun={(paymentType) => set({ paymentType })}
      />
    </FormLine>
    <FormLine title="发布类型">
      <TagChooser
        isAtStart
        radioTagsTexts={['我有优惠', '我需要优惠']}
        currentChoiceIndex={draft.provideType}
        currentChoiceFun={(provideType) => set({ provideType })}
      />
    </FormLine>
  </>
);

/**
 * The label serves twice, as the title of the line and as a prop of the field within it. The props
 * type is taken from `MoneyField` and follows it.
 */
const MoneyLine = (field: Parameters<typeof MoneyField>[0]) => (
  <FormLine title={field.label}>
    <Fields>
      <MoneyField {...field} />
    </Fields>
  </FormLine>
);

/**
 * The price and the remark go through `set`, but the pictures, at most 6, are kept by `pictures`
 * and do not enter the draft here.
 */
const BillStep = ({ draft, set, pictures }: StepProps) => (
  <>
    <MoneyLine
      label="原价"
      value={yuan(draft.originalPrice)}
      onChange={(originalPrice) => set({ originalPrice })}
    />
    <PicturesRow title="小票上传" hint="(选填)" pictures={pictures} most={6} />
    <FormRow
      placeholder="请填写备注"
      value={draft.needRemark}
      onChangeText={(needRemark) => set({ needRemark })}
    />
  </>
);

/**
 * `as const` keeps the second entries as literal names, which lets `draft[name]` be typed as a
 * number below.
 */
const limits = [
  ['最小金额', 'minMoney'],
  ['最大金额', 'maxMoney'],
] as const;

function DetailStep({ draft, set }: StepProps) {
  // A demand states its margin as an amount, a provided offer as a percentage. Showing and reading
  // back must use the same kind, or the typed figure would be stored on the wrong scale. Only a
  // provided offer has the limits on the amount.
  const kind = kindOfDraft(draft);
  return (
    <>
      <TimeLimitInput title="时间设置" initial={draft} timeFunc={set} />
      <MoneyLine
        label="保证金"
        unit={isDemand(draft) ? '元' : '%'}
        value={marginInField(kind, draft.margin)}
        onChange={(typed) => set({ margin: marginFromField(kind, typed) })}
      />
      {isDemand(draft) ? null : (
        <OptionalRow title="能支付最大最小限制">
          {limits.map(([label, name]) => (
            <MoneyLine
              key={name}
              label={label}
              placeholder="请输入金额"
              value={inField(draft[name])}
              onChange={(fen) => set({ [name]: fen })}
            />
          ))}
        </OptionalRow>
      )}
    </>
  );
}

/** The fields of each step, and the title above them where they need one. */
export const stepViews: Record<ViewType, [body: ComponentType<StepProps>, title?: string]> = {
  [ViewType.shopName]: [ShopStep, '添加店铺:'],
  [ViewType.addNeed]: [NeedStep, '添加需求'],
  [ViewType.discountsDetail]: [DiscountStep, '优惠类型选择'],
  [ViewType.publishNeed]: [TypeStep],
  [ViewType.needDetail]: [BillStep],
  [ViewType.privateDetail]: [DetailStep],
};

const styles = StyleSheet.create({ scan: { width: 22, height: 22, marginLeft: 12 } });
