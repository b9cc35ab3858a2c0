/*
 * Draws a group's people as a grid of picture tiles, five to a line, with further content below in
 * the same scrolling list. Members are filtered and turned into Tile records by toTile, the tools
 * for adding and removing are appended in the same form, and one renderItem draws them all. Group
 * type and role decide who is shown, which tools appear and whose picture is marked.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { TIMDefines } from '@/service/im/TIMDefines';
import type { GetGroupInfo, GetGroupMemberData } from '@/service/ServiceGroupMember';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { ImageButton } from '@/widget/ImageButton';
import { CornerMarkImageButton } from '@/widget/picture/CornerMarkImageButton';
import { Colors } from '@/widget/theme';

const { GroupType, GroupRole } = TIMDefines;
/**
 * Typed as string[] so that includes accepts a member's role as a plain string.
 */
const roles: string[] = Object.values(GroupRole);

interface MemberGridProps {
  info: GetGroupInfo;
  members: GetGroupMemberData[];
  /** The user's own role. */
  role: string;
  onAdd: () => void;
  /** What follows the members on the page. */
  children: ReactNode;
}

interface Tile {
  /**
   * Identifies the tile in the list: the member's id, or "add" and "remove" for the tools. It has
   * to be unique within the grid.
   */
  key: string;
  label: string;
  uri: string;
  hasMark?: boolean;
  onPress: () => void;
}

const perLine = 5;
const gap = 12;
const side = 15;
/** The owner's mark stands out below the picture. */
const markRoom = 4;

/** The people of a group by their pictures. It scrolls as one page with what follows. */
export function MemberGrid({ info, members, role, onAdd, children }: MemberGridProps) {
  const { width } = useWindowDimensions();
  // Both side margins and the four gaps between five tiles come off before the division. At a
  // width of 375 that is 375 - 30 - 48 = 297, and 297 / 5 = 59.4 becomes 59. Rounding down keeps a
  // line from growing wider than the screen.
  const size = Math.floor((width - 2 * side - (perLine - 1) * gap) / perLine);
  const picture = { width: size, height: size, borderRadius: 6 };
  const { owner_account, type, group_id } = info;
  const isRoom = type === GroupType.CHATROOM;

  const remove = () => NavigationService.gotoGroupMemberList({ owner_account, type, group_id });
  // The owner may remove people whatever the type, an administrator only in a public group. In a
  // chat room the tool is left out below even for the owner.
  const mayRemove =
    role === GroupRole.GroupOwner || (type === GroupType.PUBLIC && role === GroupRole.GroupAdmin);

  // In a chat room, people whose role is not among the values of GroupRole get no tile; in other
  // groups everybody does.
  const tiles: Tile[] = members
    .filter((member) => !isRoom || roles.includes(member.role))
    .map((member) => toTile(member, isRoom));
  // The tools are pushed after the members, so they come last in the grid, with removing after
  // adding.
  if (!isRoom) tiles.push({ ...tools.add, onPress: onAdd });
  if (!isRoom && mayRemove) tiles.push({ ...tools.remove, onPress: remove });

  return (
    <FlatList
      data={tiles}
      numColumns={perLine}
      keyExtractor={({ key }) => key}
      style={styles.page}
      columnWrapperStyle={styles.line}
      ListHeaderComponent={<View style={styles.above} />}
      ListFooterComponent={<View style={styles.below}>{children}</View>}
      renderItem={({ item: { label, uri, hasMark, onPress } }) => {
        const Picture = hasMark ? CornerMarkImageButton : ImageButton;
        return <Picture label={label} source={{ uri }} style={picture} onPress={onPress} />;
      }}
    />
  );
}

const tools = {
  add: { key: 'add', label: '邀请好友', uri: `${ImageRoots.ORVANE_ICON}more.png` },
  remove: { key: 'remove', label: '删除成员', uri: `${ImageRoots.ORVANE_ICON}reduce.png` },
};

/**
 * The id stands in for an empty nickname, so a tile has a label either way. The mark is set only
 * for the owner of a chat room.
 */
function toTile(member: GetGroupMemberData, isRoom: boolean): Tile {
  const { member_account: userId, nick_name, face_url, role } = member;
  return {
    key: userId,
    label: nick_name || userId,
    uri: face_url
      ? new ServicePersonalInfo().getUrlGetUserHeaderImageData(face_url)
      : `${ImageRoots.CHAT_ICON}header.png`,
    hasMark: isRoom && role === GroupRole.GroupOwner,
    onPress: () => NavigationService.gotoDetailedInformations({ userId }),
  };
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.ground },
  above: { height: side - gap + markRoom, backgroundColor: Colors.surface },
  below: { borderTopWidth: side - markRoom, borderTopColor: Colors.surface },
  line: {
    paddingHorizontal: side,
    paddingTop: gap - markRoom,
    paddingBottom: markRoom,
    columnGap: gap,
    backgroundColor: Colors.surface,
  },
});
