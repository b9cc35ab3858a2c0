/*
 * Adapts a book from the route to SampleMeetPage: it fills gaps with defaults, builds the labelled
 * lines, and passes the completed book on to the details screen.
 */
import { ScanCodeType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import type { BooksDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ResponseCommonBooksDetailData } from '@/service/ServiceCommonBooks';
import { SampleMeetPage } from './SampleMeetPage';

export default function ScannerForBooks({ route }: ScreenProps<Partial<BooksDetailParam>>) {
  // The route calls the code code_id, while the book below carries it as code. With no book at
  // all, both texts are ''.
  const { name = '', code_id: code = '' } = route.params.BooksDetail ?? {};
  // Later spreads win: defaults first, then the route's fields, then the code. A code_id of '123'
  // thus ends up as code '123', even if the route's book had another code. Spreading an absent
  // book adds nothing.
  const book = { ...new ResponseCommonBooksDetailData(), ...route.params.BooksDetail, code };
  return (
    <SampleMeetPage
      title={name}
      lines={[`书名：${name}`, `作者：${book.author}`, `出版商：${book.publisher}`]}
      summary={`简介：${book.book_abstract}`}
      onMore={() => NavigationService.gotoBooksDetails({ booksDetails: book })}
      objectId={book.id}
      objectType={ScanCodeType.ScanCode_Type_Books}
    />
  );
}
