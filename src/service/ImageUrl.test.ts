import { expect, test } from 'vitest';
import { DefaultImages, ImageUrl } from './ImageUrl';

test('a picture comes from the service that keeps it', () => {
  expect(ImageUrl.getRefuseImage('5f3a')).toMatch(
    /\/upload\/daDavirirOzu\/serviceRefund\/DowandIamge\?user_token=.+&file_id=5f3a$/,
  );
});

test.each(['', null, undefined, 7 as never])('%j is no picture', (id) => {
  expect(ImageUrl.getPersionalHandler(id)).toBe(DefaultImages.defaultUserImage);
  expect(ImageUrl.getCommentImage(id)).toBe('');
});
