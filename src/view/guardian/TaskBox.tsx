/*
 * Lists three tasks that raise the guard score, each with its percentage, a bar and a button. The
 * scores come in through `info` and nothing is kept here, so a bar moves only when the caller
 * passes new values. For the real name and the emergency contact, the score also decides where the
 * button leads: above zero to what exists already, otherwise to a form for entering it.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { CurrentProtectInfo } from '@/service/ServiceProtect';
import { CertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import { Button } from '@/widget/Button';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { editContact } from './editContact';
import { Purpose } from './realName/application';

/** Who has applied already sees how that stands, and does not apply a second time. */
function openRealName(score: number) {
  // A score of 0 falls through to the form, which then starts from a blank `CertifiedInfo`.
  if (score > 0) return NavigationService.gotoUserAddCertificateInfoSucc();
  const certificateInfo = new CertifiedInfo();
  NavigationService.gotoUserApplyAdmin({ status: Purpose.apply, certificateInfo });
}

/** What raises the guard score. */
export function TaskBox({ info }: { info: CurrentProtectInfo }) {
  // `editContact` is called below without an argument, so its default, a new contact, fills the
  // form.
  const { user_certification_score, health_score, urgent_contact_score } = info;
  return (
    <View style={styles.box}>
      <ZText style={styles.title}>健康任务</ZText>
      <Task
        name="实名认证"
        score={user_certification_score}
        onPress={() => openRealName(user_certification_score)}
      />
      <Task
        name="健康添加"
        score={health_score}
        onPress={() => NavigationService.gotoAddHealthPerMsg(null)}
      />
      {urgent_contact_score > 0 ? (
        <Task
          name="添加紧急联系人"
          score={urgent_contact_score}
          action="查看"
          onPress={NavigationService.gotoGuardianEmergencyContactPage}
        />
      ) : (
        <Task name="添加紧急联系人" score={urgent_contact_score} onPress={() => editContact()} />
      )}
    </View>
  );
}

interface TaskProps {
  name: string;
  /** In percent. */
  score: number;
  /**
   * Label of the button; left out, it reads 添加.
   */
  action?: string;
  onPress: () => void;
}

/**
 * Only the width of the bar is capped. A score of 120 fills the track at 100%, while the text
 * still reads 120% and `aria-valuenow` gets 120.
 */
function Task({ name, score, action = '添加', onPress }: TaskProps) {
  return (
    <View style={styles.task}>
      <View style={styles.line}>
        <ZText style={styles.name}>{name}</ZText>
        <ZText style={styles.name}>{score}%</ZText>
      </View>
      <View role="progressbar" aria-label={name} aria-valuenow={score} style={styles.track}>
        <View style={[styles.done, { width: `${Math.min(100, score)}%` }]} />
      </View>
      <Button name={action} onPress={onPress} size="small" style={styles.button} />
    </View>
  );
}

/**
 * `overflow: 'hidden'` on the track clips the square fill to the rounded ends.
 */
const styles = StyleSheet.create({
  box: { padding: 15, rowGap: 18 },
  title: { fontSize: 18, fontWeight: '500' },
  task: { rowGap: 8 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { fontSize: 15, color: Colors.muted },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: Colors.line },
  done: { height: '100%', backgroundColor: Colors.brand },
  button: { alignSelf: 'flex-end' },
});
