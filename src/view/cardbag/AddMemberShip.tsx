/*
 * Shows a card preview above three text fields and a button that ends in a notice instead of a
 * request. The fields, the preview and the button share one form state: typing changes the number
 * under the picture and decides whether the button can be pressed.
 */
import { Image, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { withLoading } from '@/core/events';
import { Util } from '@/core/Util';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * The first entry of each row must be a key of the form below, as it ties the input to its value;
 * the order is that of display.
 */
const fields = [
  ['name', '请输入会员卡名称', 'text'],
  ['shop', '请输入适用门店', 'text'],
  ['number', '请输入卡号', 'numeric'],
] as const;

/** An early form for a member card. It keeps nothing, and says so. */
export default function AddMemberShip() {
  useHeader({ title: '添加会员卡' });
  const form = useForm(
    { name: '', shop: '', number: '' },
    {
      // Name and shop go through the same check and differ only in the message.
      name: (name) => !Util.IsAddress(name) && '请输入正确的类型',
      shop: (shop) => !Util.IsAddress(shop) && '请输入正确的地址',
      // Any non-empty text passes: the numeric input mode merely suggests a keyboard and checks no
      // digits.
      number: (number) => !number && '请输入正确的卡号',
    },
  );
  // The page receives this button as its footer and not the form itself, so the rules are enforced
  // here. They are asked again on each render.
  const finish = (
    <Button
      size="wide"
      name="完成"
      disabled={!form.passes()}
      ableStyle={styles.ready}
      onPress={() => withLoading(async () => showAlert('', '未处理'))}
    />
  );
  return (
    <FormPage footer={finish}>
      <Block style={styles.card}>
        <Image source={{ uri: `${ImageRoots.MINE_ICON}txm.jpg` }} style={styles.bars} />
        <ZText style={TextStyles.body}>当前卡号:{form.values.number}</ZText>
      </Block>
      <Section>
        {fields.map(([name, placeholder, inputMode]) => (
          <FormRow
            key={name}
            accessibilityLabel={placeholder}
            {...{ placeholder, inputMode }}
            {...form.text(name)}
          />
        ))}
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 24, alignItems: 'center', rowGap: 10 },
  bars: { width: 200, height: 80 },
  ready: { backgroundColor: Colors.success },
});
