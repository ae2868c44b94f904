import { single } from '../../../platform/single';
import { CupCfg, type Stake } from '../bracket/CupCfg';

const BETS = 'tianting_bet';

/** pending: the rewards of its places */
export class TTBZCfg extends CupCfg {
  static ins = single(() => new TTBZCfg());
  getTTBZDesc1 = (row: number): string => this.col('tianting_desc', row, 'desc1', '');
  getBetIds(): number[] {
    return this.ids(BETS);
  }
  /** Its bets can't be raised. */
  protected stake(betType: number, isAddBet: boolean): Stake | undefined {
    return isAddBet ? undefined : this.row(BETS, betType);
  }
}
