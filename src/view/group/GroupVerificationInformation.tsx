/*
 * Sends a request to join a group together with a short text about the user. The text is typed in
 * TextEditPage and goes through applyToJoin under submitOnce, and the status in the result decides
 * whether the app then goes home.
 */
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { GroupIdParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { TIMDefines } from '@/service/im/TIMDefines';
import { submitOnce } from '@/widget/form/submitOnce';
import { TextEditPage } from '@/widget/form/TextEditPage';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { applyToJoin } from './applyToJoin';

const { FAILURE, WAIT_ADMIN_CONFIRM } = TIMDefines.AddGroupMemberResult;
/**
 * Serves both as the field's limit and as the threshold of the warning, so the two cannot drift
 * apart.
 */
const maxLength = 90;

/** Applies to join a group, with a word about oneself. */
export default function GroupVerificationInformation({
  route,
}: ScreenProps<Partial<GroupIdParam>>) {
  const { groupId } = route.params;

  const send = async (message: string) => {
    // Without a group id or with an empty message nothing is sent and no notice appears from here.
    if (!groupId || !message) return;
    await submitOnce(() => applyToJoin(groupId, message), {
      failure: '申请失败',
      next({ status }) {
        // With a status other than these two, next does nothing and this page starts no
        // navigation.
        if (status === FAILURE || status === WAIT_ADMIN_CONFIRM) {
          NavigationService.gotoHomeFromGroupVerificationInformation();
        }
      },
    });
  };

  const warn = ({ length }: string) => {
    // The test is >= because the field has the same limit: 89 characters pass silently and the
    // 90th brings the alert, whereas > would wait for a 91st.
    if (length >= maxLength) showAlert('提示', `文字不能超过${maxLength}`);
  };

  return (
    <TextEditPage
      title="验证信息"
      action="发送"
      label="个人介绍"
      placeholder="简单的个人描述"
      maxLength={maxLength}
      hidesCount
      isMultiline
      onChangeText={warn}
      onSubmit={send}
    >
      <ZText style={styles.hint}>加群成功后,个人介绍将展示给群友.</ZText>
    </TextEditPage>
  );
}

const styles = StyleSheet.create({
  hint: { padding: 15, fontSize: 13, color: Colors.muted },
});
