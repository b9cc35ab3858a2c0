/*
 * Turns the list saved in the profile into the set of open ways and lets the switches change that
 * set in local state. Nothing is sent while a switch moves: the leave check turns the set back
 * into a list and posts it as the user goes.
 */
import { useState } from 'react';
import { AddModel } from '@/core/enumerations';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { useLeaveCheck } from '@/widget/form/confirmLeave';
import { submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';
import { useProfile } from './privacySwitches';

const { AddModel_Close, AddModal_AccountId, AddModal_Phone } = AddModel;

const ways = [
  { way: AddModal_AccountId, title: '权益号' },
  { way: AddModal_Phone, title: '手机号' },
];

/** Only a single known entry closes a way. */
function openWays([only, ...more]: number[]): number[] {
  const all: number[] = ways.map(({ way }) => way);
  // An empty list and a list of two or more both open every way; [AddModal_Phone] alone opens just
  // the phone number.
  if (only === undefined || more.length > 0) return all;
  if (only === AddModel_Close) return [];
  return all.includes(only) ? [only] : all;
}

/** By which numbers others may find the user. Going back saves. */
export default function AddMeType() {
  useHeader({ title: '添加我的方式' });
  return (
    <LoadedPage of={useProfile()} isGrey scrolls={false}>
      {({ add_model }) => <Switches saved={add_model} />}
    </LoadedPage>
  );
}

function Switches({ saved }: { saved: number[] }) {
  const [open, setOpen] = useState(() => openWays(saved));

  useLeaveCheck((leave) => {
    // With no way open the closing entry must be sent, because `openWays` would read an empty list
    // as everything open.
    const add_model = open.length > 0 ? [...open].sort() : [AddModel_Close];
    void submitOnce(() => new ServicePersonalInfo().callSetUserAddModel({ add_model }));
    // Leaving does not wait for the reply to the save.
    leave();
  });

  return (
    <Section>
      {ways.map(({ way, title }) => (
        <SwitchRow
          key={way}
          title={title}
          value={open.includes(way)}
          onValueChange={(isOn) =>
            setOpen((held) => held.filter((other) => other !== way).concat(isOn ? way : []))
          }
        />
      ))}
    </Section>
  );
}
