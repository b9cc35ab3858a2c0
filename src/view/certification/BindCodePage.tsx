/*
 * Lets the user name a code and bind it to a claim picked from a list. The caller supplies the
 * claims, their drawing and the request, while this page owns the name, the confirmation and the
 * way back. A press on a claim's button runs `choose`, which stops at the first step that is
 * refused or fails.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EventNames, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import type { ClaimKind } from '@/widget/claim/claimKinds';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { FormRow } from '@/widget/form/FormRow';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import type { PagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { useToastThen } from './useToastThen';

/**
 * `Row` is not looked into here: a claim is just handed on to `renderClaim` and `bind`.
 */
interface BindCodePageProps<Row> {
  kind: ClaimKind;
  texts: {
    placeholder: string;
    note: string;
    heading: string;
    success: string;
    /** Left out where a code needs no name. */
    unnamed?: string;
  };
  /**
   * Read on the first render alone; a later change of it does not overwrite what has been typed.
   */
  defaultLabel: string;
  claims: PagedList<Row>;
  /**
   * The button comes ready made, and the caller decides where in the row it stands.
   */
  renderClaim: (claim: Row, button: ReactNode) => ReactElement;
  bind: (claim: Row, label: string) => Promise<Outcome>;
}

/** Names a scanned code and binds it to one of the user's claims. The code's page closes with it. */
export function BindCodePage<Row>(props: BindCodePageProps<Row>) {
  const { kind, texts, claims, renderClaim, bind } = props;
  useHeader({ title: '绑定二维码' });
  const [label, setLabel] = useState(props.defaultLabel);
  // Disables the buttons of all claims after a success, so that no second claim can be bound while
  // the message still shows.
  const [isBound, setIsBound] = useState(false);
  const toastThen = useToastThen();

  const choose = async (claim: Row) => {
    // An empty name is refused just where the caller has a text for it; elsewhere it goes on to
    // `bind` as it is.
    if (!label && texts.unnamed) return toast(texts.unnamed);
    if (!(await ask('是否确认绑定', yesOrNo))) return;
    // The code's page hears it, also when the user has gone back there meanwhile.
    const told = { event: EventNames.claimListRefresh, payload: kind.type } as const;
    // After a failure the buttons stay enabled, so the user can try again with the same name.
    if (!(await submitOnce(() => bind(claim, label), told))) return;
    setIsBound(true);
    // Two steps back: this page and the code's page beneath it.
    toastThen(texts.success, () => NavigationService.goBackNum(2));
  };

  return (
    <PageContainer isGrey>
      <Section note={texts.note}>
        <FormRow
          accessibilityLabel={texts.placeholder}
          placeholder={texts.placeholder}
          maxLength={20}
          value={label}
          onChangeText={setLabel}
        />
      </Section>
      <ZText style={styles.heading}>{texts.heading}</ZText>
      <ZFlatList
        {...claims.list}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) =>
          renderClaim(
            item,
            <Button size="small" name="绑 定" disabled={isBound} onPress={() => choose(item)} />,
          )
        }
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  heading: { ...TextStyles.detail, padding: 15, paddingBottom: 8 },
});
