/*
 * Ties the tower's network messages to TSLXMgr: requests shape what is sent and store some of the
 * replies, and pushes store what the server sends unasked. The panels read their data from TSLXMgr
 * rather than from the messages, and the dot events listed beside an entry belong to the same
 * message.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_ShopCondChange, DotEvent_TslxResetGuqnqia, DotEvent_TslxTeamInfo, DotEvent_TslxUserInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { Shop_TSLX } from '../../../ids/shops';
import { TSLXMgr } from './TSLXMgr';

/** The tower above the clouds. Its fights and sweeps are those of all dungeons. */
export class TSLXMsgHdlr extends MsgHdlr {
  /**
   * Buying a buff replaces the role's whole list of buffs with the one in the reply. Viewing the
   * team sends `isFirst` as long as the stored `viewed` flag is false, and an empty request after
   * that.
   */
  static override requests = {
    [Net.NetMsg_TSLX_SaveTeamInfo]: request('SaveTeamInfoReq', (p: { unitIds: number[]; unitType: number }) => p),
    [Net.NetMsg_TSLX_TslxResetGuqnqia]: request('TslxResetGuqnqiaReq', undefined, undefined, [[DotEvent_TslxResetGuqnqia]]),
    [Net.NetMsg_TSLX_TslxBuyBuff]: request(
      'TslxBuyBuffReq',
      (p: { buffId: number; guanqiaId: number }) => p,
      ({ buffs }) => TSLXMgr.ins().initRoleBuffs(buffs),
    ),
    [Net.NetMsg_TSLX_TslxOpenBox]: request(
      'TslxOpenBoxReq',
      ({ guanqiaId }: { guanqiaId: number }) => ({ guanqia: guanqiaId }),
      ({ rewardTips }) => TSLXMgr.ins().initGainTipsInfo(rewardTips),
    ),
    [Net.NetMsg_TSLX_TslxResurrection]: request('TslxResurrectionReq'),
    [Net.NetMsg_TSLX_TslxViewTeam]: request('TslxViewTeamReq', () => (TSLXMgr.ins().getIsFirstOpen() ? {} : { isFirst: true })),
  };
  /**
   * User info and offers replace what was stored, they are not merged: a stage missing from a new
   * list of offers has none.
   */
  static override pushes = {
    [Net.NetMsg_TXDY_onTslxTeamInfoNty]: push(
      'TslxTeamInfoNty',
      ({ teamInfos, hpLmt }) => {
        TSLXMgr.ins().initTeamInfo(teamInfos);
        TSLXMgr.ins().initRoleHp(hpLmt);
      },
      [[DotEvent_TslxTeamInfo]],
    ),
    [Net.NetMsg_TSLX_onTslxUserInfoNty]: push('TslxUserInfoNty', (info) => TSLXMgr.ins().initUserInfo(info), [
      [DotEvent_TslxUserInfo],
      [DotEvent_ShopCondChange, Shop_TSLX],
    ]),
    [Net.NetMsg_TSLX_onTslxBuffNty]: push('TslxBuffNty', (info) => TSLXMgr.ins().initBuyBuffs(info)),
    [Net.NetMsg_TSLX_onTslxImageInfoNty]: push('TslxImageInfoNty', ({ imageInfo }) => TSLXMgr.ins().initImageInfo(imageInfo)),
  };
}
