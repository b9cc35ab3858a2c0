/*
 * Builds the forms for a claim's labels from one generic form. Each exported form supplies
 * starting values, a description of its fields and the text of its button; LabelForm keeps what is
 * typed, draws the rows and decides when the button may be pressed. A press hands the values to
 * the exported form, which passes on what its own caller asked for. Sending them is left to that
 * caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { validators } from '@/core/validators';
import { Button } from '@/widget/Button';
import { FormLine } from '@/widget/form/FormRow';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { type Fields, isFilled, rowsOf, useFields } from '../form/fields';

const { IsAddress, IsChinese, IsCorrectPhone, IsNumber } = validators;

interface LabelFormProps<Values> {
  initial: Values;
  /**
   * NoInfer makes TypeScript take Values from initial alone, so a field key that is not among the
   * starting values is a type error and does not widen the type.
   */
  fields: Fields<NoInfer<Values>>;
  action: string;
  onPress: (values: Values) => void;
  children?: ReactNode;
}

/** Its button waits until every field that has a check has been typed in and passes. */
function LabelForm<Values extends object>(props: LabelFormProps<Values>) {
  const { initial, fields, action, onPress, children } = props;
  const form = useFields(initial, fields);
  // Only fields with a check count. In AssociatesForm a visit to name alone leaves account missing
  // from visits, so this stays true; permission has no check and is never waited for. With no
  // checks at all, as in ProofUploadForm, it is false from the start.
  const isUntouched = Object.entries<object | undefined>(fields).some(
    ([name, field]) => field && 'check' in field && !(name in form.visits),
  );
  return (
    <View style={styles.panel}>
      <View style={styles.rows}>
        {rowsOf(form, fields)}
        {children}
      </View>
      <Button
        size="small"
        name={action}
        disabled={isUntouched || !form.passes()}
        style={styles.action}
        onPress={() => onPress(form.values)}
      />
    </View>
  );
}

/** Takes no picture. */
const PictureBox = () => (
  <FormLine title="拍照上传">
    <ZText style={styles.box}>+</ZText>
  </FormLine>
);

const samplePhone = '13800000000';
/**
 * The order matters: a choice is held as a number, and AssociatesCard shows 0 as 是.
 */
const yesOrNo = ['是', '否'];

export const AssociatesForm = (props: {
  onPress: (name: string, account: string, permission: number) => void;
}) => (
  <LabelForm
    initial={{ name: '', account: '', permission: 0 }}
    fields={{
      name: { title: '关联人名称', placeholder: '林小雨', check: [IsChinese, '请输入关联人名称'] },
      account: {
        title: '权益账号',
        placeholder: samplePhone,
        check: [IsNumber, '请输入关联人账号'],
      },
      permission: { title: '关联人管理权限', options: yesOrNo },
    }}
    action="关联"
    onPress={({ name, account, permission }) => props.onPress(name, account, permission)}
  />
);

interface ActivityPostFormProps {
  onPress: (title: string, phone: string, sex: number, text: string, pictures: string[]) => void;
  sexes?: string[];
  sampleTitle?: string;
}

/**
 * The defaults serve people; PetActivityForm replaces both. The choice goes out as a number, so
 * lists of other labels must keep their meaning by position. The pictures argument is an empty
 * array on each press.
 */
export function ActivityPostForm(props: ActivityPostFormProps) {
  const { onPress, sexes = ['男', '女', '不限'], sampleTitle = '招租' } = props;
  return (
    <LabelForm
      initial={{ title: '', phone: '', sex: 1, text: '' }}
      fields={{
        title: { title: '标题', placeholder: sampleTitle, check: [IsChinese, '请输入标题'] },
        phone: {
          title: '联系方式',
          placeholder: samplePhone,
          check: [IsCorrectPhone, '请输入联系方式'],
        },
        sex: { title: '性别', options: sexes },
        text: { title: '详细说明', check: [isFilled, '请输入详细说明'] },
      }}
      action="发布"
      onPress={({ title, phone, sex, text }) => onPress(title, phone, sex, text, [])}
    >
      <PictureBox />
    </LabelForm>
  );
}

export const PetActivityForm = ({ onPress }: Pick<ActivityPostFormProps, 'onPress'>) => (
  <ActivityPostForm sexes={['雄', '雌', '不限']} sampleTitle="宠物聚会" onPress={onPress} />
);

export const ProofUploadForm = ({ onPress }: { onPress: () => void }) => (
  <LabelForm
    initial={{ choice: 0 }}
    fields={{ choice: { title: '', options: yesOrNo } }}
    action="上传"
    onPress={() => onPress()}
  >
    <PictureBox />
  </LabelForm>
);

/**
 * Three fields have to be visited and pass; sex has no check and may stay at its starting value.
 * The caller is told of the press but gets no values.
 */
export const OtherContactForm = ({ onPress }: { onPress: () => void }) => (
  <LabelForm
    initial={{ name: '', phone: '', sex: 0, region: '' }}
    fields={{
      name: { title: '联系人名称', placeholder: '林小雨', check: [isFilled, '请输入联系人姓名'] },
      phone: {
        title: '联系方式',
        placeholder: samplePhone,
        check: [IsCorrectPhone, '请输入联系方式'],
      },
      sex: { title: '联系人性别', options: ['男', '女'] },
      region: {
        title: '联系人现居地区',
        placeholder: '上海 上海 徐汇区',
        check: [IsAddress, '请输入详细地址'],
      },
    }}
    action="提交"
    onPress={() => onPress()}
  />
);

/**
 * The 1 point rowGap lets the panel's ground colour show as a thin line between rows, and overflow
 * clips the rows to the rounded corners. In box, lineHeight equals width, which makes a square
 * with the plus in its middle.
 */
const styles = StyleSheet.create({
  panel: { padding: 10, rowGap: 10, backgroundColor: Colors.ground },
  rows: { rowGap: 1, borderRadius: 6, overflow: 'hidden' },
  action: { alignSelf: 'flex-end' },
  box: {
    width: 60,
    lineHeight: 60,
    marginVertical: 10,
    textAlign: 'center',
    fontSize: 28,
    color: Colors.muted,
    backgroundColor: Colors.ground,
  },
});
