import type { UserInfo } from '../../../role/UserInfo';
import { RivalsUI } from '../../arena/RivalsUI';
import { KfbzMgr } from './KfbzMgr';

/** Whom the sea battle brings; the fight starts by itself and takes the panel's place. */
export class KfbzMatchUI extends RivalsUI<{ opponent: UserInfo | null }> {
  readonly pskinName = 'kfbzMatchUISkin';

  protected override refresh(): void {
    this.showRivals(this.data.opponent);
  }
  /** Closes when nothing has come of the search. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (!KfbzMgr.ins().isChallenge()) this.close();
  }
}
