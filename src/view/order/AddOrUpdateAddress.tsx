/*
 * Shows one delivery address as a form and saves it. The route gives the starting values, and
 * without an address the form begins with a fresh record. A claim picked from the user's list can
 * fill in the contents. Saving uses the same request for new and existing addresses; after a
 * success the opener is told through `callBack` and the page goes back by one.
 */
import { StyleSheet } from 'react-native';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { ModifyAddressParam, ReceiveAddress } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { DefaultImages } from '@/service/ImageUrl';
import { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import { ServiceReceiveAddress } from '@/service/ServiceReceiveAddress';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { RegionRow } from '@/widget/form/RegionRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';

/** Adds a delivery address to the user's address book, or changes one. */
export default function AddOrUpdateAddress({ route }: ScreenProps<Partial<ModifyAddressParam>>) {
  // The defaults stand in for params that are undefined, not for null.
  const {
    title = '新增地址',
    address = new ReceiveAddressInfo(),
    defaultAddressID = '',
    callBack,
  } = route.params;
  useHeader({ title });

  const form = useForm(
    {
      name: address.receive_name,
      phone: address.phone,
      area: {
        province: address.receive_province,
        city: address.receive_city,
        district: address.receive_county,
      },
      detail: address.detail_address,
      isDefault: defaultAddressID === address.id,
    },
    {
      // A rule gives the message to show, or false if the value will do. A name of blanks alone
      // counts as empty.
      name: (name) => !name.trim() && '请输入有效的收件人',
      phone: (phone) => !Util.IsCorrectPhone(phone) && '请输入正确的手机号',
      // The province stands for the whole region: once it is set, city and district are not
      // checked.
      area: ({ province }) => !province && '请输入正确的收件人地址',
      // Lengths from 3 to 20 pass, both ends included.
      detail: ({ length }) => (length < 3 || length > 20) && '请输入正确的详细人地址',
    },
  );
  const { name, phone, area, detail, isDefault } = form.values;

  // Runs when the claim list calls back, and translates the claim's names into those of the form.
  // A claim says nothing about the default address, so `isDefault` is not set here.
  const takeClaim = (claim: ReceiveAddress) =>
    form.set({
      name: claim.receiveName,
      phone: claim.phone,
      area: {
        province: claim.receiveProvince,
        city: claim.receiveCity,
        district: claim.receiveCounty,
      },
      detail: claim.detailAddress,
    });

  // The region is one value in the form but three fields in the request.
  function send() {
    const place = {
      receive_name: name,
      phone,
      receive_province: area.province,
      receive_city: area.city,
      receive_county: area.district,
      detail_address: detail,
    };
    // The id comes from the address that the page was opened with, even after a claim was taken: a
    // claim lends its contents, not its identity.
    return new ServiceReceiveAddress().callAddReceiveAddress({
      id: address.id,
      ...place,
      is_default_address: isDefault,
    });
  }
  // `send` is handed over without being called, so `submitOnce` decides when the request starts.
  // `callBack` is optional, and its true tells the opener that the address was saved.
  const save = () =>
    submitOnce(send, { onSuccess: () => callBack?.(true), toast: '保存成功', back: 1 });

  const claims = (
    <ImageButton
      label="从我的认领中选择"
      source={{ uri: DefaultImages.defaultUserImage }}
      style={styles.claims}
      onPress={() => NavigationService.gotoClaimAllList({ callBack: takeClaim })}
    />
  );

  // `form.text` feeds the text rows and `form.field` the others. The switch names its props
  // differently, so its value and handler are passed one by one instead of spread.
  return (
    <FormPage form={form} action="保存" onSubmit={save}>
      <Section>
        <FormRow
          title={'收货人\u2003'}
          placeholder="收货人姓名"
          maxLength={16}
          right={claims}
          {...form.text('name')}
        />
        <FormRow
          title="联系电话"
          placeholder="联系号码"
          isDigits
          maxLength={11}
          {...form.text('phone')}
        />
        <RegionRow {...form.field('area')} />
        <FormRow
          title="详细地址"
          placeholder="楼号/门牌号等详细地址"
          maxLength={50}
          {...form.text('detail')}
        />
      </Section>
      <Section>
        <SwitchRow
          title="设为默认地址"
          value={isDefault}
          onValueChange={form.field('isDefault').onChange}
        />
      </Section>
    </FormPage>
  );
}

/**
 * A radius of 14 is half of 28, which makes the picture round.
 */
const styles = StyleSheet.create({ claims: { width: 28, height: 28, borderRadius: 14 } });
