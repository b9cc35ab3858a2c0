/*
 * Draws a claim's proof, associates and post as foldable rows, with the calls for each kind of
 * claim taken from one table. LabelSections picks the kind's entry and loads its labels by the
 * claim's id; a label that is there shows its card, a missing one its form. Deleting and editing
 * both tell the server first and then blank the label in the held data, which swaps the card for
 * the form. The forms' own buttons only raise the unfinished notice.
 */
import { useState } from 'react';
import {
  ClaimAddressLabelApi,
  ClaimCompanyLabelApi,
  ClaimLabelInfo,
} from '@/service/ClaimLabelApis';
import { askTime } from '@/widget/form/askTime';
import { cancelled, type Outcome, submitOnce, succeeding } from '@/widget/form/submitOnce';
import { NotLoaded } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';
import { Tag } from '@/widget/Tag';
import { unfinished } from './ClaimList';
import { FoldRow } from './FoldRow';
import { ActivityCard, AssociatesCard, ProofCertifiedCard, ProofReviewCard } from './labelCards';
import { ActivityPostForm, AssociatesForm, PetActivityForm, ProofUploadForm } from './labelForms';

/** What the server is told before a label's card gives way to its empty form. */
type Clearing = Record<'remove' | 'edit', (id: string) => Promise<Outcome>>;

interface LabelKind {
  load: (id: string) => Promise<ClaimLabelInfo>;
  /**
   * Both calls get the claim's id, not an id of the label, because a claim has one label of each
   * sort.
   */
  post: Clearing;
  /** A kind without it has only the post: no proof and no quiet hours either. */
  associate?: Clearing;
  /**
   * Left out: the form is ActivityPostForm.
   */
  PostForm?: typeof PetActivityForm;
}

/**
 * One instance of each service is made for the module and shared by the table's arrows, which call
 * the methods on it and so keep their receiver.
 */
const [address, company] = [new ClaimAddressLabelApi(), new ClaimCompanyLabelApi()];

/**
 * Shared by addresses and pets, so a change here reaches both kinds.
 */
const ofAddress = {
  load: (id: string) => address.callAddressAddInfoLabel(id),
  post: {
    remove: (id: string) => succeeding(address.callAddressDeleteInfoLabel(id)),
    edit: (id: string) => succeeding(address.callAddressEditInfoLabel(id)),
  },
};

/**
 * Takes the answer now and gives back the call for later, so the notice appears at each call and
 * not while the table is built. The comma after Answer keeps the type parameter from being read as
 * a JSX tag.
 */
const unserved =
  <Answer,>(answer: Answer) =>
  async () => {
    unfinished();
    return answer;
  };
/**
 * Answers cancelled rather than a success, as nothing was cleared and the card has no reason to
 * go.
 */
const neverCleared = { remove: unserved(cancelled), edit: unserved(cancelled) };

/** Only the company's page shows its labels. */
const labelKinds = {
  company: {
    load: (id) => company.callCompanyAddInfoLabel(id),
    post: {
      remove: (id) => succeeding(company.callCompanyDeleteInfoLabel(id)),
      edit: (id) => succeeding(company.callCompanyEditInfoLabel(id)),
    },
    associate: {
      remove: (id) => succeeding(company.callCompanyDeleteAssociatesLabel(id)),
      edit: (id) => succeeding(company.callCompanyEditAssociatesLabel(id)),
    },
  },
  address: {
    ...ofAddress,
    associate: {
      remove: (id) => succeeding(address.callAddressDeleteAssociatesLabel(id)),
      edit: (id) => succeeding(address.callAddressEditAssociatesLabel(id)),
    },
  },
  pet: { ...ofAddress, PostForm: PetActivityForm },
  // No service keeps a plate's labels.
  car: { load: unserved(new ClaimLabelInfo()), post: neverCleared, associate: neverCleared },
} satisfies Record<string, LabelKind>;

/** By `is_authentication`. */
const proofStates = [
  { text: '未认证', tone: 'muted', Content: () => <ProofUploadForm onPress={unfinished} /> },
  { text: '认证中', tone: 'warning', Content: ProofReviewCard },
  { text: '已认证', tone: 'info', Content: ProofCertifiedCard },
] as const;

/** The labels of a claim. They can be taken away here, but none can be added. */
export function LabelSections({ kind, id }: { kind: keyof typeof labelKinds; id: string }) {
  // The annotation widens the entry to LabelKind, so that associate and PostForm can be read even
  // from kinds that lack them.
  const { load, post, associate, PostForm = ActivityPostForm }: LabelKind = labelKinds[kind];
  const labels = useLoaded(() => load(id));
  const { data, setData } = labels;
  if (!data) return <NotLoaded of={labels} />;

  // Makes the two handlers of one card. Each press sends the claim's id and blanks only the named
  // label: after an associate is deleted, associates is null while active_info stays as it was.
  const toolsOf = (label: 'associates' | 'active_info', { remove, edit }: Clearing) => {
    const clearing = (call: typeof remove) => () =>
      submitOnce(() => call(id), {
        // The copy matters: a plate's load answers with one shared ClaimLabelInfo, which a change
        // in place would alter for later pages too.
        onSuccess: () => setData((held) => ({ ...held, [label]: null })),
      });
    return { onDelete: clearing(remove), onEdit: clearing(edit) };
  };
  // 0 gives the upload form, 1 the review card and 2 the certified card. For any other value proof
  // is undefined, so the row keeps its arrow in place of a tag and opens on nothing.
  const proof = proofStates[data.is_authentication];

  return (
    <>
      {associate ? <QuietHours /> : null}
      <Section>
        {associate ? (
          <FoldRow title="相关证明" badge={proof && <Tag text={proof.text} tone={proof.tone} />}>
            {proof && <proof.Content infoData={data} />}
          </FoldRow>
        ) : null}
        {associate ? (
          <FoldRow title="关联人">
            {data.associates ? (
              <AssociatesCard associate={data.associates} {...toolsOf('associates', associate)} />
            ) : (
              <AssociatesForm onPress={unfinished} />
            )}
          </FoldRow>
        ) : null}
        <FoldRow title="信息发布">
          {data.active_info ? (
            <ActivityCard post={data.active_info} {...toolsOf('active_info', post)} />
          ) : (
            <PostForm onPress={unfinished} />
          )}
        </FoldRow>
      </Section>
    </>
  );
}

/** The span stays on the page. */
function QuietHours() {
  const [isOn, setIsOn] = useState(false);
  // The prompt is itself the first value, so the tip reads 开始时间至结束时间 until a time is picked.
  const [startTime, setStartTime] = useState('开始时间');
  const [endTime, setEndTime] = useState('结束时间');
  // Turns a setter into a press handler, so both rows share one way of asking.
  const picking = (keep: (time: string) => void) => async () => {
    const time = await askTime(14);
    // An empty answer keeps the time that was shown before.
    if (time) keep(time);
  };
  return (
    <Section>
      <SwitchRow
        title="免扰时间段设定"
        tips={`${startTime}至${endTime}`}
        value={isOn}
        onValueChange={(value) => {
          // Set before the notice and whatever comes of it, so the two time rows appear or vanish
          // with the switch even though nothing is stored.
          setIsOn(value);
          unfinished();
        }}
      />
      {isOn && <Row title="从" value={startTime} onPress={picking(setStartTime)} />}
      {isOn && <Row title="至" value={endTime} onPress={picking(setEndTime)} />}
    </Section>
  );
}
