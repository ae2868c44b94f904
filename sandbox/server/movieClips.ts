import { sampleTables } from '../data/tables';
import { actionLabels } from '../../src/engine/mc/actions';
import type { ManifestEntry } from '../../src/engine/mc/MCCnfMgr';
import { battleEffects } from '../pictures/battleEffects';

const kinds = [
  'player',
  'pet',
  'partner',
  'mount',
  'wing',
  'shenbing',
  'jingling',
  'tiannv',
  'xianqi',
  'huanian',
  'lingqi',
  'magic',
  'lingjie',
  'xiantong',
  'faxiang',
  'xingjun',
  'tianxian',
  'yijieshenmo',
  'huashen',
  'shengqi',
  'heti',
  'devilring',
  'kun',
  'change',
  'title',
  'lingbao',
  'fabao',
  'shenqi',
  'biaoche',
  'tank',
  'diaoyu',
  'npc',
  'chest',
  'gridiron',
  'herb',
  'town',
  'vessel',
];
/** Endings of clips that are drawn again: for riders ("r"), for panels that show nothing else ("b") and for events ("a" and "l"). */
const variants: Record<string, readonly string[]> = {
  player: ['r', 'b', 'br'],
  shenbing: ['r', 'b'],
  ...Object.fromEntries(['mount', 'wing', 'jingling', 'tiannv'].map((kind) => [kind, ['b']])),
  ...Object.fromEntries(['pet', 'partner'].map((kind) => [kind, ['b', 'a', 'l']])),
};
const EFFECTS = 600;
const MODELS = 30;
const standfront = actionLabels.indexOf('standfront');

/** Every clip that can be drawn: all effects, the first models of each kind, and what the tables name. */
export function clipManifest(): Record<string, ManifestEntry> {
  const tables = JSON.stringify(sampleTables());
  const numbers = new Set(Array.from({ length: MODELS }, (_, i) => String(i + 1)));
  for (const [, list] of tables.matchAll(/"\w*(?:model|res)(?:_?id[s\d]?)?":["[]?(\d+(?:,\d+)*)\b/g))
    for (const number of list!.split(',')) numbers.add(number);
  const models = kinds.flatMap((kind) =>
    [...numbers].flatMap((number) => ['', ...(variants[kind] ?? [])].map((variant) => `${kind}_${number}${variant}`)),
  );
  const named = [...tables.matchAll(/"([a-z]+_\d+[a-z]?)"/g)].map((found) => found[1]!).filter((key) => kinds.includes(key.split('_')[0]!));
  named.push('tank_1001', 'diaoyu_1906', 'diaoyu_1907', 'shenbing_7213l', 'shenbing_7310l', 'shenbing_7410l', 'shenbing_7505l');
  const effects = [...Array.from({ length: EFFECTS }, (_, i) => `UI_${i + 1}`), 'UI_1001', 'UI_2001', 'UI_2002', 'UI_2003', 'UI_finger_click'];
  effects.push(...Object.keys(battleEffects));
  const all = actionLabels.map((_, i) => i);
  return Object.fromEntries([...[...models, ...named].map((key) => [key, [[], all, '']]), ...effects.map((key) => [key, [[], [standfront], '']])]);
}
