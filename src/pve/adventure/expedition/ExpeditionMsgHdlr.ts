/*
 * Ties the expedition's message ids to server requests and pushes, and stores what arrives in
 * ExpeditionMgr, where the panels read it. Offers and bought buffs come as replies; progress,
 * team, hit points and images come as pushes. Some messages also carry a dot event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import {
  DotEvent_YuanzhengOpenBox,
  DotEvent_YuanzhengResetGuanqia,
  DotEvent_YuanzhengTeamInfo,
  DotEvent_YuanzhengUserInfo,
} from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { ExpeditionMgr } from './ExpeditionMgr';

/**
 * Passes the stage on unchanged; it only gives the parameter its type.
 */
const ofStage = (p: { guanqiaId: number }): { guanqiaId: number } => p;
/**
 * Viewing and refreshing share this: the list in the reply replaces what was stored for its stage.
 */
const showOffers = ({ buffs, guanqiaId }: Messages['YuanzhengViewBuffRes']): void => ExpeditionMgr.ins().initBuyBuffs(buffs, guanqiaId);

/** The expedition. Its fights are those of all dungeons. */
export class ExpeditionMsgHdlr extends MsgHdlr {
  /**
   * Only the buff requests store their replies. YuanzhengViewTeam sends isFirst as long as the
   * viewed flag is false, which it also is before any user info has come.
   */
  static override requests = {
    [Net.NetMsg_YUANZHENG_SaveTeamInfo]: request('SaveYuanzhengTeamInfoReq', (p: { unitIds: number[]; unitType: number }) => p),
    [Net.NetMsg_EXPEDITION_YuanzhengResetGuanqia]: request('YuanzhengResetGuanqiaReq', undefined, undefined, [[DotEvent_YuanzhengResetGuanqia]]),
    [Net.NetMsg_EXPEDITION_YuanzhengBuyBuff]: request(
      'YuanzhengBuyBuffReq',
      (p: { buffId: number; guanqiaId: number }) => p,
      ({ buffs }) => ExpeditionMgr.ins().initRoleBuffs(buffs),
    ),
    [Net.NetMsg_EXPEDITION_YuanzhengRefreshBuff]: request('YuanzhengRefreshBuffReq', ofStage, showOffers),
    [Net.NetMsg_EXPEDITION_YuanzhengOpenBox]: request(
      'YuanzhengOpenBoxReq',
      ({ guanqiaId }: { guanqiaId: number }) => ({ guanqia: guanqiaId }),
      undefined,
      [[DotEvent_YuanzhengOpenBox]],
    ),
    [Net.NetMsg_EXPEDITION_YuanzhengResurrection]: request('YuanzhengResurrectionReq'),
    [Net.NetMsg_EXPEDITION_YuanzhengViewTeam]: request('YuanzhengViewTeamReq', () => (ExpeditionMgr.ins().getIsFirstOpen() ? {} : { isFirst: true })),
    [Net.NetMsg_EXPEDITION_YuanzhengViewBuff]: request('YuanzhengViewBuffReq', ofStage, showOffers),
  };
  /**
   * User info replaces the whole record, role buffs included, so the buffs from a purchase last
   * only until the next such push.
   */
  static override pushes = {
    [Net.NetMsg_YUANZHENG_onYuanzhengTeamInfoNty]: push(
      'YuanzhengTeamInfoNty',
      ({ teamInfos, hpLmt }) => {
        // Team and hit point limit come in one message and are stored together.
        ExpeditionMgr.ins().initTeamInfo(teamInfos);
        ExpeditionMgr.ins().initRoleHp(hpLmt);
      },
      [[DotEvent_YuanzhengTeamInfo]],
    ),
    [Net.NetMsg_EXPEDITION_onYuanzhengUserInfoNty]: push('YuanzhengUserInfoNty', (info) => ExpeditionMgr.ins().initUserInfo(info), [
      [DotEvent_YuanzhengUserInfo],
    ]),
    [Net.NetMsg_EXPEDITION_onYuanzhengImageInfoNty]: push('YuanzhengImageInfoNty', ({ imageInfo }) => ExpeditionMgr.ins().initImageInfo(imageInfo)),
  };
}
