/*
 * Checks the table of pictures against the source code of the app. The sources are read as text
 * once, when the module loads, and patterns pull the picture names out of them for the tests to
 * look up. Failures are collected in lists that must be empty, so a failing run prints the names
 * concerned.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { ShopLogoNames } from '@/core/shopLogos';
import { findPicture, findShipped, groups, pictures } from './table';

const root = join(import.meta.dirname, '../../src');
const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
const sources = files
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
  .map((file) => ({ file, code: readFileSync(join(root, file), 'utf8') }));

const mentioned = (pattern: RegExp) =>
  sources.flatMap(({ file, code }) =>
    [...code.matchAll(pattern)].map(([, name = '']) => ({ file, name })),
  );

test('every picture that the app names is drawn', () => {
  // A name counts when it directly follows a quote or the closing brace of one of these constants
  // in a template. A slash is not matched, so quoted paths stay out.
  const names = mentioned(
    /(?:['"`]|(?:_ICON|WIDGET|EXPLORE|SHOP_IMAGE)\})([\w-]+\.(?:png|jpe?g|gif))['"`]/g,
  );
  // Without this, a pattern that has stopped matching would let the next check pass on an empty
  // list.
  expect(names.length).toBeGreaterThan(0);
  expect(names.filter(({ name }) => !findPicture('', name))).toEqual([]);
});

test('every picture that the app carries with it is there, and can be drawn again', () => {
  const carried = mentioned(/require\('([^']+\.(?:png|jpe?g|gif))'\)/g);
  expect(carried.length).toBeGreaterThan(0);
  const missing = carried.filter(({ name }) => !existsSync(join(root, '..', name.slice(1))));
  expect(missing).toEqual([]);
  const stills = carried.filter(({ name }) => /\/icons\/.*(?<!gif)$/.test(name));
  expect(stills.filter(({ name }) => !findShipped(name.slice(1)))).toEqual([]);
});

test('shops have a logo, and an area with a picture of its own leaves the others theirs', () => {
  expect(ShopLogoNames.filter((name) => !findPicture('icon', name))).toEqual([]);
  const names = Object.keys(pictures);
  const own = names.filter((name) => name.includes('/'));
  // An entry chat/add.png requires a plain add.png as well, which the other areas fall back on.
  expect(own.filter((name) => !pictures[name.slice(name.lastIndexOf('/') + 1)])).toEqual([]);
});

test('no two groups draw the same name', () => {
  const names = groups.flatMap((group) => Object.keys(group));
  expect(names.filter((name, at) => names.indexOf(name) !== at)).toEqual([]);
});
