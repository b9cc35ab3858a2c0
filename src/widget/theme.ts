import { ImageRoots } from '@/core/config';
import { machine } from '@/core/machine';

/** The size of the app's window, in layout units. */
export const ScreenDimensions = machine.window;

/** Sizes for this phone from those of a design made for a 320 × 568 window. */
export function scaling(
  window: { width: number; height: number },
  pixelRatio: number,
  fontScale: number,
) {
  const factor = Math.min(window.height / 568, window.width / 320);
  return {
    setSpText: (size: number) =>
      Math.round((((size / pixelRatio) * factor + 0.5) * pixelRatio) / fontScale),
    scaleSize: (size: number) => Math.round(size * factor + 0.5) / 2,
    getDeviceWidth: () => window.width,
    getDeviceHeight: () => window.height,
  };
}

/** Taken once: a later rotation or resize changes no size. */
export const ScreenUtil = scaling(ScreenDimensions(), machine.pixelRatio, machine.fontScale);

/** The app's palette. `link`, `text`, `muted` and the three states can be read on any light ground. */
export const Colors = {
  /** Headers, the main button, what is chosen. Too light for text. */
  brand: '#5FB3FF',
  /** Behind something chosen or worth a hint. */
  brandTint: '#EAF4FF',
  /** Words that can be pressed, or that stand out. */
  link: '#0B6FB8',
  /** The confirming word of a dialog. */
  confirm: '#1097D5',
  text: '#333333',
  /** Values beside a title, times, hints. */
  muted: '#666666',
  /** What an empty field asks for; it must not look filled in. */
  placeholder: '#999999',
  /** Prices, refusals, what cannot be undone. */
  danger: '#C92A2A',
  warning: '#A85A00',
  success: '#1B7A43',
  dangerTint: '#FFF0F0',
  warningTint: '#FFF5E5',
  successTint: '#E9F7EF',
  button: '#63B4FC',
  buttonDisabled: '#BCBCBC',
  /** Badges and fills. */
  red: '#FF5858',
  amber: '#FAB649',
  /** White blocks, and text on coloured ground. */
  surface: '#FFFFFF',
  /** On which white blocks stand. */
  ground: '#F2F2F2',
  line: '#E6E6E6',
  disabled: '#CCCCCC',
  /** Over the page, under a dialog. */
  veil: 'rgba(0, 0, 0, 0.5)',
} as const;

export const TextStyles = {
  /** The one figure that a page is about. */
  figure: { fontSize: 32, fontWeight: '600', color: Colors.text },
  heading: { fontSize: 17, fontWeight: '600', color: Colors.text },
  body: { fontSize: 15, color: Colors.text },
  detail: { fontSize: 14, color: Colors.muted },
  note: { fontSize: 12, color: Colors.muted },
  price: { fontSize: 16, fontWeight: '600', color: Colors.danger },
} as const;

/** The palette under the names of the designs. Screens say `Colors`. */
export const ThemeStyle = {
  backgroundImage: `${ImageRoots.EXPLORE_ICON}shareBike.jpg`,
  backgroundContainer: Colors.surface,
  backgroundTheme: Colors.brand,
  backgroundFab649: Colors.amber,
  backgroundFf5858: Colors.red,
  backgroundGray: Colors.disabled,
  colorGray: Colors.disabled,
  color333: Colors.text,
  colorWhite: Colors.surface,
} as const;

export const CommonStyle = {
  dominantTone: Colors.brand,
  bgColor: '#eae5e1',
  gray: Colors.disabled,
  translationTitleSize: ScreenUtil.setSpText(32),
  mainBodySize: ScreenUtil.setSpText(24),
  infoScrollBarHigh: ScreenUtil.scaleSize(34),
  infoScrollBarTextSize: ScreenUtil.setSpText(22),
  buttonHigh: ScreenUtil.scaleSize(60),
  buttonTextSize: ScreenUtil.setSpText(32),
} as const;
