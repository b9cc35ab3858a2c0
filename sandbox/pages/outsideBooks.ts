/*
 * Plays two sources of books from one list: a database that answers in JSON, and a second-hand
 * shop with a search and a product page. A book's `database` and `at` fields decide whether the
 * database fails, dawdles or knows nothing of it; the shop's pages look at neither.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { addPages } from '../pages';
import { outsideBooks } from '../world/outsideBooks';
import { escapeHtml, htmlPage } from './shared/html';

const lastPiece = ({ pathname }: URL) => pathname.slice(pathname.lastIndexOf('/') + 1);
const facts = ['isbn', 'title', 'author', 'publisher', 'summary', 'published', 'price'] as const;
const json = (body: object) => ({ type: 'application/json', body: JSON.stringify(body) });

addPages({
  /** The public book database. */
  '/v2/book/isbn': async (url) => {
    const book = outsideBooks.find(lastPiece(url));
    if (book?.database === 'down') return { status: 503, type: 'text/plain', body: 'down' };
    // The answer comes after 30 seconds; `ref: false` keeps the waiting timer from holding the
    // process open.
    if (book?.database === 'slow') await pause(30_000, undefined, { ref: false });
    // This covers an unknown number as well as a book that is listed elsewhere.
    if (book?.at !== 'database') return json({ msg: 'book_not_found' });
    return json(Object.fromEntries(facts.map((field) => [field, book[field]])));
  },

  /** The second-hand book site's search. */
  '/product_result': (url) => {
    const book = outsideBooks.find(url.searchParams.get('key') ?? '');
    const results =
      book && `<a href="/product/${escapeHtml(book.isbn)}">${escapeHtml(book.title)}</a>`;
    return htmlPage('旧书搜索', '', `<div id="listBox">${results ?? '没有找到'}</div>`);
  },

  '/product': (url) => {
    const book = outsideBooks.find(lastPiece(url));
    if (!book) return undefined;
    const rows = facts.map(
      (field) => `<p itemprop="${field}">${escapeHtml(book[field] ?? '')}</p>`,
    );
    return htmlPage(book.title, '', rows.join(''));
  },
});
