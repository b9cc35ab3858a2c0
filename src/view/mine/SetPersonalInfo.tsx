import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toast } from '@/core/events';
import { MineStorage, UserStorage } from '@/core/featureStorage';
import { NavigationService } from '@/navigation/NavigationService';
import { TIMDefines } from '@/service/im/TIMDefines';
import { RequestSavePersonalInfo, ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { ActionSheet } from '@/widget/dialog/ActionSheet';
import { AreaPicker } from '@/widget/form/AreaPicker';
import { submitOnce } from '@/widget/form/submitOnce';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { SwitchSettingRow } from '@/widget/row/SwitchSettingRow';
import { TitleValueRow } from '@/widget/row/TitleValueRow';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { HeadPictureButton } from './HeadPictureButton';
import { drawName } from './randomNames';
import { useHeadPicture } from './useHeadPicture';

const { TIM_FRIEND_NEED_CONFIRM, TIM_FRIEND_ALLOW_ANY } = TIMDefines.FriendAllowTypeServer;
const sexes = [
  { title: '男神', code: 1, names: 'man' },
  { title: '女神', code: 2, names: 'women' },
  { title: '保密', code: 0, names: 'name' },
] as const;
const secret = 2;
const uploadTexts = { none: '', running: '上传中', done: '上传成功', failed: '上传失败' };

/** An older form of the first profile. */
export default function SetPersonalInfo() {
  const headPicture = useHeadPicture();
  const [nickname, setNickname] = useState('');
  const [sex, setSex] = useState(secret);
  const [region, setRegion] = useState('');
  const [signature, setSignature] = useState('');
  const [needsConsent, setNeedsConsent] = useState(false);
  const [sheet, setSheet] = useState<'sex' | 'region'>();
  const { code, title, names } = sexes[sex] ?? sexes[secret];

  const nick_name = nickname.trim();

  async function save() {
    const allow_type = needsConsent ? TIM_FRIEND_NEED_CONFIRM : TIM_FRIEND_ALLOW_ANY;
    const request = Object.assign(new RequestSavePersonalInfo(), {
      allow_type,
      nick_name,
      sex: code,
      self_signature: signature,
      address: region,
      header_image_id: headPicture.id,
    });
    const { success } = await new ServicePersonalInfo().callSavePersonalInfo(request);
    if (!success) return;
    await UserStorage.setAllowType(
      needsConsent ? 'TIM_FRIEND_NEED_CONFIRM' : 'TIM_FRIEND_ALLOW_ANY',
    );
    await MineStorage.setNickname(nick_name);
    NavigationService.gotoLQHome();
  }

  const submit = () => {
    if (!nick_name) return toast('昵称不能为空');
    if (!region) return toast('请选择地区');
    void submitOnce(save);
  };

  useHeader({ title: '填写个人信息', right: <HeaderButton text="提交" onPress={submit} /> });

  const closeSheet = () => setSheet(undefined);
  return (
    <PageContainer isGrey>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <HeadPictureButton
          address={headPicture.picked}
          size={70}
          style={styles.headPicture}
          onPress={headPicture.choose}
        >
          <ZText style={styles.upload}>{uploadTexts[headPicture.state]}</ZText>
        </HeadPictureButton>
        <FieldRow title="昵称:">
          <ZTextInput
            value={nickname}
            onChangeText={setNickname}
            placeholder="请输入昵称"
            style={styles.input}
          />
          <ZText style={styles.link} onPress={() => setNickname(drawName(names))}>
            换一个
          </ZText>
        </FieldRow>
        <TitleValueRow title="性别:" value={title} onPress={() => setSheet('sex')} />
        <TitleValueRow
          title="地区:"
          value={region || '请选择地区'}
          onPress={() => setSheet('region')}
        />
        <FieldRow title="个性签名">
          <ZTextInput
            value={signature}
            onChangeText={setSignature}
            placeholder="请输入个性签名"
            style={styles.input}
          />
        </FieldRow>
        <SwitchSettingRow
          title="添加我时需要验证"
          value={needsConsent}
          onValueChange={setNeedsConsent}
        />
      </ScrollView>
      <ActionSheet
        isOpen={sheet === 'sex'}
        close={closeSheet}
        actions={sexes.map(({ title }, index) => ({ text: title, onPress: () => setSex(index) }))}
      />
      <AreaPicker
        show={sheet === 'region'}
        onClose={closeSheet}
        onChoose={({ province, city, district }) => setRegion([province, city, district].join(','))}
      />
    </PageContainer>
  );
}

function FieldRow({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <ZText style={styles.title}>{title}</ZText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  headPicture: { alignItems: 'center', paddingVertical: 20 },
  upload: { marginTop: 6, fontSize: 12, color: Colors.muted },
  row: {
    height: 50,
    paddingHorizontal: '5%',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.surface,
  },
  title: { marginRight: 12, fontSize: 16 },
  input: { flex: 1, minWidth: 0, fontSize: 15, textAlign: 'right' },
  link: { marginLeft: 12, fontSize: 14, color: Colors.link },
});
