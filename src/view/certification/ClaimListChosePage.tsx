/*
 * Lists the claims of one kind and lets the user tick several. The ticked ids live in local state,
 * starting from those the caller passed in, and go back through the caller's callback only when
 * the header button is pressed. Leaving the page another way reports nothing.
 */
import { useState } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import type { ClaimListChoseParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { CardLine, ClaimCards } from '@/widget/claim/ClaimCards';
import { ClaimEntry } from '@/widget/claim/ClaimEntry';
import { kindOf } from '@/widget/claim/claimKinds';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';

/** Lets another screen have the ids of several of the user's claims of one kind. */
export default function ClaimListChosePage({ route }: ScreenProps<Partial<ClaimListChoseParam>>) {
  const { listType, alreadySelectedIDs = [], callBack } = route.params;
  // The passed ids seed the state once, on mount; later changes to the params don't reach it.
  const [chosen, setChosen] = useState(alreadySelectedIDs);

  const finish = () =>
    NavigationService.tapBack(() => {
      // The caller gets the ids before this page is left, in the order they were ticked.
      callBack?.(chosen);
      NavigationService.goBack();
    });
  useHeader({ title: '认领列表', right: <HeaderButton text="完成" onPress={finish} /> });

  // Builds a new array each time, so the caller's own list is never changed. From [a, b], tapping
  // a gives [b], and tapping it again gives [b, a].
  const toggle = (id: string) =>
    setChosen((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  return (
    <ClaimCards kinds={[kindOf(listType)]}>
      {({ title, color }, claims) => (
        <>
          <CardLine {...{ title, color }} />
          {claims.map((claim) => (
            <ClaimEntry
              key={claim.id}
              claim={claim}
              isChosen={chosen.includes(claim.id)}
              onPress={() => toggle(claim.id)}
            />
          ))}
        </>
      )}
    </ClaimCards>
  );
}
