/*
 * Gathers the user's details in one form and sends them to the server as a single request. The
 * head picture goes its own way: its hook holds the chosen picture and the upload state, and
 * saving takes only its id. A press on submit first runs the form's own rules, and save starts
 * only if they pass. After the server has accepted the request, the local copies of the consent
 * setting and the nickname are written, and then the app goes to its home page.
 */
import { StyleSheet } from 'react-native';
import { MineStorage, UserStorage } from '@/core/featureStorage';
import { NavigationService } from '@/navigation/NavigationService';
import { TIMDefines } from '@/service/im/TIMDefines';
import { RequestSavePersonalInfo, ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { choose } from '@/widget/dialog/choose';
import { FormPage } from '@/widget/form/FormPage';
import { ChoiceRow, FormRow } from '@/widget/form/FormRow';
import { RegionRow } from '@/widget/form/RegionRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { SwitchSettingRow } from '@/widget/row/SwitchSettingRow';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { HeadPictureButton } from './HeadPictureButton';
import { drawName } from './randomNames';
import { useHeadPicture } from './useHeadPicture';

/**
 * These are the values the server takes in the request; local storage keeps the matching names as
 * strings instead.
 */
const { TIM_FRIEND_NEED_CONFIRM, TIM_FRIEND_ALLOW_ANY } = TIMDefines.FriendAllowTypeServer;
/**
 * The title is shown, the code is sent, and names tells drawName which names to draw from.
 */
const sexes = [
  { title: '男神', code: 1, names: 'man' },
  { title: '女神', code: 2, names: 'women' },
  { title: '保密', code: 0, names: 'name' },
] as const;
/**
 * The annotation widens the type to any row of sexes. Without it the constant would have the type
 * of the third row alone, which the other two do not fit.
 */
const secret: (typeof sexes)[number] = sexes[2];
/**
 * The keys are the states that useHeadPicture reports.
 */
const uploadTexts = { none: '', running: '上传中', done: '上传成功', failed: '上传失败' };

/** An older form of the first profile. */
export default function SetPersonalInfo() {
  const headPicture = useHeadPicture();
  const form = useForm(
    {
      nickname: '',
      sex: secret,
      area: { province: '', city: '', district: '' },
      signature: '',
      needsConsent: false,
    },
    {
      // A rule gives its message when it fails and false when it passes. The text is trimmed
      // first, so three spaces count as empty.
      nickname: (text) => !text.trim() && '昵称不能为空',
      // Only the province is required; city and district may stay empty.
      area: ({ province }) => !province && '请选择地区',
    },
  );
  const { nickname, sex, area, signature, needsConsent } = form.values;
  // Trimmed once here, so that the server and the local storage get the same name.
  const nick_name = nickname.trim();

  async function save() {
    const allow_type = needsConsent ? TIM_FRIEND_NEED_CONFIRM : TIM_FRIEND_ALLOW_ANY;
    // Fields that are not listed keep what the constructor gave them. The address always has two
    // commas: a province A with a city B and no district becomes "A,B,".
    const request = Object.assign(new RequestSavePersonalInfo(), {
      allow_type,
      nick_name,
      sex: sex.code,
      self_signature: signature,
      address: [area.province, area.city, area.district].join(','),
      header_image_id: headPicture.id,
    });
    const reply = await new ServicePersonalInfo().callSavePersonalInfo(request);
    // A refused request ends here, before anything is stored, and the form stays open.
    if (!reply.success) return reply;
    await UserStorage.setAllowType(
      needsConsent ? 'TIM_FRIEND_NEED_CONFIRM' : 'TIM_FRIEND_ALLOW_ANY',
    );
    await MineStorage.setNickname(nick_name);
    NavigationService.gotoLQHome();
    return reply;
  }

  // A failed check yields false, and save is not called.
  const submit = () => form.check() && submitOnce(save);
  // If choose yields nothing, the present choice is kept.
  const chooseSex = async () =>
    form.set({ sex: (await choose(sexes, ({ title }) => title)) ?? sex });

  useHeader({ title: '填写个人信息', right: <HeaderButton text="提交" onPress={submit} /> });

  return (
    <FormPage>
      <HeadPictureButton
        address={headPicture.picked}
        size={70}
        style={styles.headPicture}
        onPress={headPicture.choose}
      >
        <ZText style={styles.upload}>{uploadTexts[headPicture.state]}</ZText>
      </HeadPictureButton>
      <Section>
        <FormRow
          title="昵称:"
          placeholder="请输入昵称"
          {...form.text('nickname')}
          onBlur={undefined}
          right={
            <ZText
              role="button"
              style={styles.link}
              onPress={() => form.set({ nickname: drawName(sex.names) })}
            >
              换一个
            </ZText>
          }
        />
        <ChoiceRow title="性别:" value={sex.title} onPress={chooseSex} />
        <RegionRow title="地区:" placeholder="请选择地区" {...form.field('area')} />
        <FormRow title="个性签名" placeholder="请输入个性签名" {...form.text('signature')} />
        <SwitchSettingRow
          title="添加我时需要验证"
          value={needsConsent}
          onValueChange={form.field('needsConsent').onChange}
        />
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  headPicture: { alignItems: 'center', paddingVertical: 20 },
  upload: { marginTop: 6, fontSize: 12, color: Colors.muted },
  link: { paddingLeft: 12, paddingVertical: 14, fontSize: 14, color: Colors.link },
});
