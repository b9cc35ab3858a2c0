/*
 * Shows an empty page under the title for recognition results.
 */
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';

export default function PlateNumberRecogResult() {
  useHeader({ title: '识别结果' });
  return <PageContainer />;
}
