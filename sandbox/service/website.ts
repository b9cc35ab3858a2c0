import { ServiceWebsite } from '@/service/ServiceWebsite';
import { serve } from '../serve';
import { library } from '../world/library';
import { things } from '../world/things';

export default serve(ServiceWebsite, {
  GetWebsiteDetailByCode({ request }) {
    const thing = things.byCode(request.code);
    const { name, website_type, key_words } = library.websites.of(thing);
    const description = [name, website_type, ...key_words].filter(Boolean).join(' ');
    return { id: thing?.detailId, description };
  },

  UpsertWebsiteInfo: ({ request: { code, ...fields } }) => void library.websites.put(code, fields),
});
