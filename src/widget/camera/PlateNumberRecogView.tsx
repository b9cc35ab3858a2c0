/*
 * Reads car plates through a native view where there is one, and otherwise through
 * `SpecimenReader`, from a code before the camera or from a picked picture. Each way ends in the
 * same function, which logs and tells the caller. Outside the native view, text that fails the
 * plate check is told as an empty number.
 */
import type { NativeSyntheticEvent, ViewProps } from 'react-native';
import { withLoading } from '@/core/events';
import { Util } from '@/core/Util';
import { nativeView } from '@/platform/nativeView';
import { SpecimenReader } from './SpecimenReader';
import { useIsInFront } from './useIsInFront';

/** Its number is empty when no plate could be read. */
export interface PlateRead {
  data: { number: string };
}

interface Props<Read> extends ViewProps {
  enabled: boolean;
  onPlateIDMessageRead: (read: Read) => void;
}

const NativeView = nativeView<Props<NativeSyntheticEvent<PlateRead>>>('PlateNumberRecogView');

/** The camera that reads car plates. */
export function PlateNumberRecogView({ onPlateIDMessageRead, enabled, ...view }: Props<PlateRead>) {
  const isInFront = useIsInFront();
  const tell = (read: PlateRead) => {
    console.log('PlateNumberRecogView._onPlateIDMessageRead :');
    onPlateIDMessageRead(read);
  };
  if (NativeView) {
    return (
      <NativeView
        {...view}
        enabled={enabled && isInFront}
        onPlateIDMessageRead={({ nativeEvent }) => tell(nativeEvent)}
      />
    );
  }

  // A picture without a code and a failed read both arrive without text, and so give an empty
  // number.
  const readText = (text = '') =>
    tell({ data: { number: Util.IsCarCode(text.trim().toUpperCase()) ? text : '' } });

  const readPicture = async (uri: string) => {
    // The import stands inside the function so that the loading sign and the catch cover it as
    // well.
    const find = async () => (await import('@/platform/camera/readSpecimen')).findCode(uri);
    const code = await withLoading(find).catch((error) => void console.log('plate:', error));
    readText(code?.text);
  };

  return (
    <SpecimenReader
      {...view}
      kind="plate"
      name="车牌"
      enabled={enabled}
      onCode={readText}
      onPicture={readPicture}
    />
  );
}
