import { type ReactNode, useState } from 'react';

import { ImageRoots } from '@/core/config';
import { Row } from './Row';
import { Section } from './Section';

/** A block that shows only its title until that is tapped. */
export function FoldSection({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Section>
      <Row
        title={title}
        arrow={`${ImageRoots.MINE_ICON}${isOpen ? 'downIcon' : 'next'}.png`}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen ? children : null}
    </Section>
  );
}
