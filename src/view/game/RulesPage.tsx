import { Util } from '@/core/Util';
import { type TextBlock, TextPage } from '@/widget/page/TextPage';

export const ownActivity =
  '本活动由Lumo自行举办，Apple（苹果公司）未参与本活动，也不对本活动承担任何责任。';

/** Rules under the name that the random purchase has on this phone. */
export const RulesPage = ({ blocks }: { blocks: readonly TextBlock[] }) => (
  <TextPage title={Util.isIOSPlatform() ? '权益市场规则' : '随机购规则'} blocks={blocks} />
);
