/*
 * Collects the first profile of an account and saves it. The typed and chosen values live in one
 * form, the picture in `useHeadPicture`, and `save` joins the two into a request. A picture and
 * nickname from the route fill the page in advance, and the city comes from the phone's location
 * when that is known. After a successful save the name and picture also go to the chat profile,
 * and then the home page opens.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ServiceEvents, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { FillPersonalInformationParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { MaxSize } from '@/platform/ImagePicker';
import { StateService } from '@/platform/StateService';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { RequestSavePersonalInfo, ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { LoadingSpinner } from '@/widget/feedback/LoadingSpinner';
import { askArea } from '@/widget/form/askArea';
import { CheckBox } from '@/widget/form/CheckBox';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, type FormLineProps, FormRow } from '@/widget/form/FormRow';
import { type RadioTypeItem, RadioTypePictureList } from '@/widget/form/RadioTypePictureList';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';
import { useAppEvent } from '@/widget/useAppEvent';
import { ZText } from '@/widget/ZText';
import { HeadPictureButton } from './HeadPictureButton';
import { drawName } from './randomNames';
import { useHeadPicture } from './useHeadPicture';

/**
 * The two answers to a friend request; the checkbox at the bottom of the form picks between them.
 */
const { TIM_FRIEND_NEED_CONFIRM, TIM_FRIEND_ALLOW_ANY } = TIMDefines.FriendAllowTypeServer;
const icon = (name: string) => `${ImageRoots.MINE_ICON}${name}.png`;

/**
 * The position in this list is the value kept in the form and sent as `sex`: 0 for 男, 1 for 女, 2
 * for 保密. Changing the order changes what gets saved. Each entry has a picture for the unchosen
 * and one for the chosen state.
 */
const genders: RadioTypeItem[] = [
  { title: '男', image: icon('sexBoyNoChoose'), image2: icon('sexBoyChoose') },
  { title: '女', image: icon('sexGirlNoChoose'), image2: icon('sexGirlChoose') },
  { title: '保密', image: icon('sexNoChoose'), image2: icon('sexChoose') },
];
/**
 * The index of 保密 in `genders`. The form and the picture list both start from it, so that the
 * option shown as chosen is the value that would be sent.
 */
const secret = 2;
/**
 * Runs parallel to `genders`: a random nickname for gender 1 is drawn from `women`, for 2 from
 * `name`.
 */
const nameLists = ['man', 'women', 'name'] as const;
/**
 * Holds for the nickname from the route, through `shorten`, and for a typed one, through the
 * `maxLength` of its field.
 */
const longestNickname = 11;
/**
 * The placeholder of the signature field spells this number out, so the two have to change
 * together.
 */
const longestSignature = 30;
const headPictureLimit = new MaxSize(250, 225);

/** Cuts between characters, of which an emoji is one. */
const shorten = (nickname: string) => [...nickname].slice(0, longestNickname).join('');

async function findCity(): Promise<string> {
  // Before a location has been found, or when its address has no city, the result is an empty
  // string and never undefined, so callers can test it directly.
  const { hasInit, detailAddress } = await StateService.getLocationData();
  return (hasInit && detailAddress?.city) || '';
}

/** The first profile of a new account. */
export default function FillPersonalInformation({
  route: { params },
}: ScreenProps<Partial<FillPersonalInformationParam>>) {
  const { wxheadimgurl = '', wxnickname = '' } = params;
  const headPicture = useHeadPicture(headPictureLimit);
  // The values here are just the starting ones. The nickname is cut now because `maxLength` limits
  // typing, not a value that is set from code.
  const form = useForm({
    gender: secret,
    nickname: shorten(wxnickname),
    location: '',
    signature: '',
    needsConsent: false,
  });
  const { gender, nickname, location, signature, needsConsent } = form.values;
  // Taken out by name because two things write the location: the row where it is typed or picked,
  // and `locate`.
  const setLocation = form.field('location').onChange;
  const setNeedsConsent = form.field('needsConsent').onChange;

  useHeader({ title: '填写个人信息', left: null, right: null });

  // Taken out so that the effect depends on this function and not on the whole `headPicture`
  // object. The effect runs again whenever the function's identity changes, which would upload the
  // same picture once more.
  const { upload } = headPicture;
  useEffect(() => {
    if (wxheadimgurl) void upload(wxheadimgurl);
  }, [upload, wxheadimgurl]);

  // The address may arrive while the user is already typing. The updater therefore looks at the
  // location held at that moment: a place that stands is kept, and only an empty one takes the
  // city.
  useAppEvent(ServiceEvents.getDetailAddressSuccess, async () => {
    const city = await findCity();
    form.set((held) => ({ location: held.location || city }));
  });

  // Pressing the icon is an explicit wish, so here the city replaces whatever stands. When none is
  // found, the field is left as it was.
  const locate = async () => {
    const city = await findCity();
    if (city) setLocation(city);
  };

  // Trimmed once for both the check and the request, so a name of nothing but spaces counts as
  // missing.
  const nick_name = nickname.trim();

  // Gives the service's reply back to `submitOnce` in both cases, which lets it deal with a
  // refusal.
  async function save() {
    const request = Object.assign(new RequestSavePersonalInfo(), {
      nick_name,
      sex: gender,
      self_signature: signature,
      allow_type: needsConsent ? TIM_FRIEND_NEED_CONFIRM : TIM_FRIEND_ALLOW_ANY,
      location,
      header_image_id: headPicture.id,
    });
    const reply = await new ServicePersonalInfo().callSavePersonalInfo(request);
    // A refused save ends here, so the chat profile isn't changed and the user stays on the form.
    if (!reply.success) return reply;
    // Awaited before the home page opens, with the same trimmed name and picture id that were just
    // saved.
    await ServiceIM.modifyProfile({ nickName: nick_name, faceUrl: headPicture.id });
    NavigationService.gotoLQHome();
    return reply;
  }

  const submit = () => {
    // The id is missing until a picture has been uploaded, so submitting during the upload ends
    // here as well. The picture is checked before the nickname, and one message is shown at a
    // time.
    if (!headPicture.id) return toast('请上传一个头像！');
    if (!nick_name) return toast('请输入昵称');
    void submitOnce(save);
  };

  return (
    <FormPage action="完成" onSubmit={submit}>
      <View style={styles.card}>
        <HeadPictureButton
          picture={headPicture.id}
          size={100}
          style={styles.headPicture}
          onPress={headPicture.choose}
        >
          {headPicture.state === 'running' ? (
            <View style={styles.uploading}>
              <LoadingSpinner />
            </View>
          ) : null}
        </HeadPictureButton>
        <RadioTypePictureList
          data={genders}
          selectIndex={secret}
          onPress={form.field('gender').onChange}
          style={styles.genders}
          conTainStyle={styles.gender}
          imageStyle={styles.genderPicture}
        />
      </View>
      <Section>
        <FormRow
          left={<RowIcon name="infoName" />}
          placeholder="请输入昵称"
          maxLength={longestNickname}
          {...form.text('nickname')}
          right={
            <ImageButton
              label="随机昵称"
              source={{ uri: icon('refresh') }}
              style={styles.action}
              onPress={() => form.set({ nickname: drawName(nameLists[gender] ?? 'name') })}
            />
          }
        />
        <LocationRow
          left={<RowIcon name="addressArea" />}
          location={location}
          onChange={setLocation}
          right={
            <ImageButton
              label="自动定位"
              source={{ uri: icon('positionIcon') }}
              style={styles.action}
              onPress={locate}
            />
          }
        />
        <FormRow
          left={<RowIcon name="autograph" />}
          placeholder="请输入个性签名（不超过30字）"
          maxLength={longestSignature}
          {...form.text('signature')}
        />
      </Section>
      <CheckBox
        text="添加我时需要验证"
        isChoice={needsConsent}
        onValueChange={setNeedsConsent}
        style={styles.consent}
      />
    </FormPage>
  );
}

/**
 * Hidden from screen readers, as it merely decorates the field beside it.
 */
const RowIcon = ({ name }: { name: string }) => (
  <Image source={{ uri: icon(name) }} accessible={false} style={styles.icon} />
);

/**
 * The remaining line props, such as the icons at both ends, pass through unchanged to whichever
 * form the row takes.
 */
interface LocationRowProps extends FormLineProps {
  location: string;
  onChange: (location: string) => void;
}

/** Takes a typed place while there is none, and offers the list of areas for one that stands. */
function LocationRow({ location, onChange, ...line }: LocationRowProps) {
  // Needed because the first typed character already makes `location` non-empty: without it the
  // input would turn into plain text in the middle of a word. The change waits for the blur.
  const [isTyping, setIsTyping] = useState(false);

  if (isTyping || !location) {
    return (
      <FormRow
        {...line}
        value={location}
        onChangeText={onChange}
        onFocus={() => setIsTyping(true)}
        onBlur={() => setIsTyping(false)}
        placeholder="手动输入位置或点击图标自动定位"
      />
    );
  }
  // Closing the area list without a choice yields no city, and `??` then keeps the location that
  // stands.
  const pick = async () => onChange((await askArea())?.city ?? location);
  return (
    <FormLine {...line}>
      <ZText style={styles.location} onPress={pick}>
        {location}
      </ZText>
    </FormLine>
  );
}

/**
 * `uploading` covers the head picture exactly: its 100 by 100 with a radius of 50 matches the
 * `size` given to the button, so the numbers have to change together.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 15, backgroundColor: Colors.surface },
  headPicture: { alignSelf: 'center', marginTop: 24, marginBottom: 16 },
  uploading: {
    position: 'absolute',
    width: 100,
    height: 100,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  genders: { flexDirection: 'row', justifyContent: 'center', columnGap: 32, marginBottom: 16 },
  gender: { width: 'auto' },
  genderPicture: { width: 26, height: 26 },
  icon: { width: 22, height: 22, marginRight: 12, tintColor: Colors.brand },
  location: { paddingVertical: 14, fontSize: 16 },
  // The margins are room for a thumb.
  action: { width: 22, height: 22, marginVertical: 11, marginLeft: 11 },
  consent: { padding: 15 },
});
