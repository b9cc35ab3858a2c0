/*
 * Draws a centred band of three equal boxes: the app's logo, a double arrow and the avatar for the
 * given picture. An absent address is handed on to `Avatar` as it is.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Avatar } from '@/widget/people/Avatar';
import { logo } from './AccountPage';

/** Shows which WeChat identity is being tied to the app. */
export function WeChatLink({ headPicture }: { headPicture?: string }) {
  return (
    <View style={styles.band}>
      <View style={styles.box}>
        <Image source={logo} accessibilityLabel="Lumo" style={styles.picture} />
      </View>
      <View style={styles.box}>
        <Image source={arrow} accessible={false} style={styles.arrow} />
      </View>
      <View style={styles.box}>
        <Avatar address={headPicture} size={60} />
      </View>
    </View>
  );
}

/**
 * May stand below the component because it is read only when rendering, after the module has been
 * evaluated.
 */
const arrow = { uri: `${ImageRoots.CHAT_ICON}doubleSidedArrow.png` };

const styles = StyleSheet.create({
  band: { height: 140, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 60, height: 60, borderRadius: 8 },
  arrow: { width: 35, height: 25 },
});
