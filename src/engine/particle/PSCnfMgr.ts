/*
 * Collects groups of particle definitions and makes them available by name. Registering a group
 * only puts it in a waiting list; `init` then takes the manifest, the texture hashes and the
 * definitions from it and empties it. Until then `getConfig` knows nothing of a registered group.
 * It may run again after further groups have come.
 */
import { LazyValues } from '../../platform/res/LazyValues';
import type { Group } from '../../platform/res/readGroup';
import { single } from '../../platform/single';
import { takeGroup } from '../groups';
import type { PSDefinition } from './parser/PSParserJson';
import { PSRenderer } from './PSRenderer';

/** The definitions of all particle systems, by name. */
export class PSCnfMgr {
  static ins = single(() => new PSCnfMgr());
  static i = this.ins;
  readonly #groups = new Set<string>();
  /** Groups that have come since the last `init`. */
  #news: Group[] = [];
  readonly #definitions = new LazyValues<PSDefinition>('particle definition');
  #manifest: string[] | null = null;
  #hashes: Map<string, string> | null = null;

  registerCnfGrpJson(resKey: string): void {
    const group = takeGroup(resKey, 'PSCnfMgr.registerCnfGrpJson cnfgrp is null');
    if (group) this.registerCnfGrp(resKey, group);
  }
  registerCnfGrpZip(resKey: string): void {
    const group = takeGroup(resKey, 'PSCnfMgr.registerCnfGrpZip data is null');
    if (group) this.registerCnfGrp(resKey, group);
  }
  registerCnfGrp(resKey: string, group: Group): void {
    // The keys stay known after `init`, so a group is taken once and a second one under the same
    // key is dropped with a warning.
    if (this.#groups.has(resKey)) return console.warn('PSCnfMgr.registerCnfGrp cnfgrp is already reg', resKey);
    this.#groups.add(resKey);
    this.#news.push(group);
  }

  /** Once all groups are registered. */
  init(): void {
    // All three steps read the waiting groups, so the list may be emptied only after them.
    this.initManifest();
    this.initTexHash();
    this.initParticleCnf();
    this.#news = [];
  }
  initManifest(): void {
    // A manifest once found is kept, whatever later groups bring. While there is none, each `init`
    // looks again in its new groups.
    this.#manifest ??= this.#firstOf<string[]>('manifest') ?? null;
  }
  initTexHash(): void {
    if (this.#hashes) return;
    const hashes = this.#firstOf<Record<string, string>>('texture');
    if (hashes) this.#hashes = new Map(Object.entries(hashes));
  }
  #firstOf<Value>(key: string): Value | undefined {
    const values = new LazyValues<Value>('particle definition');
    // The first waiting group that has the key wins, unlike the definitions, where a later one
    // replaces an earlier one.
    values.set(key, this.#news.find((group) => Object.hasOwn(group, key))?.[key]);
    return values.get(key);
  }
  /** Later groups win. */
  initParticleCnf(): void {
    // The manifest and the hashes lie in the groups beside the definitions, so their two names are
    // left out and can't name a particle system.
    for (const group of this.#news)
      for (const [name, definition] of Object.entries(group)) if (name !== 'manifest' && name !== 'texture') this.regPSCnfGrp(name, definition);
  }
  regPSCnfGrp(name: string, definition: unknown): void {
    this.#definitions.set(name, definition);
  }

  getConfig(name: string): PSDefinition | undefined {
    return this.#definitions.get(name);
  }
  getManifest(): string[] | null {
    return this.#manifest;
  }
  getTexHash(textureName: string): string | undefined {
    return this.#hashes?.get(textureName);
  }
  /** To load a system's pictures ahead. */
  getPSImageList(name: string): string[] {
    // An unknown system gives an empty list and units without a texture are skipped; a texture
    // used by two units is listed for both.
    const names = (this.getConfig(name)?.Units ?? []).map((unit) => unit.Renderer?.textureName);
    return names.flatMap((texture) => (texture ? PSRenderer.getTexturePath(texture) : []));
  }
}
