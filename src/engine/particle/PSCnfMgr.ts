import { Resources } from '../../platform/res/Resources';
import { single } from '../../platform/single';
import { readArchive } from '../archive';
import type { PSDefinition } from './parser/PSParserJson';
import { PSRenderer } from './PSRenderer';

/** Values may stand as JSON text, so that only those that are asked for are parsed. */
type Group = Record<string, unknown>;

/** The definitions of all particle systems, by name. */
export class PSCnfMgr {
  static ins = single(() => new PSCnfMgr());
  static i = this.ins;
  readonly #groups = new Map<string, Group>();
  readonly #definitions = new Map<string, unknown>();
  readonly #parsed = new Map<string, PSDefinition>();
  #manifest: string[] | null = null;
  #hashes: Map<string, string> | null = null;

  registerCnfGrpJson(resKey: string): void {
    const group = Resources.ins().getRes(resKey);
    if (group) this.registerCnfGrp(resKey, group);
    else console.warn('PSCnfMgr.registerCnfGrpJson cnfgrp is null', resKey);
  }
  registerCnfGrpZip(resKey: string): void {
    const entry = `${resKey.slice(0, -'_zip'.length)}.json`;
    const group = readArchive(resKey, 'PSCnfMgr.registerCnfGrpZip data is null', (zip) => zip.readJson(entry));
    if (group) this.registerCnfGrp(resKey, group);
  }
  registerCnfGrp(resKey: string, group: Group): void {
    if (this.#groups.has(resKey)) console.warn('PSCnfMgr.registerCnfGrp cnfgrp is already reg', resKey);
    else this.#groups.set(resKey, group);
  }

  /** Once all groups are registered. */
  init(): void {
    this.initManifest();
    this.initTexHash();
    this.initParticleCnf();
  }
  initManifest(): void {
    this.#manifest ??= this.#firstOf<string[]>('manifest') ?? null;
  }
  initTexHash(): void {
    if (this.#hashes) return;
    const hashes = this.#firstOf<Record<string, string>>('texture');
    if (hashes) this.#hashes = new Map(Object.entries(hashes));
  }
  #firstOf<Value>(key: string): Value | undefined {
    const group = [...this.#groups.values()].find((one) => Object.hasOwn(one, key));
    return group && parse<Value>(key, group[key]);
  }
  /** Later groups win. */
  initParticleCnf(): void {
    for (const group of this.#groups.values())
      for (const [name, definition] of Object.entries(group)) if (name !== 'manifest' && name !== 'texture') this.regPSCnfGrp(name, definition);
  }
  regPSCnfGrp(name: string, definition: unknown): void {
    this.#definitions.set(name, definition);
  }

  getConfig(name: string): PSDefinition | undefined {
    let definition = this.#parsed.get(name);
    if (!definition) {
      definition = parse<PSDefinition>(name, this.#definitions.get(name));
      if (definition) this.#parsed.set(name, definition);
    }
    return definition;
  }
  getManifest(): string[] | null {
    return this.#manifest;
  }
  getTexHash(textureName: string): string | undefined {
    return this.#hashes?.get(textureName);
  }
  /** To load a system's pictures ahead. */
  getPSImageList(name: string): string[] {
    const names = (this.getConfig(name)?.Units ?? []).map((unit) => unit.Renderer?.textureName);
    return names.flatMap((texture) => (texture ? PSRenderer.getTexturePath(texture) : []));
  }
}

/** Damaged text is logged and counts as missing. */
function parse<Value>(name: string, value: unknown): Value | undefined {
  try {
    return (typeof value === 'string' ? JSON.parse(value) : value) as Value | undefined;
  } catch (error) {
    console.error('particle definition', name, error);
    return undefined;
  }
}
