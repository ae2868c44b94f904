/*
 * Ties message ids to the server's requests and pushes for destiny, the guard, the true bodies and
 * the beasts. Panels send through the ids in requests, and the push handlers write what comes back
 * into the one TianmingMgr. No request handler touches that state, so the client does not run
 * ahead of the server.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { DotEvent_TianMing2, DotEvent_TmHunhuo, DotEvent_TmQishou } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { TianmingMgr } from './TianmingMgr';

interface Raise {
  /**
   * One of the Raise_ values in steps.ts.
   */
  type: number;
  /** The beast; levels and soul fires need none. */
  id?: number;
  /** The server buys what is missing. */
  isAuto?: boolean;
}

/** Destiny (tianming) and its beasts. All that the replies change comes with the pushes. */
export class TianmingMsgHdlr extends MsgHdlr {
  /**
   * Most parameters go out as they come. For TmQishouUpgradeReq a missing or zero id and a false
   * isAuto are left out, since spreading them adds no key: { type: 3, isAuto: false } is sent as {
   * type: 3 }.
   */
  static override requests = {
    [Net.NetMsg_TIANMING_UpgrateTianMing]: request('UpgrateTianMingReq', (p: { autoCost: boolean }) => p),
    [Net.NetMsg_TIANMING_ActivateZhenShen]: request('ActivateZhenShenReq', (p: { id: number }) => p),
    [Net.NetMsg_TIANMING_UpgrateZhenShen]: request('UpgrateZhenShenReq', (p: { id: number; itemId: number }) => p),
    [Net.NetMsg_TIANMING_UpgrateTianYuan]: request(
      'UpgrateTianYuanReq',
      (p: { autoCost: boolean }) => p,
      ({ gainLv }) => {
        // A gain of a single level passes without a tip; a gain of 3 is told with 3 filled in for
        // LV.
        if (gainLv > 1) SN.AMT(fillWords(SN.GS('tianming_huyou_upgrade_tip'), { LV: gainLv }));
      },
    ),
    [Net.NetMsg_TIANMING_TmQishouActive]: request('TmQishouActiveReq', (p: { id: number; type: number }) => p),
    [Net.NetMsg_TIANMING_TmQishouUpgrade]: request('TmQishouUpgradeReq', ({ type, id, isAuto }: Raise) => ({
      type,
      ...(id && { id }),
      ...(isAuto && { isAuto }),
    })),
    [Net.NetMsg_TIANMING_ClickUpgradeZhenShen]: request('ClickUpgradeZhenShenReq', (p: { id: number }) => p),
    [Net.NetMsg_TIANMING_TmQishouUseItemReq]: request('TmQishouUseItemReq', (p: { itemId: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_TIANMING_ontianming2Nty]: push(
      'TianMing2Nty',
      ({ tmLv, tyLv, zhenShen, skillInfo }) => {
        TianmingMgr.ins().setTianmingLv(tmLv);
        TianmingMgr.ins().setHuyouLv(tyLv);
        // This list and the skills below replace the former ones as a whole, so they must hold all
        // entries and not only the changed ones.
        TianmingMgr.ins().setZhenshenInfos(zhenShen);
        TianmingMgr.ins().setSkillInfos(skillInfo);
      },
      { dotsFirst: [[DotEvent_TianMing2]] },
    ),
    [Net.NetMsg_TIANMING_onTmQishouNty]: push(
      'TmQishouNty',
      ({ info, curExp, dailyExp }) => {
        // These setters come from QishouState, the parent class, so the beasts share one manager
        // with destiny and the guard.
        TianmingMgr.ins().setQishouInfos(info);
        TianmingMgr.ins().setQishouCurShouyuan(curExp);
        TianmingMgr.ins().setQishouTodayShouyuan(dailyExp);
      },
      { dotsFirst: [[DotEvent_TmQishou]] },
    ),
    [Net.NetMsg_TIANMING_onTmHunhuoNty]: push('TmHunhuoNty', ({ info }) => TianmingMgr.ins().setHunhuoInfo(info), {
      dotsFirst: [[DotEvent_TmHunhuo]],
    }),
  };
}
