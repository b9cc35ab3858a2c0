/*
 * Shows the user's referral link as text and as a QR code, with ways to copy and share it, and
 * below them the users who registered through it. The link and the registered users are two
 * separate loads: the page waits for the link, while the list shows its own loading and failure
 * inside its block. The same link value goes to copying, sharing and the code, so all three lead
 * to one address.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots, LQUrl } from '@/core/config';
import { FriendSourceType } from '@/core/enumerations';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { Clipboard } from '@/platform/clipboard';
import { ShareSDKNative } from '@/platform/share';
import { DefaultImages } from '@/service/ImageUrl';
import { ServiceAppPromotion, ShareTexts } from '@/service/ServiceAppPromotion';
import { ServiceUserRecordPromotionRegister } from '@/service/ServiceUserRecordPromotionRegister';
import { Button } from '@/widget/Button';
import type { ModalProps } from '@/widget/dialog/ModalBase';
import { shareLink } from '@/widget/dialog/shareLink';
import { TitledDialog } from '@/widget/dialog/TitledDialog';
import { ListLoading } from '@/widget/list/ListLoading';
import { LoadFailure } from '@/widget/list/ListNotice';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { QRCode } from '@/widget/picture/QRCode';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Block } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { useHasWeChat } from './useHasWeChat';

/**
 * One string with line breaks, so that a single text element can show all the lines.
 */
const rewards = [
  'Lumo推荐礼遇',
  '1、随机购90天同得（推荐人可同得一份被推荐人的随机购商品） 有效期：2月1日--5月1日有效（5月1日起推荐恢复30天标准权益）',
  '2、超级新人礼遇（每推荐1人增加1份概率获取年底超级迎新大奖）',
  '3、可点接下方被推荐人，加为好友',
].join('\n');

/**
 * Waits for the write before reading the clipboard back, so the alert shows what it really holds
 * and not merely what was meant to be copied.
 */
async function copy(link: string) {
  await Clipboard.setString(link);
  showAlert('复制成功', await Clipboard.getString());
}

/**
 * Both ways out carry the same title, text and link; the development setting only chooses which
 * sheet offers them.
 */
function share(link: string) {
  const { AppName: title, ForRecommend: text } = ShareTexts;
  // On iOS the phone's own sheet is still under test.
  if (LQUrl.Development) {
    // This call takes its values by position, unlike `shareLink` below, and also takes the address
    // of a picture.
    ShareSDKNative.showShare(title, text, link, `${ImageRoots.MINE_ICON}LumoICon1.png`);
  } else shareLink({ link, title, text });
}

/** The user's own link to the app, and who has come by it. */
export default function MyRecommend() {
  useHeader({ title: '我的推荐' });
  const link = useLoaded(() => new ServiceAppPromotion().callWeChatShare());
  // Loaded here rather than inside the page's content, so it does not wait for the link, and a
  // failure leaves the link and its code usable.
  const recommended = useRecommended();
  // Either is enough: WeChat on the phone, or iOS even without it. Elsewhere the share button is
  // left out and copying remains.
  const canShare = useHasWeChat() || Util.isIOSPlatform();

  return (
    <LoadedPage of={link} isGrey>
      {({ url_param: qrcodeUrl }) => (
        <>
          <Block style={styles.band}>
            <View style={styles.own}>
              <ZText style={styles.caption}>我的专属推荐链接</ZText>
              <ZText selectable style={styles.link}>
                {qrcodeUrl}
              </ZText>
            </View>
            <View style={styles.buttons}>
              <Button kind="outline" size="small" name="复制链接" onPress={() => copy(qrcodeUrl)} />
              {canShare ? (
                <Button size="small" name="分享" onPress={() => share(qrcodeUrl)} />
              ) : null}
            </View>
          </Block>
          <Block style={styles.code}>
            <ZText style={styles.caption}>我的专属推荐二维码</ZText>
            <QRCode value={qrcodeUrl} label="推荐二维码" />
            <ZText style={styles.note}>{rewards}</ZText>
          </Block>
          <Block>
            <Recommended {...recommended} />
          </Block>
          <RecommendExplainDialog gotoShare={() => share(qrcodeUrl)} />
        </>
      )}
    </LoadedPage>
  );
}

/**
 * A hook of its own, so that `Recommended` can take its props' type from what this returns and
 * follows any change to the loaded record.
 */
const useRecommended = () =>
  useLoaded(() => new ServiceUserRecordPromotionRegister().callMyPromoteRegisterUsers());

/**
 * Draws the count and a tile for each listed user, numbered from 1 in the order of the reply. A
 * tap opens that person's details with promotion as the source.
 */
function Recommended({ data, isLoading, reload }: ReturnType<typeof useRecommended>) {
  // Data is looked at first, so a list already held stays on view whatever the loading state.
  // Without data, loading shows the waiting sign, and anything else counts as a failure that
  // offers a retry.
  if (!data) return isLoading ? <ListLoading /> : <LoadFailure onRetry={reload} />;
  // The count and the list are separate figures: a count of 12 with five users shows 12 above five
  // tiles. With an empty list the count is shown as 0 whatever the reply says.
  const { share_count, top_five_share_users: users } = data;
  return (
    <>
      <ZText style={styles.note}>
        推荐注册用户数为：<ZText style={styles.count}>{users.length > 0 ? share_count : 0}</ZText>
        ，（您也可点击下列被推荐用户头像加为好友！）
      </ZText>
      <View style={styles.grid}>
        {users.map(({ id, nick_name, header_image_id }, at) => (
          <Pressable
            key={id}
            role="button"
            style={styles.cell}
            onPress={() =>
              NavigationService.gotoMeetPersonDetails({
                id,
                sourceType: FriendSourceType.Promotion,
              })
            }
          >
            <ZText style={TextStyles.note}>{at + 1}</ZText>
            <Avatar picture={header_image_id} fallback={DefaultImages.defaultUserImage} />
            <ZText style={styles.name} numberOfLines={2}>
              {nick_name}
            </ZText>
          </Pressable>
        ))}
      </View>
    </>
  );
}

/**
 * `gotoShare` is taken out before the remaining props are passed on, since it belongs to the
 * second button and not to the dialog. The first button has no action of its own.
 */
const RecommendExplainDialog = ({ gotoShare, ...modal }: ModalProps & { gotoShare(): void }) => (
  <TitledDialog
    {...modal}
    title="推荐说明"
    lines={['Lumo，将便捷放在手中，将福利甜在心头，你值得拥有']}
    buttons={[{ text: '知道了' }, { text: '去分享', onPress: gotoShare }]}
  />
);

/**
 * A cell's width of 25% puts four tiles in a line, and wrapping sends a fifth to the next. The
 * padding counts within that width, so it does not break the line early.
 */
const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  own: { flex: 1, rowGap: 8 },
  caption: { ...TextStyles.heading, fontSize: 15 },
  link: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.brand,
    fontSize: 12,
    color: Colors.link,
  },
  buttons: { rowGap: 14 },
  code: { alignItems: 'center', rowGap: 12 },
  note: { ...TextStyles.detail, alignSelf: 'stretch', fontSize: 13, lineHeight: 20 },
  count: TextStyles.price,
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', paddingTop: 12, paddingHorizontal: 4, alignItems: 'center', rowGap: 4 },
  name: { fontSize: 13, textAlign: 'center' },
});
