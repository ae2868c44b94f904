/*
 * Supplies the shared cup config with this tournament's two stake tables, one for first bets and
 * one for raises; isAddBet decides which one is read.
 */
import { single } from '../../../platform/single';
import { CupCfg, type Stake } from '../bracket/CupCfg';

const BETS = 'txdy_bet';
const RAISES = 'txdy_add_bet';

export class TXDYCfg extends CupCfg {
  static ins = single(() => new TXDYCfg());
  getBetIds(): number[] {
    return this.ids(BETS);
  }
  override getAddBetIds(): number[] {
    return this.ids(RAISES);
  }
  protected stake(betType: number, isAddBet: boolean): Stake | undefined {
    return this.row(isAddBet ? RAISES : BETS, betType);
  }
}
