/*
 * Shows a book handed over by the route as three boxes: summary, author and publishing facts.
 * Nothing is loaded here.
 */
import { shortYuan } from '@/core/money';
import type { BooksDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ResponseCommonBooksDetailData } from '@/service/ServiceCommonBooks';
import { InfoRows } from '@/widget/record/InfoRows';
import { FactBox, FactPage, FactText } from './FactPage';

export default function BooksDetails({ route }: ScreenProps<Partial<BooksDetailsParam>>) {
  // Without a book in the parameters an empty record stands in, so the fields below can be read
  // unchecked. The parameters themselves must be present.
  const { booksDetails: book = new ResponseCommonBooksDetailData() } = route.params;
  return (
    <FactPage title="书籍详情">
      <FactBox heading="简介">
        <FactText text={book.book_abstract} />
      </FactBox>
      <FactBox heading="作者介绍">
        <FactText text={`名字: ${book.author}${book.author_abstract}`} />
      </FactBox>
      <FactBox heading="版权">
        <InfoRows
          rows={[
            ['出版社', book.publisher],
            ['出版时间', book.publication_time],
            ['ISBN', book.code],
            ['价格', `¥ ${shortYuan(book.price)}`],
          ]}
        />
      </FactBox>
    </FactPage>
  );
}
