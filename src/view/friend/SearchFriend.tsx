import { useEffect, useState } from 'react';
import { FlatList, Image, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ResponseSearchedContact } from '@/service/ServiceChat';
import { SearchHeader } from '@/widget/form/SearchHeader';
import { SectionHeading } from '@/widget/list/SectionHeading';
import { PageContainer } from '@/widget/page/PageContainer';
import { PersonRow } from '@/widget/people/PersonRow';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { matchContacts, readContacts } from './readContacts';

/** Leads to the people whom the typed text finds, and to friends whose number holds it. */
export default function SearchFriend() {
  const [searchText, setSearchText] = useState('');
  const [phoneContactList, setPhoneContactList] = useState<ResponseSearchedContact[]>([]);

  useEffect(() => {
    void loadContactFriends().then(setPhoneContactList);
  }, []);

  return (
    <PageContainer>
      <SearchHeader value={searchText} onChangeText={setSearchText} placeholder="手机号" />
      {searchText ? (
        <FlatList
          data={phoneContactList.filter(({ phone }) => phone.includes(searchText))}
          keyExtractor={({ user_id }, at) => `${user_id} ${at}`}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={
            <>
              <PressRow
                fades
                style={styles.search}
                onPress={() => NavigationService.gotoSearchResultList({ searchText })}
              >
                <Image
                  source={{ uri: `${ImageRoots.CHAT_ICON}searchFriendBtn.png` }}
                  accessible={false}
                  style={styles.icon}
                />
                <ZText style={styles.text} numberOfLines={1}>
                  搜索:<ZText style={styles.typed}>{searchText}</ZText>
                </ZText>
              </PressRow>
              <ZSplitLine />
              <SectionHeading>手机联系人</SectionHeading>
            </>
          }
          renderItem={({ item: { user_id, nick, user_img, phone } }) => (
            <PersonRow
              id={user_id}
              name={nick}
              picture={user_img}
              detail={<PhoneNumber phone={phone} typed={searchText} />}
              onPress={() => NavigationService.gotoDetailedInformations({ userId: user_id })}
            />
          )}
        />
      ) : null}
    </PageContainer>
  );
}

/** The friends who stand in the phone's address book. */
async function loadContactFriends(): Promise<ResponseSearchedContact[]> {
  const contacts = await readContacts();
  if (!contacts) return [];
  const people = await matchContacts(contacts);
  if (!people) toast('用户不存在');
  return people?.filter(({ is_friend }) => is_friend) ?? [];
}

/** A number with the typed digits marked where they first stand in it. */
function PhoneNumber({ phone, typed }: { phone: string; typed: string }) {
  const at = phone.indexOf(typed);
  return (
    <ZText style={styles.number}>
      {`手机号:\u00a0${phone.slice(0, at)}`}
      <ZText style={styles.typed}>{typed}</ZText>
      {phone.slice(at + typed.length)}
    </ZText>
  );
}

const styles = StyleSheet.create({
  search: { height: 56, paddingHorizontal: 15, columnGap: 12 },
  icon: { width: 24, height: 24 },
  text: { flex: 1, fontSize: 16 },
  number: { color: Colors.muted },
  typed: { color: Colors.link },
});
