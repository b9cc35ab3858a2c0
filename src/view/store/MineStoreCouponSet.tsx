/*
 * Fills a form from the coupon that the route carries, checks it and reports success without
 * sending anything. The route's values are only the starting point: edits and a newly picked
 * picture live in the form until the screen goes. The coupon's kind is not editable; it decides
 * how the price is checked, whether a unit stands beside it and whether the button does anything.
 */
import { Pressable, StyleSheet } from 'react-native';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import type { StoreCouponParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showImagePicker } from '@/platform/ImagePicker';
import { DefaultImages } from '@/service/ImageUrl';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { CouponPriceKind, refusalOfPrice } from './couponRules';

/**
 * Also limits what can be typed into the name row; the description has no such limit and relies on
 * the check alone.
 */
const longest = 20;
/**
 * Both ends count as fitting: 2 characters are refused, 3 and 20 pass, 21 are refused.
 */
const fits = ({ length }: string) => length >= 3 && length <= longest;

/** Edits a coupon on the screen only: the server has no call that would keep it. */
export default function MineStoreCouponSet({ route }: ScreenProps<Partial<StoreCouponParam>>) {
  // Each default makes the value a string for the form even when the route leaves it out.
  const { title = '', image = '', price = '', detail = '', regulation = '' } = route.params;
  // CouponPriceKind holds strings, so the id is turned into one before it is compared. A missing
  // id becomes the text "undefined".
  const kind = String(route.params.typeId);
  useHeader({ title });
  const form = useForm(
    { title, image, price: String(price), detail, regulation },
    {
      // A rule yields false when the text is fine and the message otherwise.
      title: (text) => !fits(text) && '请填写20字以内的名称',
      price: (text) => refusalOfPrice(text, kind),
      detail: (text) => !fits(text) && '请填写20字以内的描述',
    },
  );

  // The picture goes into the form as image data, so it shows at once through the same uri as the
  // old one.
  const pick = () => showImagePicker(({ data }) => form.set({ image: Util.ImageBase64Data(data) }));
  const save = () => {
    // A kind outside the list ends here, before the success message and the step back.
    if (!Object.values<string>(CouponPriceKind).includes(kind)) return;
    void submitOnce(async () => ({ success: true }), {
      onSuccess: () => toast('修改成功'),
      back: 1,
    });
  };

  // An empty image falls back to the default picture for display only; the form's value stays
  // empty.
  return (
    <FormPage form={form} action="修 改" onSubmit={save}>
      <Pressable role="button" accessibilityLabel="更换图片" onPress={pick}>
        <Picture
          uri={form.values.image || DefaultImages.CouponsDefaultImage}
          resizeMode="contain"
          style={styles.picture}
        />
      </Pressable>
      <Section>
        <FormRow title="名称" maxLength={longest} {...form.text('title')} />
        <FormRow
          title="价格"
          inputMode="decimal"
          right={kind === CouponPriceKind.money ? null : <ZText>折代购</ZText>}
          {...form.text('price')}
        />
        <FormRow title="描述" {...form.text('detail')} />
        <FormRow title="规则" {...form.text('regulation')} />
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 150, borderRadius: 0, backgroundColor: Colors.dangerTint },
});
