import { clipManifest } from '../sandbox/server/movieClips';
import { firstFiles } from '../sandbox/server/drawAhead';
import { piecePaths } from '../sandbox/server/maps';
import { particleGroup } from '../sandbox/server/particles';
import { findResource } from '../sandbox/server/resources';
import { sampleTables } from '../sandbox/data/tables';
import { readText } from '../sandbox/writeGame';
import { RoleCfg } from '../src/boot/RoleCfg';
import { actionLabels } from '../src/engine/mc/actions';
import * as Sounds from '../src/ids/sounds';
import { playThrough } from './playThrough';

export { writeGame } from '../sandbox/writeGame';

/** Who walks about and fights. */
const ACTOR = /^movieclip\/((?:player|pet|partner|mount|wing|shenbing)_\d+r?)\.json$/;
/** Some pictures are named in the code itself. */
const sources = import.meta.glob<string>(['../src/**/*.ts', '!../src/**/*.test.ts'], { eager: true, query: '?raw', import: 'default' });

/** The paths that a text names: pictures, sounds, clips and the grains of particle effects. */
function namedIn(text: string, clips: object): string[] {
  const all = (pattern: RegExp): string[] => [...text.matchAll(pattern)].map((found) => found[1]!);
  const effects = all(/\b((?:UI|skills|buff)_\w+)/g).filter((key) => key in clips);
  return [
    ...all(/resource\/([\w/]+\.(?:png|jpg|mp3))/g),
    ...all(/['"](01[a-z]\w+)['"]/g).map((name) => `ui/activityicon/${name}.png`),
    ...effects.flatMap((key) => [`movieclip/${key}.json`, `movieclip/${key}_standfront.png`]),
    ...all(/"sound":\[(\d+)/g).map((id) => `sound/${id}.mp3`),
    ...all(/"textureName":"(\w+)"/g).map((name) => `particle/${name}.png`),
  ];
}
/** What nobody asks for while the game is played through, but may. */
async function mentioned(): Promise<string[]> {
  const clips = clipManifest();
  const texts = [
    await readText('default.thm.json'),
    JSON.stringify(sampleTables()),
    JSON.stringify(particleGroup()).replaceAll('\\', ''),
    ...Object.values(sources),
  ];
  const portraits = [1, 2, 3, 4].map((profession) => RoleCfg.ins().getPortraitUrlByProfession(profession));
  const maps = Object.values(sampleTables().city ?? {}) as { res_id: number }[];
  return [
    ...[...texts, ...portraits].flatMap((text) => namedIn(text, clips)),
    ...maps.flatMap(({ res_id }) => [`map/${res_id}/mini_map.jpg`, ...piecePaths(res_id)]),
    ...Object.values(Sounds).map((id) => `sound/${id}.mp3`),
  ];
}

/** Every file that the sample game needs, by its path under "resource/". */
export async function usedFiles(): Promise<Set<string>> {
  const used = new Set(firstFiles());
  const load = async (url: string): Promise<Uint8Array> => {
    const name = url.replace(/^resource\//, '');
    used.add(name);
    if (/\.(png|jpg|mp3)$/.test(name)) return new Uint8Array(1); // drawn later, once
    const found = await findResource(name);
    if (!found) throw new Error(`there is no ${url}`);
    return Buffer.from(found.body);
  };
  await playThrough(load);
  for (const file of await mentioned()) used.add(file);
  for (const file of used) {
    const [, actor] = ACTOR.exec(file) ?? [];
    if (actor) for (const label of actionLabels) used.add(`movieclip/${actor}_${label}.png`);
  }
  return used;
}
