/*
 * Describes two privacy settings as data and draws either of them with one component. A switch
 * takes its value from the profile, or from the phone's copy until the profile has come. A change
 * goes to the server first, then into the copy, and then the profile is loaded again, so the
 * server's answer has the last word.
 */
import { UserStorage } from '@/core/featureStorage';
import type { BaseResponse } from '@/core/records';
import { TIMDefines } from '@/service/im/TIMDefines';
import { type ResponsePersonalInfoData, ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { submitOnce } from '@/widget/form/submitOnce';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { SavedSwitchRow } from '@/widget/row/SavedSwitchRow';

const { TIM_FRIEND_NEED_CONFIRM, TIM_FRIEND_ALLOW_ANY } = TIMDefines.FriendAllowTypeServer;

/** A setting of the server of which the phone keeps a copy, as one of two texts. */
interface CachedSetting {
  title: string;
  isOn: (profile: ResponsePersonalInfoData) => boolean;
  post: (isOn: boolean) => Promise<BaseResponse>;
  cache: { get: () => Promise<string>; set: (text: string) => Promise<void> };
  /**
   * The exact texts kept on the phone; any other stored text counts as no copy at all.
   */
  texts: { on: string; off: string };
}

export const confirmation: CachedSetting = {
  title: '添加我时需要验证',
  // Every allow type other than this one shows the switch as off.
  isOn: ({ allow_type }) => allow_type === TIM_FRIEND_NEED_CONFIRM,
  post: (isOn) =>
    new ServicePersonalInfo().callSetAllowType({
      allow_type: isOn ? TIM_FRIEND_NEED_CONFIRM : TIM_FRIEND_ALLOW_ANY,
    }),
  cache: { get: UserStorage.getAllowType, set: UserStorage.setAllowType },
  texts: { on: 'TIM_FRIEND_NEED_CONFIRM', off: 'TIM_FRIEND_ALLOW_ANY' },
};

export const automaticAdding: CachedSetting = {
  title: '互存手机号码自动加为好友',
  isOn: (profile) => profile.auto_match_phone_contact,
  post: (auto_match_phone_contact) =>
    new ServicePersonalInfo().callSetAutoMatchPhoneContact({ auto_match_phone_contact }),
  cache: { get: UserStorage.getAutoFriendType, set: UserStorage.setAutoFriendType },
  texts: { on: 'TIM_AUTO_FRIEND_CONFIRM', off: 'TIM_AUTO_FRIEND_ALLOW' },
};

/** What a row says in place of a setting that is not known. */
export const unknownText = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? '加载中…' : '加载失败，点击重试';

/**
 * Each call makes its own load, so a page with several switches should call it once and hand the
 * result to all of them.
 */
export const useProfile = () => useLoaded(() => new ServicePersonalInfo().callGetPersonalInfo());

interface PrivacySwitchProps {
  setting: CachedSetting;
  profile: ReturnType<typeof useProfile>;
  onFailure: () => void;
}

/** Shows the phone's copy until the profile has come, and no switch while it has neither. */
export function PrivacySwitch({ setting, profile, onFailure }: PrivacySwitchProps) {
  const { title, cache, texts } = setting;
  const cached = useLoaded(cache.get).data;
  // Drawing a switch here would show a guess as the setting, so a row that reloads the profile
  // takes its place.
  if (!profile.data && cached !== texts.on && cached !== texts.off) {
    return (
      <Row title={title} value={unknownText(profile)} arrow={false} onPress={profile.reload} />
    );
  }

  async function save(isOn: boolean) {
    const reply = await submitOnce(() => setting.post(isOn), {
      // Written only on success, so the copy never takes a value that the server has refused.
      onSuccess: () => cache.set(isOn ? texts.on : texts.off),
      toast: '设置成功',
    });
    // Not awaited: the switch learns the outcome at once while the profile catches up behind it.
    if (reply) void profile.reload();
    else onFailure();
    // Tells `SavedSwitchRow` whether the change was saved.
    return reply !== undefined;
  }

  // A loaded profile outranks the copy: with 'TIM_AUTO_FRIEND_CONFIRM' stored but false in the
  // profile, the switch is off.
  const value = profile.data ? setting.isOn(profile.data) : cached === texts.on;
  return <SavedSwitchRow title={title} value={value} save={save} />;
}
