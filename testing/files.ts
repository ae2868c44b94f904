import { setOutside } from '../src/platform/outside';

/** The files that the client can load: text, bytes, or JSON from an object. `asked` lists what it asked for. */
export function serveFiles(files: Record<string, string | Uint8Array | object>): { asked: string[]; files: typeof files } {
  const asked: string[] = [];
  const load = async (url: string): Promise<Uint8Array> => {
    asked.push(url);
    const file = files[url];
    if (file === undefined) throw new Error(`no file ${url}`);
    if (file instanceof Uint8Array) return file;
    return new TextEncoder().encode(typeof file === 'string' ? file : JSON.stringify(file));
  };
  setOutside({ load });
  return { asked, files };
}

/** Waits for the pending promises. */
export const settle = (): Promise<void> => new Promise((done) => void setTimeout(done));
