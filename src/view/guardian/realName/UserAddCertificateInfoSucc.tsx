/*
 * Shows the user how their real-name application stands, above a foldable summary of what they
 * handed in. `useLoaded` fetches the record and `LoadedPage` passes it on once it is there; its
 * status picks the headline, and `Details` draws the rest. From there the same record can be taken
 * back into the application form for correction, and the update event or a return to this screen
 * loads it afresh.
 */
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { datePart } from '@/core/dateFormat';
import { Certified_Status } from '@/core/enumerations';
import { EventNames } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { CertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import { Button } from '@/widget/Button';
import { Fold } from '@/widget/form/Fold';
import { useHeader } from '@/widget/page/useHeader';
import { Thumbnails } from '@/widget/picture/Thumbnails';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { certifiedImageUrl, loadRealName, Purpose } from './application';

/** By `Certified_Status`. */
const headLines = [
  ['未认证', '您还没有提交认证信息'],
  ['提交成功，等待系统审核', '审核时间大约有24h'],
  ['审核成功', '您已通过实名认证'],
  ['审核失败', '身份证信息与填写信息不一致'],
];

/** How the review of the real name stands, and what was handed in. */
export default function UserAddCertificateInfoSucc() {
  useHeader({ title: '提交通知' });
  // The event covers a change made while this screen is still mounted underneath another.
  const loaded = useLoaded(loadRealName, {
    events: [EventNames.UserUpdateCertificateInfoSuccess],
    // The reviewer may have decided meanwhile.
    reloadsOnReturn: true,
  });
  return (
    <LoadedPage of={loaded} isGrey>
      {(record) => {
        // The order of `headLines` must follow the numbers of `Certified_Status`. A status beyond
        // the table yields an empty pair, so the heading stays blank instead of the destructuring
        // failing.
        const [title, tip] = headLines[record.status] ?? [];
        return (
          <>
            <View style={styles.head}>
              <ZText role="heading" style={styles.title}>
                {title}
              </ZText>
              <ZText style={TextStyles.detail}>{tip}</ZText>
            </View>
            <Fold title="提交信息">
              <Details record={record} />
            </Fold>
          </>
        );
      }}
    </LoadedPage>
  );
}

function Details({ record }: { record: CertifiedInfo }) {
  // An empty id gets a placeholder instead of being dropped, so each picture keeps its position.
  const pictures = record.identity_photos.map((id) =>
    id ? certifiedImageUrl(id) : `${ImageRoots.CHAT_ICON}Positive.png`,
  );
  // Passes the whole record along, so the form opens with the earlier answers, and
  // `Purpose.correct` marks it as a correction.
  const correct = () =>
    NavigationService.gotoUserApplyAdmin({ status: Purpose.correct, certificateInfo: record });
  // The rows need a record with an `_id`; the buttons below appear without one too, the one for
  // going back only after approval. Among the rows, sex 0 reads 女 and any other value 男, while
  // type 0 is the identity card, 1 the passport, and everything else, such as 2, the travel
  // permit.
  return (
    <View>
      {record._id ? (
        <InfoRows
          labelWidth={108}
          rows={[
            ['姓名：', record.name],
            ['性别：', record.sex === 0 ? '女' : '男'],
            ['民族：', record.nationality],
            ['出生：', datePart(record.birthday)],
            ['住址：', record.address],
            ['公民身份号码：', record.identity_number],
            ['证件类型：', ['二代身份证', '护照'][record.identity_type] ?? '港澳通行证'],
            ['照片上传：', <Thumbnails key="pictures" uris={pictures} />],
          ]}
        />
      ) : null}
      <View style={styles.buttons}>
        <Button size="wide" name={'修\u2003改'} onPress={correct} />
        {record.status === Certified_Status.Certified_Status_Passed ? (
          <Button
            size="wide"
            kind="plain"
            name={'返\u2003回'}
            onPress={() => NavigationService.tapBack(NavigationService.goBack)}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `head` has its own surface colour, which sets it off from the grey page.
 */
const styles = StyleSheet.create({
  head: { paddingVertical: 36, rowGap: 10, alignItems: 'center', backgroundColor: Colors.surface },
  title: { ...TextStyles.heading, fontSize: 20 },
  buttons: { paddingHorizontal: 15, paddingBottom: 20 },
});
