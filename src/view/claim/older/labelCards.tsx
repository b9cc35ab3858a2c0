/*
 * Draws the label cards of a claim from records the caller already holds. Two of them and a sample
 * turn their record into label and value rows and hand these to one shared card with a delete and
 * an edit button. The two proof cards share a frame of their own and differ in the pictures they
 * put inside. Nothing is fetched or saved here; the one piece of state is whether an activity is
 * unfolded.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import type { ActivityPost, Associate, ClaimLabelInfo } from '@/service/ClaimLabelApis';
import { ImageButton } from '@/widget/ImageButton';
import { Picture } from '@/widget/picture/Picture';
import { type InfoRow, InfoRows } from '@/widget/record/InfoRows';
import { SwitchRow } from '@/widget/row/SwitchRow';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface Tools {
  onDelete?: () => void;
  onEdit?: () => void;
}

/**
 * Both buttons are drawn whether or not the caller gave a handler; a missing one simply arrives as
 * undefined.
 */
function Card({ rows, onDelete, onEdit }: Tools & { rows: InfoRow[] }) {
  const tool = (label: string, name: string, onPress?: () => void) => (
    <ImageButton
      {...{ label, onPress }}
      source={{ uri: ImageRoots.EXPLORE_ICON + name }}
      style={styles.tool}
    />
  );
  return (
    <View style={styles.card}>
      <InfoRows rows={rows} labelWidth={108} style={styles.facts} />
      <View style={styles.tools}>
        {tool('删除', 'trash.png', onDelete)}
        {tool('编辑', 'edit.png', onEdit)}
      </View>
    </View>
  );
}

/**
 * The handlers travel in the rest props, so a new tool added to Tools reaches Card without a
 * change here.
 */
export const AssociatesCard = ({ associate, ...tools }: Tools & { associate: Associate }) => (
  <Card
    {...tools}
    rows={[
      ['关联人名称', associate.associates_name],
      ['权益账号', associate.associates_account],
      ['关联人管理权限', associate.associates_jurisdiction === 0 ? '是' : '不是'],
    ]}
  />
);

/**
 * Each card keeps its own open state and starts closed. The inner card is mounted only while open,
 * so its picture is not rendered before that, and both handlers are out of reach.
 */
export function ActivityCard({ post, ...tools }: Tools & { post: ActivityPost }) {
  const [isOpen, setIsOpen] = useState(false);
  // The last row has an empty label, which leaves the picture in the value column. The picture
  // needs a key because it is an element inside an array.
  const rows: InfoRow[] = [
    ['联系方式: ', post.active_phone],
    ['性别: ', post.active_sex === 0 ? '男' : '女'],
    ['合租: ', post.active_explain],
    ['', <Picture key="picture" uri={post.active_img} size={60} />],
  ];
  return (
    <View>
      <SwitchRow title={post.active_title} value={isOpen} onValueChange={setIsOpen} />
      {isOpen ? <Card rows={rows} {...tools} /> : null}
      <ZText style={styles.more}>+ 添加新的活动信息</ZText>
    </View>
  );
}

/** No page holds it. */
export const SampleContactCard = () => (
  <Card
    rows={[
      ['联系人名称', '林小雨 女士'],
      ['联系方式', '13800000000'],
      ['联系人现居地区', '上海 上海 徐汇区'],
    ]}
  />
);

/**
 * The wide gaps in the text are written as escapes, since typed in they would look like plain
 * spaces.
 */
const Proof = ({ children }: { children: ReactNode }) => (
  <View style={styles.proof}>
    <ZText style={TextStyles.detail}>{'认证资质\u2002营业执照\u2003法人身份证明'}</ZText>
    <View style={styles.pictures}>{children}</View>
  </View>
);

export const ProofReviewCard = ({ infoData }: { infoData: ClaimLabelInfo }) => (
  <Proof>
    <Picture uri={infoData.authentication?.authentication_img} style={styles.small} />
    <Picture uri={infoData.authentication?.authentication_img} style={styles.small} />
  </Proof>
);

/**
 * Reads another field than ProofReviewCard does. Without an authentication record the picture gets
 * undefined as its uri.
 */
export const ProofCertifiedCard = ({ infoData }: { infoData: ClaimLabelInfo }) => (
  <Proof>
    <Picture uri={infoData.authentication?.authentication_ong_img} style={styles.wide} />
  </Proof>
);

/**
 * The wide picture matches the pair of small ones: 100 + 10 + 100 = 210, so a change to small or
 * columnGap has to be carried over to wide.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', backgroundColor: Colors.surface },
  facts: { flex: 1 },
  tools: { paddingRight: 15, justifyContent: 'space-around' },
  tool: { width: 22, height: 22 },
  more: {
    ...TextStyles.detail,
    margin: 15,
    lineHeight: 40,
    textAlign: 'center',
    backgroundColor: Colors.ground,
  },
  proof: { padding: 15, rowGap: 12 },
  pictures: { flexDirection: 'row', justifyContent: 'center', columnGap: 10 },
  small: { width: 100, height: 80 },
  wide: { width: 210, height: 80 },
});
