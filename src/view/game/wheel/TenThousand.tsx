/*
 * Sets up the shared wheel with its own ending for a draw, which may show the prize, offer a
 * recharge or say that the activity is over.
 */
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { TenThousandAwardInfo } from '@/service/ServiceTenThousand';
import { ask } from '@/widget/dialog/ask';
import { PrizeWheel } from './PrizeWheel';

/**
 * The remaining count is tested before the state: with 0 left and state 1 the user is asked to
 * recharge and does not see the toast about the end.
 */
async function report(award: TenThousandAwardInfo, showPrize: () => void) {
  const { residue_degree: left, activate_state: state } = award;
  if (left > 0 && state === 0) showPrize();
  else if (left < 1) {
    if (await ask('余额不足,现在就去充值?')) NavigationService.gotoRecharge();
  } else if (state > 0) toast('该活动已经结束');
}

export default function TenThousand() {
  return <PrizeWheel title="万人购" background="backgroundimage.png" report={report} />;
}
