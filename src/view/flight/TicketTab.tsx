/*
 * Shows a banner above three tabs for one-way, return and multi-leg searches. The forms keep their
 * own state, so this screen only arranges them.
 */
import { Image, StyleSheet } from 'react-native';

import { ImageRoots } from '@/core/config';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { TicketInquiriesMultipath, TicketInquiriesReturn } from './sampleForms';
import { OneWayForm } from './TicketInquiriesOneWay';

/**
 * The elements are created once, when the module loads, so each render passes the same ones to
 * `TopTabs`. No `cardbagId` is given here, and the one-way form falls back to its default.
 */
const tabs = [
  { key: 'TicketInquiriesOneWay', label: '单程', content: <OneWayForm /> },
  { key: 'TicketInquiriesReturn', label: '往返', content: <TicketInquiriesReturn /> },
  { key: 'TicketInquiriesMultipath', label: '多程', content: <TicketInquiriesMultipath /> },
];

export default function TicketTab() {
  useHeader({ title: '航程选择' });
  return (
    <PageContainer>
      <Image
        source={{ uri: `${ImageRoots.EXPLORE_ICON}ticket.png` }}
        accessible={false}
        style={styles.banner}
      />
      <TopTabs tabs={tabs} swipes hasIndicator={false} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ banner: { width: '100%', height: 180 } });
