import { FriendSourceType } from '@/core/enumerations';
import { Refusal } from '../refusal';
import { claimedCars } from './cars';
import { type Person, people } from './people';
import { scans } from './scans';
import { things } from './things';

/** Answers the id of the person whom an id stands for. */
type Finder = (id: string, asker: Person) => string | undefined;

const finders = new Map<number, Finder>();

/** Screens know a stranger by where they came upon them: a feature tells how its ids lead to people. */
export const addStrangerSource = (source: number, find: Finder) => void finders.set(source, find);

/** Who has made a scan, unless they have hidden it. */
export const whoScanned: Finder = (id, asker) => {
  const scan = scans.byId(id);
  return scan?.isHidden && scan.personId !== asker.id ? undefined : scan?.personId;
};

addStrangerSource(FriendSourceType.Meet, whoScanned);

addStrangerSource(
  FriendSourceType.CarBrand,
  (id) => (claimedCars.findShown(id) ?? claimedCars.byPlate(things.byId(id)?.code ?? ''))?.ownerId,
);

/** The person behind a user id, or behind an id of this `FriendSourceType`. */
export function personBehind(source: number, id: string, asker: Person): Person {
  const person = people.byId(finders.get(source)?.(id, asker) ?? id);
  if (!person) throw new Refusal('用户不存在');
  return person;
}

function ageOf(birthday: string): number {
  const [born, now] = [new Date(birthday), new Date()];
  const years = now.getFullYear() - born.getUTCFullYear();
  const isAhead = (born.getUTCMonth() - now.getMonth() || born.getUTCDate() - now.getDate()) > 0;
  return Math.max(0, years - Number(isAhead)) || 0;
}

/** What anybody may see of a person. */
export function publicCard({ profile }: Person) {
  const { nick_name, sex, self_signature, constellation, profession, industry } = profile;
  const [head_image_id, age] = [profile.header_image_id, ageOf(profile.birthday)];
  return {
    nick_name,
    sex,
    head_image_id,
    self_signature,
    age,
    constellation,
    profession,
    industry,
  };
}
