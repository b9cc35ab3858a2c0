/*
 * Turns the rows of the claim lists into entries that look alike: something on the left, a column
 * of short lines, and at times something on the right. Each exported function takes one record and
 * only chooses pictures and words; Entry does the layout for all of them. Small helpers join two
 * texts, pair texts with icons and settle which address a picture has. They are plain functions
 * that return elements, so they hold no state and use no hooks.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ImageUrl } from '@/service/ImageUrl';
import type {
  ApplyCompanyItem,
  ClaimAddressItem,
  ClaimCarCodeItem,
  ClaimCompanyItem,
  ClaimCustomItem,
  ClaimPetItem,
} from '@/service/records/claimRows';
import { ServiceCaseReport } from '@/service/ServiceCaseReport';
import type { ResponseClaimFamilyListData } from '@/service/ServiceClaimFamily';
import { Picture } from '@/widget/picture/Picture';
import { explorePicture } from '@/widget/picture/servedPictures';
import { Tag } from '@/widget/Tag';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const { EXPLORE_ICON, MINE_ICON } = ImageRoots;
const gap = '\u2002\u2002';
/**
 * The trim drops the gap when one side is empty: spaced('Li', '') gives 'Li', not 'Li' with two
 * wide spaces after it. JavaScript's trim also removes these en spaces.
 */
const spaced = (one: string, other: string | number) => (one + gap + other).trim();

/** A text or anything else, after a small picture if it has one. */
type Line = [content: ReactNode, icon?: string];

/**
 * Content of type object is drawn as it stands, which covers elements, arrays of elements and
 * null. The rest, such as a string or number, is wrapped in a ZText, because React Native refuses
 * bare text inside a View. A line without an icon, or with an empty one, starts at the left edge.
 */
function Entry({ left, lines, right }: { left: ReactNode; lines: Line[]; right?: ReactNode }) {
  return (
    <View style={styles.entry}>
      {left}
      <View style={styles.lines}>
        {lines.map(([content, uri], at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of an entry never move
          <View key={at} style={styles.line}>
            {uri ? <Image source={{ uri }} style={styles.icon} /> : null}
            {typeof content === 'object' ? (
              content
            ) : (
              <ZText numberOfLines={1} style={styles.text}>
                {content}
              </ZText>
            )}
          </View>
        ))}
      </View>
      {right}
    </View>
  );
}

/**
 * One fixed size for these pictures keeps the text columns of neighbouring entries in line.
 */
const photo = (uri: string, fallback?: ImageSourcePropType) => (
  <Picture {...{ uri, fallback }} style={styles.photo} />
);

/**
 * Names and files are paired by position, so both lists must change together.
 */
const [anyHome, anyCompany] = ['defaultHome.png', 'defaultCompany.png'].map(explorePicture);

/** The newer lists get a file's id where these expect an address. */
const addressOf = (picture: string, byId: (id: string) => string) =>
  !picture || picture.includes('/') ? picture : byId(picture);

/**
 * Paired with texts by position: the second text gets address.png. There are three icons, so
 * afterIcons must not be given more than three texts.
 */
const icons = ['identity.png', 'address.png', 'contact.png'];
const afterIcons = (texts: string[]) =>
  texts.map((text, at): Line => [text, MINE_ICON + icons[at]]);

/**
 * An is_type of 0 means a home; any other value is drawn as a company, with that picture, badge
 * and fields. Both branches yield three texts, as afterIcons needs.
 */
export function addressEntry(row: ClaimAddressItem) {
  const isHome = row.is_type === 0;
  const badge = EXPLORE_ICON + (isHome ? 'homeIcon.png' : 'companyIcon.png');
  // The identity goes through String because afterIcons takes strings only.
  const texts = isHome
    ? [row.home_address, String(row.home_identity), spaced(row.home_active, row.home_sex)]
    : [
        row.company_name,
        row.company_telephone,
        spaced(row.company_active, row.company_active_type),
      ];
  // The badge is placed against this View, which is as large as the photo. Its offsets of -4 let
  // it stick out 4 points past the lower right corner.
  const left = (
    <View>
      {isHome ? photo(row.home_image, anyHome) : photo(row.company_image, anyCompany)}
      <Image source={{ uri: badge }} style={styles.badge} />
    </View>
  );
  return <Entry left={left} lines={afterIcons(texts)} />;
}

/**
 * The colour line has no icon, so its text is indented by 24, the 16 of an icon plus the columnGap
 * of 8, to stand under the model. The third line takes its first icon from Entry and brings the
 * second inside its content.
 */
export const plateEntry = (row: ClaimCarCodeItem) => (
  <Entry
    left={<ZText style={styles.plate}>{row.car_code_number}</ZText>}
    lines={[
      [row.car_model, `${MINE_ICON}car.png`],
      [
        <ZText key="color" style={[styles.text, styles.indented]}>
          {row.car_color}
        </ZText>,
      ],
      [
        <>
          <ZText style={styles.text}>{row.car_di_di}</ZText>
          <Image source={{ uri: `${MINE_ICON}cloth.png` }} style={styles.icon} />
          <ZText style={styles.text}>{row.code_sex}</ZText>
        </>,
        `${MINE_ICON}contact.png`,
      ],
    ]}
  />
);

/**
 * Sex and breeding state are tested for truth: 0 gives 公 and 配种期, 1 gives 母 and 绝育.
 */
export const petEntry = (row: ClaimPetItem) => (
  <Entry
    left={photo(addressOf(row.pet_head, ImageUrl.getPersionalHandler))}
    lines={[
      [`昵称：${row.pet_name}`],
      [`品种：${row.pet_varieties}`],
      [`年龄：${row.pet_age}`],
      [`性别：${row.pet_sex ? '母' : '公'}${gap}婚恋情况：${row.pet_birth ? '绝育' : '配种期'}`],
    ]}
  />
);

/**
 * Reached through addressOf only for a picture that is neither empty nor has a slash: 'ab12' is
 * turned into an address here, while 'a/b.png' is used unchanged.
 */
const memberPicture = (id: string) => new ServiceCaseReport().getUrlReadCaseReportImage(id);

export const familyEntry = (row: ResponseClaimFamilyListData) => (
  <Entry
    left={photo(addressOf(row.figure_head, memberPicture))}
    lines={[
      ...afterIcons([
        `姓名：${row.name}`,
        `现居地：${row.living_place}`,
        `家人联系方式：${row.family_contact}`,
      ]),
      [`有无病史：${Number(row.have_history_disease) === 0 ? '有' : '无'}`],
      [<Tag key="cloud" text="查看云病例" />],
    ]}
  />
);

/**
 * The icons come with the record, unlike in addressEntry. An empty edit_img leaves the right side
 * out.
 */
export const companyEntry = (row: ClaimCompanyItem) => (
  <Entry
    left={photo(row.label_img, anyCompany)}
    lines={[
      [row.company, row.company_icon],
      [row.address, row.address_icon],
      [spaced(row.work, row.work_func), row.work_icon],
    ]}
    right={row.edit_img ? <Image source={{ uri: row.edit_img }} style={styles.icon} /> : null}
  />
);

export function companyApplicationEntry(row: ApplyCompanyItem) {
  // The Set drops a repeated work and the filter an empty one. This also keeps the tag keys
  // unique: 'A' and 'A' give one tag, 'A' and '' give one, two empty ones give none.
  const works = [...new Set([row.work_one, row.work_two])].filter(Boolean);
  // Entry tells the two results apart by type: the array of tags is drawn as it is, the string 无
  // becomes text.
  const tags = works.length > 0 ? works.map((text) => <Tag key={text} text={text} />) : '无';
  const icon = `${EXPLORE_ICON}shareBike.jpg`;
  return (
    <Entry
      left={photo(row.label_img, anyCompany)}
      lines={[row.company, row.address, tags].map((content) => [content, icon])}
    />
  );
}

export const customEntry = (row: ClaimCustomItem) => (
  <Entry
    left={null}
    lines={[
      [row.custom_title, row.head_icon],
      [`姓名：${row.name}`],
      [`税号：${row.duty_paragraph}`],
      [`地址：${row.address}`],
      [`电话：${row.telephone}`],
    ]}
  />
);

/**
 * In text, flexShrink lets a long line give way and be cut off at one line, where it would
 * otherwise push past the entry's edge.
 */
const styles = StyleSheet.create({
  entry: { flex: 1, padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 15 },
  lines: { flex: 1, rowGap: 6 },
  line: { minHeight: 20, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  icon: { width: 16, height: 16, borderRadius: 8 },
  text: { ...TextStyles.detail, flexShrink: 1 },
  indented: { marginLeft: 24 },
  photo: { width: 100, height: 90 },
  badge: { position: 'absolute', right: -4, bottom: -4, width: 24, height: 24 },
  plate: {
    width: 100,
    lineHeight: 36,
    borderRadius: 5,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 16,
    color: Colors.surface,
    backgroundColor: Colors.link,
  },
});
