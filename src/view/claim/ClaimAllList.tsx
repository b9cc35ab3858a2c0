/*
 * Lists claims in cards by kind, and lets a tap mean one of two things. ClaimCards hands over each
 * kind with its claims, and a tap goes through useSingleTap to press. That opens the details of
 * the claim or, if the route brought a callback, passes on its receiver and goes back. The header
 * button opens a menu that leads to the forms for new claims.
 */
import { useState } from 'react';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ClaimAllListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { CardLine, ClaimCards } from '@/widget/claim/ClaimCards';
import { ClaimEntry } from '@/widget/claim/ClaimEntry';
import { allKinds, claimKinds, type ListedClaim } from '@/widget/claim/claimKinds';
import { PopupMenu } from '@/widget/dialog/PopupMenu';
import { AddButton } from '@/widget/page/AddButton';
import { useHeader } from '@/widget/page/useHeader';
import { useSingleTap } from '@/widget/useSingleTap';

/** All the user's claims. With a callback it lets them pick one as a delivery address. */
export default function ClaimAllList({ route }: ScreenProps<Partial<ClaimAllListParam>>) {
  const { callBack } = route.params;
  useHeader({ title: '认领列表', right: <AddClaimMenu /> });
  const tap = useSingleTap();

  const press = (claimType: number, { record, receiver }: ListedClaim) => {
    if (!callBack) return NavigationService.gotoClaimDetailsPage({ claimType, ...record });
    // A claim without a receiver cannot be picked: the screen stays open and the callback is not
    // called.
    if (!receiver) return toast('请选择地址条目');
    callBack(receiver);
    NavigationService.tapBack(NavigationService.goBack);
  };

  return (
    <ClaimCards kinds={allKinds}>
      {({ type, title, color }, claims) => (
        <>
          <CardLine {...{ title, color }} />
          {claims.map((claim) => (
            <ClaimEntry
              key={claim.id}
              claim={claim}
              onPress={() => tap(() => press(type, claim))}
            />
          ))}
        </>
      )}
    </ClaimCards>
  );
}

/**
 * PopupMenu takes titles, icons and actions as three separate arrays. All are mapped from this one
 * list, so the same index means the same entry in each.
 */
const menu = [
  { ...claimKinds.address, icon: 'address1.png' },
  { ...claimKinds.car, icon: 'car.png' },
  { ...claimKinds.family, icon: 'family.png' },
  { ...claimKinds.pet, icon: 'pet.png' },
];

function AddClaimMenu() {
  const [showPop, setShowPop] = useState(false);
  return (
    <>
      <AddButton label="添加认领" onPress={() => setShowPop(true)} />
      <PopupMenu
        show={showPop}
        closeModal={setShowPop}
        menuTexts={menu.map(({ title }) => title)}
        menuIcons={menu.map(({ icon }) => ImageRoots.HOME_ICON + icon)}
        menuFunc={menu.map(({ openForm }) => openForm)}
      />
    </>
  );
}
