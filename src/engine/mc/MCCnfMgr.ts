import type { ClipSet } from '../../platform/display/ClipData';
import { Resources } from '../../platform/res/Resources';
import { single } from '../../platform/single';
import { readArchive } from '../archive';
import { actionLabels } from './actions';

/** Of one clip: the hash of each action's sheet, the actions, the hash of the data file. */
export type ManifestEntry = [hashes: string[], actions: number[], dataHash: string] & { files?: string[]; labels?: string[] };
type Manifest = Record<string, ManifestEntry>;

/** Which movie clips there are, and the frames of those actions that are loaded. A label file is a clip's key with an action's label. */
export class MCCnfMgr {
  static ins = single(() => new MCCnfMgr());
  static i = this.ins;
  readonly #sets = new Map<string, ClipSet>();
  readonly #manifest = new Map<string, ManifestEntry>();
  readonly #residents = new Set<string>();
  #inited = false;

  initJson(): void {
    if (!this.#inited) this.#take(Resources.ins().getRes('mcmanifest_json'));
  }
  initZip(): void {
    if (!this.#inited) this.#take(readArchive('mcmanifest_zip', 'MCCnfMgr.initManifest data is null', (zip) => zip.readJson('manifest.json')));
  }
  #take(manifest: Manifest | undefined): void {
    if (!manifest) return;
    this.#inited = true;
    for (const [key, entry] of Object.entries(manifest)) {
      if (Array.isArray(entry?.[0]) && Array.isArray(entry[1])) this.regManifest(key, entry);
      else console.error('MCCnfMgr.initManifest entry invalid', key);
    }
  }

  regMCCnf(fileName: string, set: ClipSet | null | undefined): boolean {
    if (!set) console.warn('MCCnfMgr_regMCCnf config is null', fileName);
    else if (this.#sets.has(fileName)) console.warn('MCCnfMgr_regMCCnf config already exist', fileName);
    else return !!this.#sets.set(fileName, set);
    return false;
  }
  unregMCCnf(fileName: string): void {
    this.#sets.delete(fileName);
  }
  getMCCnf(fileName: string): ClipSet | undefined {
    return this.#sets.get(fileName);
  }
  hasMCCnf(fileName: string): boolean {
    return this.#sets.has(fileName);
  }

  regManifest(key: string, entry: ManifestEntry): void {
    this.#manifest.set(key, entry);
  }
  hasMc(key: string): boolean {
    return this.#manifest.has(key);
  }
  hasMcLabel(key: string, label: string): boolean {
    const entry = this.#manifest.get(key);
    return !!entry && (entry.labels ??= entry[1].map((action) => actionLabels[action])).includes(label);
  }
  getManifestFiles(key: string): string[] | undefined {
    const entry = this.#manifest.get(key);
    return entry && (entry.files ??= entry[1].map((action) => `${key}_${actionLabels[action]}`));
  }
  getFilelist(key: string): string[] {
    return this.getManifestFiles(key) ?? [];
  }
  /** The published hash of an action's sheet, empty for what the clip lacks. */
  getHash(key: string, fileName: string): string {
    return this.getHashByIndex(key, this.getFilelist(key).indexOf(fileName));
  }
  getHashByIndex(key: string, index: number): string {
    return this.#manifest.get(key)?.[0][index] ?? '';
  }
  getCnfHash(key: string): string {
    return this.#manifest.get(key)?.[2] ?? '';
  }

  /** The sheet of this path is never freed. */
  regResident(path: string): void {
    this.#residents.add(path);
  }
  isResident(path: string): boolean {
    return this.#residents.has(path);
  }
}
