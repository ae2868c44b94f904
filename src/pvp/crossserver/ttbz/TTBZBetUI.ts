/*
 * Shows one match of the finals in two states, chosen by the phase: open for bets, or with its
 * results. Everything about the match is read afresh from TTBZMgr by resultIdx, so the four pushes
 * in redrawsOn are enough to keep the panel current. A bet goes out as a request. A replay first
 * leaves its match number with the manager, which the fight rules of the event read when the
 * replay ends.
 */
import { BattleUtil } from '../../../battle/BattleUtil';
import { openPanel } from '../../../common/openPanel';
import { getAttrTypeImg } from '../../../common/UIUtil';
import { Activity_KuafuTTBZ } from '../../../ids/activities';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { FightType_TTBZ49, FightType_TTBZ50 } from '../../../ids/fightTypes';
import * as Net from '../../../ids/netMessages';
import { Panel_TTBZBetUI } from '../../../ids/panels';
import type { CupBet, CupGames } from '../bracket/CupGames';
import { type Bet, MatchBetUI } from '../bracket/MatchBetUI';
import { TXDYUtil } from '../txdy/TXDYUtil';
import { TTBZCfg } from './TTBZCfg';
import { TTBZMgr } from './TTBZMgr';

const ICON_GOLD = 'resource/image/item/8000.png';
const ICON_GOLD_BIND = 'resource/image/item/8001.png';

/** A match of the finals: bets before its round, then its games. */
export class TTBZBetUI extends MatchBetUI {
  static doOpen(resultIdx: number): void {
    openPanel(Panel_TTBZBetUI, { resultIdx });
  }
  readonly pskinName = 'ttbzBetUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_TTBZ_onTiantingInitNty,
    Net.NetMsg_TTBZ_TiantingDetailedInfoNty,
    Net.NetMsg_TTBZ_TiantingBetInfoNty,
    Net.NetMsg_TTBZ_TiantingStateNty,
  ];
  protected readonly cfg = TTBZCfg.ins();
  protected readonly activityId = Activity_KuafuTTBZ;
  protected readonly fightTypes = [FightType_TTBZ49, FightType_TTBZ50];
  protected readonly gameWord = TXDYUtil.getRoundImgUrl;
  private isSideSelected = false;

  private get mgr(): TTBZMgr {
    return TTBZMgr.ins();
  }
  protected override get games(): CupGames {
    return this.mgr.games;
  }
  /**
   * Results show whenever the current phase takes no bets on this match. In phase 30, for example,
   * only the matches of stageMatches[8] are open, so one of stageMatches[4] shows its results
   * side.
   */
  protected override get showsResults(): boolean {
    return !this.mgr.isCanBet(this.resultIdx);
  }
  protected override get placed(): CupBet | null {
    return this.mgr.getBatInfo(this.resultIdx);
  }
  protected override refresh(): void {
    super.refresh();
    // A side can be preselected only once a bet or the rivals are known; until then each redraw
    // tries again. After the first success the flag stops this, or a later push would overwrite
    // the player's own choice.
    if (this.isSideSelected || (!this.placed && !this.games.rivals(this.resultIdx))) return;
    this.isSideSelected = true; // from now on the player chooses
    this.selectSide();
  }
  protected override iconOf(attrType: number): string {
    return attrType === AttrType_Gold ? ICON_GOLD : ICON_GOLD_BIND;
  }
  protected override moneyOf(attrType: number): string {
    return getAttrTypeImg(attrType);
  }
  protected override send(bet: Bet): void {
    this.requestOnce(Net.NetMsg_TTBZ_TiantingBet, bet, undefined, 'bet');
  }
  protected override replay(reportId: number): void {
    // Must be set before the replay is asked for: when it ends, endWatching returns this number,
    // and the bracket opens again with this match.
    this.mgr.setResultIdx(this.resultIdx);
    BattleUtil.reqViewBattle(reportId, Activity_KuafuTTBZ);
  }
}
