/*
 * Puts one footprint list under each tab, below a common header.
 */
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { footprintTabs } from './FootprintActions';
import { FootprintList } from './FootprintList';

/**
 * Built once when the module loads, so renders share the same elements. The first tab passes no
 * `kind`, which leaves its list unfiltered.
 */
const tabs = footprintTabs.map(({ kind, ...tab }) => ({
  ...tab,
  content: <FootprintList kind={kind} />,
}));

/** All that the user has scanned, and the same by kind. */
export function FootprintTabs({ tabWidth }: { tabWidth: number }) {
  useHeader({ title: '足迹' });
  return (
    <PageContainer>
      <TopTabs tabs={tabs} tabWidth={tabWidth} />
    </PageContainer>
  );
}
