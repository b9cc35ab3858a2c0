/*
 * Draws one card: a fixed picture, the name beside it, and below whatever the caller passes as
 * children. The name also labels the group, so the picture is hidden from screen readers.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** Somebody in one of the guardian's lists. */
export const PersonCard = ({ name, children }: { name: string; children: ReactNode }) => (
  <View role="group" aria-label={name} style={styles.card}>
    <View style={styles.head}>
      <Image source={ExploreImages.claimfamily} accessible={false} style={styles.picture} />
      <ZText style={styles.name}>{name}</ZText>
    </View>
    {children}
  </View>
);

/**
 * `flex: 1` gives the name the width the picture leaves.
 */
const styles = StyleSheet.create({
  card: { padding: 15, rowGap: 8, backgroundColor: Colors.surface },
  head: { marginBottom: 2, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  picture: { width: 28, height: 28 },
  name: { ...TextStyles.heading, flex: 1 },
});
