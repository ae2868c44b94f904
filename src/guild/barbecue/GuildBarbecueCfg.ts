import { GlobalUtil } from '../../common/GlobalUtil';
import { MINUTE } from '../../common/timeUnits';
import { single } from '../../platform/single';

const value = (name: string): number => GlobalUtil.ins().getValue(`guild_barbecue_${name}`);

/** The rules of the guild's barbecue. Times are seconds. */
export class GuildBarbecueCfg {
  static ins = single(() => new GuildBarbecueCfg());

  /** The HUD announces the party so long before it opens. */
  getNoticeTime = (): number => value('notice_time') * MINUTE;
  getOneRoundTime = (): number => value('one_round_time') * MINUTE;
  getRoundIntervalTime = (): number => value('round_interval_time') * MINUTE;
  /** How many of its own roasts, and of others', a member may eat. */
  getUseSelfToastTimes = (): number => value('roast_self_times');
  getUseToastTimes = (): number => value('roast_use_times');
  /** How often a member may season its own roasts, and others'. */
  getSelfSauceTimes = (): number => value('self_sauce_times');
  getToSbSauceTimes = (): number => value('tosb_sauce_times');
  /** How long one seasoning takes. */
  getSauceTime = (): number => value('tiaowei_time');
  getGridironPos = (): [x: number, y: number] => [value('gridiron_pos_x'), value('gridiron_pos_y')];
}
