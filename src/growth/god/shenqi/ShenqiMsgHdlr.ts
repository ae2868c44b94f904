/*
 * Connects the artifact messages to `ShenqiMgr`. Requests go out with the parameters the panels
 * pass, and the pushes bring whole lists that replace those in the manager. Each push also names
 * the dot event that belongs to its list, so that the dots can follow the new state.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { ShenqiMgr } from './ShenqiMgr';

interface Artifact {
  shenQiId: number;
}
const mgr = (): ShenqiMgr => ShenqiMgr.ins();

/** The divine artifacts. A push brings what each request has changed. */
export class ShenqiMsgHdlr extends MsgHdlr {
  /**
   * Only the request for a soul skill uses its answer: the level in it is written to the manager
   * at once. An answer with level 0 or none is skipped, so it cannot overwrite the stored level.
   * `skillIdx` serves as the key of the skill in the stored list.
   */
  static override requests = {
    [Net.NetMsg_SHENQI_ShenQiActive]: request('ShenQiActiveReq', (p: Artifact) => p),
    [Net.NetMsg_SHENQI_ShenQiUpgrade]: request('ShenQiUpgradeReq', (p: Artifact) => p),
    [Net.NetMsg_SHENQI_YuanhunUpgrade]: request('ShenqiYuanhunUpgradeReq', (p: Artifact) => p),
    [Net.NetMsg_SHENQI_YuanhunSkillUpgrade]: request(
      'YuanhunSkillUpgradeReq',
      (p: Artifact & { skillIdx: number }) => p,
      ({ lv }, { shenQiId, skillIdx }) => lv && mgr().setYuanhunSkillLv(shenQiId, skillIdx, lv),
    ),
    [Net.NetMsg_SHENQI_ShenyuanUpgrade]: request('ShenqiShenyuanUpgradeReq', (p: Artifact) => p),
    [Net.NetMsg_SHENQI_Lianshen]: request('ShenqiLianshenReq', (p: Artifact & { itemId: number }) => p),
    [Net.NetMsg_SHENQI_AwakeUpgrade]: request('ShenqiAwakeUpgradeReq', (p: Artifact) => p),
    [Net.NetMsg_SHENQI_JilingUpgrade]: request('ShenqiJilingUpgradeReq', (p: Artifact) => p),
  };
  /**
   * Each entry must set the list that matches its message, since `set` replaces that list
   * completely and leaves the others alone.
   */
  static override pushes = {
    [Net.NetMsg_SHENQI_onShenQiInfoNty]: push('ShenQiInfoNty', ({ infos }) => mgr().set({ stages: infos }), [[Dot.DotEvent_ShenqiChange]]),
    [Net.NetMsg_SHENQI_onShenQiYuanHunInfoNty]: push('ShenQiYuanHunInfoNty', ({ infos }) => mgr().set({ yuanhuns: infos }), [
      [Dot.DotEvent_ShenqiYuanhun],
    ]),
    [Net.NetMsg_SHENQI_onShenQiShenYuanInfoNty]: push('ShenQiShenYuanInfoNty', ({ infos }) => mgr().set({ shenyuans: infos }), [
      [Dot.DotEvent_ShenqiShenyuan],
    ]),
    [Net.NetMsg_SHENQI_onShenQiAwakeInfoNty]: push('ShenQiAwakeInfoNty', ({ infos }) => mgr().set({ awakes: infos }), [
      [Dot.DotEvent_shenqiUI_awake],
    ]),
    [Net.NetMsg_SHENQI_onShenQiJiLingInfoNty]: push('ShenQiJiLingInfoNty', ({ infos }) => mgr().set({ jilings: infos }), [
      [Dot.DotEvent_shenqiUI_jiling],
    ]),
  };
}
