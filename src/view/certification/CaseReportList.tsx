/*
 * Fills `BindCodePage` for guard bands: it loads the user's family members page by page, draws a
 * card for each and sends the binding request. The id taken from the scanned code is used twice,
 * in the suggested name and in the request.
 */
import { StyleSheet, View } from 'react-native';
import type { ExploreGoodsListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceCaseReport } from '@/service/ServiceCaseReport';
import { claimKinds } from '@/widget/claim/claimKinds';
import { usePagedList } from '@/widget/list/usePagedList';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { BindCodePage } from './BindCodePage';
import { MemberPicture } from './ClaimFacts';
import { codeId } from './codes';

/**
 * Has no `unnamed` text, so an emptied name is accepted and sent.
 */
const texts = {
  placeholder: '请输入二维码说明',
  note: '说明：如果还没有认领的家人，请先进入我的-健康添加！',
  heading: '家人',
  success: '绑定成功！现已支持扫码查看！',
};

/** Binds the code of a guard band to one of the user's family members. */
export default function CaseReportList({ route }: ScreenProps<ExploreGoodsListParam>) {
  // Without a code in the route an empty text is read instead, so `codeId` gets a string either
  // way.
  const label_id = codeId(route.params.code ?? '');
  const service = new ServiceCaseReport();
  // Paged by the number of members to skip, with 20 expected on the first page.
  const members = usePagedList({
    load: (skip_count: number) => service.callGetFamilyCaseReportList({ skip_count }),
    firstPageLength: 20,
    idOf: ({ id }) => id,
  });
  // The destructuring renames the member's `id` to `case_report_id`, and the typed name arrives as
  // `label_title`, so that the shorthand object carries the request's own field names. An id of 12
  // would suggest the name 手环码12.
  return (
    <BindCodePage
      kind={claimKinds.family}
      texts={texts}
      defaultLabel={`手环码${label_id}`}
      claims={members}
      bind={({ id: case_report_id }, label_title) =>
        service.callBindCaseReportWithLabel({ case_report_id, label_id, label_title })
      }
      renderClaim={(member, button) => (
        <View style={styles.member}>
          <View style={styles.line}>
            <MemberPicture id={member.head_image_id[0]} size={100} />
            <View style={styles.texts}>
              <View style={styles.line}>
                <ZText numberOfLines={1} style={styles.name}>
                  {member.name}
                </ZText>
                {button}
              </View>
              <ZText style={TextStyles.detail}>{`联系电话:${member.phone_number}`}</ZText>
              <ZText style={TextStyles.detail}>{`紧急用药:${member.emergency_medicine}`}</ZText>
            </View>
          </View>
          <ZText style={TextStyles.detail}>{`地址:${member.address}`}</ZText>
        </View>
      )}
    />
  );
}

/**
 * `name` takes the free width of its line, which keeps the button at the right edge and cuts a
 * long name off.
 */
const styles = StyleSheet.create({
  member: { padding: 15, rowGap: 10, backgroundColor: Colors.surface },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  texts: { flex: 1, rowGap: 8 },
  name: { ...TextStyles.heading, flex: 1 },
});
