/*
 * Shows a one-field form for the note on a website, filled at first with the description from the
 * route, if any.
 */
import type { AddWebsiteInfoParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { OneTextForm } from './OneTextForm';

export default function AddWebsiteInfo({ route }: ScreenProps<AddWebsiteInfoParam>) {
  return (
    <OneTextForm
      title="网址信息"
      placeholder="请输入网址说明"
      start={route.params.websiteDetail?.description}
      action="提交网址信息"
      whenEmpty="请输入名称"
      answer="提交成功"
    />
  );
}
