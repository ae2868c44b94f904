import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { strToU8, zipSync } from 'fflate';
import { buildSkins, skinsByName } from '../data/skins';
import { sampleTables } from '../data/tables';
import { actionLabels } from '../../src/engine/mc/actions';
import { clipData, clipSheet } from '../pictures/clips';
import { makePicture } from '../pictures/pictures';
import { makeSheet } from '../pictures/sheets';
import { makeSound } from '../pictures/sounds';
import { type Answer, answerAs } from './answers';
import { keep, readKept } from './keptFiles';
import { collisionTiles, mapPiece, miniMap } from './maps';
import { clipManifest } from './movieClips';
import { particleGroup } from './particles';
import { resourceList } from './resourceList';
import { skeletonPackage, skeletonPicture } from './skeletons';

type Body = string | Uint8Array | undefined;

/** Tables travel as text, so that the client parses only those that it reads. */
function tables(): object {
  const known = loginTables();
  const others = Object.entries(sampleTables()).filter(([name]) => !(name in known));
  return Object.fromEntries(others.map(([name, table]) => [name, JSON.stringify(table)]));
}
/** What the login module reads before the configuration groups are in. */
function loginTables(): object {
  const { strcnflogin, protoslogin, playerrace, publishver, randname } = sampleTables();
  return { strcnflogin, protoslogin, playerrace, publishver, randname };
}
/** The makers of data files, by file name; `entry` is the name within the archive. */
const data: Record<string, [entry: string, make: () => object]> = {
  cnfgrp1: ['cnfgrp1', tables],
  logincnf: ['logincnf', loginTables],
  wxcnfgrp1: ['cnfgrp1', tables],
  pscnfgrp1: ['pscnfgrp1', particleGroup],
  mcmanifest: ['manifest', clipManifest],
  reshash: ['reshash', () => ({})],
};
function zipped(name: string): Body {
  const [entry, make] = data[name] ?? [];
  return make && archive({ [`${entry}.json`]: make() });
}
const archive = (files: Record<string, object>): Uint8Array =>
  zipSync(Object.fromEntries(Object.entries(files).map(([name, file]) => [name, strToU8(JSON.stringify(file))])));

const skinFolder = path.resolve('sample');
const lastSkins = { written: '', built: {} as Record<string, string> };
/** The layout markup of all hand-made skins, by their names; read anew each time, so that a page shows what has just been written. */
function skins(): Record<string, string> {
  const files = readdirSync(skinFolder, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.exml'));
  const byFile = Object.fromEntries(files.map((file) => [file, readFileSync(path.join(skinFolder, file), 'utf8')])); // side by side they take five times as long
  const written = JSON.stringify(byFile);
  if (written !== lastSkins.written) Object.assign(lastSkins, { written, built: buildSkins(skinsByName(byFile)) });
  return lastSkins.built;
}
/** The theme: all skins, without any other style. */
const theme = (): string => JSON.stringify({ '*': '', ...skins() });

/** The lands whose small maps lie on panels, by the names in their files. */
const smallMaps: Readonly<Record<string, number>> = { blcx: 1125, kuafufight: 1110, hjxb: 1114 };

/** Who makes which file, by its path under "resource/" without the content hash; the first that fits. */
const makers: [path: RegExp, make: (...found: string[]) => Body | Promise<Body>][] = [
  [/^(?:loginmod|default)\.res\.json$/, () => JSON.stringify(resourceList())],
  [/^\w+\.thm\.json$/, theme],
  [/^data\/maptile\.zip$/, collisionTiles],
  [/^data\/skel\.zip$/, () => archive(skeletonPackage())],
  [/^skel\/(\w+)_tex\.png$/, (name) => skeletonPicture(name!)],
  [/^data\/(\w+)\.json$/, (name) => JSON.stringify(data[name!]?.[1]())],
  [/^data\/(\w+)\.zip$/, (name) => zipped(name!)],
  [/^sheet\/(\w+)\.json$/, (name) => JSON.stringify(makeSheet(name!)?.data)],
  [/^sheet\/(\w+)\.png$/, (name) => makeSheet(name!)?.picture()],
  [/^movieclip\/(\w+)_([a-z]+\d?)\.png$/, (key, label) => clipSheet(key!, label!)],
  [/^movieclip\/(\w+)\.json$/, (key) => JSON.stringify(clipData(key!, actionLabels))],
  [/^map\/(\d+)\/(\d+)X(\d+)\.jpg$/, (id, column, row) => mapPiece(Number(id), Number(column), Number(row))],
  [/^map\/(\d+)\/mini_map\.jpg$/, (id) => miniMap(Number(id))],
  [/^(?:ui\/bg\/(blcx|kuafufight)minimap\d?\.jpg|image\/(hjxb)MiniMap\/\d+\.png)$/, (bg, image) => miniMap(smallMaps[bg ?? image!]!)],
  [/^sound\/(\w+)\.mp3$/, (id) => makeSound(id!)],
  [/^(?:.+\/)?(\w+)\.exml$/, (name) => skins()[name!]],
  [/^(.+\.(?:png|jpg))$/, (name) => makePicture(name!)],
];

/** What was made before. All but skins stays as it is while the process runs. */
const made = new Map<string, string | Uint8Array>();

export async function findResource(published: string): Promise<Answer | null> {
  const name = published.replace(/_v_\w+(?=\.\w+$)/, '');
  const body = made.get(name) ?? (isDrawn(name) ? (readKept(name) ?? (await draw(name))) : await make(name));
  if (body && !/\.(?:thm\.json|exml)$/.test(name)) made.set(name, body);
  return body ? answerAs(name, body) : null;
}

/** The archives hold the maps' tiles, which come from their pictures. */
const isDrawn = (name: string): boolean => /\.(?:png|jpg|zip)$/.test(name);
async function draw(name: string): Promise<Body> {
  const drawn = await make(name);
  if (drawn instanceof Uint8Array) keep(name, drawn);
  return drawn;
}
async function make(name: string): Promise<Body> {
  const [fits, maker] = makers.find(([pattern]) => pattern.test(name)) ?? [];
  return maker?.(...fits!.exec(name)!.slice(1));
}
