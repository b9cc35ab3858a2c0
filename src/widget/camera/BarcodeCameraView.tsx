/*
 * Puts a camera, a scan window and a row of buttons on the screen and passes the codes it reads to
 * the caller. Two states steer it: whether codes are wanted and whether the torch is on. The
 * parent sets both through the ref, and a button in the window can also start the reading again.
 * Stopping takes away the read callback but leaves the camera mounted.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { type BarCodeType, codeFormats } from '@/platform/camera/codes';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { CameraButton } from './CameraButton';
import { overCamera, Viewfinder } from './Viewfinder';

/**
 * Key and value are the same word in each entry, so the type made from the keys fits the values
 * too.
 */
export const BarcodeButtonType = {
  HandInput: 'HandInput',
  ScanPlate: 'ScanPlate',
  FootPrint: 'FootPrint',
} as const;

export type BarcodeButtonName = keyof typeof BarcodeButtonType;

export interface BarcodeCameraHandle {
  startScan(): void;
  stopScan(): void;
  startFlash(): void;
  stopFlash(): void;
}

interface BarcodeCameraViewProps {
  onBarCodeRead: (event: { data: { code: string } }) => void;
  onButtonPressed?: (event: { data: { buttonName: BarcodeButtonName } }) => void;
  /** Without it the view says so, and its buttons stay. Unknown while the user is being asked. */
  hasRight: boolean | undefined;
  barCodeTypes?: readonly BarCodeType[];
  scannerRectWidth?: number;
  scannerRectHeight?: number;
  /**
   * Counts downwards from the middle, and `moveUpDistance` is taken off it: 20 here and 50 there
   * give -30, a window 30 above the middle.
   */
  scannerRectTop?: number;
  scannerRectLeft?: number;
  /** How far the window stands above the middle. */
  moveUpDistance?: number;
  scannerLineInterval?: number;
  scannerRectCornerColor?: string;
  isShowScanCarNumber?: boolean;
  isShowFootPrint?: boolean;
  isShowBarCodeTip?: boolean;
  isShowInputCode?: boolean;
  children?: ReactNode;
  ref?: Ref<BarcodeCameraHandle>;
}

/**
 * Built once outside the component, so the default is the same array in each render.
 */
const allTypes = Object.keys(codeFormats) as BarCodeType[];

/**
 * `shownBy` names the prop that can hide the button. Only an explicit false does so; a caller that
 * leaves the props out gets all three.
 */
const buttons = [
  { name: 'HandInput', shownBy: 'isShowInputCode', text: '手动输入', icon: 'scanKeyboard.png' },
  { name: 'ScanPlate', shownBy: 'isShowScanCarNumber', text: '扫车牌', icon: 'scanPlate.png' },
  { name: 'FootPrint', shownBy: 'isShowFootPrint', text: '足迹', icon: 'scanFootprint.png' },
] as const;

/** The camera that reads bar codes and QR codes, from the moment it is mounted. */
export function BarcodeCameraView(props: BarcodeCameraViewProps) {
  const { onBarCodeRead, onButtonPressed, barCodeTypes = allTypes, ref } = props;
  // Starts true, so reading needs no call of `startScan`. While it is false the viewfinder gets no
  // `onRead`, which also takes the moving line away.
  const [isWorking, setIsWorking] = useState(true);
  const [isTorchOn, setIsTorchOn] = useState(false);
  useImperativeHandle(ref, () => ({
    startScan: () => setIsWorking(true),
    stopScan: () => setIsWorking(false),
    startFlash: () => setIsTorchOn(true),
    stopFlash: () => setIsTorchOn(false),
  }));
  // A repeat of the same code is not dropped here, so a parent that wants a single read has to
  // call `stopScan`.
  const onRead = (code: string) => onBarCodeRead({ data: { code } });

  return (
    <Viewfinder
      hasRight={props.hasRight}
      camera={{ barCodeTypes, isTorchOn, onRead: isWorking ? onRead : undefined }}
      window={{
        width: props.scannerRectWidth ?? 255,
        height: props.scannerRectHeight ?? 255,
        down: (props.scannerRectTop ?? 0) - (props.moveUpDistance ?? 0),
        right: props.scannerRectLeft,
      }}
      cornerColor={props.scannerRectCornerColor}
      lineInterval={props.scannerLineInterval}
      otherWay="您可以手动输入编号"
      inWindow={!isWorking && <Resume onPress={() => setIsWorking(true)} />}
      underWindow={
        props.isShowBarCodeTip !== false && (
          <ZText style={overCamera}>将二维码/条码放入框内，即可自动扫描</ZText>
        )
      }
    >
      <View style={styles.buttons}>
        {buttons
          .filter(({ shownBy }) => props[shownBy] !== false)
          .map(({ name: buttonName, text, icon }) => (
            <Pressable
              key={buttonName}
              role="button"
              style={styles.button}
              onPress={() => onButtonPressed?.({ data: { buttonName } })}
            >
              <Image
                source={{ uri: ImageRoots.EXPLORE_ICON + icon }}
                accessible={false}
                style={styles.icon}
              />
              <ZText style={styles.label}>{text}</ZText>
            </Pressable>
          ))}
      </View>
      {props.children}
    </Viewfinder>
  );
}

/** After a code that has opened nothing the camera waits, or it would read that code for ever. */
function Resume({ onPress }: { onPress: () => void }) {
  // Belongs to one pause: the component is mounted when reading stops, so each stop waits its
  // second anew.
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsDue, 1000, true);
    // If reading starts again within the second, the button goes and its timer with it.
    return () => clearTimeout(timer);
  }, []);
  return isDue ? <CameraButton text="继续扫描" onPress={onPress} /> : null;
}

const styles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    bottom: '9%',
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  button: { width: 76, alignItems: 'center', rowGap: 8 },
  icon: { width: 52, height: 52 },
  label: { fontSize: 13, color: Colors.surface },
});
