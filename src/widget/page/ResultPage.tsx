import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Button, type ButtonProps } from '../Button';
import { TextStyles } from '../theme';
import { ZText } from '../ZText';
import { PageContainer } from './PageContainer';

interface ResultPageProps {
  title: string;
  tip?: string;
  /** The address of another picture than the check mark. */
  mark?: string;
  markSize?: number;
  /** Where the user may go from here. */
  link?: { name: string; onPress: () => void };
  /** Stands below all that: facts, buttons. */
  children?: ReactNode;
}

/** The body of a screen that tells how something has ended. */
export function ResultPage(props: ResultPageProps) {
  const { title, tip, link, mark = `${ImageRoots.EXPLORE_ICON}checkMark.png` } = props;
  const { markSize = 180 } = props;
  return (
    <PageContainer style={styles.page}>
      <Image
        source={{ uri: mark }}
        accessible={false}
        style={{ width: markSize, height: markSize }}
      />
      <ZText role="heading" style={styles.title}>
        {title}
      </ZText>
      {tip ? <ZText style={styles.tip}>{tip}</ZText> : null}
      {link ? <Button kind="link" {...link} /> : null}
      {props.children}
    </PageContainer>
  );
}

/** Leads on from a result. */
export const ResultButton = (props: Pick<ButtonProps, 'name' | 'onPress'>) => (
  <Button size="wide" style={styles.button} {...props} />
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', rowGap: 14, paddingBottom: 120 },
  title: { ...TextStyles.heading, maxWidth: '80%', fontSize: 20, textAlign: 'center' },
  tip: { ...TextStyles.detail, width: '80%', lineHeight: 22, textAlign: 'center' },
  button: { minWidth: 220 },
});
