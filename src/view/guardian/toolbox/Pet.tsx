/*
 * Renders a bare page container, without a title or content.
 */
import { PageContainer } from '@/widget/page/PageContainer';

export default function Pet() {
  return <PageContainer />;
}
