/*
 * Draws the cards of the strip: a common Card frame, filled by PersonCard for somebody who scanned
 * the same code and by OwnerCard for the claimant of a car. Touches are split by layers: a
 * Pressable under the whole card opens the person's page, picture and texts let touches through to
 * it, and the buttons at the foot take their own. An optional callback that is left out takes its
 * button with it.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import type { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';
import type { UserMeetSimplePersonalInfo } from '@/service/ServiceMeet';
import { Avatar } from '@/widget/people/Avatar';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Colors, ScreenDimensions, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { IconLine, NameLine, PersonLabels } from '../PersonLines';
import { CornerIconImage } from './CornerIconImage';
import { distanceText } from './Meeting';

/**
 * Read once when the module loads, so cards keep their size if the window changes later. On a
 * screen 400 wide a card is 320 and the step 336: a gap of 16, with 24 of each neighbour in view.
 */
const { width: screenWidth, height: screenHeight } = ScreenDimensions();
const cardWidth = screenWidth * 0.8;

/** From one card to the next. */
export const cardStep = screenWidth * 0.84;

interface CardProps {
  /**
   * Only read out, as part of the label of the card's Pressable; the visible name comes with the
   * children.
   */
  name: string;
  picture: ReactNode;
  children: ReactNode;
  /** Stands at the foot, and takes touches of its own. */
  foot: ReactNode;
  onOpen: () => void;
}

/**
 * The Pressable must come first, as later siblings are drawn over it. It is a sibling of the foot
 * and not its parent, so pressing a button there does not open the page as well.
 */
const Card = ({ name, picture, children, foot, onOpen }: CardProps) => (
  <View style={styles.card}>
    <Pressable
      role="button"
      accessibilityLabel={`${name}的主页`}
      style={StyleSheet.absoluteFill}
      onPress={() => onOpen()}
    />
    <View style={styles.inert}>
      {picture}
      <View style={styles.texts}>{children}</View>
    </View>
    <View style={styles.foot}>{foot}</View>
  </View>
);

interface CardButtonProps {
  text: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

/**
 * The icon is hidden from screen readers, since the text already names the button. The press event
 * is not passed on to onPress.
 */
const CardButton = ({ text, icon, onPress }: CardButtonProps) => (
  <Pressable role="button" style={styles.button} onPress={() => onPress()}>
    <Image source={icon} accessible={false} style={styles.icon} />
    <ZText style={TextStyles.note}>{text}</ZText>
  </Pressable>
);

const Signature = ({ text }: { text: string }) => (
  <ZText style={TextStyles.detail} numberOfLines={1}>
    {text}
  </ZText>
);

interface PersonCardProps {
  person: UserMeetSimplePersonalInfo;
  onOpen: () => void;
  /**
   * Without it the foot holds only the place.
   */
  onChat?: () => void;
}

/** Somebody who has scanned the same code. */
export function PersonCard({ person, onOpen, onChat }: PersonCardProps) {
  // An empty address means the place is kept secret, and then the distance is not shown either.
  // Otherwise a distance of 0.5 gives a second line "距您500m", which is why the IconLine has two
  // lines.
  const { current_address: address, current_distance: distance } = person;
  const place = address ? `${address}\n距您${distanceText(distance)}` : '位置:保密';
  return (
    <Card
      name={person.nick_name}
      onOpen={onOpen}
      picture={<Avatar picture={person.head_image_id} size={cardWidth} style={styles.picture} />}
      foot={
        <>
          <View style={[styles.inert, styles.place]}>
            <IconLine icon="addressIcon.png" text={place} lines={2} />
          </View>
          {onChat ? (
            <CardButton text="聊天" icon={ExploreImages.goodListchat} onPress={onChat} />
          ) : null}
        </>
      }
    >
      <NameLine {...person} />
      <Signature text={`个性签名: ${person.self_signature}`} />
      <PersonLabels {...person} isOnCard />
    </Card>
  );
}

interface OwnerCardProps {
  car: ScannerCarBrandRespData;
  onOpen: () => void;
  onChat: () => void;
  /**
   * Left out, the 留言 button is missing while the other two stay.
   */
  onLeaveWord?: () => void;
  onMoveCar: () => void;
}

/** Whoever has claimed the scanned car. */
export const OwnerCard = ({ car, onOpen, onChat, onLeaveWord, onMoveCar }: OwnerCardProps) => (
  <Card
    name={car.nick_name}
    onOpen={onOpen}
    picture={
      <CornerIconImage
        picture={car.head_image_id}
        size={cardWidth}
        style={styles.picture}
        cornerIconSource={ExploreImages.goodListcarOwner}
        cornerLabel="车主"
        styleIcon={styles.badge}
      />
    }
    foot={
      <>
        <CardButton text="聊天" icon={ExploreImages.goodListchat} onPress={onChat} />
        {onLeaveWord ? (
          <CardButton text="留言" icon={ExploreImages.goodListleaveMessage} onPress={onLeaveWord} />
        ) : null}
        <CardButton text="立即挪车" icon={ExploreImages.goodListmoveCar} onPress={onMoveCar} />
      </>
    }
  >
    <NameLine {...car} />
    <Signature text={car.self_signature} />
    <PersonLabels
      age={car.claimant_age}
      constellation={car.claimant_constellation}
      profession={car.claimant_profession}
    />
  </Card>
);

/**
 * overflow cuts the square picture to the card's round corners. "none" on inert covers all that is
 * inside it, while "box-none" on foot lets only the gaps between the buttons through. The
 * picture's limit counts on short screens: at 400 by 640 it is 640 - 345 = 295, less than the
 * card's width of 320.
 */
const styles = StyleSheet.create({
  card: {
    width: cardWidth,
    minHeight: (cardWidth * 4) / 3,
    alignSelf: 'center',
    marginVertical: 16,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: Colors.surface,
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.1)',
  },
  inert: { pointerEvents: 'none' },
  // On a short screen the picture gives way to the header, the texts and the round buttons.
  picture: { maxHeight: screenHeight - 345, borderRadius: 0 },
  badge: { width: 40, height: 40, margin: 10 },
  texts: { paddingHorizontal: 15, paddingTop: 12, rowGap: 6 },
  foot: {
    height: 84,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
  place: { flex: 1 },
  button: { minWidth: 48, alignItems: 'center', rowGap: 2 },
  icon: { width: 34, height: 34 },
});
