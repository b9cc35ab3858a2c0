import { LQUrl } from '@/core/config';
import { HttpClient } from '@/core/HttpClient';
import type { Specimen } from '@/core/specimens';

/** The sandbox's specimens of plates, or of a `RecogType`, each with the address of its picture. */
export async function listSpecimens(kind: 'plate' | number) {
  const query = `kind=${kind}&user_token=${HttpClient.userToken}`;
  const answer = await fetch(`${LQUrl.urlHost}/specimens/list?${query}`);
  if (!answer.ok) throw new Error('no specimens');
  const specimens: Specimen[] = await answer.json();
  return specimens.map(({ title, path }) => ({ title, uri: LQUrl.urlHost + path }));
}
