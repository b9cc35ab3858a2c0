/*
 * Shows a medicine's leaflet as boxes that start folded at a height of 200 and switch to 400 and
 * back at a press. A folded box does not scroll its own text. Where the record or a field is
 * missing or empty, a short notice takes the place of the text.
 */
import { useState } from 'react';
import { Pressable, ScrollView } from 'react-native';
import type { MedicineDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { FactBox, FactPage, FactText } from './FactPage';
import { leafletParts } from './leafletParts';

/**
 * The added part comes last on the page. Fields serve as React keys, so each may occur once.
 */
const parts = [...leafletParts, ['功能', 'functions']] as const;

/** A medicine's leaflet, in boxes that fold out. */
export default function MedicineIntroduction({
  route,
}: ScreenProps<Partial<MedicineDetailsParam>>) {
  const { medicineDetails } = route.params;
  return (
    <FactPage title="说明书">
      {parts.map(([heading, field]) => (
        <StretchBox key={field} heading={heading} text={medicineDetails?.[field] || '暂无信息'} />
      ))}
    </FactPage>
  );
}

function StretchBox({ heading, text }: { heading: string; text: string }) {
  // Held by each box for itself, so unfolding one leaves the others as they are.
  const [isUnfolded, setIsUnfolded] = useState(false);
  return (
    <Pressable role="button" aria-expanded={isUnfolded} onPress={() => setIsUnfolded(!isUnfolded)}>
      <FactBox heading={heading} hasBar={!isUnfolded} style={{ height: isUnfolded ? 400 : 200 }}>
        {/* No warning may be cut off for good. */}
        <ScrollView nestedScrollEnabled scrollEnabled={isUnfolded}>
          <FactText text={text} />
        </ScrollView>
      </FactBox>
    </Pressable>
  );
}
