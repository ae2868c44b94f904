import type { ResFile } from '../../src/platform/res/ResConfig';
import { commonSheets, fontNames, partNames, sheetNames } from '../pictures/sheets';

/** Data resources by key and their files, as JSON and as archives; on mini-game hosts the tables have another key. */
const dataKeys = (host: string): string[] => [`${host}cnfgrp1`, 'pscnfgrp1', 'mcmanifest', 'reshash'];
const hosts = ['', 'wx'];
const plainKey = (key: string): string => (/\d$/.test(key) ? key : `${key}_json`);

function configGroups(): Record<string, string[]> {
  const groups: Record<string, string[]> = {};
  for (const host of hosts)
    for (const name of [`${host}config`, `${host}config_loadingwxscene`]) {
      groups[name] = [...dataKeys(host).map(plainKey), 'maptile_zip', 'skel_zip'];
      groups[`${name}_zip`] = [...dataKeys(host).map((key) => `${key}_zip`), 'maptile_zip', 'skel_zip'];
    }
  return groups;
}

function sheetRow(name: string): NonNullable<ResFile['resources']>[string] {
  const parts = fontNames.includes(name) ? [] : partNames(name);
  return { url: `sheet/${name}.json`, type: 'sheet', parts };
}

/** What the client can load by key and by group. */
export function resourceList(): ResFile {
  const data = ['logincnf', ...new Set(hosts.flatMap(dataKeys))].flatMap((key) => [
    [plainKey(key), `data/${key}.json`],
    [`${key}_zip`, `data/${key}.zip`],
  ]);
  return {
    groups: {
      login: ['logincnf_json', 'reshash_json'],
      ...configGroups(),
      ui: commonSheets,
      ui_short: commonSheets,
      ui_loadingwxscene: commonSheets,
      spatch_zip: [],
    },
    resources: {
      ...Object.fromEntries(data),
      ...Object.fromEntries(sheetNames.map((name) => [name, sheetRow(name)])),
      maptile_zip: 'data/maptile.zip',
      skel_zip: 'data/skel.zip',
    },
  };
}
