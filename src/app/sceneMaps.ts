import { BCUtil } from '../boot/BCUtil';
import { FIRST_MAP } from '../boot/values';
import * as Maps from '../ids/maps';
import * as Scenes from '../ids/scenes';
import { RoleMgr } from '../role/RoleMgr';

/** The role's map, else the one that this device showed last. */
export function worldMapId(): number {
  return [RoleMgr.ins().getMapId(), BCUtil.getLastMapId()].find((id) => id > 0) ?? FIRST_MAP;
}

/** Special maps: each has one scene. */
export const sceneMaps: Readonly<Record<number, number>> = {
  [Scenes.Scene_Guild]: Maps.Map_Guild,
  [Scenes.Scene_CQZD]: Maps.Map_CQZD,
  [Scenes.Scene_KuafuBoss]: Maps.Map_KuafuBoss,
  [Scenes.Scene_GuildBoss]: Maps.Map_GuildBoss,
  [Scenes.Scene_GuildWar1]: Maps.Map_GuildWar1,
  [Scenes.Scene_GuildWar2]: Maps.Map_GuildWar2,
  [Scenes.Scene_GuildWar3]: Maps.Map_GuildWar3,
  [Scenes.Scene_KuafuFight]: Maps.Map_KuafuFight,
  [Scenes.Scene_XLSL1]: Maps.Map_XLSL1,
  [Scenes.Scene_XLSL2]: Maps.Map_XLSL2,
  [Scenes.Scene_KuafuFishery]: Maps.Map_KuafuFishery,
  [Scenes.Scene_HJXB1]: Maps.Map_HJXB1,
  [Scenes.Scene_HJXB2]: Maps.Map_HJXB2,
  [Scenes.Scene_HJXB3]: Maps.Map_HJXB3,
  [Scenes.Scene_LingjieBoss]: Maps.Map_LingjieBoss,
  [Scenes.Scene_JindiBoss]: Maps.Map_JindiBoss,
  [Scenes.Scene_TTBZ]: Maps.Map_TTBZ,
  [Scenes.Scene_ZQZD1]: Maps.Map_ZQZD1,
  [Scenes.Scene_ZQZD2]: Maps.Map_ZQZD2,
  [Scenes.Scene_GuildElite]: Maps.Map_GuildElite,
  [Scenes.Scene_BLCX1]: Maps.Map_BLCX1,
  [Scenes.Scene_BLCX2]: Maps.Map_BLCX2,
  [Scenes.Scene_GuildBarbecue]: Maps.Map_GuildBarbecue,
  [Scenes.Scene_KuafuMarry1]: Maps.Map_KuafuMarry1,
  [Scenes.Scene_KuafuMarry2]: Maps.Map_KuafuMarry2,
};

/** The scene of a special map, or nothing. */
export function sceneOfMap(mapId: number): number | undefined {
  const found = Object.entries(sceneMaps).find(([, map]) => map === mapId);
  return found && Number(found[0]);
}
