/*
 * Loads the user's profile, lets it be edited in one form and saves it as a whole. The form starts
 * from the loaded record, while a new head picture is uploaded on the side and its id is joined in
 * when saving. A saved profile is passed on to the chat service as well, and then the page closes.
 * Leaving with changes brings up a prompt whose two buttons either save or carry on with leaving.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { datePart, formatDay } from '@/core/dateFormat';
import { ConstellationType } from '@/core/enumerations';
import { ServiceEvents, toast } from '@/core/events';
import { UserStorage } from '@/core/featureStorage';
import { ZAsyncStorage } from '@/core/storage';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { MaxSize } from '@/platform/ImagePicker';
import { DefaultImages } from '@/service/ImageUrl';
import { ServiceIM } from '@/service/im/ServiceIM';
import { type ResponsePersonalInfoData, ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { BottomPopDialog } from '@/widget/dialog/BottomPopDialog';
import type { ModalHandle, ModalProps } from '@/widget/dialog/ModalBase';
import { Sheet } from '@/widget/dialog/Sheet';
import { TitledDialog } from '@/widget/dialog/TitledDialog';
import { useLeaveCheck } from '@/widget/form/confirmLeave';
import { DateChooser } from '@/widget/form/DateChooser';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine } from '@/widget/form/FormRow';
import { cancelled, submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { Wheel, Wheels } from '@/widget/form/Wheel';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';
import { useHeadPicture } from '../useHeadPicture';
import { HintTextInput } from './HintTextInput';
import { birthdayNumber, isPlainDomain, saveRequest } from './profileRules';

/**
 * The keys are field names of the profile, so one function can draw each of these rows. With warns
 * set, reaching the limit shows a toast.
 */
const texts = {
  nick_name: { title: '昵称', limit: 15, hint: '请输入昵称（不超过15字）', warns: true },
  self_signature: {
    title: '个性签名',
    limit: 30,
    hint: '请输入个性签名（不超过30字）',
    warns: true,
  },
  profession: { title: '职业', limit: 10, hint: '请输入职业（不超过10字）', warns: true },
  industry: { title: '行业', limit: 15, hint: '请输入行业（不超过15字）', warns: true },
  company_name: { title: '公司名称', limit: 20, hint: '请输入公司名称（不超过20字）', warns: true },
  name: { title: '姓名', limit: 15, hint: '输入您的姓名（不超过15字）', warns: false },
  duty: { title: '职务', limit: 10, hint: '请输入职务（不超过10字）', warns: false },
  phone: { title: '联系电话', limit: 20, hint: '请输入手机号码', warns: false },
  email: { title: '邮箱', limit: 25, hint: '请输入邮箱', warns: false },
  address: { title: '地址', limit: 60, hint: '请输入地址（不超过60字）', warns: true },
  net: { title: '网址', limit: 50, hint: '请输入网址', warns: true },
};

/**
 * The order here is the order of the rows on the card.
 */
const card = ['company_name', 'name', 'duty', 'phone', 'email', 'address', 'net'] as const;
/**
 * A row's position is the number that the profile stores, so the order must not change.
 */
const constellations = [...ConstellationType];
const pictureSize = new MaxSize(250, 225);

/** The user's profile and business card. */
export default function PersonalInfo() {
  useHeader({ title: '个人信息' });
  // The form is mounted only once the profile is there, so its starting values are the saved ones.
  const profile = useLoaded(() => new ServicePersonalInfo().callGetPersonalInfo());
  return (
    <LoadedPage of={profile} isGrey scrolls={false}>
      {(saved) => <ProfileForm saved={saved} />}
    </LoadedPage>
  );
}

function ProfileForm({ saved }: { saved: ResponsePersonalInfoData }) {
  const navigation = useNavigation();
  // An empty web address passes; any other must satisfy isPlainDomain.
  const form = useForm(saved, {
    net: (net) => net !== '' && !isPlainDomain(net) && '请检查网址格式',
  });
  const { nick_name, birthday, constellation } = form.values;
  const head = useHeadPicture(pictureSize);
  const [isWheelShown, setIsWheelShown] = useState(false);
  // The prompt is opened through this handle, with no state of its own in the form.
  const prompt = useRef<ModalHandle>(null);
  // Holds the way out that the leave check handed over, until the user chooses to discard. It
  // starts as a function that does nothing, so calling it early does no harm.
  const leave = useRef(() => {});

  // An upload still running counts as a change, although it has no id yet.
  const isChanged = form.isChanged || head.id !== '' || head.state === 'running';
  // With nothing changed the check gets false. Otherwise it gets a function that stores the way
  // out and opens the prompt instead of leaving.
  useLeaveCheck(
    isChanged &&
      ((goBack) => {
        leave.current = goBack;
        prompt.current?.show();
      }),
  );

  // Runs after the server has saved. Without a chat login it shows an alert, and the page stays
  // open.
  async function tellChat() {
    if (!(await UserStorage.getIsLogin())) return showAlert('提示', '请先登录tim');
    // Not awaited, so closing the page does not depend on the chat service.
    void ServiceIM.modifyProfile({ nickName: nick_name, birthday: birthdayNumber(birthday) }).then(
      (result) => {
        console.log('modifyProfile:', result);
        // Chats and new groups show it from now on.
        return ServiceIM.getSelfPersonalInfo();
      },
    );
    // The user may have moved on during the wait above, and going back would then close some other
    // page.
    if (navigation.isFocused()) NavigationService.goBack();
  }

  function save() {
    // A failed check ends here, also when the save came from the prompt.
    if (!form.check()) return;
    // Noted before the upload is awaited, to be compared with the user who is signed in
    // afterwards.
    const { userID } = ZAsyncStorage;
    const send = async () => {
      // Waits for the head picture's id, so a save pressed during the upload still takes the new
      // picture along.
      const picture = await head.finalId();
      // Somebody else may have signed in while the picture was on its way.
      if (userID !== ZAsyncStorage.userID) return cancelled;
      // Profile fields and picture id are joined in one request by saveRequest.
      return new ServicePersonalInfo().callSavePersonalInfo(saveRequest(form.values, picture));
    };
    void submitOnce(send, {
      onSuccess: tellChat,
      toast: '保存成功',
      event: ServiceEvents.eventMineTab,
      payload: '保存成功',
    });
  }

  // Draws the row of one text field from its entry in texts. The name picks the entry, the form's
  // value and the field to change.
  function textRow(name: keyof typeof texts) {
    const { title, limit, hint, warns } = texts[name];
    const change = (text: string) => {
      form.set({ [name]: text });
      // The input stops at the limit, so the text can reach it but not pass it. For a nickname the
      // toast comes with the 15th character, which is still accepted.
      if (warns && text.length >= limit) toast(`不能超过${limit}字`);
    };
    return (
      <FormLine key={name} title={title}>
        <HintTextInput
          accessibilityLabel={title}
          placeholder={hint}
          maxLength={limit}
          autoCapitalize="none"
          value={form.values[name]}
          onChangeText={change}
        />
      </FormLine>
    );
  }

  // The head picture prefers a new id to the saved one, and the address of a picked file is
  // dropped once its upload has failed. A constellation number without a name shows the request to
  // choose, and the wheel then starts at its first row.
  return (
    <FormPage action={'保\u2003存'} onSubmit={save}>
      <Section>
        <Row title="头像" onPress={head.choose}>
          <Avatar
            picture={head.id || saved.header_image_id}
            address={(head.state !== 'failed' && head.picked) || undefined}
            fallback={DefaultImages.defaultUserImage}
            size={52}
            style={styles.head}
          />
        </Row>
        <Row title="权益号" value={String(saved.account_id)} />
        {textRow('nick_name')}
        {textRow('self_signature')}
        <Row
          title="生日"
          value={datePart(birthday)}
          valueStyle={styles.value}
          control={
            <DateChooser
              date={birthday ? Util.getDate(birthday) : new Date()}
              maxDate={new Date()}
              onDateChange={(date) => form.set({ birthday: formatDay(date) })}
            />
          }
        />
        {textRow('profession')}
        <Row
          title="星座"
          value={ConstellationType[constellation] ?? '请选择星座'}
          valueStyle={styles.value}
          onPress={() => setIsWheelShown(true)}
        />
        {textRow('industry')}
      </Section>
      <Section title="名片信息">{card.map(textRow)}</Section>
      <BottomPopDialog
        showModal={isWheelShown}
        pressDarkArea={() => setIsWheelShown(false)}
        renderItem={
          <Sheet>
            <View style={styles.wheel}>
              <Wheels>
                <Wheel
                  label="星座"
                  rows={constellations}
                  index={ConstellationType[constellation] ? constellation : 0}
                  onChange={form.field('constellation').onChange}
                />
              </Wheels>
            </View>
          </Sheet>
        }
      />
      <SavePromptDialog ref={prompt} updateAPP={save} onDiscard={() => leave.current()} />
    </FormPage>
  );
}

interface SavePromptDialogProps extends ModalProps {
  /**
   * Is the same save as the form's own button, with its checks.
   */
  updateAPP: () => void;
  /**
   * Must read the stored way out when pressed, as it is replaced each time the prompt opens.
   */
  onDiscard: () => void;
}

/**
 * The remaining properties, the ref among them, go on to the dialog, which is how the form's
 * handle reaches it.
 */
const SavePromptDialog = ({ updateAPP, onDiscard, ...modal }: SavePromptDialogProps) => (
  <TitledDialog
    {...modal}
    title="是否保存"
    buttons={[
      { text: '暂不保存', onPress: onDiscard },
      { text: '保存', onPress: updateAPP },
    ]}
  />
);

/**
 * The head's radius of 26 is half of its size of 52, which makes it round.
 */
const styles = StyleSheet.create({
  head: { borderRadius: 26 },
  value: { fontSize: 16, color: Colors.text },
  wheel: { paddingTop: 20 },
});
