import { anyList, BaseResponse, ResponseTexts } from '@/core/records';
import { call, picture, serviceClient, upload } from '@/core/serviceClient';

export class RequestCommonBooksDetailByCode {
  code = '';
}

export class ResponseCommonBooksDetailData {
  id = '';
  code = '';
  /** The title; empty: nobody knows this book yet. */
  goods_name = '';
  publisher = '';
  edition = '';
  packaging = '';
  publication_time = '';
  paper_capacitor = '';
  page_num = '';
  language = '';
  book_abstract = '';
  author = '';
  author_abstract = '';
  country = '';
  recommend_types = anyList();
  image = '';
  price = 0;
  image_ids: string[] = [];
  /** 0 the library's own data, 1 those of an outside book database. */
  data_source_type = 0;
  is_collected = false;
  translate = '';
  publisher_address = '';
  publisher_phone = '';
}

/** Its `code` is a `DataSourceType`. */
export class ResponseCommonBooksDetail extends BaseResponse {
  data = new ResponseCommonBooksDetailData();
}

export class RequestCommonBooksDetailById {
  id = '';
}

export class RequestSaveAnotherSourceData {
  code = '';
  /** What the outside source answered, as it came. */
  raw_data = '';
}

/** What a user knows of a book. */
export class RequestUpsertBookInfo {
  code = '';
  /** Comes back as `goods_name`. */
  book_name = '';
  author = '';
  publisher = '';
  price = 0;
  book_abstract = '';
  image_ids: string[] = [];
  cover_image = '';
  country = '';
  author_abstract = '';
  translate = '';
  publication_time = '';
  publisher_address = '';
  publisher_phone = '';
}

/** Books known by their ISBN. */
export class ServiceCommonBooks extends serviceClient('serviceCommonBooks', {
  GetCommonBooksInfoByCode: call(RequestCommonBooksDetailByCode, ResponseCommonBooksDetail),
  GetCommonBooksInfoById: call(RequestCommonBooksDetailById, ResponseCommonBooksDetail),
  /** The book is stored when the reply's `code` is 0. */
  SaveAnotherSourceData: call(RequestSaveAnotherSourceData, ResponseCommonBooksDetail),
  UpsertBookInfo: call(RequestUpsertBookInfo, BaseResponse),
  BookImageUpload: upload(ResponseTexts),
  /** Pictures that users uploaded. */
  GetUserDataImageData: picture,
  /** Pictures of the library itself. */
  GetCommonImageData: picture,
}) {}
