import { inflateSync } from 'fflate';
import type { Untyped } from './untyped';

interface Entry {
  method: number;
  sum: number;
  packedSize: number;
  size: number;
  at: number;
}

const DIRECTORY_END = 0x06054b50;
const DIRECTORY_ENTRY = 0x02014b50;
const STORED = 0;
const DEFLATED = 8;

/** An opened archive. Entries are unpacked when they are asked for, and checked against their sums. */
export class Zip {
  readonly #entries = new Map<string, Entry>();
  readonly #view: DataView;

  constructor(private readonly bytes: Uint8Array) {
    this.#view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
    const end = this.#findEnd();
    let at = this.#view.getUint32(end + 16, true);
    for (let left = this.#view.getUint16(end + 10, true); left > 0; left--) at = this.#readEntry(at);
  }

  names(): string[] {
    return [...this.#entries.keys()];
  }
  has(name: string): boolean {
    return this.#entries.has(name);
  }
  /** Throws when the entry is missing or damaged. */
  read(name: string): Uint8Array {
    const entry = this.#entries.get(name);
    if (!entry) throw new Error(`no ${name} in the archive`);
    const unpacked = this.#unpack(entry);
    if (unpacked.length !== entry.size || checksum(unpacked) !== entry.sum) throw new Error(`${name} is damaged in the archive`);
    return unpacked;
  }
  readText(name: string): string {
    return new TextDecoder().decode(this.read(name));
  }
  readJson(name: string): Untyped {
    return JSON.parse(this.readText(name));
  }

  /** The end record stands before a comment of any length. */
  #findEnd(): number {
    for (let at = this.bytes.length - 22; at >= 0; at--) if (this.#view.getUint32(at, true) === DIRECTORY_END) return at;
    throw new Error('no archive');
  }
  #readEntry(at: number): number {
    const view = this.#view;
    if (view.getUint32(at, true) !== DIRECTORY_ENTRY) throw new Error('damaged archive');
    const nameEnd = at + 46 + view.getUint16(at + 28, true);
    this.#entries.set(new TextDecoder().decode(this.bytes.subarray(at + 46, nameEnd)), {
      method: view.getUint16(at + 10, true),
      sum: view.getUint32(at + 16, true),
      packedSize: view.getUint32(at + 20, true),
      size: view.getUint32(at + 24, true),
      at: view.getUint32(at + 42, true),
    });
    return nameEnd + view.getUint16(at + 30, true) + view.getUint16(at + 32, true);
  }
  #unpack({ method, packedSize, size, at }: Entry): Uint8Array {
    const begin = at + 30 + this.#view.getUint16(at + 26, true) + this.#view.getUint16(at + 28, true);
    const packed = this.bytes.subarray(begin, begin + packedSize);
    if (method === STORED) return packed.slice();
    if (method === DEFLATED) return inflateSync(packed, { out: new Uint8Array(size) });
    throw new Error(`packing method ${method} in an archive`);
  }
}

/** The sum that archives keep of each entry (CRC-32), four bytes at a time. */
export function checksum(bytes: Uint8Array): number {
  const [one, two, three, four] = sums;
  let sum = -1;
  let at = 0;
  for (const whole = bytes.length & ~3; at < whole; at += 4) {
    sum ^= bytes[at] | (bytes[at + 1] << 8) | (bytes[at + 2] << 16) | (bytes[at + 3] << 24);
    sum = four[sum & 255] ^ three[(sum >>> 8) & 255] ^ two[(sum >>> 16) & 255] ^ one[sum >>> 24];
  }
  for (; at < bytes.length; at++) sum = (sum >>> 8) ^ one[(sum ^ bytes[at]) & 255];
  return ~sum >>> 0;
}
const next = (sum: number): number => (sum & 1 ? (sum >>> 1) ^ 0xedb88320 : sum >>> 1);
/** What a byte adds to the sum when none, one, two or three bytes follow it. */
const sums = [0, 1, 2, 3].map((following) =>
  Int32Array.from({ length: 256 }, (_, byte) => {
    let sum = byte;
    for (let bit = 0; bit < 8 * (following + 1); bit++) sum = next(sum);
    return sum;
  }),
);
