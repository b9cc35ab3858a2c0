import { Util } from '@/core/Util';
import type { Form } from '@/widget/form/useForm';

export const newPasswordRule = (message: string) => (text: string) =>
  !Util.IsCorrectPass(text) && message;

export const payPasswordRule = (text: string) => !/^\d{6}$/.test(text) && '请输入正确的6位数字密码';

/** Told after a new pay password without an answer: the phone can prove both. */
export const mayHaveChanged = '支付密码可能已修改，支付时请先试新密码，再试原密码';

export const repeatRule = (text: string, { password }: { password: string }) =>
  text !== password && '两次密码输入不一致';

export const codeRule = (text: string) => !/^\d{4,6}$/.test(text) && '请输入数字验证码';

/** Six digits are expected, but the server may send fewer: those count once the field is left. */
export const hasCode = ({ values, visits }: Pick<Form<{ code: string }>, 'values' | 'visits'>) =>
  !codeRule(values.code) && (values.code.length === 6 || visits.code === 'left');

/** A password that exists already has no rule: whatever was typed goes to the server. */
export const canSignIn = (form: Form<{ phone: string; password: string }>) =>
  form.passes() && form.visits.password !== undefined;
