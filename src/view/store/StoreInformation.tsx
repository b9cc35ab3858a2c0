/*
 * Loads the store's settings and lets the owner change name, picture, opening state and hours. The
 * form is mounted only once the record is there, because its starting values are read from it.
 * Until then a header without a save button stands in; afterwards the form puts its own header
 * with the button in place. Saving sends all settings in one call, then raises the event on which
 * the store manager screen reloads and goes back one screen.
 */
import { StyleSheet } from 'react-native';
import { DevelopmentReturn } from '@/core/config';
import { StoreBusinessState } from '@/core/enumerations';
import { StoreEvents, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { StoreOwnerParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type MineStoreInfo, ServiceShopManager } from '@/service/ServiceShopManager';
import { choose } from '@/widget/dialog/choose';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import {
  BusinessHoursRow,
  defaultShopName,
  defaultStorePicture,
  useStorePicture,
} from './storeSettings';

const { Store_DoBusiness, Store_OutBusiness } = StoreBusinessState;
/**
 * Gives the wording for the row as well as for the dialog, so the two agree.
 */
const stateTexts = { [Store_DoBusiness]: '营业', [Store_OutBusiness]: '歇业' };
const title = '店铺资料';

/** The owner's settings of the store. Nothing can be saved before they have been loaded. */
export default function StoreInformation({ route }: ScreenProps<Partial<StoreOwnerParam>>) {
  const store = useLoaded(() => new ServiceShopManager().callMineStoreInfo());
  return (
    <>
      {store.data ? null : <BareHeader />}
      <LoadedPage of={store} scrolls={false} isGrey>
        {(info) => <StoreForm info={info} defaultName={defaultShopName(route.params.nickName)} />}
      </LoadedPage>
    </>
  );
}

/**
 * A component of its own because a hook may not be called conditionally, whereas a component may
 * be mounted conditionally.
 */
function BareHeader() {
  useHeader({ title });
  return null;
}

function StoreForm({ info, defaultName }: { info: MineStoreInfo; defaultName: string }) {
  // A record without hours starts as open all day, 00:00 to 23:59, and these values are sent if
  // nobody changes them.
  const form = useForm({
    name: info.user_shop_name,
    state: info.is_closed ? Store_OutBusiness : Store_DoBusiness,
    open_time: info.start_time || '00:00',
    close_time: info.end_time || '23:59',
  });
  // What remains in hours is open_time and close_time, under the very names that the request
  // spreads.
  const { name, state, ...hours } = form.values;
  const picture = useStorePicture(info.store_head_image);

  // A name of blanks only is trimmed to nothing and replaced by the default, the same one the
  // field shows as its placeholder. The picture's id is awaited before the call is made, so a
  // rejection there means that no update goes out.
  const send = async () =>
    new ServiceShopManager().callUpdateShopNameAndBusinessHour({
      shop_name: name.trim() || defaultName,
      ...hours,
      is_close: state === Store_OutBusiness,
      shop_image: await picture.id(),
    });
  const save = () =>
    submitOnce(send, {
      onSuccess: () => toast('修改成功'),
      event: StoreEvents.MineStoreManager_Refresh,
      back: 1,
    });
  useHeader({ title, right: <HeaderButton text="保存" onPress={save} /> });

  const pickState = async () => {
    // The dialog may end without a choice, and then the state stays. Comparing with undefined, not
    // by truth, lets any enum value count, even 0.
    const chosen = await choose([Store_DoBusiness, Store_OutBusiness], (one) => stateTexts[one]);
    if (chosen !== undefined) form.set({ state: chosen });
  };

  // FormPage gets no form or action here, since saving is the header button's task.
  return (
    <FormPage>
      <Section>
        <Row title="店铺头像" onPress={picture.slot.onPress}>
          <Picture uri={picture.slot.uri} fallback={{ uri: defaultStorePicture }} size={56} />
        </Row>
        <FormRow
          title="店铺名称"
          placeholder={defaultName}
          inputStyle={styles.name}
          {...form.text('name')}
        />
        <Row title="店铺二维码" onPress={NavigationService.gotoStoreInfoQRCodeModal} />
      </Section>
      <Section>
        <Row title="店铺状态" value={stateTexts[state]} onPress={pickState} />
        <BusinessHoursRow
          title="营业时间"
          isAtRight
          start={form.field('open_time')}
          end={form.field('close_time')}
        />
      </Section>
      <Section>
        {DevelopmentReturn() ? (
          <Row title="进入商家版" onPress={NavigationService.gotoLQHomeBusiness} />
        ) : null}
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({ name: { textAlign: 'right' } });
