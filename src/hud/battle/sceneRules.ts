import { PlatformUtil } from '../../boot/PlatformUtil';
import { GuajiCfg } from '../../battle/GuajiCfg';
import { FightType_Guaji } from '../../ids/fightTypes';
import { Scene_CQZD, Scene_Guild, Scene_KuafuMarry2 } from '../../ids/scenes';
import { SysForenoticeUtil } from '../../app/sys/SysForenoticeUtil';
import type { MainBattleUI } from './MainBattleUI';

export const HUD_GROUPS = [
  'mapGrp',
  'taskGrp',
  'battleGrp',
  'leftSysGrp',
  'rightSysGrp',
  'mainTownActivityGrp',
  'activityGrp',
  'chatGrp',
  'forenoticeGrp',
  'tipBtnGrp1',
  'tipBtnGrp2',
  'bossTipGrp',
] as const;
type Shown = Partial<Record<(typeof HUD_GROUPS)[number], boolean>>;

export type SceneKind = 'world' | 'guild' | 'event';
/** What the HUD shows in a kind of scene, and which fights hide all but the chat. */
interface SceneRules {
  shown: (hud: MainBattleUI) => Shown;
  inBattle: (fightType: number, param1: number) => boolean;
}

/** The special maps of the daily events lie between the guild's and the weddings'. */
export function sceneKind(sceneType: number): SceneKind {
  if (sceneType === Scene_Guild) return 'guild';
  return sceneType >= Scene_CQZD && sceneType <= Scene_KuafuMarry2 ? 'event' : 'world';
}

const chatGrp = (): Shown => ({ chatGrp: PlatformUtil.isChatGrpShow() });
export const sceneRules: Readonly<Record<SceneKind, SceneRules>> = {
  world: {
    shown: (hud) => ({
      ...chatGrp(),
      mapGrp: PlatformUtil.isMapGrpShow(),
      taskGrp: hud.isTaskGrpVisible(),
      battleGrp: true,
      leftSysGrp: true,
      ...offers(),
      forenoticeGrp: PlatformUtil.isForenoticeGrpShow() && SysForenoticeUtil.hasSysForenotice(),
      tipBtnGrp1: true,
      tipBtnGrp2: true,
      bossTipGrp: hud.bossTip.bossTipTick >= 0,
    }),
    inBattle: (fightType) => fightType > 0 && fightType !== FightType_Guaji,
  },
  event: { shown: chatGrp, inBattle: (fightType) => fightType > 0 },
  guild: {
    shown: () => ({ ...chatGrp(), mapGrp: PlatformUtil.isMapGrpShow() }),
    inBattle: (fightType, param1) => fightType > 0 && (fightType !== FightType_Guaji || param1 === GuajiCfg.GUILD_MAP_ID),
  },
};

/** Reviewers see nothing that runs for a time, nor anything that leads to paying. */
function offers(): Shown {
  const activityGrp = !PlatformUtil.isShenhe();
  const sells = activityGrp && PlatformUtil.canShowRecharge();
  return { activityGrp, rightSysGrp: sells, mainTownActivityGrp: sells };
}
