/*
 * Shows a group's QR code on a card with the group's name and picture. Name and picture come
 * straight from the route parameters, while the code is fetched by group id through useLoaded;
 * LoadedPage takes that result and hands its url to the card.
 */
import type { GroupDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceGenQRCode } from '@/service/ServiceGenQRCode';
import { GetGroupInfo } from '@/service/ServiceGroupMember';
import { useHeader } from '@/widget/page/useHeader';
import { QRCardPage } from '@/widget/people/QRCardPage';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { groupPicture } from './members';

const title = '群二维码名片';

/** The code with which others join a group. */
export default function GroupQRCode({ route }: ScreenProps<GroupDetailParam>) {
  // Without a group in the parameters a new GetGroupInfo takes its place, so the destructuring
  // below does not fail on undefined.
  const { groupDetailInfo = new GetGroupInfo() } = route.params;
  const { group_id, name, face_url } = groupDetailInfo;
  const code = useLoaded(() => new ServiceGenQRCode().callGetGroupChatQRCode({ title, group_id }));
  useHeader({ title });

  return (
    <LoadedPage of={code} isGrey scrolls={false}>
      {({ url }) => (
        <QRCardPage
          name={name}
          picture={face_url}
          fallback={groupPicture}
          code={url}
          hint="扫一扫上面的二维码图片，加入本群"
        />
      )}
    </LoadedPage>
  );
}
