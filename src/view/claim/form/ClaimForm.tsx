/*
 * Gives the claim screens a common form: header, optional picture, sections of rows and one submit
 * button. useFields holds the values, from which the rows are drawn and which are handed to the
 * callbacks of the screen. On submit the refusal is asked first; only then does submitOnce run
 * send and announce the new claim.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { EventNames } from '@/core/events';
import type { ClaimKind } from '@/widget/claim/claimKinds';
import { FormPage } from '@/widget/form/FormPage';
import { PictureSlot } from '@/widget/form/PictureSlot';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { ZText } from '@/widget/ZText';
import { type Fields, rowsOf, useFields } from './fields';

interface ClaimFormProps<Values> {
  kind: ClaimKind;
  title?: string;
  /**
   * The value type is inferred from here and not from the sections, which NoInfer keeps out of it.
   */
  initial: Values;
  /** A block of rows each. Their checks only advise: what stops a claim, `refusal` says. */
  sections: Fields<NoInfer<Values>>[];
  /** Its placeholder is the name of a picture. */
  picture?: ComponentProps<typeof PictureSlot>;
  /** Fields that came filled in, and are checked at once. */
  given?: (keyof Values)[];
  /**
   * Asked at each render, whereas `refusal` is asked only on submit.
   */
  isDisabled?: (values: Values) => boolean;
  /**
   * A string is the reason to stop, false means there is none.
   */
  refusal?: (values: Values) => string | false;
  send: (values: Values) => Promise<Outcome>;
}

export const incomplete = '请按格式完整填写表格';

/** The form with which anything is claimed. */
export function ClaimForm<Values extends object>(props: ClaimFormProps<Values>) {
  const { kind, title = '认领信息', sections, picture, given, isDisabled, refusal, send } = props;
  useHeader({ title });
  // The sections become one table, in which a later field replaces an earlier one of the same
  // name. Merging into a new object leaves the screens' own tables unchanged.
  const form = useFields(props.initial, Object.assign({}, ...sections));

  // As an effect event it reads the current props without being a dependency, so the effect below
  // can run on mount alone.
  const checkGiven = useEffectEvent(() => {
    for (const name of given ?? []) form.check(name);
  });
  useEffect(() => checkGiven(), []);

  // If allows does not agree, the && ends here and send is not called.
  const submit = () =>
    form.allows(refusal?.(form.values)) &&
    submitOnce(() => send(form.values), {
      toast: '添加成功',
      event: EventNames.claimListRefresh,
      payload: kind.type,
      back: 1,
    });

  // A section is keyed by the name of its first field, so no two sections may begin with the same
  // one.
  return (
    <FormPage action="确定" disabled={isDisabled?.(form.values)} onSubmit={submit}>
      {picture ? (
        <Section>
          <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={picture.onPress}>
            <PictureSlot
              {...picture}
              placeholder={ImageRoots.EXPLORE_ICON + picture.placeholder}
              width={70}
              height={70}
            />
            <ZText style={styles.caption}>{picture.label}</ZText>
          </Pressable>
        </Section>
      ) : null}
      {sections.map((fields) => (
        <Section key={Object.keys(fields)[0]}>{rowsOf(form, fields)}</Section>
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  caption: { fontSize: 16 },
});
