import { useState } from 'react';

import { FeedbackEvents } from '@/core/events';
import type { PickerOptions, PictureSource } from '@/platform/ImagePicker';
import { useAppEvent } from '../useAppEvent';
import { ActionSheet } from './ActionSheet';

type Choose = (source: PictureSource) => void;

/** Phones open no camera over a sheet that is still closing. */
const closingTime = 100;

/** Asks where a picture shall come from. Mounted once, over every screen. */
export function PickerSheet() {
  const [choose, setChoose] = useState<Choose>();
  const [{ title, albumText = '从手机相册选择' }, setOptions] = useState<PickerOptions>({});
  useAppEvent(FeedbackEvents.showPickerSheet, (next, options) => {
    setChoose(() => next);
    setOptions(options);
  });

  const action = (text: string, source: PictureSource) => ({
    text,
    onPress: () => void setTimeout(() => choose?.(source), closingTime),
  });
  return (
    <ActionSheet
      isOpen={choose !== undefined}
      close={() => setChoose(undefined)}
      title={title}
      actions={[action('拍照', 'camera'), action(albumText, 'album')]}
    />
  );
}
