/*
 * Ties guild messages to Guild2Mgr. A request entry shapes the fields to send, hands the answer to
 * the manager and names the dot events that go with the change; a push entry does the same for
 * messages that come unasked. Nothing is kept in the class itself, so the outcome has to be read
 * from Guild2Mgr. GuildActiveUpgrade and GuildDonate store nothing from their answers here.
 */
import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import * as Dot from '../ids/dotEvents';
import * as Net from '../ids/netMessages';
import { Guild2Mgr } from './Guild2Mgr';

const convertChanged = [[Dot.DotEvent_FestivalConvertGuildBuy]] as const;
/**
 * Goes with both the taking of a daily award and GuildActiveNty, so one event covers either
 * change.
 */
const activeChanged = [[Dot.DotEvent_GuildActiveChange]] as const;
const incenseBurned = [[Dot.DotEvent_GuildIncense73]] as const;
/**
 * Kept apart from incenseBurned because taking an award goes through addAward and not through
 * initIncense.
 */
const incenseTaken = [[Dot.DotEvent_GuildIncense74]] as const;

/** What the guild's members do for it day by day. */
export class GuildProgressMsgHdlr extends MsgHdlr {
  /**
   * Where the reply is ignored, the handler takes the id from the request's own parameters: asking
   * for award 5 through CommonRewardGet ends in addAward(5).
   */
  static override requests = {
    [Net.NetMsg_GUILD_GuildIncenseInfo]: request('GuildIncenseInfoReq', undefined, (state) => Guild2Mgr.ins().initIncense(state), incenseBurned),
    [Net.NetMsg_GUILD_GuildIncense]: request(
      'GuildIncenseReq',
      ({ type }: { type: number }) => ({ type }),
      (state) => Guild2Mgr.ins().initIncense(state),
      incenseBurned,
    ),
    [Net.NetMsg_GUILD_CommonRewardGet]: request(
      'CommonRewardGetReq',
      ({ awardId }: { awardId: number }) => ({ awardId }),
      (_reply, { awardId }) => Guild2Mgr.ins().addAward(awardId),
      incenseTaken,
    ),
    [Net.NetMsg_GUILD_GuildSkillUpgrade]: request(
      'GuildSkillUpgradeReq',
      ({ count }: { count: number }) => ({ count }),
      ({ type, lv }) => Guild2Mgr.ins().setSkill(type, lv),
      [[Dot.DotEvent_GuildInfo]],
    ),
    [Net.NetMsg_GUILD_GuildActiveUpgrade]: request('GuildActiveUpgradeReq'),
    [Net.NetMsg_DUNGEON_GuildActiveAward]: request(
      'GuildActiveAwardReq',
      ({ awardId }: { awardId: number }) => ({ awardId }),
      (_reply, { awardId }) => Guild2Mgr.ins().addDailyAward(awardId),
      activeChanged,
    ),
    [Net.NetMsg_GUILD_GuildDonate]: request('GuildDonateReq', (p: { id?: number; isAll?: boolean }) => p),
    [Net.NetMsg_GUILD_GuildConvertList]: request(
      'GuildConvertListReq',
      ({ isCost }: { isCost: boolean }) => ({ isCost }),
      (state) => Guild2Mgr.ins().initConvert(state),
      convertChanged,
    ),
    [Net.NetMsg_GUILD_GuildConvert]: request(
      'GuildConvertReq',
      ({ index }: { index: number }) => ({ index }),
      (state) => Guild2Mgr.ins().initConvert(state),
      convertChanged,
    ),
    [Net.NetMsg_GUILD_GuildMerge]: request(
      'GuildMergeReq',
      ({ guildId, opType }: { guildId: number; opType: number }) => ({ guildId, opType }),
      (codes) => Guild2Mgr.ins().setMergeCodes(codes),
      [[Dot.DotEvent_GuildList78]],
    ),
  };
  static override pushes = {
    [Net.NetMsg_GUILD_GuildMergeInfoNty]: push('GuildMergeInfoNty', ({ applies }) => Guild2Mgr.ins().initMergeApplies(applies), [
      [Dot.DotEvent_GuildList77],
    ]),
  };
  /**
   * The skill push ends in the same setSkill call and event as the upgrade reply, so a new level
   * takes one path whichever message brings it.
   */
  static override namedPushes = [
    push('GuildActiveNty', (state) => Guild2Mgr.ins().initActive(state), activeChanged),
    push('GuildSkillNty', ({ type, lv }) => Guild2Mgr.ins().setSkill(type, lv), [[Dot.DotEvent_GuildInfo]]),
  ];
}
