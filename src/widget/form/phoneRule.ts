/*
 * A form rule: false lets the text pass, a string refuses it.
 */
import { Util } from '@/core/Util';

export const phoneRule = (text: string) => !Util.IsCorrectPhone(text) && '请输入正确的手机号码';
