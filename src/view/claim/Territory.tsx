/*
 * Sums up the claims by kind, with a heading line and smaller lines below it. ClaimCards supplies
 * the claims, and Lines decides whether the first of them may stand as the heading.
 */
import { Button } from '@/widget/Button';
import { CardLine, ClaimCards } from '@/widget/claim/ClaimCards';
import { allKinds, type ClaimKind, type ListedClaim } from '@/widget/claim/claimKinds';
import { ImageButton } from '@/widget/ImageButton';

const TerritoryImages = { addClaim: require('@assets/icons/orvane/addClaim.png') };

/** What the user has claimed, at a glance. */
export default function Territory() {
  return (
    <ClaimCards kinds={allKinds}>{(kind, claims) => <Lines {...{ kind, claims }} />}</ClaimCards>
  );
}

function Lines({ kind, claims: [first, ...others] }: { kind: ClaimKind; claims: ListedClaim[] }) {
  // With a first line of ['小黑', '狗'] the heading reads 小黑, with 狗 as its detail. If no claim can
  // head the card, both are undefined and the title of the kind stands in.
  const [main, second] = first?.canHead ? first.line : [];
  // For a kind without a form a tap does nothing.
  const add = () => kind.openForm?.();
  return (
    <>
      <CardLine color={kind.color} title={main || kind.title} detail={second}>
        {first?.canHead ? (
          <ImageButton
            label={`认领${kind.title}`}
            source={TerritoryImages.addClaim}
            style={{ width: 28, height: 28, tintColor: kind.color }}
            onPress={add}
          />
        ) : (
          <Button size="small" kind="outline" name="认领" onPress={add} />
        )}
      </CardLine>
      {others.map(({ id, line: [title, detail] }) => (
        <CardLine key={id} isMinor color="#d7d7d7" {...{ title, detail }} />
      ))}
    </>
  );
}
