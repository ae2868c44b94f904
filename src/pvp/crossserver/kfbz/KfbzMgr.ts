import { GlobalUtil } from '../../../common/GlobalUtil';
import type { Looks } from '../../../common/roleLooks';
import { SN } from '../../../boot/SN';
import { AuxType_role } from '../../../ids/auxTypes';
import { singlePerLogin } from '../../../platform/single';
import type { UserInfo } from '../../../role/UserInfo';
import { FightType_BattleChat } from '../../../ids/fightTypes';
import type { Messages } from '../../../ids/messages';
import { CupMgr } from '../bracket/CupMgr';

/** The overlord of all servers. pending: all but the elimination stage with its bets */
export class KfbzMgr extends CupMgr<Messages['KfbzInfoNty']> {
  static ins = singlePerLogin(() => new KfbzMgr(SN.PBMSG('KfbzInfoNty'), FightType_BattleChat));
  private showResult = true;

  initEliminationGame(games: Messages['CrossOverlordEliminationGameNty']): void {
    this.initGames(games);
    this.initMemInfos(games.memInfos);
  }
  override setViewBarrage(live: boolean): void {
    super.setViewBarrage(live);
    this.setShowResult(false);
  }
  override endWatching(): number {
    this.setShowResult(true);
    return super.endWatching();
  }
  /** A fight of that type ends with its result; a replay does not. */
  getShowResult = (fightType: number): boolean => fightType !== FightType_BattleChat || this.showResult;
  setShowResult(show: boolean): void {
    this.showResult = show;
  }

  /** The overlord, as soon as there is one, and what the statue in the town wears. */
  getBzInfo(): UserInfo | null {
    return null;
  }
  getBzInfoDatas(): Looks {
    return { [AuxType_role]: GlobalUtil.ins().getValue('kfbz_maintown_role_role_career_id') };
  }
  isKfbzTipVisible(): boolean {
    return false;
  }
}
