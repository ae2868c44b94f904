/*
 * Sends the player's actions on artifacts, cores, pearls and engravings to the server and stores
 * the state that comes back. The payloads go out just as the panels build them. Stored state
 * changes only in the push, which fills ShengqiMgr, and panels listen for the same message to
 * redraw.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { UPGRADE_EXP } from '../../../common/growth/values';
import { StrUtil } from '../../../boot/StrUtil';
import { DotEvent_ShengqiInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { ShengqiMgr } from './ShengqiMgr';

interface Upgrade {
  shengqiId: number;
  costType: number;
}
interface Step {
  shengqiId: number;
  type: number;
}

/** The holy artifacts. Everything new comes by the push, nothing with the replies. */
export class ShengqiMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_SHENGQI_ShengqiActive]: request('ShengqiActiveReq', (p: { shengqiId: number }) => p),
    [Net.NetMsg_SHENGQI_ShengqiUpgrade]: request(
      'ShengqiUpgradeReq',
      (p: Upgrade) => p,
      ({ gainExp }) => {
        // A gain above one normal step is a critical one: three times UPGRADE_EXP shows a factor
        // of 3 and the whole gain.
        if (gainExp > UPGRADE_EXP) SN.AMT(StrUtil.ins().getParamStr('aux_upgrade_crit_tip', gainExp / UPGRADE_EXP, gainExp));
      },
    ),
    /** `shengqiId`: the item to be made or taken apart. */
    [Net.NetMsg_SHENGQI_ShengqiHandler]: request('ShengqiHandlerReq', (p: Step) => p),
    [Net.NetMsg_SHENGQI_ShengheHandler]: request('ShengheHandlerReq', (p: Step) => p),
    [Net.NetMsg_SHENGQI_LingzhuUpgrade]: request('LingzhuUpgradeReq', (p: { index: number }) => p),
    [Net.NetMsg_SHENGQI_KeyinXilian]: request('KeyinXilianReq', (p: { lockType: number[]; shengqiId: number; xilianType: number }) => p),
    [Net.NetMsg_SHENGQI_KeyinReplace]: request('KeyinReplaceReq', (p: { shengqiId: number }) => p),
    [Net.NetMsg_SHENGQI_KeyinUpgrade]: request('KeyinUpgradeReq', (p: Upgrade) => p),
  };
  static override pushes = {
    [Net.NetMsg_TIANMING_onShengqiInfoNty]: push(
      'ShengqiInfoNty',
      ({ infos, lingzhu }) => {
        // Both setters replace their whole map, so an artifact or pearl absent from the push reads
        // as inactive at level 0 afterwards.
        ShengqiMgr.ins().setInfos(infos);
        ShengqiMgr.ins().setLingzhuInfos(lingzhu);
      },
      { dotsFirst: [[DotEvent_ShengqiInfo]] },
    ),
  };
}
