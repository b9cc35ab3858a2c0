import { type ComponentProps, useState } from 'react';

import { RadioTypePictureList } from './RadioTypePictureList';

export type { RadioTypeItem } from './RadioTypePictureList';

/** A `RadioTypePictureList` that keeps the rows it began with, and that nobody has to listen to. */
export function RadioTypeList(props: Partial<ComponentProps<typeof RadioTypePictureList>>) {
  const [data] = useState(props.data);
  const { onPress = () => {} } = props;
  return <RadioTypePictureList {...props} data={data} onPress={onPress} />;
}
