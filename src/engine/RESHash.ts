import { Resources } from '../platform/res/Resources';
import { keepStatics } from '../platform/single';
import { readArchive } from './archive';

/** Path under "resource/" to the content hash that stands in the published file's name. */
type Hashes = Record<string, string>;

/** The names under which files are published. */
export class RESHash {
  static USE_HASH = false;
  #hashes = new Map<string, string>();

  initJson(): void {
    this.#take(Resources.ins().getRes('reshash_json'));
  }
  initZip(): void {
    this.#take(readArchive('reshash_zip', 'RESHash.initZip data is null', (zip) => zip.readJson('reshash.json')));
  }
  getResPath(path: string): string {
    const hash = RESHash.USE_HASH && this.#hashes.get(path);
    return hash ? path.replace(/\.\w+$/, (ending) => `_v_${hash}${ending}`) : path;
  }

  /** A file that is missing or damaged leaves those from before in use. */
  #take(hashes: Hashes | undefined): void {
    if (!hashes) return;
    this.#hashes = new Map(Object.entries(hashes).map(([path, hash]) => [`resource/${path}`, hash]));
  }
}
keepStatics(RESHash);
