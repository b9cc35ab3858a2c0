import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View, type ViewProps } from 'react-native';
import type { CameraProps } from '@/platform/camera/codes';
import { late } from '../late';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { useIsInFront } from './useIsInFront';

const Camera = late<CameraProps>(() => import('@/platform/camera/Camera'));

interface ViewfinderProps extends ViewProps {
  camera: Omit<CameraProps, 'onFail'>;
  /** Unknown while the user is being asked. */
  hasRight: boolean | undefined;
  /** The clear window in the middle, and how far it is moved from there. */
  window: { width: number; height: number; down?: number; right?: number };
  cornerColor?: string;
  /** In milliseconds, for one pass of the line. */
  lineInterval?: number;
  /** Stands in the window while the camera is on. */
  inWindow?: ReactNode;
  /** Stands right under it. */
  underWindow?: ReactNode;
  /** What else one can do, told where there is no camera. */
  otherWay: string;
}

/** What the camera sees, dimmed around a window. The camera is on only while its screen is in front. */
export function Viewfinder(props: ViewfinderProps) {
  const { camera, hasRight, window, cornerColor, lineInterval, inWindow, underWindow, ...rest } =
    props;
  const { otherWay, style, children, ...view } = rest;
  const { width, height, down = 0, right = 0 } = window;
  const isInFront = useIsInFront();
  const [hasFailed, setHasFailed] = useState(false);
  // A camera that another app held may be free when the user comes back.
  if (hasFailed && !isInFront) setHasFailed(false);
  const isOn = hasRight && isInFront && !hasFailed;

  return (
    <View {...view} style={[styles.ground, style]}>
      {isOn ? <Camera {...camera} onFail={() => setHasFailed(true)} /> : null}
      <View style={[styles.window, { width, height, top: down, left: right }]}>
        {corners.map((corner) => (
          <View
            key={Object.keys(corner).join()}
            style={[styles.corner, corner, { borderColor: cornerColor ?? Colors.brand }]}
          />
        ))}
        {isOn && camera.onRead ? <Line height={height} interval={lineInterval} /> : null}
        {isOn ? inWindow : null}
        {hasRight === false || hasFailed ? (
          <ZText style={styles.notice}>{`没有可用的相机，或未获得相机权限\n${otherWay}`}</ZText>
        ) : null}
        <View style={[styles.under, { top: height }]}>{underWindow}</View>
      </View>
      {children}
    </View>
  );
}

function Line({ height, interval = 3000 }: { height: number; interval?: number }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const pass = { toValue: 1, duration: interval, easing: Easing.linear, useNativeDriver };
    const passes = Animated.loop(Animated.timing(progress, pass));
    passes.start();
    return passes.stop;
  }, [progress, interval]);
  const translateY = Animated.multiply(progress, height - 2);
  return <Animated.View style={[styles.line, { transform: [{ translateY }] }]} />;
}

const edge = 3;
const corners = [
  { top: 0, left: 0, borderTopWidth: edge, borderLeftWidth: edge },
  { top: 0, right: 0, borderTopWidth: edge, borderRightWidth: edge },
  { bottom: 0, left: 0, borderBottomWidth: edge, borderLeftWidth: edge },
  { bottom: 0, right: 0, borderBottomWidth: edge, borderRightWidth: edge },
];

/** Words over what the camera sees. */
export const overCamera = {
  color: Colors.surface,
  fontSize: 13,
  lineHeight: 20,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'black',
  },
  window: { justifyContent: 'center', boxShadow: '0 0 0 2000px rgba(0, 0, 0, 0.6)' },
  corner: { position: 'absolute', width: 22, height: 22 },
  line: {
    position: 'absolute',
    top: 0,
    left: 8,
    right: 8,
    height: 2,
    backgroundColor: Colors.brand,
  },
  notice: { ...overCamera, padding: 18 },
  under: {
    position: 'absolute',
    alignSelf: 'center',
    width: 320,
    paddingTop: 18,
    alignItems: 'center',
    rowGap: 18,
  },
});
