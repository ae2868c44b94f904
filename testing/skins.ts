import { buildSkins, skinsByName } from '../sandbox/data/skins';
import { Skins } from '../src/platform/ui/skins';

const files = import.meta.glob<string>('../sample/*/skins/*.exml', { eager: true, query: '?raw', import: 'default' });
/** The markup of the sample game's skins, by their names. */
export const sampleSkins = buildSkins(skinsByName(files));

/** From now on everything looks as in the sample game, in place of plain skins. */
export function wearSampleSkins(): void {
  for (const [name, markup] of Object.entries(sampleSkins)) Skins.ins().define(name, markup);
}
