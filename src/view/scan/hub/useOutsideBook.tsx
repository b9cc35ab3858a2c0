import { useEffect, useState } from 'react';
import { OutsideBookSource } from '@/service/OutsideBookSource';
import type { ResponseCommonBooksDetailData } from '@/service/ServiceCommonBooks';
import { WebPage } from '@/widget/page/WebPage';
import { type BookSitePage, resultPage, searchPage } from './bookSite';

/** The book as the server has stored it from the public database. A database that is down has none. */
export async function fromBookDatabase(code: string) {
  try {
    const text = await OutsideBookSource.fetchDoubanData(code);
    const reply = await OutsideBookSource.saveDoubanData(code, text);
    return reply.success && reply.code === OutsideBookSource.saveSuccess ? reply.data : undefined;
  } catch (error) {
    console.log('book database:', error);
    return undefined;
  }
}

/** Finds a book that the server does not know: in the public database, else on the book site. */
export function useOutsideBook(code: string, isUnknown: boolean) {
  const [book, setBook] = useState<ResponseCommonBooksDetailData>();
  const [page, setPage] = useState<BookSitePage>();

  useEffect(() => {
    if (!isUnknown) return;
    let isWanted = true;
    void fromBookDatabase(code).then((found) => {
      if (!isWanted) return;
      if (found) setBook(found);
      else setPage(searchPage(code));
    });
    return () => {
      isWanted = false;
    };
  }, [code, isUnknown]);

  const handleMessage = async (text: string) => {
    if (page?.isSearch) return setPage(resultPage(text));
    setPage(undefined);
    const { success, data } = await OutsideBookSource.saveWebsiteData(code, text);
    if (success && data.goods_name) setBook(data);
  };

  const hiddenPage = page && (
    <WebPage
      hidden
      title="旧书网站"
      address={page.address}
      script={page.script}
      onMessage={handleMessage}
      onFail={() => setPage(undefined)}
    />
  );
  // Once the server names the book itself, its record is the newer one.
  return { book: isUnknown && book?.goods_name ? book : undefined, hiddenPage };
}
