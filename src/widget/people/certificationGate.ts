/*
 * Lets someone pass only with a passed certification. For other statuses it looks up a question,
 * shows it as a dialog, and opens the certification screen if the person agrees.
 */
import { Certified_Status } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '../dialog/ask';

type Question = readonly [message: string, positiveText: string, negativeText: string];

const aboutRealName: Record<number, Question | undefined> = {
  [Certified_Status.Certified_Status_NotCertified]: ['你还未进行实名认证', '立即认证', '以后再说'],
  [Certified_Status.Certified_Status_Certificating]: ['实名认证中', '去查看', '取消'],
  [Certified_Status.Certified_Status_Denied]: ['实名认证被拒绝', '查看原因', '取消'],
};

/** Whether the person may go on. Who may not is told why, and offered the way to certification. */
export async function certificationGate(status: number, questions = aboutRealName) {
  if (status === Certified_Status.Certified_Status_Passed) return true;
  const question = questions[status];
  // A status without an entry in the table is refused silently, with no dialog.
  if (!question) return false;
  const [message, positiveText, negativeText] = question;
  if (await ask(message, { positiveText, negativeText, showAnimationType: 'timing' })) {
    NavigationService.gotoUserWaitingToCertificate({ status });
  }
  // Agreeing also ends here: going to certification does not yet let the person on.
  return false;
}
