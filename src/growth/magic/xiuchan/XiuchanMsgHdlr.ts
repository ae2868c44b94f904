/*
 * Links the net messages of cultivation to the managers that hold its state. A request turns the
 * caller's parameters into a message, and a push hands the server's news to `XiuchanMgr` or
 * `XiuchanFuzhouBagMgr` and names the dot events that go with it. Two requests also touch the
 * state themselves: a talisman step notes the old attributes before it goes out, and an unlock
 * records its lock when the reply comes.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { XiuchanFuzhouBagMgr } from '../fuzhou/XiuchanFuzhouBagMgr';
import { Fuzhou_Qiangzhou, Track_Huasheng, Track_Xiuxing } from './lists';
import { XiuchanMgr } from './XiuchanMgr';

interface FuzhouStep {
  /** The kind of talisman. */
  id: number;
  /**
   * Decides which step is meant, and so whether `keepAttrs` has anything to note.
   */
  type: number;
  /** The talisman that is to be worn, by its bag id. */
  equipId?: number;
  /** The talismans that are to be taken apart, by their bag ids. */
  ids?: number[];
}
const mgr = (): XiuchanMgr => XiuchanMgr.ins();

/** The panel of tempering compares the new attributes with these. */
const keepAttrs = ({ id, type }: FuzhouStep): void => {
  // Has to run before the request goes out: the push with the new attributes arrives ahead of the
  // reply, and by then the old ones could no longer be read. Steps of another type leave the last
  // noted attributes as they are.
  if (type === Fuzhou_Qiangzhou) mgr().setFuzhouQiangzhouAttrsLast(mgr().getFuzhouQiangzhouAttrsByType(id));
};

/**
 * One push carries both the locks and the worn talismans; the locks are set first, then the bag is
 * refreshed with what is worn.
 */
function setBagInfo({ lockIds, worn }: Messages['XiuchanFuzhouBagNty']): void {
  XiuchanFuzhouBagMgr.ins().initLockIds(lockIds);
  XiuchanFuzhouBagMgr.ins().equipedRefreshFuzhouBag(worn);
}

/** Cultivation. Everything new comes by the pushes, before the reply that it belongs to. */
export class XiuchanMsgHdlr extends MsgHdlr {
  /**
   * A call without an `id` for the upgrade sends 0 in its place.
   */
  static override requests = {
    [Net.NetMsg_XIUCHAN_Info]: request('XiuchanInfoReq', (p: { type: number }) => p),
    [Net.NetMsg_XIUCHAN_Upgrade]: request('XiuchanUpgradeReq', ({ id = 0, type }: { id?: number; type: number }) => ({ id, type })),
    [Net.NetMsg_XIUCHAN_UpSucceedRate]: request('UpSucceedRateReq', (p: { type: number; itemCount: number }) => p),
    [Net.NetMsg_XIUCHAN_Lingneng]: request('XiuchanLingnengReq', (p: { id: number; type: number }) => p),
    [Net.NetMsg_XIUCHAN_Fuzhou]: request('XiuchanFuzhouReq', (p: FuzhouStep) => p, undefined, { before: keepAttrs }),
    [Net.NetMsg_XIUCHAN_FuzhouUnlock]: request(
      'XiuchanFuzhouUnlockReq',
      (p: { type: number; id: number }) => p,
      (_reply, { type, id }) => XiuchanFuzhouBagMgr.ins().setLockIds(type, id),
    ),
    [Net.NetMsg_XIUCHAN_ChuzhengStart]: request('XiuchanChuzhengStartReq', (p: { taskId: number; unitIds: number[] }) => p),
    [Net.NetMsg_XIUCHAN_ChuzhengRefresh]: request('XiuchanChuzhengRefreshReq'),
    [Net.NetMsg_XIUCHAN_ChuzhengReward]: request('XiuchanChuzhengRewardReq', (p: { taskId: number }) => p),
    [Net.NetMsg_XIUCHAN_ChuzhengFinish]: request('XiuchanChuzhengFinishReq', (p: { taskId: number }) => p),
  };
  /**
   * Daoheng, xiuxing and huasheng share one dot event, so a listener is told of a change in either
   * the stock or the two tracks. Foqi and xianfa share another in the same way.
   */
  static override pushes = {
    [Net.NetMsg_XIUCHAN_onXiuchanFuzhouBagNty]: push('XiuchanFuzhouBagNty', setBagInfo, [[Dot.DotEvent_XiuchanFuzhouBag]]),
    [Net.NetMsg_XIUCHAN_onXiuchanFuzhouInfoNty]: push('XiuchanFuzhouInfoNty', (info) => mgr().setFuzhouInfo(info), [[Dot.DotEvent_XiuchanFuzhou]]),
    [Net.NetMsg_XIUCHAN_onXiuchanChuzhengNty]: push('XiuchanChuzhengNty', (info) => mgr().setChuzhengInfo(info), [[Dot.DotEvent_HetiChuZheng]]),
    [Net.NetMsg_XIUCHAN_onXiuchanDaohengNty]: push('XiuchanDaohengNty', ({ daoheng }) => mgr().setDaoHengInfo(daoheng), [
      [Dot.DotEvent_XiuchanDaoheng],
    ]),
    [Net.NetMsg_XIUCHAN_onXiuchanXiuxingNty]: push('XiuchanXiuxingNty', (info) => mgr().setXXHSInfo(Track_Xiuxing, info), [
      [Dot.DotEvent_XiuchanDaoheng],
    ]),
    [Net.NetMsg_XIUCHAN_onXiuchanHuashengNty]: push('XiuchanHuashengNty', (info) => mgr().setXXHSInfo(Track_Huasheng, info), [
      [Dot.DotEvent_XiuchanDaoheng],
    ]),
    [Net.NetMsg_XIUCHAN_onXiuchanTizhiNty]: push('XiuchanTizhiNty', ({ infos }) => mgr().setTizhiInfos(infos), [
      [Dot.DotEvent_xiuchanUI_subXiuchanUI_tizhiUI_upgrade],
    ]),
    [Net.NetMsg_XIUCHAN_Nty30617]: push('Xiuchan30617Nty', (info) => mgr().setFoqiInfo(info), [[Dot.DotEvent_XiuchanFoqi]]),
    [Net.NetMsg_XIUCHAN_Nty30618]: push('Xiuchan30618Nty', (info) => mgr().setXianfaInfo(info), [[Dot.DotEvent_XiuchanFoqi]]),
  };
  /**
   * This push is known by its message name alone and has no net message id as its key. It raises
   * two events.
   */
  static override namedPushes = [
    push('XiuchanLingnengNty', (info) => mgr().setLingnengInfo(info), [[Dot.DotEvent_XiuchanLingneng], [Dot.DotEvent_xiuchanUI_subLingnengUI_add]]),
  ];
}
