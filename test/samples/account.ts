import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async () => ({ GetVerifyCode: { phone: '13712345678' } });
export default samples;
