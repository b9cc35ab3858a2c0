/*
 * Looks up the family member bound to a scanned guard band and shows the contact details, with
 * buttons to call, chat and open the health file. A band bound to nobody leads on to the list of
 * case reports, where one can be picked for it. What is shown and where a tap leads depend on
 * whether the reply marks the user as a certified rescuer. The position is fetched in the
 * background when the member appears, and joins the chat only if it has arrived by then.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Certified_Status, EmergencyContactRelationArray } from '@/core/enumerations';
import { EventNames } from '@/core/events';
import { chatWithFamily } from '@/navigation/meetChat';
import { NavigationService } from '@/navigation/NavigationService';
import type { ExploreGoodsListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { dial } from '@/platform/openAddress';
import { StateService } from '@/platform/StateService';
import { SendLocationObject } from '@/service/im/chatRecords';
import {
  type FamilyCaseReportFromAppScanner,
  labelNotBound,
  ServiceCaseReport,
} from '@/service/ServiceCaseReport';
import { Button } from '@/widget/Button';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { explorePicture } from '@/widget/picture/servedPictures';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZText } from '@/widget/ZText';
import { MemberPicture } from './ClaimFacts';
import { codeId } from './codes';
import { useToastThen } from './useToastThen';

/** Who wears a scanned guard band, and whom to call. */
export default function FamilyDetail({ route }: ScreenProps<ExploreGoodsListParam>) {
  const { code = '', scannerType } = route.params;
  useHeader({ title: '家人' });
  const toastThen = useToastThen();
  const [failureText, setFailureText] = useState<string>();
  /** Whoever comes back without having bound the band is not sent there again, unless they ask. */
  const leadsOn = useRef(true);

  const load = async () => {
    // The service takes the id drawn from the scanned code, while the unbound case below passes
    // the whole code on.
    const label_id = codeId(code);
    const reply = await new ServiceCaseReport().callGetFamilyCaseReportByScanner({ label_id });
    // An unbound band arrives as a failed reply with its own code. Keeping it apart from other
    // failures is what allows a special text and the way to binding.
    const isUnbound = !reply.success && reply.code === labelNotBound;
    // Set after each reply, so an earlier text about an unbound band is cleared once the band is
    // bound or the load fails for another reason.
    setFailureText(isUnbound ? '此手环还没有绑定家人' : undefined);
    if (isUnbound && code && leadsOn.current) {
      // Must be cleared before leaving. This page reloads on return, and with the flag still set
      // an unbound band would send the user away again each time they came back.
      leadsOn.current = false;
      toastThen(reply.code_message, () =>
        NavigationService.gotoCaseReportList({ code, scannerType }),
      );
    }
    // The reply is handed on even when unbound, so the page shows its failure state with the text
    // set above.
    return reply;
  };
  // Reloads after a claim list refresh as well as on return.
  const loaded = useLoaded(load, {
    events: [EventNames.claimListRefresh],
    // The user may come back as a certified rescuer.
    reloadsOnReturn: true,
  });
  // An explicit retry rearms the redirect first, so a band that is still unbound leads to the list
  // once more.
  const retry = () => {
    leadsOn.current = true;
    return loaded.reload();
  };

  return (
    <LoadedPage of={{ ...loaded, reload: retry }} isGrey failureText={failureText}>
      {(member) => <Member member={member} />}
    </LoadedPage>
  );
}

/** Where the user is, to be sent to the family. The chat does not wait for it. */
function usePlace() {
  // A ref and not state, because nothing on screen shows the place and its arrival needs no new
  // render.
  const place = useRef<Awaited<ReturnType<typeof StateService.getLocationData>>>(undefined);
  useEffect(() => {
    void StateService.getLocationData().then((data) => {
      place.current = data;
    });
  }, []);
  // Reads the ref when called, not when rendered, so a tap gets whatever has arrived up to that
  // moment.
  return () => {
    // An empty list means the chat opens without a location: the lookup is still running, has not
    // been initialised, or has no address text to go with the coordinates.
    if (!place.current?.hasInit || !place.current.detailAddress) return [];
    const { location, detailAddress } = place.current;
    return [
      new SendLocationObject(location.latitude, location.longitude, detailAddress.description),
    ];
  };
}

/**
 * Draws at most the first two emergency contacts, and only the first carries the heading in its
 * title. An unknown relation leaves the brackets after the name empty.
 */
function Member({ member }: { member: FamilyCaseReportFromAppScanner }) {
  // The status comes with the member's record, so it is as fresh as the last load. It decides
  // whether the photo is shown, whether the card is pressable and whether the health file opens.
  const isRescuer = member.certified_status === Certified_Status.Certified_Status_Passed;
  const toastThen = useToastThen();
  const tap = useSingleTap();
  const whereAmI = usePlace();

  // A rescuer goes straight to the case book of this member; anyone else is told why not and led
  // to the certification form.
  const openHealthFile = () =>
    isRescuer
      ? NavigationService.gotoCaseBook({ caseId: member.id })
      : toastThen('尚未认证无法查看！请进行认证', NavigationService.gotoSelectCharacter);

  // For a rescuer the card loses both its press handler and its button role, so screen readers
  // don't announce a button that does nothing. For others the whole card leads to certification,
  // and the picture falls back because no id is passed.
  return (
    <>
      <Pressable
        role={isRescuer ? undefined : 'button'}
        onPress={isRescuer ? undefined : () => NavigationService.gotoSelectCharacter()}
      >
        <Block style={styles.card}>
          <View style={styles.head}>
            <MemberPicture id={isRescuer ? member.head_image_id[0] : undefined} size={90} />
            <View style={styles.names}>
              <ZText style={styles.name}>{member.name}</ZText>
              <ZText style={TextStyles.detail}>{`联系方式：${member.phone_number}`}</ZText>
            </View>
            {isRescuer ? null : <Image source={explorePicture('arrow.png')} style={styles.arrow} />}
          </View>
          <ZText style={styles.fact}>{`详细地址: ${member.address}`}</ZText>
          <ZText style={styles.fact}>{`紧急用药: ${member.emergency_medicine}`}</ZText>
        </Block>
      </Pressable>
      <Section>
        {member.emergency_contacts.slice(0, 2).map(({ name, phone, relation_type }, at) => (
          <Row
            // biome-ignore lint/suspicious/noArrayIndexKey: a stranger is told no ids
            key={at}
            title={`${at === 0 ? '紧急联系人: ' : ''}${name}（${EmergencyContactRelationArray[relation_type] ?? ''}）`}
            titleStyle={at > 0 && styles.second}
            control={
              <ImageButton
                label={`呼叫${name}`}
                source={explorePicture('phoneblue.png')}
                style={styles.phone}
                onPress={() => dial(phone)}
              />
            }
          />
        ))}
        <Row title="健康病例" onPress={openHealthFile} />
      </Section>
      <Section>
        <Row title="最新信息(信息发布)" />
      </Section>
      <Button
        size="wide"
        name="联系联系人"
        style={styles.chat}
        onPress={() => tap(() => chatWithFamily(member.id, '守护手环', whereAmI()))}
      />
    </>
  );
}

/**
 * The left margin of the second contact takes the place of the heading that only the first one has
 * in its title.
 */
const styles = StyleSheet.create({
  card: { rowGap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 15 },
  names: { flex: 1, rowGap: 8 },
  name: { ...TextStyles.heading, fontSize: 20 },
  arrow: { width: 16, height: 16 },
  fact: { ...TextStyles.body, lineHeight: 22 },
  second: { marginLeft: 89 },
  phone: { width: 24, height: 24 },
  chat: { margin: 15, marginTop: 24, fontSize: 18 },
});
