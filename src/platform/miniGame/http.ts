import type { HttpAnswer } from '../outside';
import { readPackaged } from './files';
import { host, type HostAnswer, hostError } from './host';

/** In ms, for all of an answer: hosts don't tell how far it has come. */
const POST_TIME = 15000;
const FILE_TIME = 60000;

const isGood = (status: number): boolean => status >= 200 && status < 300;

export async function post(url: string, data: string, header: Record<string, string>): Promise<HttpAnswer> {
  try {
    const answer = await new Promise<HostAnswer>((success, fail) =>
      host.request({ method: 'POST', url, data, header, dataType: 'text', responseType: 'text', timeout: POST_TIME, success, fail }),
    );
    return { ok: isGood(answer.statusCode), status: answer.statusCode, text: answer.data as string };
  } catch {
    return { ok: false, status: 0, text: '' };
  }
}

/** What has no host in its address lies in the game's packages. */
export const load = (url: string): Promise<Uint8Array> => (/^https?:/.test(url) ? fetchFile(url) : readPackaged(url));

async function fetchFile(url: string): Promise<Uint8Array> {
  const { statusCode, data } = await new Promise<HostAnswer>((success, fail) =>
    host.request({
      method: 'GET',
      url,
      dataType: 'text',
      responseType: 'arraybuffer',
      timeout: FILE_TIME,
      success,
      fail: (failure) => fail(hostError(failure)),
    }),
  );
  if (!isGood(statusCode)) throw new Error(`${url}: ${statusCode}`);
  return new Uint8Array(data as ArrayBuffer);
}
