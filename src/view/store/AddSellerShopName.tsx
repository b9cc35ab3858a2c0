/*
 * Collects a store's picture, name and opening hours and saves them in one call. The owner's
 * record is loaded first because the default name is made from the nickname, and the form is not
 * built until that name is known. Once the save has succeeded, the name is announced through an
 * app event.
 */
import { StyleSheet } from 'react-native';
import { AppEvents, StoreEvents } from '@/core/events';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { PictureSlot } from '@/widget/form/PictureSlot';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import {
  BusinessHoursRow,
  defaultShopName,
  defaultStorePicture,
  useStorePicture,
} from './storeSettings';

/** Sets a certified user's store up: its picture, name and hours. */
export default function AddSellerShopName() {
  useHeader({ title: '店铺设置' });
  const owner = useLoaded(() => new ServicePersonalInfo().callGetPersonalInfo());
  return (
    <LoadedPage of={owner} scrolls={false} isGrey>
      {({ nick_name }) => <SetUpForm defaultName={defaultShopName(nick_name)} />}
    </LoadedPage>
  );
}

function SetUpForm({ defaultName }: { defaultName: string }) {
  // The hours start as the whole day, from 00:00 to 23:59.
  const form = useForm({ name: defaultName, open_time: '00:00', close_time: '23:59' });
  const picture = useStorePicture();

  const save = async () => {
    const { name, ...hours } = form.values;
    // A name of nothing but spaces trims to an empty string and gives way to the default, which
    // the name field also shows as its placeholder.
    const shop_name = name.trim() || defaultName;
    // The picture's id is awaited inside `send`, so `submitOnce` spans that wait as well as the
    // save.
    const send = async () =>
      new ServiceShopManager().callUpdateShopNameAndBusinessHour({
        shop_name,
        ...hours,
        is_close: false,
        shop_image: await picture.id(),
      });
    // Only after this screen has closed: whoever hears of it opens the store.
    if (await submitOnce(send, { failure: '店铺设置失败', back: 1 })) {
      // Listeners get the name as it was sent, trimmed or defaulted, and not the raw text of the
      // field.
      AppEvents.emit(StoreEvents.AddSellerShopNameSuccess, shop_name);
    }
  };

  return (
    <FormPage action="确定" onSubmit={save}>
      <Section>
        <FormLine title="店铺头像: " style={styles.picture}>
          <PictureSlot label="店铺头像" placeholder={defaultStorePicture} {...picture.slot} />
        </FormLine>
        <FormRow title="店铺名称: " placeholder={defaultName} {...form.text('name')} />
        <BusinessHoursRow
          title="营业时间: "
          start={form.field('open_time')}
          end={form.field('close_time')}
        />
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({ picture: { paddingVertical: 12 } });
