/*
 * Turns a claim of whichever kind is present into one common shape, and draws that shape as a head
 * with picture, title and words, followed by labelled rows. The mapping from claim to shape holds
 * all the differences between kinds, so the component itself never asks which kind it has. The
 * member picture is exported because the guard band page draws it too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import type { ClaimDetailsPageParam } from '@/navigation/params';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceCaseReport } from '@/service/ServiceCaseReport';
import { ClaimAddressType } from '@/service/ServiceClaimAddress';
import { breedStates, petSexes } from '@/widget/claim/claimKinds';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Picture } from '@/widget/picture/Picture';
import { type InfoRow, InfoRows } from '@/widget/record/InfoRows';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** By `HomeIdentity` and by `CarIdentity`. */
const homeIdentities = ['户主', '租客'];
/**
 * Index 0 is blank on purpose of the lookup: the empty word is filtered out before joining, so
 * such a car shows just its model and colour.
 */
const carIdentities = ['', '车主', '租客'];

/** A family member's picture; the band's own where there is none. */
export const MemberPicture = ({ id, size }: { id?: string; size: number }) => (
  <Picture
    uri={id && new ServiceCaseReport().getUrlReadCaseReportImage(id)}
    fallback={{ uri: `${ImageRoots.EXPLORE_ICON}familylogo.png` }}
    size={size}
  />
);

/**
 * Each part is optional, and what is left out isn't drawn. An empty object therefore renders
 * nothing.
 */
interface Facts {
  /**
   * Drawn only inside the head, so it needs a title beside it to appear.
   */
  picture?: ReactNode;
  title?: string;
  isPlate?: boolean;
  /** Stand side by side under the title. */
  words?: (string | undefined)[];
  rows?: InfoRow[];
}

/**
 * The first kind found wins, in the order address, car, pet, family member. A company address has
 * to be tested before the general address case, which would otherwise take it and show only the
 * address and a home identity.
 */
function factsOf(claim: Partial<ClaimDetailsPageParam>): Facts {
  const { addressInfo: place, carInfo: car, petInfo: pet, familyInfo: member } = claim;
  if (place?.address_type === ClaimAddressType.company) {
    return {
      rows: [
        ['公司名称:', place.company_name],
        ['地址:', place.address],
        ['身份:', place.company_identity],
        ['营业时间:', place.business_hours],
        ['联系电话:', place.company_tele_phone],
        ['税号:', place.company_duty_paragraph],
      ],
    };
  }
  // A home has no rows, so its head keeps the full bottom padding.
  if (place) return { title: place.address, words: [homeIdentities[place.home_identity]] };
  if (car) {
    return {
      title: car.car_brand,
      isPlate: true,
      words: [carIdentities[car.identity], car.models, car.car_color],
      rows: [['联系电话:', car.contact]],
    };
  }
  if (pet) {
    // Without a stored head picture this is a falsy value instead of an address, and the fallback
    // picture is given for that case.
    const uri = pet.pet_head && ImageUrl.getPersionalHandler(pet.pet_head);
    return {
      picture: <Picture uri={uri} fallback={ExploreImages.claimpet} size={80} style={styles.pet} />,
      title: pet.pet_name,
      words: [pet.pet_varieties, petSexes[pet.pet_sex], `${pet.pet_age}岁`],
      rows: [
        ['毛色:', pet.pet_color],
        ['婚恋情况:', breedStates[pet.pet_birth]],
      ],
    };
  }
  if (!member) return {};
  // An empty list leaves head undefined, and the picture is then omitted altogether, so the band's
  // fallback image isn't used on this path. The list itself must exist, as destructuring undefined
  // would throw.
  const [head] = member.head_image_id;
  return {
    picture: head ? <MemberPicture id={head} size={80} /> : null,
    title: `姓名：${member.name}`,
    words: [`联系方式：${member.phone_number}`],
    rows: [
      ['详细地址:', member.address],
      ['紧急用药:', member.emergency_medicine],
    ],
  };
}

/** What was said of a thing when it was claimed. */
export function ClaimFacts({ claim }: { claim: Partial<ClaimDetailsPageParam> }) {
  // Words default to an empty list so that filtering works for shapes without any. For example,
  // ['', 'A', undefined, 'B'] is joined as A and B with one em space between them, leaving no gaps
  // for the missing ones.
  const { picture, title, isPlate, words = [], rows } = factsOf(claim);
  return (
    <>
      {title === undefined ? null : (
        <View style={[styles.head, rows && styles.aboveRows]}>
          {picture}
          <View style={styles.texts}>
            <ZText style={[styles.title, isPlate && styles.plate]}>{title}</ZText>
            <ZText style={TextStyles.detail}>{words.filter(Boolean).join('\u2003')}</ZText>
          </View>
        </View>
      )}
      {rows ? <InfoRows rows={rows} labelWidth={72} /> : null}
    </>
  );
}

/**
 * The head gives up its bottom padding when rows follow, since both then read as one block.
 */
const styles = StyleSheet.create({
  head: {
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 15,
    backgroundColor: Colors.surface,
  },
  aboveRows: { paddingBottom: 0 },
  texts: { flex: 1, rowGap: 8 },
  title: { ...TextStyles.heading, fontSize: 20 },
  plate: { color: Colors.link },
  pet: { backgroundColor: 'transparent' },
});
