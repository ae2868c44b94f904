import type { HeldFile } from '../outside';
import { Zip } from '../zip';

/** A JSON file of many values by their names, most of them as text that is parsed when somebody asks for them. */
export type Group = Record<string, unknown>;

const isArchive = (file: Uint8Array): boolean => file[0] === 0x50 && file[1] === 0x4b; // "PK"

export const bytesOf = async (file: HeldFile): Promise<Uint8Array> => (file instanceof Uint8Array ? file : new Uint8Array(await file.arrayBuffer()));

/** `entry` is its name if it lies in an archive. */
export function readGroup(file: Uint8Array, entry: string): Group {
  return JSON.parse(new TextDecoder().decode(isArchive(file) ? new Zip(file).read(entry) : file));
}

/** The same with its values as the bytes of their text, which change threads without being copied. Only a page has threads, and so this encoder. */
export function packGroup(group: Group): Record<string, Uint8Array<ArrayBuffer> | null> {
  const encoder = new TextEncoder(); // oxlint-disable-line no-restricted-globals
  const pack = (value: unknown): Uint8Array<ArrayBuffer> | null =>
    value ? encoder.encode(typeof value === 'string' ? value : JSON.stringify(value)) : null;
  return Object.fromEntries(Object.entries(group).map(([name, value]) => [name, pack(value)]));
}
