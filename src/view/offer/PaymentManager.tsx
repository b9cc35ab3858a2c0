/*
 * Puts the user's published offers and the user's orders under two tabs, and names the page after
 * the tab in view.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/navigation/stack';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { PublishButton } from './offerParts';
import { PaymentOrderList } from './PaymentOrderList';
import { ReleaseList } from './ReleaseList';

/**
 * The elements are made once for the module, so a render of the page hands `TopTabs` the same ones
 * again.
 */
const tabs = [
  { key: 'ReleaseList', label: '发布列表', content: <ReleaseList /> },
  { key: 'PaymentOrderList', label: '订单列表', content: <PaymentOrderList /> },
];

/** What the user has published, and the orders in which the user is one of the two sides. */
export default function PaymentManager({ route }: ScreenProps<{ tab?: string }>) {
  // The route's `tab` counts only on the first render; afterwards the selection belongs to the
  // page. It has to be one of the keys above, or the title is left undefined.
  const [shown, setShown] = useState(route.params.tab ?? 'ReleaseList');
  useHeader({ title: tabs.find(({ key }) => key === shown)?.label, right: <PublishButton /> });
  return (
    <PageContainer>
      <TopTabs tabs={tabs} selected={shown} onSelect={setShown} />
    </PageContainer>
  );
}
