import { Clock } from '../Clock';
import { outside } from '../outside';
import { Resources } from '../res/Resources';
import { single } from '../single';
import type { Skin } from './Component';
import { SkinTemplate } from './markupSkin';

/** A skin's name or path, its layout markup, or what makes it. */
export type SkinName = string | SkinTemplate | (new () => Skin);
/** Layout markup as text, or as its bytes: of the many skins of a game few are ever read. */
export type Markup = string | Uint8Array;
type MakeSkin = () => Skin | undefined;
type Found = (make: MakeSkin | undefined) => void;
/** Milliseconds until a layout file that did not come is asked for again. */
const NEXT_TRY = 30_000;

/** Skins by name. They are read on first use, so that hundreds cost nothing at the start. */
export class Skins {
  static ins = single(() => new Skins());
  readonly #markup = new Map<string, Markup>();
  readonly #templates = new Map<string, SkinTemplate | null>();
  readonly #loading = new Map<string, Found[]>();
  /** Layout files that did not come, and until when they count as missing. */
  readonly #missing = new Map<string, number>();

  /** By name, or by file name for all paths that end in it; "*" stands for all others. Empty markup: there is no such skin. */
  define(name: string, markup: Markup): void {
    this.#markup.set(name, markup);
    this.#templates.delete(name);
  }
  find(name: string): MakeSkin | undefined {
    const markup = this.#markupOf(name);
    return markup ? this.read(name, markup) : undefined;
  }
  /** Whether it is settled, for now at least, that there is a skin of this name, or none. */
  knows(name: string): boolean {
    return this.#markupOf(name) !== undefined || Clock.ins().now < (this.#missing.get(name) ?? 0);
  }
  #markupOf(name: string): string | undefined {
    const short = /([^/]+)\.exml$/i.exec(name)?.[1] ?? name;
    const key = [name, short, '*'].find((one) => this.#markup.has(one)) ?? name;
    const markup = this.#markup.get(key);
    if (!(markup instanceof Uint8Array)) return markup;
    const text = new TextDecoder().decode(markup);
    this.#markup.set(key, text);
    return text;
  }
  /** Broken markup is logged once and makes nothing. */
  read(name: string, markup: string): MakeSkin {
    return () => {
      try {
        let template = this.#templates.get(name);
        if (template === undefined) this.#templates.set(name, (template = SkinTemplate.parse(markup)));
        return template?.make();
      } catch (error) {
        console.error('broken skin', name.slice(0, 100), (error as Error).message);
        this.#templates.set(name, null);
        return undefined;
      }
    };
  }
  /** A layout file, loaded once for all who wait for it. */
  load(path: string, done: Found): void {
    const waiting = this.#loading.get(path);
    if (waiting) return void waiting.push(done);
    this.#loading.set(path, [done]);
    Resources.ins().getResByUrl(path, (markup) => this.#loaded(path, markup), null, 'text');
  }
  #loaded(path: string, markup: unknown): void {
    if (typeof markup === 'string') this.define(path, markup);
    else {
      console.error('no skin file', path);
      this.#missing.set(path, Clock.ins().now + NEXT_TRY);
    }
    const all = this.#loading.get(path) ?? [];
    this.#loading.delete(path);
    for (const one of all) one(this.find(path));
  }
}

/** Calls back at once, unless the skin is a layout file that has to be loaded; with nothing when there is no such skin. */
export function findSkin(name: SkinName, done: Found): void {
  if (name instanceof SkinTemplate) return done(() => name.make());
  if (typeof name !== 'string') return done(() => new name());
  const skins = Skins.ins();
  if (!name) return done(undefined);
  if (name.startsWith('<')) return done(skins.read(name, name));
  const isFile = /\.exml$/i.test(name);
  let skin = skins.find(name);
  if (!skin && outside.page.LAZY_INIT_SKIN) {
    askPage(name);
    if (!isFile) skin = skins.find(name);
  }
  if (!skin && name.includes('.exml') && !skins.knows(name)) skins.load(name, done);
  else done(skin);
}

/** The page defines the skin itself, or answers with its markup. */
function askPage(name: string): void {
  const markup: unknown = outside.page.LAZY_INIT_SKIN(name);
  if (typeof markup === 'string') Skins.ins().define(name, markup);
}
