import path from 'node:path';
import { spoken } from '../sandbox/pictures/icons';
import { ownTags, ownWords } from '../sandbox/pictures/ofFeatures';
import { clipManifest } from '../sandbox/server/movieClips';
import { firstFiles } from '../sandbox/server/drawAhead';
import { piecePaths } from '../sandbox/server/maps';
import { particleGroup } from '../sandbox/server/particles';
import { findResource } from '../sandbox/server/resources';
import { number, rowIds } from '../sandbox/server/tables';
import { sampleTables } from '../sandbox/data/tables';
import { readText } from '../sandbox/writeGame';
import { ActivityListCfg } from '../src/activity/base/ActivityListCfg';
import { bossIcon } from '../src/activity/base/boss/BossEvent';
import { MonsterCfg } from '../src/battle/MonsterCfg';
import { RoleCfg } from '../src/boot/RoleCfg';
import { sortCnfs } from '../src/common/cnfRows';
import { BagCfg } from '../src/common/item/BagCfg';
import { actionLabels } from '../src/engine/mc/actions';
import { TiannvStarMapUtil as Stars } from '../src/growth/aux1/starpower/TiannvStarMapUtil';
import { TiannvUtil } from '../src/growth/aux1/tiannv/TiannvUtil';
import { LingjieCfg } from '../src/growth/magic/lingjie/LingjieCfg';
import * as Activities from '../src/ids/activities';
import { Map_HJXB1, Map_HJXB2, Map_HJXB3 } from '../src/ids/maps';
import * as Sounds from '../src/ids/sounds';
import { KingFightUtil } from '../src/pvp/arena/kingFight/KingFightUtil';
import { panorama } from '../src/world/map/SubMapUI';
import { answeredAddresses } from './addresses';
import { playThrough } from './playThrough';

export { writeGame } from '../sandbox/writeGame';

/** All clips but effects: they may turn, walk and fight. */
const FIGURE = /^movieclip\/((?!UI_|skills_|buff_)\w+)\.json$/;
const figureActions = actionLabels.filter((label) => !/^debut|^run\w+[134]|^stand\w+[34]|^(?:run|stand)back2/.test(label)); // nobody plays those
/** Some pictures are named in the code itself, some only where the sample game draws them. */
const sources = import.meta.glob<string>(['../src/**/*.ts', '../sample/*/pictures.ts', '!../src/**/*.test.ts'], {
  eager: true,
  query: '?raw',
  import: 'default',
});

/** An effect has no more; the other actions of figures are added in the end. */
const clipFiles = (key: string): string[] => [`movieclip/${key}.json`, `movieclip/${key}_standfront.png`];
/** The paths that a text names: pictures, sounds, clips and the grains of particle effects. */
function namedIn(text: string, clips: object): string[] {
  const all = (pattern: RegExp): string[] => [...text.matchAll(pattern)].map((found) => found[1]!);
  /** Effects, and the figures that the code names. */
  const named = all(/(\b(?:UI|skills|buff)_\w+|(?<=['"])[a-z]+_\d+\w*(?=['"]))/g).filter((key) => key in clips);
  return [
    ...all(/resource\/([\w/]+\.(?:png|jpg|mp3))/g),
    ...all(/['"](01[a-z]\w+)['"]/g).map((name) => `ui/activityicon/${name}.png`),
    ...named.flatMap(clipFiles),
    ...all(/"battlename":"?(\w+)/g).map((name) => `image/battlename/${name}.png`),
    ...all(/"sound":\[(\d+)/g).map((id) => `sound/${id}.mp3`),
    ...all(/"textureName":"(\w+)"/g).map((name) => `particle/${name}.png`),
  ];
}
/** Of these, which the client finds by a number, one player sees a few. */
function numbered(): string[] {
  const role = RoleCfg.ins();
  const professions = rowIds('playerrace');
  const races = Object.entries(Activities).filter(([name]) => /_KaifuUpRank|_Festival\w+Rank$/.test(name));
  const maps = rowIds('star_map').map((id) => number('star_map', id, 'map_id'));
  return [
    ...[1, 2, 3, 4].map((profession) => role.getPortraitUrlByProfession(profession)),
    ...professions.flatMap((profession) => [role.getHeadUrlByProfession(profession), role.getMainUIHeadUrlByProfession(profession)]),
    ...professions.map(KingFightUtil.ProfessionId2ImgUrl),
    ...professions.map((profession) => `${role.getModelResKey(profession)}r`), // as riders
    ...rowIds('lingjie').map((ring) => LingjieCfg.ins().getResKey(ring)),
    ...rowIds('item').map((itemId) => BagCfg.ins().getMoneyIconUrl(itemId)),
    ...rowIds('monster').map((monsterId) => bossIcon(MonsterCfg.ins().getModelId(monsterId))),
    ...[1, 2, 3, 4, 5].flatMap((segment) => [1, 2, 3].map((grade) => KingFightUtil.gradeLv2ImgUrl(segment, grade))),
    ...races.map(([, activityId]) => ActivityListCfg.ins().getMainBattleRankIconUrl(activityId)),
    ...maps.flatMap((map) => [Stars.getStarMapBgUrl(map), Stars.getStarMapLineBgUrl(map), Stars.getNameIconUrl(map)]),
    ...[1, 2, 3, 4, 5, 6].map((star) => `resource/image/shouhuxingli/${TiannvUtil.starId2SuitActiveImg(star)}1.png`),
    ...[3, 4, 5, 6, 7, 8, 9, 10].map((part) => `resource/image/awakegodequip/${part}.png`),
    ...[Map_HJXB1, Map_HJXB2, Map_HJXB3].map((map) => `resource/image/hjxbMiniMap/${map}.png`),
  ];
}
/** What nobody asks for while the game is played through, but may. */
async function mentioned(): Promise<string[]> {
  const clips = clipManifest();
  const texts = [
    await readText('default.thm.json'),
    JSON.stringify(sampleTables()),
    JSON.stringify(particleGroup()).replaceAll('\\', ''),
    JSON.stringify([...numbered(), ...panorama]),
    ...Object.values(sources),
  ];
  const maps = Object.values(sampleTables().city ?? {}) as { res_id: number }[];
  return [
    ...texts.flatMap((text) => namedIn(text, clips)),
    ...maps.flatMap(({ res_id }) => [`map/${res_id}/mini_map.jpg`, ...piecePaths(res_id)]),
    ...Object.values(Sounds).map((id) => `sound/${id}.mp3`),
  ];
}

/** What the readers answer for the rows of their tables. Of all activities the HUD shows only races. */
function answered(): string[] {
  const clips = clipManifest();
  return [...answeredAddresses()].flatMap(([name, answers]) => {
    if (name === 'ActivityListCfg.getMainBattleRankIconUrl') return [];
    if (/ResKey|Model/.test(name)) return answers.filter((key) => key in clips).flatMap(clipFiles);
    return answers.flatMap((url) => /^resource\/(.+\.(?:png|jpg))$/.exec(url)?.[1] ?? []);
  });
}

/** Each growth line has tables of its own for them, and their pictures lie in one folder. */
const OF_LINES = /(skill|equipment)2?$/;
/** The pictures that the tables name, column by column. */
function pictureNames(): Record<string, string[]> {
  const columns: Record<string, string[]> = {};
  for (const [table, rows] of Object.entries(sampleTables()))
    for (const row of sortCnfs<object>(rows))
      for (const [column, name] of Object.entries(row))
        if (name && /icon|image|img|res_id/.test(column))
          (columns[`${OF_LINES.exec(table)?.[1] ?? table} ${column}`] ??= []).push(...[name].flat().map(String));
  return columns;
}
/** Those that no panel has shown yet, such as of items that the player lacks: they lie in the folder with the name of their table, or beside most others of their column. */
function besideShown(used: ReadonlySet<string>): string[] {
  const folders = new Set([...used].flatMap((file) => /^(?:image|ui)\/\w+\//.exec(file) ?? []));
  return Object.entries(pictureNames()).flatMap(([column, names]) => {
    const own = `image/${column.split(' ')[0]}/`;
    const shown = Array.from(folders, (folder) => ({ folder, count: names.filter((name) => used.has(`${folder}${name}.png`)).length }));
    const most = shown.reduce((best, one) => (one.count > best.count ? one : best));
    const { folder, count } = shown.find((one) => one.folder === own && one.count) ?? most;
    return count ? names.map((name) => `${folder}${name}.png`) : [];
  });
}

/** Letterings of other days, gifts and places than those that the panels have shown. */
function otherLetterings(used: ReadonlySet<string>): string[] {
  const shown = new Set([...used].map((file) => path.parse(file).name));
  const names = Object.keys({ ...spoken, ...ownWords, ...ownTags }).filter((name) => name && !shown.has(name));
  return names.map((name) => `ui/meishuzi/${name}.png`);
}

/** The figures of stages and looks that no role has shown: the table of each kind bears its name. `r`: as riders hold it. */
function otherFigures(used: ReadonlySet<string>): string[] {
  const clips = clipManifest();
  return Object.entries(sampleTables()).flatMap(([table, rows]) => {
    const kind = table.replace(/skin$/, '');
    const numbers = sortCnfs<{ res_id?: number; res_ids?: readonly number[] }>(rows).flatMap((row) => [row.res_id, ...(row.res_ids ?? [])]);
    const drawn = numbers.filter((number) => !used.has(`image/${kind}/${number}.png`)); // some titles are pictures
    const keys = drawn.flatMap((number) => [`${kind}_${number}`, `${kind}_${number}r`]);
    return keys.filter((key) => key in clips).map((key) => `movieclip/${key}.json`);
  });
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
  for (const file of [...besideShown(used), ...answered(), ...(await mentioned())]) used.add(file);
  for (const file of [...otherLetterings(used), ...otherFigures(used)]) used.add(file);
  for (const file of used) {
    const [, figure] = FIGURE.exec(file) ?? [];
    if (figure) for (const label of figureActions) used.add(`movieclip/${figure}_${label}.png`);
  }
  return used;
}
