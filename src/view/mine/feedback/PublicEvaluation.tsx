import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const scores = [1, 2, 3, 4, 5];
const firstScore = 3;

/** A score that stays on the screen: no service takes it. */
export default function PublicEvaluation() {
  const [score, setScore] = useState(firstScore);
  useHeader({ title: '评价' });
  return (
    <PageContainer isGrey>
      <Block style={styles.block}>
        <StarScore selectIndex={setScore} />
        <ZText style={TextStyles.detail}>{score}分</ZText>
      </Block>
    </PageContainer>
  );
}

function StarScore({ selectIndex }: { selectIndex: (score: number) => void }) {
  const [currentScore, setCurrentScore] = useState(firstScore);
  return (
    <View role="radiogroup" style={styles.stars}>
      {scores.map((score) => (
        <Pressable
          key={score}
          role="radio"
          aria-label={`${score}星`}
          aria-checked={score === currentScore}
          onPress={() => {
            setCurrentScore(score);
            selectIndex(score);
          }}
        >
          <Image
            source={{ uri: `${ImageRoots.HOME_ICON}star0${score <= currentScore ? 6 : 4}.png` }}
            style={styles.star}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', rowGap: 6 },
  stars: { flexDirection: 'row' },
  star: { width: 32, height: 32, margin: 6 },
});
