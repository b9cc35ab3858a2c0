import { type ReactNode, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Section } from '../row/Section';
import { Colors } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';

interface FoldProps {
  title: string;
  /** The address of the picture that ends the title's row. */
  arrow?: string;
  /** Left out beside an `arrow`, that one is turned downwards. */
  openArrow?: string;
  /** For rows that hold something themselves: closing only hides them. */
  keepsRows?: boolean;
  children: ReactNode;
}

const usualArrows = {
  arrow: `${ImageRoots.MINE_ICON}next.png`,
  openArrow: `${ImageRoots.MINE_ICON}downIcon.png`,
};

/** Rows that show once their title has been pressed. */
export function Fold({ title, keepsRows, children, ...given }: FoldProps) {
  const { arrow, openArrow } = given.arrow ? given : usualArrows;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View role="group" aria-label={title} style={styles.fold}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={styles.head}
        onPress={() => setIsOpen(!isOpen)}
      >
        <ZText style={styles.title}>{title}</ZText>
        <Image
          source={{ uri: (isOpen && openArrow) || arrow }}
          accessible={false}
          resizeMode="contain"
          style={[styles.arrow, isOpen && !openArrow && styles.turned]}
        />
      </Pressable>
      {isOpen ? <ZSplitLine /> : null}
      {isOpen || keepsRows ? (
        <View style={isOpen ? styles.rows : styles.hidden}>
          <Section>{children}</Section>
        </View>
      ) : null}
    </View>
  );
}

const gap = 10;

const styles = StyleSheet.create({
  fold: { marginTop: gap },
  head: {
    height: 50,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.surface,
  },
  title: { flex: 1, fontSize: 16, fontWeight: '500' },
  arrow: { width: 20, height: 20, marginRight: -4 },
  turned: { transform: [{ rotate: '90deg' }] },
  /** A section keeps a distance from what is above it; this one belongs to its title. */
  rows: { marginTop: -gap },
  hidden: { display: 'none' },
});
