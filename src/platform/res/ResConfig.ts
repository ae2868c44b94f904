import type { ResType } from './readers';

/** One file to load, and how it is read. */
export interface ResItem {
  /** The name in the configuration; for what is loaded by URL the URL itself. */
  key: string;
  url: string;
  type: ResType;
  /** An image's part that stretches: x, y, width, height. */
  grid?: readonly [number, number, number, number];
}
interface ResRow {
  url: string;
  type?: ResType;
  grid?: ResItem['grid'];
  /** The pictures on a sheet. */
  parts?: string[];
}
/** A resource configuration file. A resource of which only the file is told is just its URL. */
export interface ResFile {
  resources?: Record<string, string | ResRow>;
  groups?: Record<string, string[]>;
}

const typeByEnding: Record<string, ResType> = {
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  json: 'json',
  mp3: 'sound',
  exml: 'text',
  txt: 'text',
};
export const typeOf = (url: string): ResType => typeByEnding[/\.(\w+)(?:\?.*)?$/.exec(url)?.[1]?.toLowerCase() ?? ''] ?? 'bin';
export const itemOf = (url: string, type = typeOf(url)): ResItem => ({ key: url, url, type });

/** What there is to load, from all configuration files together. */
export class ResConfig {
  readonly #items = new Map<string, ResItem>();
  readonly #groups = new Map<string, string[]>();
  readonly #sheetOf = new Map<string, string>();

  /** The URLs of the file count from `folder`. False for a file that makes no sense. */
  add({ resources = {}, groups = {} }: ResFile, folder: string): boolean {
    try {
      for (const [key, row] of Object.entries(resources)) this.#addItem(key, typeof row === 'string' ? { url: row } : row, folder);
      for (const [name, keys] of Object.entries(groups)) this.#groups.set(name, [...keys]);
      return true;
    } catch (error) {
      console.error('resource configuration', folder, error);
      return false;
    }
  }
  #addItem(key: string, { url, type = typeOf(url), grid, parts = [] }: ResRow, folder: string): void {
    this.#items.set(key, { key, url: folder + url, type, grid });
    for (const part of parts) this.#sheetOf.set(part, key);
  }

  item(key: string): ResItem | undefined {
    return this.#items.get(key);
  }
  group(name: string): readonly string[] | undefined {
    return this.#groups.get(name);
  }
  /** The sheet on which a picture is. */
  sheetOf(part: string): string | undefined {
    return this.#sheetOf.get(part);
  }
  profile(): string {
    return `${this.#items.size} resources, ${this.#groups.size} groups`;
  }
}
