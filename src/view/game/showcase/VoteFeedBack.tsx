/*
 * Shows how votes have turned out, on the common page of sample cards. `sampleVote` makes the data
 * of a card from its id, and `VoteFeedBackListItem` draws it in one of two forms by `typeId`: a
 * short note when the goods are in, or the progress, share pictures and two choices when they are
 * not. Presses only show alerts.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { WishedGoods } from '@/navigation/params/game';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { gamePicture } from '../pictures';
import { cardStyles, GoodsLine, sampleWish, WishCards } from './WishCards';

interface Vote extends WishedGoods {
  /** 0 while the goods have not got in. */
  typeId: number;
  /** The line that says so. */
  success: string;
  /**
   * These three are set only while `typeId` is 0, the one case in which the card reads them.
   */
  distanceForSuccess?: string;
  needHelpSuccess?: string;
  qqIcon?: string;
}

/**
 * Odd ids are in and even ones are not, so that both forms appear in turn: 3 gives `typeId` 1, and
 * 4 gives `typeId` 0 with its progress.
 */
const sampleVote = (id: number): Vote =>
  id % 2
    ? { ...sampleWish(id), typeId: 1, success: `${id}投票成功` }
    : {
        ...sampleWish(id),
        typeId: 0,
        success: `${id}您的商品还没进入万人购`,
        distanceForSuccess: '8%',
        needHelpSuccess: '12人',
        qqIcon: gamePicture('QQ.png').uri,
      };

/** How the user's votes have turned out. */
export default function VoteFeedBack() {
  return (
    <WishCards
      title="超值购投票反馈"
      card={(id) => <VoteFeedBackListItem data={sampleVote(id)} />}
    />
  );
}

/**
 * The name is both the label and part of the alert, so the two cannot drift apart.
 */
const choice = (name: string) => (
  <Button
    kind="link"
    name={name}
    style={styles.choice}
    onPress={() => showAlert(`点击了${name}`)}
  />
);

function VoteFeedBackListItem({ data }: { data: Vote }) {
  // Any value but 0 counts as in, not just the 1 of the samples.
  const isIn = data.typeId !== 0;
  // The status colour comes after `styles.status` in the list, so it wins over a colour from the
  // heading style. The longer form is a fragment, which adds no view: its lines are direct
  // children of the card and get the card's `rowGap`.
  return (
    <View style={cardStyles.card}>
      <ZText style={[styles.status, { color: isIn ? Colors.link : Colors.warning }]}>
        {data.success}
      </ZText>
      <GoodsLine of={data} />
      {isIn ? (
        <ZText style={styles.note}>您可以在您的心愿购中看到</ZText>
      ) : (
        <>
          <ZText style={styles.note}>你距离成功还有多远</ZText>
          <ZText style={styles.figure}>{data.distanceForSuccess}</ZText>
          <ZText style={styles.note}>还要多少人助推成功</ZText>
          <ZText style={styles.figure}>{data.needHelpSuccess}</ZText>
          <ZText style={styles.note}>分享</ZText>
          {data.qqIcon ? (
            <View style={styles.targets}>
              {[1, 2, 3, 4].map((place) => (
                <Image key={place} source={{ uri: data.qqIcon }} style={styles.target} />
              ))}
            </View>
          ) : null}
          <View style={styles.choices}>
            {choice('加入心愿购')}
            <View style={styles.divider} />
            {choice('继续投票')}
          </View>
          <ZText style={cardStyles.link} onPress={() => showAlert('点击了查看详情')}>
            {'查看详情>>'}
          </ZText>
        </>
      )}
    </View>
  );
}

/**
 * The two choices share the width equally on both sides of the `divider`, which has no height of
 * its own and is stretched to that of the row.
 */
const styles = StyleSheet.create({
  status: { ...TextStyles.heading, textAlign: 'center' },
  note: { ...TextStyles.detail, textAlign: 'center' },
  figure: { ...TextStyles.figure, fontSize: 24, textAlign: 'center' },
  targets: { flexDirection: 'row', justifyContent: 'center', columnGap: 24 },
  target: { width: 40, height: 40 },
  choices: {
    marginTop: 6,
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.line,
  },
  choice: { flex: 1 },
  divider: { width: 1, backgroundColor: Colors.line },
});
