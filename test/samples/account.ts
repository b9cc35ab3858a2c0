/*
 * Returns fixed parameters under three names and seeds no data first.
 */
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async () => ({
  ForgetPassword: { linkFrom: 2 },
  GetVerifyCode: { phone: '13712345678' },
  Register: { whereRegister: '来自登录的注册' },
});
export default samples;
