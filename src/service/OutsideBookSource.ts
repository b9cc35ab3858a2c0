import { Endpoints } from '@/core/config';
import { ServiceCommonBooks } from './ServiceCommonBooks';

/** A book's `data_source_type`. */
export const BookDataSource = { Normal: 0, DouBan: 1 } as const;

/** In milliseconds: the user waits for the database, but does not depend on it. */
const patience = 5000;

const save = (code: string, raw_data: string) =>
  new ServiceCommonBooks().callSaveAnotherSourceData({ code, raw_data });

/** Finds books that the server does not know. What a source says goes to the server unread. */
export const OutsideBookSource = {
  saveSuccess: 0,
  bookNotFound: 8005,
  uncorrectFormat: 3008,
  requestDouBan_URL: Endpoints.urlBookIsbnLookup,

  /** Fails when the public book database cannot be reached, or answers no JSON. */
  async fetchDoubanData(isbn: string): Promise<string> {
    const late = new AbortController();
    const timer = setTimeout(() => late.abort(), patience);
    try {
      const address = OutsideBookSource.requestDouBan_URL + encodeURIComponent(isbn);
      const answer = await fetch(address, { signal: late.signal, credentials: 'omit' });
      const book: unknown = await answer.json();
      console.log('fetchDoubanData:', book);
      return JSON.stringify(book);
    } finally {
      clearTimeout(timer);
    }
  },

  saveDoubanData(code: string, rawData: string) {
    console.log('saveDoubanData:', code);
    return save(code, rawData);
  },

  saveWebsiteData: save,
};
