import { type Group, readGroup } from './res/readGroup';
import type { Pixels } from './res/Texture';
import type { Untyped } from './untyped';
import { withProps } from './withProps';

/** What the client asks of the world around it. The page puts in the browser's forms, tests their own. */
export interface HttpAnswer {
  ok: boolean;
  status: number;
  text: string;
}
export interface SocketEvents {
  open(): void;
  data(bytes: Uint8Array): void;
  close(): void;
  error(): void;
}
export interface Socket {
  send(bytes: Uint8Array): void;
  close(): void;
}
export interface Store {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
}
export interface SoundChannel {
  stop(): void;
}
export interface Sound {
  /** Looping for music, once for an effect. */
  play(loop: boolean): SoundChannel;
}
export interface Picture {
  source: Pixels;
  width: number;
  height: number;
}
/** Bytes, or where a host keeps them until they are needed. */
export type HeldFile = Uint8Array | Blob;
export interface Outside {
  /** Uniform in [0, 1). */
  random(): number;
  /** The device's clock in ms since 1970. */
  deviceTime(): number;
  store: Store;
  /** A form post; a time-out is a failure too. */
  post(url: string, body: string, headers: Record<string, string>): Promise<HttpAnswer>;
  load(url: string): Promise<Uint8Array>;
  /** For what this host itself will read. */
  loadFile(url: string): Promise<HeldFile>;
  /** Beside everything else where the host can. `entry` is the file's name if it lies in an archive. */
  readGroup(file: HeldFile, entry: string): Promise<Group>;
  decodeImage(file: HeldFile): Promise<Picture>;
  makeSound(file: Uint8Array): Sound;
  connect(url: string, events: SocketEvents): Socket;
  /** The globals of the host page. */
  page: Record<string, Untyped>;
  reload(): void;
  /** Offers the player a file to keep. */
  saveFile(name: string, text: string): void;
  /** Puts it on the clipboard, in answer to a tap; false where that is forbidden. */
  copy(text: string): boolean;
}

function memoryStore(): Store {
  const kept = new Map<string, string>();
  return { get: (key) => kept.get(key) ?? null, set: (key, value) => void kept.set(key, value), remove: (key) => void kept.delete(key) };
}

/** Without a screen and a network: nothing answers. */
export const alone = (): Outside => ({
  random: () => Math.random(),
  deviceTime: () => Date.now(),
  store: memoryStore(),
  post: () => Promise.resolve({ ok: false, status: 0, text: '' }),
  load: (url) => Promise.reject(new Error(`nothing to load ${url} from`)),
  loadFile: (url) => outside.load(url),
  readGroup: async (file, entry) => readGroup(file as Uint8Array, entry),
  decodeImage: () => Promise.resolve({ source: null, width: 1, height: 1 }),
  makeSound: () => ({ play: () => ({ stop: () => {} }) }),
  connect: () => ({ send: () => {}, close: () => {} }),
  page: {},
  reload: () => {},
  saveFile: () => {},
  copy: () => false,
});

export const outside: Outside = alone();
export const setOutside = (parts: Partial<Outside>): void => void withProps(outside, parts);
