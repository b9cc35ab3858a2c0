/*
 * Describes a website by its code and merges in what people add about it. Both directions go
 * through the library's website entries.
 */
import { ServiceWebsite } from '@/service/ServiceWebsite';
import { serve } from '../serve';
import { whatIsGiven } from '../world/contributions';
import { library } from '../world/library';
import { things } from '../world/things';

export default serve(ServiceWebsite, {
  GetWebsiteDetailByCode({ request }) {
    const thing = things.byCode(request.code);
    const { name, website_type, key_words } = library.websites.of(thing);
    // Blank parts are dropped so that they leave no double spaces.
    const description = [name, website_type, ...key_words].filter(Boolean).join(' ');
    return { id: thing?.detailId, description };
  },

  /** Nobody can see what others have told, so whatever a form leaves out stays. */
  UpsertWebsiteInfo({ request: { code, key_words, ...texts } }) {
    const known = library.websites.of(things.byCode(code)).key_words;
    // Known words keep their order and repeats vanish: a, b joined with b, c gives a, b, c.
    const all = [...new Set([...known, ...key_words])];
    library.websites.put(code, { ...whatIsGiven(texts), key_words: all });
  },
});
