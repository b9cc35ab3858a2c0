import { type ReactNode, useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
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
import { Button } from '@/widget/Button';
import { LoadingSpinner } from '@/widget/feedback/LoadingSpinner';
import { AreaPicker } from '@/widget/form/AreaPicker';
import { CheckBox } from '@/widget/form/CheckBox';
import { type RadioTypeItem, RadioTypePictureList } from '@/widget/form/RadioTypePictureList';
import { submitOnce } from '@/widget/form/submitOnce';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { ImageButton } from '@/widget/ImageButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { useAppEvent } from '@/widget/useAppEvent';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { HeadPictureButton } from './HeadPictureButton';
import { drawName } from './randomNames';
import { useHeadPicture } from './useHeadPicture';

const { TIM_FRIEND_NEED_CONFIRM, TIM_FRIEND_ALLOW_ANY } = TIMDefines.FriendAllowTypeServer;
const icon = (name: string) => `${ImageRoots.MINE_ICON}${name}.png`;

const genders: RadioTypeItem[] = [
  { title: '男', image: icon('sexBoyNoChoose'), image2: icon('sexBoyChoose') },
  { title: '女', image: icon('sexGirlNoChoose'), image2: icon('sexGirlChoose') },
  { title: '保密', image: icon('sexNoChoose'), image2: icon('sexChoose') },
];
const secret = 2;
const nameLists = ['man', 'women', 'name'] as const;
const longestNickname = 11;
const longestSignature = 30;
const headPictureLimit = new MaxSize(250, 225);

/** Cuts between characters, of which an emoji is one. */
const shorten = (nickname: string) => [...nickname].slice(0, longestNickname).join('');

async function findCity(): Promise<string> {
  const { hasInit, detailAddress } = await StateService.getLocationData();
  return (hasInit && detailAddress?.city) || '';
}

/** The first profile of a new account. */
export default function FillPersonalInformation({
  route: { params },
}: ScreenProps<Partial<FillPersonalInformationParam>>) {
  const { wxheadimgurl = '', wxnickname = '' } = params;
  const headPicture = useHeadPicture(headPictureLimit);
  const [gender, setGender] = useState(secret);
  const [nickname, setNickname] = useState(() => shorten(wxnickname));
  const [location, setLocation] = useState('');
  const [signature, setSignature] = useState('');
  const [needsConsent, setNeedsConsent] = useState(false);

  useHeader({ title: '填写个人信息', left: null, right: null });

  const { upload } = headPicture;
  useEffect(() => {
    if (wxheadimgurl) void upload(wxheadimgurl);
  }, [upload, wxheadimgurl]);

  useAppEvent(ServiceEvents.getDetailAddressSuccess, async () => {
    const city = await findCity();
    setLocation((held) => held || city);
  });

  const locate = async () => {
    const city = await findCity();
    if (city) setLocation(city);
  };

  const nick_name = nickname.trim();

  async function save() {
    const request = Object.assign(new RequestSavePersonalInfo(), {
      nick_name,
      sex: gender,
      self_signature: signature,
      allow_type: needsConsent ? TIM_FRIEND_NEED_CONFIRM : TIM_FRIEND_ALLOW_ANY,
      location,
      header_image_id: headPicture.id,
    });
    const { success } = await new ServicePersonalInfo().callSavePersonalInfo(request);
    if (!success) return;
    await ServiceIM.modifyProfile({ nickName: nick_name, faceUrl: headPicture.id });
    NavigationService.gotoLQHome();
  }

  const submit = () => {
    if (!headPicture.id) return toast('请上传一个头像！');
    if (!nick_name) return toast('请输入昵称');
    void submitOnce(save);
  };

  return (
    <PageContainer isGrey>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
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
            onPress={setGender}
            style={styles.genders}
            conTainStyle={styles.gender}
            imageStyle={styles.genderPicture}
          />
        </View>
        <View style={styles.card}>
          <ProfileRow icon="infoName">
            <ZTextInput
              value={nickname}
              onChangeText={setNickname}
              placeholder="请输入昵称"
              maxLength={longestNickname}
              style={styles.input}
            />
            <ImageButton
              label="随机昵称"
              source={{ uri: icon('refresh') }}
              style={styles.action}
              onPress={() => setNickname(drawName(nameLists[gender] ?? 'name'))}
            />
          </ProfileRow>
          <ZSplitLine />
          <ProfileRow icon="addressArea">
            <LocationField location={location} onChange={setLocation} />
            <ImageButton
              label="自动定位"
              source={{ uri: icon('positionIcon') }}
              style={styles.action}
              onPress={locate}
            />
          </ProfileRow>
          <ZSplitLine />
          <ProfileRow icon="autograph">
            <ZTextInput
              value={signature}
              onChangeText={setSignature}
              placeholder="请输入个性签名（不超过30字）"
              maxLength={longestSignature}
              style={styles.input}
            />
          </ProfileRow>
        </View>
        <Pressable
          accessible={false}
          style={styles.consent}
          onPress={() => setNeedsConsent(!needsConsent)}
        >
          <CheckBox
            label="添加我时需要验证"
            isChoice={needsConsent}
            onValueChange={setNeedsConsent}
          />
          <ZText style={styles.consentText}>添加我时需要验证</ZText>
        </Pressable>
        <View style={styles.buttons}>
          <Button size="wide" name="完成" onPress={submit} />
        </View>
      </ScrollView>
    </PageContainer>
  );
}

function ProfileRow({ icon: name, children }: { icon: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Image source={{ uri: icon(name) }} accessible={false} style={styles.icon} />
      {children}
    </View>
  );
}

interface LocationFieldProps {
  location: string;
  onChange: (location: string) => void;
}

/** Takes a typed place while there is none, and offers the list of areas for one that stands. */
function LocationField({ location, onChange }: LocationFieldProps) {
  const [isTyping, setIsTyping] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);

  if (isTyping || !location) {
    return (
      <ZTextInput
        value={location}
        onChangeText={onChange}
        onFocus={() => setIsTyping(true)}
        onBlur={() => setIsTyping(false)}
        placeholder="手动输入位置或点击图标自动定位"
        style={styles.input}
      />
    );
  }
  return (
    <>
      <ZText style={styles.location} onPress={() => setIsChoosing(true)}>
        {location}
      </ZText>
      <AreaPicker
        show={isChoosing}
        onClose={() => setIsChoosing(false)}
        onChoose={({ city }) => onChange(city)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingHorizontal: 15, backgroundColor: Colors.surface },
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
  row: { height: 52, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 22, height: 22, marginRight: 12 },
  input: { flex: 1, minWidth: 0, fontSize: 15 },
  location: { flex: 1, fontSize: 15 },
  // The margins are room for a thumb.
  action: { width: 22, height: 22, marginVertical: 11, marginLeft: 11 },
  consent: { flexDirection: 'row', alignItems: 'center', padding: 15 },
  consentText: { marginLeft: 8, fontSize: 14, color: Colors.muted },
  buttons: { paddingHorizontal: 15, paddingBottom: 20 },
});
