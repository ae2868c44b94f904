import { BCUtil } from '../boot/BCUtil';
import * as Scenes from '../ids/scenes';
import { RoleMgr } from '../role/RoleMgr';
import { FIRST_MAP } from './values';

/** The role's map, else the one that this device showed last. */
export function worldMapId(): number {
  return [RoleMgr.ins().getMapId(), BCUtil.getLastMapId()].find((id) => id > 0) ?? FIRST_MAP;
}

/** Special maps: each has one scene. */
export const sceneMaps: Readonly<Record<number, number>> = {
  [Scenes.Scene_Guild]: 1101,
  [Scenes.Scene_CQZD]: 1104,
  [Scenes.Scene_KuafuBoss]: 1105,
  [Scenes.Scene_GuildBoss]: 1106,
  [Scenes.Scene_GuildWar1]: 1107,
  [Scenes.Scene_GuildWar2]: 1108,
  [Scenes.Scene_GuildWar3]: 1109,
  [Scenes.Scene_KuafuFight]: 1110,
  [Scenes.Scene_XLSL1]: 1111,
  [Scenes.Scene_XLSL2]: 1112,
  [Scenes.Scene_KuafuFishery]: 1113,
  [Scenes.Scene_HJXB1]: 1114,
  [Scenes.Scene_HJXB2]: 1115,
  [Scenes.Scene_HJXB3]: 1116,
  [Scenes.Scene_LingjieBoss]: 1117,
  [Scenes.Scene_JindiBoss]: 1118,
  [Scenes.Scene_TTBZ]: 1119,
  [Scenes.Scene_ZQZD1]: 1122,
  [Scenes.Scene_ZQZD2]: 1123,
  [Scenes.Scene_GuildElite]: 1124,
  [Scenes.Scene_BLCX1]: 1125,
  [Scenes.Scene_BLCX2]: 1126,
  [Scenes.Scene_GuildBarbecue]: 1127,
  [Scenes.Scene_KuafuMarry1]: 1130,
  [Scenes.Scene_KuafuMarry2]: 1131,
};

/** The scene of a special map, or nothing. */
export function sceneOfMap(mapId: number): number | undefined {
  const found = Object.entries(sceneMaps).find(([, map]) => map === mapId);
  return found && Number(found[0]);
}
