/*
 * Finds sign-in rewards in two ways. The login, VIP and pay rewards go by level: their getters
 * share band, which searches the table's level ranges. The accumulated reward goes by day and
 * repeats in a cycle.
 */
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/**
 * Both bounds belong to the band.
 */
interface SigninBand {
  lowerLevel: number;
  upperLevel: number;
  reward: RewardList;
}
const DAYS = 'welfare_signin_accumulate_login';

/** What signing in brings, by the role's level. */
export class FuliSigninCfg extends TableCfg {
  static ins = single(() => new FuliSigninCfg());

  getWelfareSigninLoginCnfByLv(level: number): SigninBand | undefined {
    return this.band('welfare_signin_login', level);
  }
  getWelfareSigninVipCnfByLv(level: number): SigninBand | undefined {
    return this.band('welfare_signin_vip', level);
  }
  getWelfareSigninPayCnfByLv(level: number): SigninBand | undefined {
    return this.band('welfare_signin_pay', level);
  }
  getWelfareSigninLoginRewardByLv(level: number): RewardList {
    return this.getWelfareSigninLoginCnfByLv(level)?.reward ?? [];
  }
  getWelfareSigninVipRewardByLv(level: number): RewardList {
    return this.getWelfareSigninVipCnfByLv(level)?.reward ?? [];
  }
  getWelfareSigninPayRewardByLv(level: number): RewardList {
    return this.getWelfareSigninPayCnfByLv(level)?.reward ?? [];
  }
  /** Whom no band fits gets the last one. */
  private band(table: string, level: number): SigninBand | undefined {
    // The ids come from the same table, which is why each row is taken to exist.
    const rows = this.ids(table).map((id) => this.row<SigninBand>(table, id)!);
    // The first match wins. With bands 1-50 and 51-100, level 50 gets the first and level 120
    // falls back to the second; an empty table gives undefined.
    return rows.find(({ lowerLevel, upperLevel }) => lowerLevel <= level && level <= upperLevel) ?? rows.at(-1);
  }
  /** The reward of the n-th day; after the last row the first one comes again. */
  getWelfareSigninAccumLoginReward(days: number): RewardList {
    const last = this.ids(DAYS).at(-1) ?? 0;
    // With 30 rows, day 31 gives 31 % 30 = 1, and day 30 gives 0, which || turns back into 30. The
    // ids must run from 1 without holes.
    return this.col<RewardList>(DAYS, days % last || last, 'reward', []);
  }
}
