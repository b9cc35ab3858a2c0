/*
 * Shows the plate behind a scanned move-car code and lets the user ask its owner to move the car.
 * Loading needs both the code and the user's position, which are sent together. A code without a
 * car leads on to binding it to a plate. A countdown, started from the server's remaining wait or
 * after a request just sent, disables the button until the next request is allowed.
 */
import { useRef, useState } from 'react';
import { Image, ImageBackground, StatusBar, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { EventNames, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ExploreGoodsListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { codeBoundToNoCar, ServiceAppMoveCar } from '@/service/ServiceAppMoveCar';
import { findUserPlace } from '@/service/session/findUserPlace';
import { Button } from '@/widget/Button';
import { submitOnce } from '@/widget/form/submitOnce';
import { edges } from '@/widget/page/edges';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { useHeader } from '@/widget/page/useHeader';
import { explorePicture } from '@/widget/picture/servedPictures';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors, TextStyles } from '@/widget/theme';
import { useCountdown } from '@/widget/useCountdown';
import { ZText } from '@/widget/ZText';
import { useToastThen } from './useToastThen';

/** In seconds, between two requests. */
const pause = 60;

/** The car behind a scanned move-car code, whose owner can be asked to come. */
export default function WebMoveCar({ route }: ScreenProps<ExploreGoodsListParam>) {
  // Both values are also passed on when the code has to be bound, so the next page works on the
  // same scan.
  const { code, scannerType } = route.params;
  // The page draws its own bar with a back button, so without that bar there would be no visible
  // way back.
  useHeader({ headerShown: false });
  const service = new ServiceAppMoveCar();
  const { secondsLeft, start } = useCountdown();
  const toastThen = useToastThen();
  const [isUnbound, setIsUnbound] = useState(false);
  /** Whoever comes back without having bound the code is not sent there again, unless they ask. */
  const leadsOn = useRef(true);

  const load = async () => {
    // Without a code the position isn't even looked up. Without either of the two there is no
    // request, and load gives undefined.
    const place = code ? await findUserPlace() : undefined;
    if (!place) return undefined;
    // Longitude comes first, then latitude: a longitude of 120.5 and a latitude of 30.2 are sent
    // as 120.5,30.2. Swapping them would name another place.
    const user_location = `${place.longitude},${place.latitude}`;
    return service.callGetCarInfo({ url: code, user_location });
  };
  // Loads again when a claim list refresh is announced, for instance by a binding that changes the
  // list. Unlike the guard band page it doesn't ask for a reload on mere return.
  const loaded = useLoaded(
    async () => {
      const reply = await load();
      // Nothing was asked, so nothing was learnt about the code, and the unbound flag keeps its
      // last value.
      if (!reply) return undefined;
      // Takes up a wait that is still running on the server, so leaving and scanning again doesn't
      // reset it on screen. A wait_second of 45 starts the countdown at 45; one of 60 or more
      // starts none.
      if (reply.success && reply.data.wait_second < pause) start(reply.data.wait_second);
      // This one failure code means that the code exists without a car. Other failures leave the
      // flag false and show only the reload button.
      const hasNoCar = !reply.success && reply.code === codeBoundToNoCar;
      setIsUnbound(hasNoCar);
      if (hasNoCar && leadsOn.current) {
        // Cleared before leaving, so a reload that again finds no car won't send the user off a
        // second time.
        leadsOn.current = false;
        toastThen('此二维码尚未绑定！', () =>
          NavigationService.gotoLicensePlateList({ code, scannerType }),
        );
      }
      return reply;
    },
    { events: [EventNames.claimListRefresh] },
  );
  // Stays undefined until a car was found, and both the plate and the request button depend on it.
  const car = loaded.data;
  // Rearms the redirect before loading, so an explicit retry on a code that is still unbound leads
  // to the plate list again.
  const retry = () => {
    leadsOn.current = true;
    void loaded.reload();
  };

  // Runs from a button that is disabled without a car, so the empty object below only satisfies
  // the types.
  const askOwner = async () => {
    const { car_brand_id } = car ?? {};
    const send = () => new ServiceAppMoveCar().callMoveCarByApp({ car_brand_id });
    // A request that didn't succeed starts no countdown, and the button can be pressed again at
    // once.
    if (!(await submitOnce(send))) return;
    toast('已向车主发送挪车信息！');
    // Starts the full 60 seconds locally, without loading the car again to learn the new wait.
    start(pause);
  };

  // The plate line shows the number if there is a car, and the unbound text only while no load is
  // running, so a retry doesn't keep claiming that the code is unbound. The button shows the
  // seconds left in place of its name, and is disabled until they reach 0.
  return (
    <ImageBackground source={explorePicture('linear_blue.png')} style={styles.page}>
      <StatusBar hidden translucent />
      <View style={styles.bar}>
        <HeaderPicture
          label="返回"
          source={{ uri: `${ImageRoots.HOME_ICON}back.png` }}
          onPress={() => NavigationService.tapBack(NavigationService.goBack)}
        />
        <ZText role="heading" style={styles.title}>
          挪车码
        </ZText>
      </View>
      <View style={styles.plate}>
        <Image
          source={explorePicture('licenseplateBlue.png')}
          resizeMode="contain"
          style={styles.mark}
        />
        <ZText style={car ? styles.number : styles.noNumber}>
          {car?.car_brand ?? (isUnbound && !loaded.isLoading ? '尚未绑定车牌' : '')}
        </ZText>
        {car ? (
          <Image
            source={explorePicture(car.authenticationed ? 'confirmyes.png' : 'confirmno.png')}
            accessibilityLabel={car.authenticationed ? '已认证' : '未认证'}
            resizeMode="contain"
            style={styles.badge}
          />
        ) : null}
        {loaded.isFailed ? (
          <Button kind="link" name="重新加载" disabled={loaded.isLoading} onPress={retry} />
        ) : null}
      </View>
      <View style={styles.middle}>
        <Image
          source={explorePicture('movecarlogo.png')}
          resizeMode="contain"
          style={styles.logo}
        />
        <Button
          name={secondsLeft ? `${secondsLeft}s` : '立即挪车'}
          disabled={!car || !!secondsLeft}
          style={styles.button}
          disableStyle={styles.waiting}
          onPress={askOwner}
        />
      </View>
    </ImageBackground>
  );
}

/**
 * The button's wide bottom padding in the middle block and the shrinking logo work together: on a
 * low screen the picture gives way first.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: edges.top, backgroundColor: Colors.brand },
  bar: { height: 64, paddingRight: 54, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 20, fontWeight: 'bold', color: Colors.surface },
  plate: {
    height: 72,
    margin: 15,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    borderRadius: 10,
    backgroundColor: Colors.surface,
  },
  mark: { width: 36, height: 32 },
  number: { flex: 1, fontSize: 25, fontWeight: '600' },
  noNumber: { ...TextStyles.detail, flex: 1 },
  badge: { width: 64, height: 44 },
  // The toast must not hide the countdown.
  middle: { flex: 1, paddingBottom: 90, alignItems: 'center', justifyContent: 'space-evenly' },
  logo: { width: 307, height: 283, flexShrink: 1 },
  button: {
    width: 220,
    height: 45,
    borderRadius: 23,
    fontSize: 25,
    fontWeight: 'bold',
    backgroundColor: '#A4D8FF',
  },
  waiting: { backgroundColor: '#ddd' },
});
