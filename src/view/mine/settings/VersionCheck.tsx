/*
 * Asks the server whether a newer version exists and shows one of two pages: its message with a
 * button that opens the given address, or a fixed text that the app is up to date. The verdict
 * comes back as part of the reply to the request for the unread message count.
 */
import { LQUrl } from '@/core/config';
import { Util } from '@/core/Util';
import { pushType } from '@/platform/DeviceInfo';
import { OpenAppMarket } from '@/platform/OpenAppMarket';
import { openAddress } from '@/platform/openAddress';
import { StateService } from '@/platform/StateService';
import { fillPlace } from '@/service/records/DetailedPlace';
import {
  RequestGetPushMessageNotReadCount,
  ServicePushMessage,
} from '@/service/ServicePushMessage';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';

/** The server compares the versions: it must hear them wherever the phone is. */
async function check() {
  // The store wrapper is asked for the installed version on Android only; other platforms send an
  // empty text.
  const request = Object.assign(new RequestGetPushMessageNotReadCount(), {
    rn_build_time: LQUrl.buildTime,
    native_build_time: Util.isAndroidPlatform() ? await OpenAppMarket.getAppVersion() : '',
    push_type: pushType(),
  });
  // Awaited before the call, since the place has to be in the request when it is sent.
  const place = await StateService.getLocationData();
  // Without an initialised place and an address the request goes out all the same, just without
  // the place.
  if (place.hasInit && place.detailAddress) fillPlace(request, place);
  return new ServicePushMessage().callGetMessageNotReadCount(request);
}

export default function VersionCheck() {
  useHeader({ title: '版本' });
  return (
    <LoadedPage of={useLoaded(check)} scrolls={false}>
      {({ check_app_version_info: { has_update, message, url } }) =>
        has_update ? (
          <PlaceholderPage
            text={message}
            buttons={[{ name: '去更新', onPress: () => void openAddress(url) }]}
          />
        ) : (
          <PlaceholderPage text="您的App版本已经是最新，无需更新" />
        )
      }
    </LoadedPage>
  );
}
