import { readFileSync } from 'node:fs';
import { sampleTables } from '../sandbox/data/tables';
import type { Untyped } from '../src/platform/untyped';

const modules = import.meta.glob<object>(['../src/*/**/*.ts', '!**/*.test.ts', '!**/feature.ts', '!../src/{ids,platform}/**'], { eager: true });
/** Whoever answers the address of a picture, or the name of a clip, is called so. */
const ANSWERS = /Url|Img|Image|Icon|Bg|ResKey|Model/;
/** No table has a row of this number. */
const NOWHERE = 9876;

type Ask = (id: number, more?: boolean) => unknown;

/** Each reader's and helper's functions of that kind, by a name for people. */
function* functionsOf(module: object): Generator<[name: string, ask: Ask]> {
  for (const [name, made] of Object.entries(module) as [string, Untyped][]) {
    if (typeof made !== 'function') continue;
    if (!/^class\b/.test(String(made))) yield [name, made];
    else if (/(?:Cfg|Util)$/.test(name)) for (const owner of [made, made.ins?.()]) yield* methodsOf(name, owner);
  }
}
function* methodsOf(name: string, owner: Untyped): Generator<[string, Ask]> {
  for (let from = owner; from && from !== Object.prototype && from !== Function.prototype; from = Object.getPrototypeOf(from))
    for (const key of Object.getOwnPropertyNames(from)) if (ANSWERS.test(key)) yield [`${name}.${key}`, (id, more) => owner[key](id, more)];
}

/** What they answer for the rows of all tables that their files name. Those that put the very number into the address are left out: they know no rows. */
export function answeredAddresses(): Map<string, string[]> {
  const tables = sampleTables();
  const answers = new Map<string, string[]>();
  for (const [file, module] of Object.entries(modules)) {
    const words = readFileSync(file.replace('../', ''), 'utf8').matchAll(/'(\w+)'/g);
    const named = Array.from(words, ([, word]) => Object.keys(tables[word!] ?? {}));
    const ids = new Set([NOWHERE, 1, 2, 3, 4, 5, ...named.flat().map(Number)]);
    for (const [name, ask] of functionsOf(module)) {
      if (!ANSWERS.test(name) || textsOf(ask, NOWHERE).some((text) => text.includes(String(NOWHERE)))) continue;
      const texts = [...ids].flatMap((id) => textsOf(ask, id));
      answers.set(name, texts);
    }
  }
  return answers;
}
function textsOf(ask: Ask, id: number): string[] {
  try {
    return [ask(id), ask(id, true)].flat().filter((text) => typeof text === 'string');
  } catch {
    return []; // it wants something else than a number
  }
}
