/*
 * Reads the names from the phone's address book and shows them in a lettered list. An empty book
 * gets a notice, and a failed read the failure text.
 */
import { readAddressBook } from '@/platform/addressBook';
import { ListNotice } from '@/widget/list/ListNotice';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { LetterList } from './LetterList';

/**
 * `flatMap` drops an entry whose name is empty or missing, because the empty array adds nothing:
 * "Li" and "" give just "Li".
 */
const readNames = async () => (await readAddressBook()).flatMap(({ fullName }) => fullName || []);

/** The phone's address book, where the right to read it has been given elsewhere. */
export default function ContactPerson() {
  useHeader({ title: '通讯录' });
  return (
    <LoadedPage of={useLoaded(readNames)} scrolls={false} failureText="无法读取通讯录">
      {(names) =>
        names.length > 0 ? (
          <LetterList names={names} prefix="联系人:" />
        ) : (
          <ListNotice>暂时没有相关数据</ListNotice>
        )
      }
    </LoadedPage>
  );
}
