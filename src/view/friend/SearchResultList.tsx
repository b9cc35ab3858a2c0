import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import type { SearchResultListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { TIMDefines } from '@/service/im/TIMDefines';
import { type PublicSearchData, ServicePublicSearch } from '@/service/ServicePublicSearch';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';

const { SearchResponseType } = TIMDefines;

/** The people and groups that a text finds. */
export default function SearchResultList({ route }: ScreenProps<SearchResultListParam>) {
  const { searchText: search_text } = route.params;
  useHeader({ title: '搜索结果' });
  const { list } = useWholeList({
    load: async () => (search_text ? new ServicePublicSearch().callSearchFor({ search_text }) : []),
  });

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        keyExtractor={({ type, id }) => `${type} ${id}`}
        renderItem={({ item }) => (
          <PersonRow
            id={item.id}
            name={item.name}
            picture={item.image || `${ImageRoots.CHAT_ICON}groupHeader.png`}
            onPress={() => open(item)}
          />
        )}
      />
    </PageContainer>
  );
}

function open({ type, id }: PublicSearchData): void {
  if (type === SearchResponseType.User) NavigationService.gotoDetailedInformations({ userId: id });
  if (type !== SearchResponseType.Group) return;
  // The group's page treats whoever comes as a `User` as somebody who is no member.
  const param = { groupId: id, type: SearchResponseType.User, imGroupId: '' };
  NavigationService.gotoChatInforSetting(param);
}
