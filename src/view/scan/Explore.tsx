/*
 * Runs the scanning tab, which shows a blank page, the explanation or the camera. Storage is read
 * first; until it answers, the page stays blank and the header has no button. Closing the
 * explanation for the first time is remembered and lets the request for the camera right begin.
 * The camera view then gets that right only while the tab is the chosen one, and passes codes and
 * button presses on to the scanner and the actions here.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ZAsyncStorage } from '@/core/storage';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { AccessRight, PhoneStatePermission } from '@/platform/AccessRight';
import {
  type BarcodeButtonName,
  BarcodeButtonType,
  BarcodeCameraView,
} from '@/widget/camera/BarcodeCameraView';
import { useCameraRight } from '@/widget/camera/useCameraRight';
import { HeaderButton } from '@/widget/page/HeaderButton';
import type { TabParams } from '@/widget/page/MainTabs';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ScreenDimensions } from '@/widget/theme';
import { Explanation } from './Explanation';
import { useScanner } from './useScanner';

const remindKey = 'ExploreRemindKey';

/** The explanation stands in the camera's place until the user has closed it for the first time. */
function useExplanation() {
  // Undefined until storage has answered, which is told apart from both shown and hidden.
  const [state, setState] = useState<{ isShown: boolean; wasClosed: boolean }>();
  const [isShownInHeader, setIsShownInHeader] = useState(false);
  useEffect(() => {
    void ZAsyncStorage.getItem(remindKey).then((stored) => {
      setState({ isShown: !stored, wasClosed: !!stored });
      setIsShownInHeader(!stored);
    });
  }, []);

  const isShown = state?.isShown ?? false;
  useEffect(() => {
    // The header's text follows 150 ms behind the page. A change within that time cancels the
    // pending one, so an outdated text cannot arrive late.
    const timer = setTimeout(setIsShownInHeader, 150, isShown);
    return () => clearTimeout(timer);
  }, [isShown]);

  const changeRemindValue = () => {
    // Written at the first close alone; later openings and closings leave storage untouched.
    if (!state?.wasClosed) void ZAsyncStorage.setItem(remindKey, 'yes');
    setState({ isShown: !isShown, wasClosed: true });
  };
  // Spreads the state and not the local `isShown`, which is already false while storage is still
  // being read.
  return { ...state, isShownInHeader, changeRemindValue };
}

/** Whether the tab is the chosen one, as the tab bar tells it once the camera may be used. */
function useTabFocus(hasRight: boolean | undefined): boolean {
  const navigation = useNavigation<{ setParams(params: TabParams): void }>();
  const [isChosen, setIsChosen] = useState(true);
  useEffect(() => {
    // Until the right is there no callback is registered, and the tab counts as chosen.
    if (!hasRight) return;
    const onfocus = async (focused: boolean) => {
      // On iOS the right is checked again at each change of tab; if it is gone, the last known
      // choice stays.
      const isLost =
        Util.isIOSPlatform() && !(await AccessRight.accessRightCheck(AccessRight.camera));
      if (!isLost) setIsChosen(focused);
    };
    navigation.setParams({ onfocus });
  }, [hasRight, navigation]);
  return isChosen;
}

/** The middle tab: a camera for any code. */
export default function Explore() {
  const { isShown, wasClosed, isShownInHeader, changeRemindValue } = useExplanation();
  const hasRight = useCameraRight(!!wasClosed);
  const isChosen = useTabFocus(hasRight);
  const scanner = useScanner();
  useHeader({
    title: '探索',
    left: null,
    right: isShown !== undefined && (
      <HeaderButton text={isShownInHeader ? '关闭' : '说明'} onPress={changeRemindValue} />
    ),
  });
  useFocusEffect(
    useCallback(() => {
      NavigationService.currentRouteName = 'Explore';
    }, []),
  );

  // Keyed by the name that the camera view reports, so each button needs an entry.
  const actions: Record<BarcodeButtonName, () => unknown> = {
    [BarcodeButtonType.HandInput]: scanner.openHandInput,
    [BarcodeButtonType.FootPrint]: () => NavigationService.gotoMineFootPrint(),
    [BarcodeButtonType.ScanPlate]: async () => {
      // Comes before the wait, so scanning is stopped whatever the answer will be.
      scanner.stopScan();
      const isAllowed = await PhoneStatePermission.shouldGotoPlateNumberRecog();
      if (isAllowed) NavigationService.gotoPlateNumberRecog();
    },
  };

  if (isShown === undefined) return <PageContainer />;
  if (isShown) return <Explanation onClose={changeRemindValue} />;
  const { width, height } = ScreenDimensions();
  // The frame is square: on a screen 400 wide, 200 on iOS and 220 elsewhere.
  const side = width * (Util.isIOSPlatform() ? 0.5 : 0.55);
  return (
    <BarcodeCameraView
      ref={scanner.camera}
      hasRight={isChosen ? scanner.isAllowedSince || hasRight : undefined}
      scannerRectWidth={side}
      scannerRectHeight={side}
      moveUpDistance={height * 0.09}
      onBarCodeRead={scanner.onBarCodeRead}
      onButtonPressed={({ data }) => actions[data.buttonName]()}
    />
  );
}
