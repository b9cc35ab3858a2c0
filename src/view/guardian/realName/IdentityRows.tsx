/*
 * Supplies the parts from which the real-name screens are built: the rows for the identity fields
 * and the pictures of the card's two sides. The rows hold no state; they read and write the form
 * the caller passes in, so values typed by hand and values read from a card end up in the same
 * place. `Side` turns whatever a picture is held as into something that can be displayed, using
 * `isFileId` to tell the forms apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import type { Identity } from '@/core/documents';
import { IdentityOptions } from '@/core/IdentityOptions';
import { Util } from '@/core/Util';
import { CardPicture } from '@/widget/form/CardScan';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { DateRow } from '@/widget/form/DateRow';
import { DropDown } from '@/widget/form/DropDown';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import type { Form } from '@/widget/form/useForm';
import { Block, Section } from '@/widget/row/Section';
import { certifiedImageUrl } from './application';

const { sexType, docementType, nation: nations } = IdentityOptions;

interface IdentityRowsProps {
  /**
   * Owned by the caller, which also checks it and hands it in.
   */
  form: Form<Identity>;
  /** Without it the kind of document is not asked, and the sex is chosen by dots. */
  documentType?: { value: number; onChange: (index: number) => void };
  /**
   * Called when the number field loses focus. It stands after the spread of `form.text`, so it
   * takes precedence over an `onBlur` from there.
   */
  onNumberLeft?: () => void;
}

/** What an identity card says, to be typed or corrected. */
export function IdentityRows({ form, documentType, onNumberLeft }: IdentityRowsProps) {
  // `DropDown` works with positions, the form with the name itself. A value outside the list, an
  // empty one included, is appended, so `indexOf` below always finds it: after n listed names it
  // sits at position n.
  const { nation } = form.values;
  // What was read may be none of the list.
  const offered = nations.includes(nation) ? nations : [...nations, nation];
  return (
    <Section>
      <FormRow title="姓名" placeholder="请输入姓名" maxLength={20} {...form.text('name')} />
      <FormLine title="性别">
        {documentType ? (
          <DropDown label="性别" options={sexType} {...form.field('sex')} />
        ) : (
          <CircleChoice options={sexType} {...form.field('sex')} />
        )}
      </FormLine>
      <FormLine title="民族">
        <DropDown
          label="民族"
          options={offered}
          value={offered.indexOf(nation)}
          onChange={(at) => form.set({ nation: offered[at] })}
        />
      </FormLine>
      <DateRow title="出生日期" placeholder="请选择出生日期" {...form.field('birthday')} />
      <FormRow title="住址" placeholder="请填写你的住址" {...form.text('address')} />
      {documentType ? (
        <FormLine title="证件类型">
          <DropDown label="证件类型" options={docementType} {...documentType} />
        </FormLine>
      ) : null}
      <FormRow
        title="证件号"
        placeholder="请填写你的证件号"
        keyboardType={Util.isIOSPlatform() ? 'ascii-capable' : undefined}
        maxLength={18}
        {...form.text('documentNumber')}
        onBlur={onNumberLeft}
      />
    </Section>
  );
}

/** A picture is held as the server's id or, until there is one, as Base64, which is longer. */
export const isFileId = (picture: string) => picture.length > 0 && picture.length < 25;

interface SideProps {
  side: 'Front' | 'Back';
  picture: string;
  /**
   * This and `onPress` pass through to `CardPicture` untouched.
   */
  width?: number;
  onPress?: () => void;
}

export function Side({ side, picture, ...card }: SideProps) {
  // Three cases: an empty string shows the sample for that side, such as `CardFront.png`; 1 to 24
  // characters are an id and become a server address; 25 or more are taken as Base64. The empty
  // case has to come first, since `isFileId` is false for it too and it would otherwise be treated
  // as Base64.
  const showImageUri = () => {
    if (!picture) return `${ImageRoots.CHAT_ICON}Card${side}.png`;
    return isFileId(picture) ? certifiedImageUrl(picture) : Util.ImageBase64Data(picture);
  };
  const label = side === 'Front' ? '证件正面' : '证件反面';
  return <CardPicture label={label} uri={showImageUri()} {...card} />;
}

export const Sides = ({ children }: { children: ReactNode }) => (
  <Block title="照片上传">
    <View style={styles.sides}>{children}</View>
  </Block>
);

/**
 * The sides wrap, so on a narrow screen the second moves below the first.
 */
const styles = StyleSheet.create({
  sides: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 15 },
});
