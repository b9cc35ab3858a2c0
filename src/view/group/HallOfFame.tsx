/*
 * Shows the members of a group in one list that is loaded whole and not by pages. The group id
 * comes from the route, useWholeList runs the load with the loading indicator around the request,
 * and memberView turns each member into a row.
 */
import { ImageRoots } from '@/core/config';
import { withLoading } from '@/core/events';
import type { HallOfFameParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';
import { memberId, memberView } from './members';

/** Everybody in a group. */
export default function HallOfFame({ route }: ScreenProps<Partial<HallOfFameParam>>) {
  // groupInfo may be absent from the parameters; group_id is then undefined, and the load gives an
  // empty list without a request.
  const group_id = route.params.groupInfo?.group_id;
  useHeader({ title: '名人堂' });
  const { list } = useWholeList({
    load: async () =>
      group_id ? withLoading(() => new ServiceGroupMember().callGetGroupMember({ group_id })) : [],
  });

  // In each row, picture stands after the spread so that it wins over a picture from memberView.
  // The || operator brings in the default picture for an empty face_url as well as for a missing
  // one.
  return (
    <PageContainer>
      <ZFlatList
        {...list}
        footerEmptyDataText="已加载全部数据"
        keyExtractor={memberId}
        renderItem={({ item }) => (
          <PersonRow
            {...memberView(item)}
            picture={item.face_url || `${ImageRoots.CHAT_ICON}header.png`}
          />
        )}
      />
    </PageContainer>
  );
}
