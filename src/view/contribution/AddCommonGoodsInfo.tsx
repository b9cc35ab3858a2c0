/*
 * Collects what a user knows about a scanned code and submits it. The page first loads the known
 * facts and any local draft, then mounts the form, which keeps its starting point from then on.
 * The chosen type steers the rest: which fields are drawn, how the submission is checked and sent,
 * and whether a draft is offered on leaving. A module-wide map of running submissions links one
 * visit to the next, so that a reopened page waits for what the previous one is still sending.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { DraftStore } from '@/core/DraftStore';
import { ScanCodeType } from '@/core/enumerations';
import { EventNames, toast, withLoading } from '@/core/events';
import type { CommonObjectParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { confirmLeave, useLeaveCheck } from '@/widget/form/confirmLeave';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { ZText } from '@/widget/ZText';
import {
  _autoFillInto,
  contentOf,
  draftOf,
  finishUploads,
  isEmptyCheck,
  openingForm,
  picturesOf,
} from './form/contribution';
import { DropDownSelect } from './form/DropDownSelect';
import { LibraryForm } from './form/LibraryForm';
import { libraryKinds } from './form/libraryKinds';
import { loadKnown } from './form/loadKnown';
import { OrderFoodForm } from './form/OrderFoodForm';
import { CodeRow, type FormProps, InputRow } from './form/rows';
import { submissionOf } from './form/submissions';
import { WebsiteForm } from './form/WebsiteForm';

/**
 * Each entry holds label, picture and type, and the code below takes them by position. A type that
 * is not listed, such as the unknown one, makes findIndex give -1.
 */
const selectTypes = [
  ['商品', ExploreImages.commonGoodIcon, ScanCodeType.ScanCode_Type_Goods],
  ['书籍', ExploreImages.commonBookIcon, ScanCodeType.ScanCode_Type_Books],
  ['药品', ExploreImages.commonMedIcon, ScanCodeType.ScanCode_Type_Medicine],
  ['点餐码', ExploreImages.commonOrderFoodIcon, ScanCodeType.ScanCode_Type_OrderFood],
  ['共享单车', ExploreImages.commonShareBikeIcon, ScanCodeType.ScanCode_Type_Shared_Bicycles],
  ['列车码', ExploreImages.commonTrainIcon, ScanCodeType.ScanCode_Type_Train],
  ['公众号', ExploreImages.commonWechatPublicIcon, ScanCodeType.ScanCode_Type_Wechat_Public],
  ['其他网址', ExploreImages.commonWebsiteIcon, ScanCodeType.ScanCode_Type_Website],
] as const;

/** What is being told of each code, perhaps by a form that was left: the next one begins with it. */
const sending = new Map<string, Promise<unknown>>();

/** Where users tell what a code stands for, or correct what is known of it. */
export default function AddCommonGoodsInfo({ route }: ScreenProps<Partial<CommonObjectParam>>) {
  const { id: code = '' } = route.params;
  useHeader({ title: '补全信息' });
  const start = useLoaded(async () => {
    // Waits for a submission of the same code that is still under way; otherwise the load could
    // return the old facts and a draft about to be removed. With none recorded, this awaits
    // undefined and goes on. The stored promise never rejects, so a failed submission does not
    // fail the load.
    await sending.get(code);
    const known = await loadKnown(route.params);
    // If nothing is known, that result is passed on and no draft is read.
    return known && { known, draft: await DraftStore.getData(DraftStore.keyOfCode(code)) };
  });
  return (
    <LoadedPage of={start} scrolls={false} isGrey>
      {(loaded) => <ContributionForm code={code} {...loaded} />}
    </LoadedPage>
  );
}

interface ContributionFormProps {
  code: string;
  known: Partial<CommonObjectParam>;
  draft: string;
}

function ContributionForm({ code, draft, ...loaded }: ContributionFormProps) {
  // A later load changes nothing about what this form began with.
  const [known] = useState(loaded.known);
  // The function form runs openingForm on the first render only, so typing never mixes the draft
  // in again.
  const [start] = useState(() => openingForm(known, draft));
  const form = useForm(start);
  const { values } = form;
  const { type } = values;
  const draftKey = DraftStore.keyOfCode(code);
  // Follows the type now chosen: switching to a type outside libraryKinds stops the offer to keep
  // a draft.
  const keepsDraft = libraryKinds[type] !== undefined;
  // May be undefined for a type that cannot be submitted; the page then gets no action text and
  // submit returns at once.
  const submission = submissionOf(type);

  // Once awake the button stays so: a tap on it then tells what is missing.
  const [isAwake, setIsAwake] = useState(false);
  // Setting state while rendering is allowed here because the isAwake test lets it happen once;
  // without that test React would render in a loop. Nothing sets it back, even if the fields are
  // emptied again.
  if (!isAwake && submission?.isBegun?.(values)) setIsAwake(true);

  const saveDatasToLocal = async () => {
    // The uploads have to finish before draftOf reads the values, since a picture has no file id
    // until its upload ends.
    await withLoading(() => finishUploads(values));
    await DraftStore.setData(draftKey, draftOf(values, _autoFillInto(known)));
  };
  // A truthy isEmptyCheck counts as content here, despite its name. Pictures alone are enough too.
  const hasContent = isEmptyCheck(contentOf(values)) || picturesOf(values).length > 0;
  // The hook is called on each render and gets false when there is nothing to keep, as hooks must
  // not be called conditionally.
  useLeaveCheck(keepsDraft && hasContent && confirmLeave(saveDatasToLocal));

  const submit = async () => {
    if (!submission) return;
    // A refusal is the text to show the user; a type without that check goes straight on.
    const refusal = submission.refusal?.(values);
    if (refusal) return toast(refusal);
    const send = () => {
      const reply = submission.send(code, values);
      // Recorded before anything is awaited, so a page opened right after this one is left finds
      // it. allSettled hides a failure from that waiting page only; submitOnce gets the bare reply
      // and still sees it. A second submission for the code replaces the first in the map.
      sending.set(code, Promise.allSettled([reply]));
      return reply;
    };
    // The draft is removed in onSuccess, so a failed submission leaves it for another try.
    const isSent = await submitOnce(send, {
      onSuccess: () => DraftStore.removeData(draftKey),
      event: EventNames.meetDataRefresh,
      payload: true,
      back: 1,
    });
    if (isSent) toast('提交成功');
  };

  // Types without isBegun have an enabled button from the start; the others wait for isAwake.
  return (
    <FormPage
      action={submission && '提交'}
      disabled={!!submission?.isBegun && !isAwake}
      onSubmit={submit}
    >
      <Section>
        <FormLine title="类别：">
          <DropDownSelect
            label="类别"
            options={selectTypes}
            defaultIndex={selectTypes.findIndex(([, , kind]) => kind === type)}
            onSelect={(_index, [, , kind]) => form.set({ type: kind })}
            renderItem={([name, picture]) => (
              <>
                <Image source={picture} accessible={false} style={styles.icon} />
                <ZText style={styles.kind}>{name}</ZText>
              </>
            )}
          />
        </FormLine>
      </Section>
      <KindForm code={code} form={form} />
    </FormPage>
  );
}

/**
 * Draws the fields for the chosen type. The library kinds are looked up first, so the switch only
 * has to name the types outside that table. They all write into the same form object.
 */
function KindForm({ code, form }: FormProps) {
  const kind = libraryKinds[form.values.type];
  if (kind) return <LibraryForm code={code} form={form} kind={kind} />;
  switch (form.values.type) {
    case ScanCodeType.ScanCode_Type_OrderFood:
      return <OrderFoodForm code={code} form={form} />;
    case ScanCodeType.ScanCode_Type_Website:
      return <WebsiteForm code={code} form={form} />;
    case ScanCodeType.ScanCode_Type_Train:
      return (
        <Section>
          <CodeRow code={code} />
          <InputRow title="车次" {...form.text('train_number')} />
          <InputRow title="车厢号" {...form.text('compartment_number')} />
          <InputRow title="座位号" {...form.text('seat_number')} />
        </Section>
      );
    case ScanCodeType.ScanCode_Type_Shared_Bicycles:
      return (
        <Section>
          <CodeRow code={code} />
          <InputRow title="品牌" {...form.text('brand')} />
        </Section>
      );
    case ScanCodeType.ScanCode_Type_Wechat_Public:
      return (
        <Section>
          <CodeRow code={code} />
          <InputRow title="名称" placeholder="请输入公众号名称" {...form.text('accountName')} />
        </Section>
      );
    case ScanCodeType.ScanCode_Type_Unknown:
      return (
        <Section note="无法识别的类型，请选择类型">
          <CodeRow code={code} />
        </Section>
      );
    // A type with neither a library kind nor a case shows just the selector above.
    default:
      return null;
  }
}

const styles = StyleSheet.create({ icon: { width: 20, height: 20 }, kind: { fontSize: 16 } });
