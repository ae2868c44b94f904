import type { HeldFile } from '../outside';
import { Zip } from '../zip';

/** A JSON file of many values by their names, most of them as text that is parsed when somebody asks for them. */
export type Group = Record<string, unknown>;

/** Of a sign in UTF-8, for each of its places in a text. */
const MOST_BYTES = 3;
const isArchive = (file: Uint8Array): boolean => file[0] === 0x50 && file[1] === 0x4b; // "PK"

export const bytesOf = async (file: HeldFile): Promise<Uint8Array> => (file instanceof Uint8Array ? file : new Uint8Array(await file.arrayBuffer()));

/** `entry` is its name if it lies in an archive. */
export function readGroup(file: Uint8Array, entry: string): Group {
  return JSON.parse(new TextDecoder().decode(isArchive(file) ? new Zip(file).read(entry) : file));
}

/** The same with its values as the bytes of their text, which change threads without being copied. Only a page has threads, and so this encoder. */
export function packGroup(group: Group): Record<string, Uint8Array<ArrayBuffer> | null> {
  const encoder = new TextEncoder(); // oxlint-disable-line no-restricted-globals
  let room = new Uint8Array(); // for all of them: a buffer for each would take three times as long
  const pack = (value: unknown): Uint8Array<ArrayBuffer> | null => {
    if (!value) return null;
    const text = typeof value === 'string' ? value : JSON.stringify(value);
    if (room.length < text.length * MOST_BYTES) room = new Uint8Array(text.length * MOST_BYTES);
    return room.slice(0, encoder.encodeInto(text, room).written);
  };
  return Object.fromEntries(Object.entries(group).map(([name, value]) => [name, pack(value)]));
}
