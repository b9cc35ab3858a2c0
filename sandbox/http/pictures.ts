/*
 * Answers a picture request for a logged-in person, either through the handler of a service or,
 * without a service, from the uploaded files. The token comes from the query instead of a cookie.
 * A missing file leads to a stock picture, a Refusal to a 403, and other errors go on to the
 * caller.
 */
import { bare, findPage, type Page } from '../pages';
import { Refusal } from '../refusal';
import type { Served } from '../serve';
import { files, pictureType, type StoredFile } from '../world/files';
import { logins } from '../world/people';

/** A GET below the upload root. It runs picture handlers only: any link can cause one. */
export async function answerPicture(url: URL, served?: Served): Promise<Page | undefined> {
  if (served && !served.isPicture) return bare(405);
  const { user_token: token = '', ...query } = Object.fromEntries(url.searchParams);
  const user = logins.person(token);
  if (!user) return bare(403, 'not logged in');
  try {
    // Query values lie over the declared ones and stay texts, even where a number is declared.
    const request = { ...served?.request(), ...query };
    const call = {
      user,
      token,
      deviceId: '',
      os: query.token_type ?? '',
      origin: url.origin,
      request,
      files: [],
    };
    const file = served
      ? ((await served.handler(call)) as StoredFile)
      : uploaded(query.file_id ?? query.file_name ?? '', user.id, url.pathname.split('/')[3]);
    if (!file) return noPicture();
    return { type: pictureType(file.bytes) ?? 'image/jpeg', body: file.bytes, keep: 3600 };
  } catch (error) {
    if (error instanceof Refusal) return bare(403, error.message);
    throw error;
  }
}

/**
 * For a private file, what `shownTo` finds passes under any service, but what `of` finds only
 * under the service stored with it. Finding neither is refused too.
 */
function uploaded(id: string, viewerId: string, service?: string): StoredFile | undefined {
  if (!files.isPrivate(id)) return files.get(id);
  const shown = files.shownTo(viewerId, id);
  if (shown) return shown;
  const file = files.of(viewerId, id);
  if (!file || file.service !== service) throw new Refusal('没有权限');
  return file;
}

/** People without a picture are asked for with an empty id. */
const noPicture = () =>
  findPage('/mobile/')?.(new URL('http://sandbox/mobile/chat/icon/header.png'));
