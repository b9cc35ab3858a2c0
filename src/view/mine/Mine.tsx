/*
 * Loads the user's page record and draws it as a band of picture, name and points above the
 * entries. Signing in and naming a store patch the held record in place, so the page changes
 * without another load. Opening the store may first reload the record, because the certification
 * status in it decides where the user is sent. The sign-in reply is also kept in its own state,
 * from which the dialog takes its figures.
 */
import { useIsFocused } from '@react-navigation/native';
import { type Ref, useRef, useState } from 'react';
import { ImageBackground, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getFormatDateStr } from '@/core/dateFormat';
import { Certified_Status } from '@/core/enumerations';
import { ServiceEvents, StoreEvents, toast, withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { StateService } from '@/platform/StateService';
import { DefaultImages } from '@/service/ImageUrl';
import {
  type ResponseGetMinePageInfoData,
  ResponseSignData,
  ServiceMine,
} from '@/service/ServiceMine';
import { Button } from '@/widget/Button';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { TitledDialog } from '@/widget/dialog/TitledDialog';
import { submitOnce } from '@/widget/form/submitOnce';
import { ImageButton } from '@/widget/ImageButton';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors } from '@/widget/theme';
import { useAppEvent } from '@/widget/useAppEvent';
import { ZText } from '@/widget/ZText';
import { icon } from './icon';
import { Entries } from './tab/entries';
import { UnreadBadgeIcon } from './tab/UnreadBadgeIcon';

const certified = Certified_Status.Certified_Status_Passed;

/**
 * Passes the personal nickname and picture, not the shop name, so a record held from before the
 * shop was named serves just as well.
 */
function openOwnStore({ nick_name, header_image_id, account_type }: ResponseGetMinePageInfoData) {
  NavigationService.gotoMineStoreManager({
    nickName: nick_name,
    storeImage: header_image_id,
    accountType: account_type,
  });
}

/** The user's own page: who they are, their points, and the ways to all that is theirs. */
export default function Mine() {
  // A ref rather than state: the loader reads the current value at each call, and changing it need
  // not draw the page again.
  const isKnown = useRef(false);
  const info = useLoaded(
    async () => {
      const ask = () => new ServiceMine().callGetMinePageInfo();
      // Only the first time is there nothing to look at meanwhile.
      const reply = await (isKnown.current ? ask() : withLoading(ask));
      // Once true it stays true, so a later failure does not bring the loading cover back. Until a
      // first success every attempt, including a retry, is covered.
      isKnown.current ||= reply.success;
      return reply;
    },
    // Points are won and spent on many screens.
    { events: [ServiceEvents.eventMineTab], reloadsOnReturn: true },
  );
  // Empty until a load has succeeded. Meanwhile the points read "--", the picture cannot be
  // pressed, and a press on the name's place leads to the login instead.
  const me = info.data;
  const [signData, setSignData] = useState(new ResponseSignData());
  const signed = useRef<ModalHandle>(null);
  // Draws anew on every return: the settings may have turned the development switch.
  useIsFocused();

  useHeader({
    title: '我',
    left: (
      <HeaderPicture
        label="设置"
        source={icon('setting')}
        onPress={NavigationService.gotoSetting}
      />
    ),
    right: (
      <UnreadBadgeIcon
        label="消息列表"
        source={icon('message')}
        style={styles.inbox}
        redBoxStyle={styles.dot}
        redNumStyle={styles.noNumber}
        onPress={NavigationService.gotoMsgList}
      />
    ),
  });

  // Runs once the shop has been named, which is the last step `openStore` may send the user to.
  // The name is written into the held record first, so the next `openStore` goes straight to the
  // store and does not ask for a name again.
  useAppEvent(StoreEvents.AddSellerShopNameSuccess, (shop_name) => {
    info.setData((held) => ({ ...held, shop_name }));
    if (me) openOwnStore(me);
  });

  // Picks one of three screens by the record. A status other than passed leads to the
  // certification page with that status; passed with a shop name leads to the store; passed
  // without one leads to the naming page. A record already marked as passed is used as it is,
  // while any other is reloaded first, falling back to the held one if the reload gives nothing.
  async function openStore() {
    // The push that tells of a passed certification may never have reached this phone.
    const owner = me?.store_authentication === certified ? me : ((await info.reload()) ?? me);
    // Neither a held nor a reloaded record is there, so there is no status to decide by.
    if (!owner) return;
    const status = owner.store_authentication;
    if (status !== certified) {
      NavigationService.gotoUserWaitingToCertificate({ status });
    } else if (owner.shop_name) openOwnStore(owner);
    else NavigationService.gotoAddSellerShopName();
  }

  // Signs in with the phone's address and the present time. Without an initialised location it
  // ends silently; with one that has no address yet it asks the user to try again later.
  async function signIn() {
    const { hasInit, detailAddress } = await StateService.getLocationData();
    if (!hasInit) return;
    if (!detailAddress) return toast('请稍后再试！');
    const request = {
      sign_address: detailAddress.address,
      sign_time: getFormatDateStr(Date.now()),
    };
    const reply = await submitOnce(() => new ServiceMine().callSign(request));
    // No reply means that nothing was signed, so points and dialog stay as they were.
    if (!reply) return;
    // The reply carries two figures: `sign_integral` replaces the points in the band, while
    // `add_sign_integral` is what the dialog reports as gained.
    info.setData((held) => ({ ...held, sign_point: reply.data.sign_integral }));
    // Stored along with the call to show, because the dialog's lines are drawn from this state and
    // would otherwise tell of the previous sign-in.
    setSignData(reply.data);
    signed.current?.show();
  }

  // The retry button takes the sign-in button's place only if loading failed with nothing held.
  // After a failed reload the old record stays on view and signing in stays possible.
  return (
    <PageContainer isGrey>
      <ScrollView contentContainerStyle={styles.content}>
        <ImageBackground source={icon('mineBG')} style={styles.band}>
          <Pressable
            role="button"
            accessibilityLabel="我的头像"
            disabled={!me}
            onPress={() => NavigationService.gotoPersonalInfo()}
          >
            <Avatar
              picture={me?.header_image_id}
              fallback={DefaultImages.defaultUserImage}
              size={68}
              style={styles.head}
            />
          </Pressable>
          <View style={styles.texts}>
            <ZText
              style={styles.name}
              numberOfLines={1}
              onPress={me ? undefined : NavigationService.gotoLogin}
            >
              {me?.nick_name}
            </ZText>
            <ZText style={styles.points}>积分:{me?.sign_point ?? '--'}</ZText>
          </View>
          {info.isFailed && !me ? (
            <Button kind="outline" size="small" name="重新加载" onPress={info.reload} />
          ) : (
            <ImageButton label="签到" source={icon('sign')} style={styles.sign} onPress={signIn} />
          )}
        </ImageBackground>
        <Entries openStore={openStore} />
      </ScrollView>
      <SignSuccessDialog
        ref={signed}
        signDay={signData.continous_sign_days}
        integral={signData.add_sign_integral}
      />
    </PageContainer>
  );
}

interface SignSuccessDialogProps {
  signDay: number;
  integral: number;
  ref: Ref<ModalHandle>;
}

const SignSuccessDialog = ({ signDay, integral, ref }: SignSuccessDialogProps) => (
  <TitledDialog
    ref={ref}
    title="签到成功"
    lines={[`您已连续签到 ${signDay} 天`, `您的积分+ ${integral}`]}
    buttons={[{ text: '确定' }]}
  />
);

/**
 * The head's radius of 34 is half of its size of 68, which makes it round. `noNumber` hides the
 * unread count, leaving just the dot.
 */
const styles = StyleSheet.create({
  // The raised middle tab reaches into the page.
  content: { paddingBottom: 30 },
  inbox: { width: 24, height: 24, marginVertical: 10, marginHorizontal: 15 },
  dot: { top: 8, right: 12, width: 10, height: 10 },
  noNumber: { display: 'none' },
  band: {
    height: 116,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    backgroundColor: Colors.brand,
  },
  head: { borderRadius: 34, borderWidth: 2, borderColor: Colors.surface },
  texts: { flex: 1, alignItems: 'flex-start', rowGap: 6 },
  name: { maxWidth: '100%', fontSize: 20, fontWeight: '600', color: Colors.surface },
  points: { fontSize: 14, color: Colors.surface },
  sign: { width: 82, height: 32 },
});
