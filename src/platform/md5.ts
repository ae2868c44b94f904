import { md5 as digest } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The digest of a text, in lower-case hex. */
export const md5 = (text: string): string => bytesToHex(digest(utf8ToBytes(text)));
