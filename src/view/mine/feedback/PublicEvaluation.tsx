/*
 * Lets the user pick a number of stars and shows the score in words below them. The score is held
 * twice: the star row keeps its own for drawing, and the page keeps one for the text. Both start
 * from the same constant, and each choice sets both.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ScoreChoice } from '@/widget/form/ScoreChoice';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Shared by both states, so that stars and text agree before the first choice.
 */
const firstScore = 3;
const stars = {
  full: { uri: `${ImageRoots.HOME_ICON}star06.png` },
  empty: { uri: `${ImageRoots.HOME_ICON}star04.png` },
};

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
  // Sets the row's own score and then tells the page.
  const choose = (score: number) => {
    setCurrentScore(score);
    selectIndex(score);
  };
  return <ScoreChoice {...stars} unit="星" size={32} value={currentScore} onChange={choose} />;
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', rowGap: 6 },
});
