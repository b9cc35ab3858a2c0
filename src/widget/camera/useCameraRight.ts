import { useEffect, useState } from 'react';
import { toast } from '@/core/events';
import { AccessRight } from '@/platform/AccessRight';

/** Whether the camera may be used; unknown until it is wanted and the user has answered. */
export function useCameraRight(isWanted = true): boolean | undefined {
  const [hasRight, setHasRight] = useState<boolean>();
  useEffect(() => {
    if (!isWanted) return;
    void AccessRight.accessRightCheck(AccessRight.camera).then((isGranted) => {
      if (!isGranted) toast('未获得相机权限，您可以在设置中允许访问');
      setHasRight(isGranted);
    });
  }, [isWanted]);
  return hasRight;
}
