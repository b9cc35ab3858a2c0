/*
 * Lists the activities posted on one object, three to a page, and leads to the details of one or
 * to the form that adds one. The paged list asks the service for more by the number of rows to
 * skip. Opening the form raises a flag, and the next time this screen gains focus the flag
 * triggers a reload. A card passes its whole record on to the details page, which therefore has no
 * need to fetch it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { ActivityPageParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import {
  type ResponseGroupActivityData,
  ServiceUserGroupActivity,
} from '@/service/ServiceUserGroupActivity';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { explorePicture } from '@/widget/picture/servedPictures';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Used both in the request and as the list's page length. The two must agree, since the list can
 * judge by the length whether a page came back full.
 */
const page_size = 3;

/** The activities that people have posted on a thing. */
export default function ActivityPage({ route }: ScreenProps<Partial<ActivityPageParam>>) {
  // `objectId` selects the activities to load; `objectType` plays no part in that and is just
  // handed on to the form.
  const { objectId = '', objectType = 0 } = route.params;
  const { list, reload } = usePagedList({
    load: (skip_number) =>
      new ServiceUserGroupActivity().callGetUserGroupActivity({
        common_object_id: objectId,
        page_size,
        skip_number,
      }),
    idOf: ({ id }) => id,
    pageLength: page_size,
  });

  // Whoever did not find their activity here would post it again.
  const wasAdding = useRef(false);
  // The first focus finds the flag down and reloads nothing, as does a return from the details
  // page. `useCallback` matters here: the effect runs again whenever its callback changes, so an
  // inline function would run it after each render while the screen is focused.
  useFocusEffect(
    useCallback(() => {
      if (wasAdding.current) void reload();
      wasAdding.current = false;
    }, [reload]),
  );
  // The flag goes up before the navigation, so it is already set whenever focus comes back. A ref
  // holds it because changing it needs no render.
  const add = () => {
    wasAdding.current = true;
    NavigationService.gotoAddActivity({ objectId, objectType });
  };
  useHeader({ title: '活动', right: <HeaderButton text="添加活动" onPress={add} /> });

  return (
    <PageContainer isGrey>
      <ZFlatList {...list} renderItem={({ item }) => <ActivityCard activityDetails={item} />} />
    </PageContainer>
  );
}

function ActivityCard({ activityDetails }: { activityDetails: ResponseGroupActivityData }) {
  const { title, content, upload_image_id } = activityDetails;
  // An empty id list leaves `cover` undefined, and the picture then gets no address and is given
  // the default image as its fallback.
  const [cover] = upload_image_id;
  return (
    <Pressable
      role="button"
      onPress={() => NavigationService.gotoActivityDetails({ activityDetails })}
    >
      <Block style={styles.card}>
        {title ? (
          <ZText style={TextStyles.heading} numberOfLines={2}>
            {title}
          </ZText>
        ) : null}
        <Picture
          uri={cover && new ServiceUserGroupActivity().getUrlGetImageDownload(cover)}
          fallback={explorePicture('defaultActivity.png')}
          style={styles.picture}
        />
        {content ? (
          <ZText style={styles.content} numberOfLines={3}>
            {content}
          </ZText>
        ) : null}
      </Block>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 10 },
  picture: { width: '100%', height: 200 },
  content: { ...TextStyles.detail, lineHeight: 20 },
});
