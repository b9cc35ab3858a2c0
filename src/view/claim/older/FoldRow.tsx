import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Row } from '@/widget/row/Row';

interface FoldRowProps {
  title: string;
  /** Stands in place of the arrow. */
  badge?: ReactNode;
  children: ReactNode;
}

/** A row that shows its content while it is open; the content begins anew each time. */
export function FoldRow({ title, badge, children }: FoldRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  const arrow = ImageRoots.HOME_ICON + (isOpen ? 'moreGray.png' : 'next.png');
  return (
    <View>
      <Row title={title} arrow={!badge && arrow} onPress={() => setIsOpen(!isOpen)}>
        {badge}
      </Row>
      {isOpen ? children : null}
    </View>
  );
}
