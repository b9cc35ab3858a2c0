/*
 * Shows a viewfinder for a plate or a document and reports the QR codes it sees, or the picture of
 * a specimen picked from a sheet. Camera reads pass a filter that tells a code once while it stays
 * in view. The loaded list is also the sheet's open state: while it is set, codes are not read,
 * and clearing it closes the sheet and lets reading go on.
 */
import { type Ref, useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { toast, withLoading } from '@/core/events';
import type { CameraHandle } from '@/platform/camera/codes';
import { listSpecimens } from '@/platform/camera/specimenList';
import { BottomPopDialog } from '../dialog/BottomPopDialog';
import { Colors, ScreenDimensions, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { CameraButton } from './CameraButton';
import { useCameraRight } from './useCameraRight';
import { overCamera, Viewfinder } from './Viewfinder';

interface SpecimenReaderProps extends ViewProps {
  /** Plates, or a `RecogType`. */
  kind: 'plate' | number;
  /** What the user is to hold before the camera. */
  name: string;
  /**
   * False stops the reading of codes; specimens can still be picked.
   */
  enabled?: boolean;
  /** Told once for each code that comes into view. */
  onCode: (text: string) => void;
  /** Told the picture of a specimen that the user has picked. */
  onPicture: (uri: string) => Promise<void>;
  camera?: Ref<CameraHandle>;
}

type Specimens = Awaited<ReturnType<typeof listSpecimens>>;

/** In milliseconds: a code that was not seen for so long has been taken away. */
const outOfView = 1500;

/** Stands in for the vendors' readers of plates and documents: it reads the code on a specimen. */
export function SpecimenReader(props: SpecimenReaderProps) {
  const { kind, name, enabled = true, onCode, onPicture, camera, ...view } = props;
  const hasRight = useCameraRight();
  const [specimens, setSpecimens] = useState<Specimens>();
  // A ref, as it changes with each read and nothing drawn depends on it.
  const seen = useRef({ text: '', at: 0 });
  // On a screen 400 wide the window is 344 wide, and about 144 high for a plate or 217 for a
  // document.
  const width = ScreenDimensions().width * 0.86;

  const onRead = (text: string) => {
    // A code seen at 0, 1000 and 2000 ms is told once, since no gap exceeds 1500. Seen next at
    // 3600 it is told again. Another text is told at once, so A, B, A gives three calls.
    const isNew = text !== seen.current.text || Date.now() - seen.current.at > outOfView;
    // Repeats renew the time too, or a code held still would be told again every 1.5 seconds.
    seen.current = { text, at: Date.now() };
    if (isNew) onCode(text);
  };

  // A failed load leaves the list unset, so the sheet stays closed and the toast tells why.
  const offer = () =>
    withLoading(() => listSpecimens(kind)).then(setSpecimens, () => toast('暂时无法获取样张'));

  const pick = (uri: string) => {
    setSpecimens(undefined);
    // Nothing waits for this promise, so the caller has to deal with its own failures.
    void onPicture(uri);
  };

  return (
    <Viewfinder
      {...view}
      hasRight={hasRight}
      camera={{
        barCodeTypes: ['qr'],
        onRead: enabled && !specimens ? onRead : undefined,
        ref: camera,
      }}
      window={{ width, height: width * (kind === 'plate' ? 0.42 : 0.63), down: -70 }}
      otherWay="您可以选择一张样张"
      underWindow={
        <>
          <ZText style={overCamera}>
            {`请将${name}放入框内\n当前只能识别带二维码的样张，不能识别实物`}
          </ZText>
          <CameraButton text="选择样张" onPress={offer} />
        </>
      }
    >
      <BottomPopDialog
        showModal={specimens !== undefined}
        pressDarkArea={() => setSpecimens(undefined)}
        renderItem={
          <View style={styles.sheet}>
            <ZText style={styles.heading}>{`${name}样张`}</ZText>
            <ScrollView contentContainerStyle={styles.tiles}>
              {specimens?.map(({ title, uri }) => (
                <Pressable key={uri} role="button" style={styles.tile} onPress={() => pick(uri)}>
                  <Image
                    source={{ uri }}
                    resizeMode="contain"
                    accessible={false}
                    style={{ aspectRatio: kind === 'plate' ? 3 : 1.6 }}
                  />
                  <ZText style={styles.title}>{title}</ZText>
                </Pressable>
              ))}
            </ScrollView>
          </View>
        }
      />
    </Viewfinder>
  );
}

/**
 * Tiles of half the width wrap two to a row, and a list too long for the sheet scrolls.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: 460,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.surface,
  },
  heading: { ...TextStyles.heading, paddingTop: 16, textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 8, paddingBottom: 20 },
  tile: { width: '50%', padding: 8, rowGap: 6 },
  title: { ...TextStyles.detail, textAlign: 'center' },
});
