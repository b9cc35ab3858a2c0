/*
 * Shows the rules of the wish space from texts fixed in the app.
 */
import { TextPage } from '@/widget/page/TextPage';
import { ownActivity } from './RulesPage';

const blocks = [
  { heading: '一、活动规则简介' },
  '心愿空间活动',
  ownActivity,
  { heading: '注：Lumo拥有随机购最终解释权' },
];

export default function WishShoppingRulerDetail() {
  return <TextPage title="心愿空间规则" blocks={blocks} />;
}
