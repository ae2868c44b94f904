/*
 * Passes the server's wild boss messages on to `WildBossMgr`: the first kind replaces the whole
 * list and the challenges, the status kind updates only the bosses it names, and the brief kind
 * touches only the challenges.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { WildBossMgr } from './WildBossMgr';

export class WildBossMsgHdlr extends MsgHdlr {
  static override requests = { [Net.NetMsg_WILDBOSS_InitWildBoss]: request('InitWildBossReq') };
  static override pushes = {
    [Net.NetMsg_WILDBOSS_onWildBossNty]: push('WildBossNty', ({ personalInfo, wildBossInfos }) => {
      WildBossMgr.ins().initChallengeInfo(personalInfo);
      WildBossMgr.ins().initWildBossInfos(wildBossInfos);
    }),
    [Net.NetMsg_WILDBOSS_onWildBossStatusNty]: push('WildBossStatusNty', ({ wildBossInfos }) =>
      WildBossMgr.ins().onWildBossInfosChange(wildBossInfos),
    ),
    [Net.NetMsg_WILDBOSS_onWildBossBriefInfoNty]: push('WildBossBriefInfoNty', ({ personalInfo }) =>
      WildBossMgr.ins().initChallengeInfo(personalInfo),
    ),
  };
}
