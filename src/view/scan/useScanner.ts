/*
 * Turns camera reads and hand-typed codes into searches through `searchCode`. A read passes a
 * filter, stops the camera and goes to `search`; a typed code goes there directly. `isSearching`
 * is shared between the two paths, so reads are ignored while either kind of search runs.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { AccessRight } from '@/platform/AccessRight';
import type { BarcodeCameraHandle } from '@/widget/camera/BarcodeCameraView';
import { useIsInFront } from '@/widget/camera/useIsInFront';
import { type ScanHost, searchCode } from './scanDispatch';

/** What the scan tab and the general scanner share: the way from a read or typed code to its screen. */
export function useScanner(own: Pick<ScanHost, 'request' | 'confirm'> = {}) {
  const navigation = useNavigation();
  const camera = useRef<BarcodeCameraHandle>(null);
  const rememberedSecond = useRef(0);
  const isSearching = useRef(false);
  /** Whoever leaves the hand input wants the camera, and may have allowed it meanwhile. */
  const [isAllowedSince, setIsAllowedSince] = useState(false);

  const startScan = () => camera.current?.startScan();
  const stopScan = () => camera.current?.stopScan();

  const isInFront = useIsInFront();
  // Coming back to the front restarts the camera that an accepted read had stopped.
  useEffect(() => {
    if (isInFront) camera.current?.startScan();
  }, [isInFront]);

  const search = async (code: string) => {
    isSearching.current = true;
    try {
      // Focus is asked for at the moment of the answer; the `isInFront` of this render could be
      // outdated by then.
      await searchCode(code, { ...own, startScan, isInFront: () => navigation.isFocused() });
    } finally {
      // Cleared on failure too, or every later read would be dropped.
      isSearching.current = false;
    }
  };

  const onBarCodeRead = ({ data: { code } }: { data: { code: string } }) => {
    const second = new Date().getSeconds();
    if (second === rememberedSecond.current || isSearching.current) return;
    rememberedSecond.current = second;
    // An empty read leaves the camera running, and has already claimed its second, so repeats
    // within it stay silent.
    if (!code) return toast('没有扫到');
    stopScan();
    void search(code);
  };

  const openHandInput = () =>
    NavigationService.gotoExploreHandInput({
      callback: (code) => void search(code),
      openQRCode: () =>
        AccessRight.accessRightCheck(AccessRight.camera, false).then(setIsAllowedSince),
    });

  return { camera, isAllowedSince, startScan, stopScan, onBarCodeRead, openHandInput };
}
