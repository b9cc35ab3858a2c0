import { addControls } from '../control';

/** A book that the world outside knows. */
interface OutsideBook {
  isbn: string;
  title: string;
  author?: string;
  publisher?: string;
  summary?: string;
  published?: string;
  /** In fen. */
  price?: string;
  /** Who lists it: the public database, or only the second-hand site. */
  at: 'database' | 'site';
  /** How the database behaves when it is asked for this book. */
  database?: 'down' | 'slow';
}

const books = new Map<string, OutsideBook>();

export const outsideBooks = {
  add: (book: OutsideBook) => void books.set(book.isbn, book),
  find: (isbn: string) => books.get(isbn),
};

addControls({ outsideBook: outsideBooks.add });
