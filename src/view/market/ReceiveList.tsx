/*
 * Gives UnfilledList the look of a benefit: a picture with a title, then the coupon with its
 * state. Claiming leads on to the page for filling in information.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { ReceiveListItem } from '@/service/ServiceEquityNanny';
import { Button } from '@/widget/Button';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Tag } from '@/widget/Tag';
import { UnfilledList } from './UnfilledList';

/**
 * Only an is_receive of exactly 0 brings the claim button. Other values, a missing one included,
 * show the tag, which has no press handler.
 */
const rowOf = ({ image, title, coupon_info, is_receive }: ReceiveListItem) => (
  <Section>
    <Row icon={image} iconSize={50} title={title} />
    <Row
      title={coupon_info}
      control={
        is_receive === 0 ? (
          <Button size="small" name="领取" onPress={NavigationService.gotoFillInformation} />
        ) : (
          <Tag text="立即使用" />
        )
      }
    />
  </Section>
);

/** The benefits that the user can claim. */
export default function ReceiveList() {
  useHeader({ title: '领取' });
  return <UnfilledList rowOf={rowOf} />;
}
