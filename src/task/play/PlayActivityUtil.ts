import { sceneMaps } from '../../app/sceneMaps';
import { SN } from '../../boot/SN';
import { GuildBossMgr } from '../../guild/boss/GuildBossMgr';
import { Activity_KuafuBLCX, Activity_KuafuBoss, Activity_KuafuFight, Activity_PlayActivity30004 } from '../../ids/activities';
import { NetMsg_MAP_EnterScene } from '../../ids/netMessages';
import { PlayActState_Closed, PlayActState_Running } from '../../ids/playActStates';
import { Scene_GuildBoss, Scene_KuafuBoss } from '../../ids/scenes';
import { KuafuBossMgr } from '../../pve/mapboss/KuafuBossMgr';
import { KuafuFightUtil } from '../../pvp/arena/hegemony/KuafuFightUtil';
import { BLCXUtil } from '../../pvp/crossserver/blcx/BLCXUtil';

/** Events whose small map shows everybody's camp. */
const markers = (activityId: number): typeof KuafuFightUtil | typeof BLCXUtil | undefined =>
  ({ [Activity_KuafuFight]: KuafuFightUtil, [Activity_KuafuBLCX]: BLCXUtil })[activityId];

/** pending: the other events */
const bossMap = (activityId: number): { mgr: { isOpen(): boolean }; sceneId: number } | undefined =>
  ({
    [Activity_KuafuBoss]: { mgr: KuafuBossMgr.ins(), sceneId: sceneMaps[Scene_KuafuBoss]! },
    [Activity_PlayActivity30004]: { mgr: GuildBossMgr.ins(), sceneId: sceneMaps[Scene_GuildBoss]! },
  })[activityId];

/** When the daily events are open. pending: the schedule */
export class PlayActivityUtil {
  /** One of `PlayActState_...`. */
  static getActivityState(activityId: number): number {
    return PlayActivityUtil.checkActivityOpen(activityId) ? PlayActState_Running : PlayActState_Closed;
  }
  /** It runs now. */
  static checkActivityOpen(activityId: number): boolean {
    return bossMap(activityId)?.mgr.isOpen() ?? false;
  }
  /** The day since the server opened on which it runs whatever the weekday, 0 for none. */
  static getActivityOpenServerDay(_activityId: number): number {
    return 0;
  }
  static isPlayActivityFuncOpen(_activityId: number): boolean {
    return false;
  }
  /** Server seconds. */
  static getTodayCloseTime(_activityId: number): number {
    return 0;
  }
  /** How others and the role itself are marked on an event's small map, by their camp. */
  static getMiniMapPlayerImgStr(activityId: number, camp: number): string {
    return markers(activityId)?.getMiniMapPlayerImgStr(camp) ?? '';
  }
  static getMiniMapSelfPlayerImgStr(activityId: number, camp: number): string {
    return markers(activityId)?.getMiniMapSelfPlayerImgStr(camp) ?? '';
  }
  /** Leads the player there. */
  static enter(activityId: number): void {
    const sceneId = bossMap(activityId)?.sceneId;
    if (sceneId) SN.GNMH().requestMsg(NetMsg_MAP_EnterScene, { sceneId });
  }
}
