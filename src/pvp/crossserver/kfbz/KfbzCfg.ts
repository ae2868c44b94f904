import { single } from '../../../platform/single';
import { CupCfg, type Stake } from '../bracket/CupCfg';
import { KfbzUtil } from './KfbzUtil';

const BETS = 'kfbz_bet';
const RAISES = 'kfbz_add_bet';

/** Bets cost more from stage to stage; between the stages there are none. pending: the rewards of the event */
export class KfbzCfg extends CupCfg {
  static ins = single(() => new KfbzCfg());
  getBetIds(): number[] {
    return this.betTypes(BETS);
  }
  override getAddBetIds(): number[] {
    return this.betTypes(RAISES);
  }
  private betTypes(table: string): number[] {
    return [...new Set(this.ids(table).map((id) => this.col<number>(table, id, 'bet_type', 0)))];
  }
  protected stake(bet_type: number, isAddBet: boolean): Stake | undefined {
    return this.at(isAddBet ? RAISES : BETS, { game_state: KfbzUtil.getBetType(), bet_type });
  }
}
