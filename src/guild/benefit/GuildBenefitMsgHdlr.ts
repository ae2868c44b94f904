/*
 * Sends the two requests of the daily benefit and stores their replies in GuildBenefitMgr, from
 * which the panel reads. Both name the same event as changed.
 */
import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { DotEvent_GuildBenefit } from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import { NetMsg_BENEFIT_RewardGet, NetMsg_GUILDBENEFIT_BenefitInfo } from '../../ids/netMessages';
import { GuildBenefitMgr } from './GuildBenefitMgr';

const changed = [[DotEvent_GuildBenefit]] as const;
function onInfo({ logTraces, dailyAward }: Messages['GuildDailyAwardInfoRes']): void {
  GuildBenefitMgr.ins().initRecords(logTraces);
  GuildBenefitMgr.ins().setRewardFlag(dailyAward);
}

export class GuildBenefitMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_GUILDBENEFIT_BenefitInfo]: request('GuildDailyAwardInfoReq', undefined, onInfo, changed),
    [NetMsg_BENEFIT_RewardGet]: request(
      'GuildDailyAwardGetReq',
      undefined,
      (reply) => {
        // The draw reply also carries the log and the flag, so it goes through onInfo as well; the
        // multiplier comes with this reply alone.
        onInfo(reply);
        GuildBenefitMgr.ins().setCrit(reply.crit);
      },
      changed,
    ),
  };
}
