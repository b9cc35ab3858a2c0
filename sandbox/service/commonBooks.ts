/*
 * Looks books up by code or id, and takes in book data in two ways: as raw text from an outside
 * source, and as a contribution typed in by a user. Raw text passes through readSource, which
 * gives a listing with its source or undefined, and is then merged with what the library holds.
 * Both ways end in books.put.
 */
import { DataSourceType } from '@/core/enumerations';
import { readRecord } from '@/core/records';
import { BookDataSource, OutsideBookSource } from '@/service/OutsideBookSource';
import { ServiceCommonBooks } from '@/service/ServiceCommonBooks';
import { Answer, serve } from '../serve';
import { checkContribution, picturesOf, whatIsGiven } from '../world/contributions';
import { library } from '../world/library';
import { things } from '../world/things';
import { keepPictures } from '../world/uploads';

const { books } = library;

class Listing {
  isbn = '';
  title = '';
  author = '';
  publisher = '';
  summary = '';
  published = '';
  price = '';
}

const entities: Record<string, string> = { '&amp;': '&', '&lt;': '<', '&gt;': '>', '&nbsp;': ' ' };

/**
 * Takes the text between an itemprop tag and the next tag: itemprop="author">A &amp; B< gives
 * author 'A & B'. An entity that the table lacks stays as written, and a field that occurs twice
 * keeps its last value.
 */
const readPage = (markup: string) =>
  Object.fromEntries(
    [...markup.matchAll(/itemprop="(\w+)">([^<]*)</g)].map(([, field, words = '']) => [
      field,
      words.replace(/&\w+;/g, (entity) => entities[entity] ?? entity),
    ]),
  );

/** The database answers a record; a page of the book site comes as one JSON text. */
function readSource(raw: string) {
  try {
    const said: unknown = JSON.parse(raw);
    // A JSON string is taken as page markup, and any other JSON value as the record itself. Text
    // that does not parse ends in the catch and is answered as a wrong format.
    return typeof said === 'string'
      ? { listing: readRecord(Listing, readPage(said)), source: BookDataSource.Normal }
      : { listing: readRecord(Listing, said), source: BookDataSource.DouBan };
  } catch {
    return undefined;
  }
}

export default serve(ServiceCommonBooks, {
  GetCommonBooksInfoByCode: ({ request }) => books.answer(things.byCode(request.code)),
  GetCommonBooksInfoById: ({ request }) => books.answer(things.byId(request.id)),
  BookImageUpload: keepPictures,

  /** The text has come by a user's phone: it fills gaps, and replaces nothing that is known. */
  SaveAnotherSourceData({ request: { code, raw_data } }) {
    const said = readSource(raw_data);
    if (!said) return new Answer({}, OutsideBookSource.uncorrectFormat);
    const { isbn, title, author, publisher, summary, published, price } = said.listing;
    // The listing must carry the very code that was asked for, and a title; otherwise nothing is
    // saved.
    if (isbn !== code || !title) return new Answer({}, OutsideBookSource.bookNotFound);
    const known = things.byCode(code);
    const found = {
      goods_name: title,
      author,
      publisher,
      book_abstract: summary,
      publication_time: published,
    };
    const source = known?.title ? known.source : DataSourceType.DataSourceType_From_Common;
    const held = books.of(known);
    // What is held is spread after what was found, so it wins. A held price other than 0 stays;
    // otherwise only one to nine digits count, so '4500' gives 4500 and '45.00' gives 0.
    const fields = {
      ...found,
      ...whatIsGiven(held),
      price: held.price || (/^\d{1,9}$/.test(price) ? Number(price) : 0),
      data_source_type: said.source,
    };
    return new Answer(books.of(books.put(code, fields, source)), OutsideBookSource.saveSuccess);
  },

  UpsertBookInfo({ request }) {
    const { code, book_name, cover_image, ...same } = request;
    checkContribution(book_name, '请输入书籍名称', same.price);
    const { ids, cover } = picturesOf(request);
    books.put(code, { ...same, goods_name: book_name, image_ids: ids, image: cover });
  },
});
