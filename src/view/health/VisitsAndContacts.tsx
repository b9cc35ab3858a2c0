/*
 * Shows the visits and the emergency contacts of one health file, each as a foldable list with its
 * own load. Both lists load again when the file's id changes, when the matching add event arrives,
 * or when the parent passes a freshly loaded record of the same file. Which visits are unfolded is
 * kept here, because that choice also decides whether a visit's button edits or deletes. Forms
 * opened from here get the id of the file together with the entry, or null for a new one.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type EmergencyContactData,
  ServiceCaseEmergencyContact,
} from '@/service/ServiceCaseEmergencyContact';
import { type CaseHistoryInfo, ServiceCaseHistory } from '@/service/ServiceCaseHistory';
import type { CaseReportInfo } from '@/service/ServiceCaseReport';
import { Button } from '@/widget/Button';
import { contactRelations } from '@/widget/form/ContactForm';
import { Fold } from '@/widget/form/Fold';
import { submitOnce } from '@/widget/form/submitOnce';
import { TimelineStep, VisitStep } from '@/widget/health/Timeline';
import { ListLoading } from '@/widget/list/ListLoading';
import { SettlingRow, SettlingRows } from '@/widget/list/SettlingRow';
import { Thumbnails } from '@/widget/picture/Thumbnails';
import { type Loaded, useLoaded } from '@/widget/record/useLoaded';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { HealthEvents, telling } from './caseReports';

/** What a health file has gathered. For another file both lists start from nothing. */
export function VisitsAndContacts({ report }: { report: CaseReportInfo }) {
  const { id } = report;
  // Both services take the same request, so the two lists are always those of one file.
  const firstPage = { case_report_id: id, skip_count: 0 };
  const visits = useLoaded(
    () => telling('获取病史信息失败！', new ServiceCaseHistory().callGetCaseHistoryList(firstPage)),
    { keys: [id], events: [HealthEvents.AddCaseHistorySuccess] },
  );
  const contacts = useLoaded(
    () =>
      telling(
        '获取紧急联系人信息失败！',
        new ServiceCaseEmergencyContact().callGetEmergencyContactList(firstPage),
      ),
    { keys: [id], events: [HealthEvents.AddEmergencyContactSuccess] },
  );

  // They follow each load of their file, and so are not asked for once it has been deleted.
  const shown = useRef(report);
  // Runs after every render and compares object identity. A new record with the same id reloads
  // both lists; a record with another id does not, since the keys above already cause that load.
  // On the first render the ref holds the same record, so nothing is fetched twice.
  useEffect(() => {
    const isReloaded = shown.current !== report && shown.current.id === id;
    shown.current = report;
    if (isReloaded) for (const list of [visits, contacts]) void list.reload();
  });

  /** Of these visits the pictures show, and they can be edited instead of deleted. */
  const [selected, setSelected] = useState<string[]>([]);
  // The id here is the visit's and hides the file's id from above. With v1 held, toggling v2 gives
  // v1 and v2, and toggling v1 then leaves v2.
  const changeCaseHistorySelectedType = ({ id }: CaseHistoryInfo) =>
    setSelected((held) => (held.includes(id) ? held.filter((one) => one !== id) : [...held, id]));

  // One handler serves both meanings of the button. It must test the same selection that sets the
  // button's name, or a press on 编辑 could delete.
  const gotoModifyOrDelete = (visit: CaseHistoryInfo) => {
    if (selected.includes(visit.id))
      return NavigationService.gotoAddCaseHistory({ data: visit, id });
    // Without an id there is nothing the server could find, so the request is not made.
    if (!visit.id) return toast('删除对象不存在');
    const remove = () => new ServiceCaseHistory().callDeleteCaseHistory({ id: visit.id });
    void submitOnce(remove, {
      // The row goes by a local filter, so the list needs no reload and the other visits stay in
      // place.
      onSuccess: () => visits.setData((rows) => rows.filter((row) => row.id !== visit.id)),
      failure: '删除病史信息失败',
    });
  };

  // Built once for two places: as the last step of the timeline when there are visits, and by
  // itself when there are none.
  const addVisit = (
    <AddBox
      label="添加病例"
      onPress={() => NavigationService.gotoAddCaseHistory({ data: null, id })}
    />
  );
  const editContact = (data: EmergencyContactData | null) =>
    NavigationService.gotoAddEmergencyContact({ data, id });

  // The children of Entries are built before it decides whether to show them, so the data may
  // still be undefined here and needs the optional chaining.
  return (
    <>
      <Fold title="病例">
        <Entries of={visits}>
          <SettlingRows>
            {visits.data?.map((visit, at) => (
              <SettlingRow key={visit.id} id={visit.id} index={at}>
                <Visit
                  visit={visit}
                  isSelected={selected.includes(visit.id)}
                  toggle={() => changeCaseHistorySelectedType(visit)}
                  act={() => gotoModifyOrDelete(visit)}
                />
              </SettlingRow>
            ))}
          </SettlingRows>
          {visits.data?.length ? <TimelineStep isLast>{addVisit}</TimelineStep> : addVisit}
        </Entries>
      </Fold>
      <Fold title="紧急联系人">
        <Entries of={contacts}>
          {contacts.data?.map((contact) => (
            <Contact key={contact.id_} contact={contact} edit={() => editContact(contact)} />
          ))}
          <AddBox label="添加紧急联系人" onPress={() => editContact(null)} />
        </Entries>
      </Fold>
    </>
  );
}

/** A list that has not come never looks like an empty one. */
function Entries<Data>({ of, children }: { of: Loaded<Data>; children: ReactNode }) {
  // The spinner stands only while there is nothing to show. A failed first load leaves just the
  // retry link, and a failed reload puts it above the old rows. An empty array is truthy, so an
  // empty list still gets its add box.
  if (!of.data && of.isLoading) return <ListLoading />;
  return (
    <View style={styles.entries}>
      {of.isFailed ? <Button kind="link" name="加载失败，点击重试" onPress={of.reload} /> : null}
      {of.data ? children : null}
    </View>
  );
}

/**
 * The name on the button follows isSelected while act is decided by the parent, so both must come
 * from the same selection.
 */
interface VisitProps {
  visit: CaseHistoryInfo;
  isSelected: boolean;
  toggle: () => void;
  act: () => void;
}

/**
 * The pictures are ids that the service turns into addresses. Thumbnails exist only while the
 * visit is unfolded, so a folded one does not load its images. Comparing the length with 0 yields
 * false rather than a bare 0, which React Native would refuse to draw outside a text.
 */
function Visit({ visit, isSelected, toggle, act }: VisitProps) {
  const { clinic_pictures: pictures } = visit;
  const service = new ServiceCaseHistory();
  const uris = pictures.map((id) => service.getUrlGetCaseHistoryImage(id));
  return (
    <VisitStep
      visit={visit}
      action={<Action name={isSelected ? '编辑' : '删除'} onPress={act} />}
      fold={{ isOpen: isSelected, toggle }}
      pictures={isSelected && uris.length > 0 && <Thumbnails uris={uris} />}
    />
  );
}

/**
 * The group carries the contact's name, so a screen reader can tell whose 编辑 button it has
 * reached. The relation is stored as a code and looked up for its words.
 */
const Contact = ({ contact, edit }: { contact: EmergencyContactData; edit: () => void }) => (
  <View role="group" aria-label={contact.name} style={styles.contact}>
    <View style={styles.headline}>
      <ZText style={[styles.line, styles.fill]}>姓名：{contact.name}</ZText>
      <Action name="编辑" onPress={edit} />
    </View>
    <ZText style={styles.line}>电话：{contact.phone}</ZText>
    <ZText style={styles.line}>与你的关系：{contactRelations[contact.relation_type]}</ZText>
    <ZText style={styles.line}>通讯地址：{contact.address}</ZText>
  </View>
);

const Action = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Button kind="link" size="small" name={name} style={styles.action} onPress={onPress} />
);

/**
 * The box shows only a plus, so the label is its sole name for a screen reader. The wrapper keeps
 * the press event from reaching the handler as an argument.
 */
const AddBox = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" accessibilityLabel={label} style={styles.add} onPress={() => onPress()}>
    <Image source={{ uri: `${ImageRoots.MINE_ICON}addPlusIcon.png` }} style={styles.plus} />
  </Pressable>
);

const styles = StyleSheet.create({
  entries: { padding: 15 },
  fill: { flex: 1 },
  line: { ...TextStyles.body, lineHeight: 22 },
  headline: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  action: { fontSize: 15 },
  contact: {
    rowGap: 6,
    marginBottom: 12,
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  add: {
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.ground,
  },
  plus: { width: 32, height: 32 },
});
