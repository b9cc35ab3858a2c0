/*
 * Shows a crystal ball left by somebody, with an avatar, a sex icon and a link to the complaint
 * pages. It gives FootprintPage a bar of three buttons in place of the default pictures, and takes
 * the ball from CrystalBox without a heading.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { flashLoading, noAction } from '../standIns';
import { CrystalBox, FootprintPage } from './parts';

/**
 * Built once when the module loads, which works because nothing here depends on props or state.
 * The name doubles as the key, so names must differ.
 */
const bar = ['扔回去', '回应', '击碎'].map((name) => (
  <Button key={name} kind="plain" name={name} onPress={noAction} />
));

/** The look of a footprint that somebody has left. Nothing tells its author's name or signature. */
export default function CrystalBallMessageBoard() {
  useHeader({ title: '水晶球留言板' });
  // The empty dependency list makes the overlay flash once per mount, not on later renders.
  useEffect(() => flashLoading(), []);
  return (
    <FootprintPage bar={bar}>
      <View style={styles.author}>
        <Avatar size={60} style={styles.avatar} />
        <View style={styles.about}>
          <Image
            source={{ uri: `${ImageRoots.MINE_ICON}sexBoy.png` }}
            accessibilityLabel="男"
            style={styles.sex}
          />
        </View>
        <Button kind="link" name="投诉" onPress={NavigationService.gotoComplaintFir} />
      </View>
      <CrystalBox height={400} onUpload={flashLoading} />
    </FootprintPage>
  );
}

const styles = StyleSheet.create({
  author: { padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  avatar: { borderRadius: 30 },
  about: { flex: 1 },
  sex: { width: 18, height: 18 },
});
