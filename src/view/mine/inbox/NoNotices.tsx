import type { ReactNode } from 'react';
import { ListNotice } from '@/widget/list/ListNotice';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';

/** A page for a kind of notices that no server sends. */
export function NoNotices({ title, right }: { title: string; right?: ReactNode }) {
  useHeader({ title, right });
  return (
    <PageContainer>
      <ListNotice>暂时没有相关数据</ListNotice>
    </PageContainer>
  );
}
