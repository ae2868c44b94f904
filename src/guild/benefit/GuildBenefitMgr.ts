import { singleState } from '../../platform/single';
import type { GuildLog } from '../guildLogs';

const nothing = () => ({ records: undefined as readonly GuildLog[] | undefined, isGetDailyAward: false, crit: 0 });

/** What the guild gives to each member once a day. */
export class GuildBenefitMgr {
  static ins = singleState(() => new GuildBenefitMgr());
  private state = nothing();

  clear(): void {
    this.state = nothing();
  }
  initRecords(records: readonly GuildLog[]): void {
    this.state.records = records;
  }
  /** The server has told of the benefit. */
  isKnown(): boolean {
    return this.state.records !== undefined;
  }
  getAllRecords(): readonly GuildLog[] {
    return this.state.records ?? [];
  }
  setRewardFlag(flag: boolean): void {
    this.state.isGetDailyAward = flag;
  }
  /** Today's benefit was drawn. */
  isGetReward(): boolean {
    return this.state.isGetDailyAward;
  }
  setCrit(times: number): void {
    this.state.crit = times;
  }
  /** By how much luck multiplied the last draw. */
  getCrit(): number {
    return this.state.crit;
  }
}
