import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/widget/dialog/ask';

/** After a change of the account without an answer: only the login can tell whether it was made. */
export async function offerLogin(text: string): Promise<void> {
  if (await ask(text, { positiveText: '去登录' })) NavigationService.gotoLogin();
}
