import type { HttpAnswer } from '../outside';

/** Phones lose their network without telling: a request that hears nothing for so long has failed, in ms. */
const SILENCE = 15000;

/** Resolves in any case; a failed request has status 0. */
function request(
  method: string,
  url: string,
  type: XMLHttpRequestResponseType,
  body?: string,
  headers: Record<string, string> = {},
): Promise<XMLHttpRequest> {
  return new Promise((done) => {
    const http = new XMLHttpRequest();
    let watch: ReturnType<typeof setTimeout> | undefined;
    const listen = (): void => {
      clearTimeout(watch);
      watch = setTimeout(() => http.abort(), SILENCE);
    };
    http.onprogress = listen;
    http.onloadend = () => {
      clearTimeout(watch);
      done(http);
    };
    http.open(method, url);
    http.responseType = type;
    for (const [name, value] of Object.entries(headers)) http.setRequestHeader(name, value);
    listen();
    http.send(body);
  });
}
const isGood = (status: number): boolean => status >= 200 && status < 300;

export async function post(url: string, body: string, headers: Record<string, string>): Promise<HttpAnswer> {
  try {
    const { status, responseText } = await request('POST', url, 'text', body, headers);
    return { ok: isGood(status), status, text: responseText };
  } catch {
    return { ok: false, status: 0, text: '' }; // no URL at all
  }
}

async function get(url: string, type: 'arraybuffer' | 'blob'): Promise<unknown> {
  const { status, response } = await request('GET', url, type);
  const fromDisk = status === 0 && response; // apps bring their files along
  if (!isGood(status) && !fromDisk) throw new Error(`${url}: ${status || 'no connection'}`);
  return response;
}
export const load = async (url: string): Promise<Uint8Array> => new Uint8Array((await get(url, 'arraybuffer')) as ArrayBuffer);
export const loadFile = (url: string): Promise<Blob> => get(url, 'blob') as Promise<Blob>;
