/*
 * Shows the camera and turns what it reads into an answer for the screen that opened it. The
 * scanner hook hands a found entry to the confirm callback, which pauses scanning and stores it as
 * the candidate; a stored candidate is what opens the bottom sheet. From there the user either
 * goes back to scanning or confirms, which passes the result to the request's callback and leaves
 * the screen. For adding friends, the user's own code is drawn over the camera too.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ScanResultMode } from '@/core/enumerations';
import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScanRequestParams } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type QRCodeData, ServiceGenQRCode } from '@/service/ServiceGenQRCode';
import { Button } from '@/widget/Button';
import { BarcodeCameraView } from '@/widget/camera/BarcodeCameraView';
import { CameraButton } from '@/widget/camera/CameraButton';
import { useCameraRight } from '@/widget/camera/useCameraRight';
import { BottomPopDialog } from '@/widget/dialog/BottomPopDialog';
import { useHeader } from '@/widget/page/useHeader';
import { QRCode } from '@/widget/picture/QRCode';
import { InfoRows } from '@/widget/record/InfoRows';
import { type Loaded, useLoaded } from '@/widget/record/useLoaded';
import { Colors, ScreenDimensions } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import type { Candidate } from './scanDispatch';
import { useScanner } from './useScanner';

/**
 * Serves both as the title sent when the user's code is generated and as the label of its picture.
 */
const mineQRCode = '我的二维码';

/** The scanner that other screens open when they need a code read. */
export default function QRcode({ route: { params: request } }: ScreenProps<ScanRequestParams>) {
  // The camera is allowed if either this hook or the scanner's own isAllowedSince says so.
  const hasRight = useCameraRight();
  const [candidate, setCandidate] = useState<Candidate>();
  // The confirm callback refers to scanner before the assignment is done. That works because it
  // runs only on a later find, so the hook must not call it during its own first call.
  const scanner = useScanner({
    request,
    confirm: (found) => {
      // Scanning stops while the sheet asks about this entry. _reScan is the counterpart that
      // starts it again.
      scanner.stopScan();
      setCandidate(found);
    },
  });
  // Requested whatever the request says, though OwnCode shows it only with addFriend.
  const ownCode = useLoaded(() => new ServiceGenQRCode().callGenUserQRCode({ title: mineQRCode }));
  useHeader({ title: '扫一扫' });

  // Used by both the back button and a press on the dark area, so either way of closing the sheet
  // resumes the scan. Clearing the candidate alone would close the sheet and leave the scanner
  // stopped.
  const _reScan = () => {
    scanner.startScan();
    setCandidate(undefined);
  };

  const _confirmData = () => {
    // The sheet's content is built even while there is no candidate, so its confirm button has to
    // cope with that.
    if (!candidate) return;
    const { code, scannerType, entry } = candidate;
    // With DirectReturn the callback is not called from here; the screen only closes.
    if (request.tag !== ScanResultMode.DirectReturn) {
      // The details are spread last, so a field in them called code or scannerType would replace
      // the scanned one.
      request.callback?.({ code, scannerType, ...entry.details });
    }
    setCandidate(undefined);
    NavigationService.goBack();
  };

  // The scan frame is a square of half the width plus 10: a width of 390 gives 205. It moves up by
  // 0.24 of the height when the own code needs room below, otherwise by 0.09, so a height of 800
  // gives 192 or 72.
  const { width, height } = ScreenDimensions();
  return (
    <BarcodeCameraView
      ref={scanner.camera}
      hasRight={scanner.isAllowedSince || hasRight}
      isShowScanCarNumber={false}
      isShowFootPrint={false}
      isShowBarCodeTip={false}
      isShowInputCode={false}
      scannerRectWidth={width / 2 + 10}
      scannerRectHeight={width / 2 + 10}
      moveUpDistance={height * (request.addFriend ? 0.24 : 0.09)}
      onBarCodeRead={scanner.onBarCodeRead}
    >
      {request.addFriend ? <OwnCode of={ownCode} size={width / 2} /> : null}
      <View style={styles.handInput}>
        <CameraButton text="手动输入" onPress={scanner.openHandInput} />
      </View>
      <BottomPopDialog
        showModal={candidate !== undefined}
        pressDarkArea={_reScan}
        renderItem={
          <View style={styles.sheet} onStartShouldSetResponder={() => true}>
            <InfoRows
              hasLines
              labelWidth={44}
              rows={[
                ['名称:', candidate?.entry.name],
                ['价格:', `¥${shortYuan(candidate?.entry.price ?? 0)}`],
              ]}
            />
            <ZSplitLine />
            <View style={styles.buttons}>
              <Button kind="plain" name="返 回" style={styles.button} onPress={_reScan} />
              <Button name="确 定" style={styles.button} onPress={_confirmData} />
            </View>
          </View>
        }
      />
    </BarcodeCameraView>
  );
}

/**
 * Data is tested first, so a code that is present stays visible whatever isLoading says. The
 * reload button appears only when there is neither data nor a load under way.
 */
function OwnCode({ of, size }: { of: Loaded<QRCodeData>; size: number }) {
  return (
    <View style={styles.ownCode}>
      <ZText style={styles.invitation}>你扫我</ZText>
      <View style={[styles.frame, { width: size + 10, height: size + 10 }]}>
        {of.data ? (
          <QRCode value={of.data.url} size={size} label={mineQRCode} />
        ) : of.isLoading ? (
          <ActivityIndicator />
        ) : (
          <Button kind="outline" size="small" name="点击重新加载" onPress={of.reload} />
        )}
      </View>
    </View>
  );
}

/**
 * The frame's border of 5 on each side uses up the 10 that OwnCode adds to the size. A code of 195
 * sits in a frame of 205 and fills its inside exactly.
 */
const styles = StyleSheet.create({
  handInput: { position: 'absolute', bottom: '5%' },
  ownCode: { position: 'absolute', bottom: '13%', alignItems: 'center', rowGap: 10 },
  invitation: { fontSize: 16, color: Colors.surface },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 5,
    borderColor: Colors.text,
    backgroundColor: Colors.surface,
  },
  sheet: { backgroundColor: Colors.surface },
  buttons: { flexDirection: 'row', columnGap: 15, padding: 15 },
  button: { flex: 1 },
});
