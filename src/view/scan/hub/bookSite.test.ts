/*
 * Checks that a code is escaped in the search address, and that a result link is followed only
 * within the site's own domain.
 */
import { expect, test } from 'vitest';
import { Endpoints } from '@/core/config';
import { resultPage, searchPage } from './bookSite';

// The leading "search." is dropped to get the domain, so sibling hosts pass, while a name that
// merely ends alike does not.
Endpoints.urlBookSiteSearch = 'https://search.books.example/product_result/?key=';

test('a code cannot change the address of the search', () => {
  expect(searchPage('1&a=/?#').address).toBe(`${Endpoints.urlBookSiteSearch}1%26a%3D%2F%3F%23`);
});

test.each([
  ['https://item.books.example/1', true],
  ['http://books.example/1', true],
  ['', false],
  ['javascript:alert(1)//books.example', false],
  ['https://otherbooks.example/', false],
  ['https://books.example.evil.example/', false],
  ['https://books.example@evil.example/', false],
  ['https://evil.example\\.books.example/', false],
])('a link to %s is followed: %s', (link, isFollowed) => {
  expect(resultPage(link) !== undefined).toBe(isFollowed);
});
