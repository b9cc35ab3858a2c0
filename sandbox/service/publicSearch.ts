/*
 * Answers a text search with one list of uniform rows, in which the type tells a person from a
 * group. Persons come first, then groups that are not private, and nothing is paged or ranked.
 */
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServicePublicSearch } from '@/service/ServicePublicSearch';
import { serve } from '../serve';
import { groups } from '../world/groups';
import { people } from '../world/people';

const { GroupType, SearchResponseType } = TIMDefines;

export default serve(ServicePublicSearch, {
  SearchFor({ request }) {
    const text = request.search_text.trim();
    // Every string includes the empty one, so without this return a blank search would list every
    // group that is not private.
    if (!text) return [];
    const persons = people
      .all()
      .filter((person) => person.hasProfile && person.isFoundBy(text))
      .map(({ id, profile }) => ({
        id,
        name: profile.nick_name,
        image: profile.header_image_id,
        introduction: profile.self_signature,
        type: SearchResponseType.User,
      }));
    const open = groups
      .all()
      .filter(({ kind, texts }) => kind !== GroupType.PRIVATE && texts.name.includes(text))
      .map(({ id, texts }) => ({
        id,
        name: texts.name,
        image: texts.face_url,
        introduction: texts.introduction,
        type: SearchResponseType.Group,
      }));
    return [...persons, ...open];
  },
});
