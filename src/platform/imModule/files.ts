import { Endpoints, LQUrl } from '@/core/config';
import { machine } from '@/core/machine';
import { fileUri } from '../fileUri';
import type { UploadedFile } from './protocol';

/** Files stay with the server; this is where views and players of one session read them. */
export const fileAddress = (id: string, key: string, size?: number) =>
  `${LQUrl.urlHost}/im/file/${id}?key=${key}${size === undefined ? '' : `&size=${size}`}`;

export async function checkFile(address: string): Promise<void> {
  const { ok, status } = await fetch(address, { method: 'HEAD' });
  if (!ok) throw { code: status, message: '文件已失效' };
}

/** The server has looked at the file and will not have it: another try would end alike. */
export const isRefusal = (error: unknown) => !(error instanceof Error) && Object(error).code < 500;

export async function uploadFile(path: string, key: string): Promise<UploadedFile> {
  const form = new FormData();
  form.append('file', await machine.filePart(fileUri(path)), 'file');
  const gone = new AbortController();
  const timer = setTimeout(() => gone.abort(), Endpoints.uploadTimeout);
  try {
    const address = `${LQUrl.urlHost}/im/file?key=${key}`;
    const answer = await fetch(address, { method: 'POST', body: form, signal: gone.signal });
    if (!answer.ok) throw { code: answer.status, message: '文件上传失败' };
    return await answer.json();
  } finally {
    clearTimeout(timer);
  }
}
