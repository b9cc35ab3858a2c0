/*
 * Draws two titled groups of rows from a fixed table and opens one shared sheet when a row is
 * pressed. The page holds only whether that sheet is open, not which row opened it.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { showAlert } from '@/platform/alert';
import { ActionSheet } from '@/widget/dialog/ActionSheet';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { icon } from './icon';

/**
 * The keys are the section titles and are drawn in the order written. Titles and row texts also
 * serve as React keys, so a text must not occur twice in one section.
 */
const sections = {
  我的微信二维码: [
    '关联我的微信个人二维码',
    '关联我的微信公众号二维码',
    '关联我的微信收款码',
    '关联我的微信付款码',
  ],
  我的支付宝二维码: ['关联我的支付宝个人二维码', '关联我的支付宝收款码', '关联我的支付宝付款码'],
};

/** The user's codes of other apps. No service keeps them: every row ends at the same sheet. */
export default function MyRelation() {
  // Rows set this to true; the sheet sets it back through `closeModal`.
  const [show, setShow] = useState(false);
  useHeader({ title: '我的关联' });
  return (
    <PageContainer isGrey>
      <ScrollView>
        {Object.entries(sections).map(([title, rows]) => (
          <Section key={title} title={title}>
            {rows.map((text) => (
              <Row
                key={text}
                icon={icon('addMore')}
                iconSize={40}
                title={text}
                onPress={() => setShow(true)}
              />
            ))}
          </Section>
        ))}
      </ScrollView>
      <PhotoSourceModal show={show} closeModal={setShow} />
    </PageContainer>
  );
}

/**
 * Fits the sheet's `close`, which is called here without a value, to a setter that needs one, by
 * passing `false`.
 */
const PhotoSourceModal = (props: { show: boolean; closeModal: (visible: boolean) => void }) => (
  <ActionSheet
    isOpen={props.show}
    close={() => props.closeModal(false)}
    actions={[{ text: '从手机相册选择', onPress: () => showAlert('点击了相册') }]}
  />
);
