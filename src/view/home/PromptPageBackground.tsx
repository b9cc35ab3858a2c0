/*
 * Shows three full-screen pictures one after another in a modal, with a single button that moves
 * on and finally closes it. The owner opens the modal through the ref, while closing happens in
 * here through the dismiss function that the modal hands to its content.
 */
import { type Ref, useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { ModalBase, type ModalHandle } from '@/widget/dialog/ModalBase';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Chosen once, when the module loads. The array order is the reading order, and its length decides
 * which page is the last.
 */
const pictures = Util.hasNotch()
  ? ['promptPageIOS1.png', 'promptPageIOS2.png', 'promptPageIOS3.png']
  : ['promptPageNew1.jpg', 'promptPageNew2.jpg', 'promptPageNew3.png'];

/** The pages that explain the app to somebody who uses it for the first time. */
export function PromptPageBackground({ ref }: { ref: Ref<ModalHandle> }) {
  // This state belongs to the component around the modal, and dismissing does not set it back to
  // 0.
  const [page, setPage] = useState(0);
  // Follows the window, so the page still fills it after a rotation.
  const { width, height } = useWindowDimensions();
  // With three pictures this is true at page 2. The button then dismisses instead of adding 1, so
  // page never points past the array.
  const isLast = page === pictures.length - 1;
  return (
    <ModalBase
      ref={ref}
      renderContent={({ dismiss }) => (
        <View style={[styles.page, { width, height }]}>
          {pictures.map((name, at) => (
            // The later ones load while the first one is read.
            <Image
              key={name}
              source={{ uri: ImageRoots.HOME_ICON + name }}
              resizeMode="cover"
              accessible={false}
              style={[StyleSheet.absoluteFill, at !== page && styles.later]}
            />
          ))}
          <Pressable
            role="button"
            style={styles.button}
            onPress={() => (isLast ? dismiss() : setPage(page + 1))}
          >
            <ThumbRoom />
            <ZText style={styles.text}>{isLast ? '朕知道了' : '下一步'}</ZText>
          </Pressable>
        </View>
      )}
    />
  );
}

/**
 * Pictures other than the current one are made transparent, not removed: they stay mounted in the
 * same place, and moving on is just a change of opacity.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.brand },
  later: { opacity: 0 },
  button: {
    position: 'absolute',
    bottom: 120,
    alignSelf: 'center',
    width: 140,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.surface,
    borderRadius: 5,
  },
  text: { fontSize: 16, color: Colors.surface },
});
