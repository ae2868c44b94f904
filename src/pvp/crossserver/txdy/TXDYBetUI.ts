/*
 * Fits the shared cup bet panel to this tournament by supplying its config, manager, message ids
 * and fight type; the betting logic itself is inherited. Both the bracket and the record link
 * enter through doOpen, which passes on only the index of the match.
 */
import { openPanel } from '../../../common/openPanel';
import { Activity_KuafuTXDY } from '../../../ids/activities';
import { FightType_TXDYWatch } from '../../../ids/fightTypes';
import * as Net from '../../../ids/netMessages';
import { Panel_TXDYBetUI } from '../../../ids/panels';
import { type CupBetting, CupBetUI } from '../bracket/CupBetUI';
import { TXDYCfg } from './TXDYCfg';
import { TXDYMgr } from './TXDYMgr';
import { TXDYUtil } from './TXDYUtil';

/** The fight type of a game that is watched while it is fought. */
const LIVE = 4000400;

/** A match of the tournament: bets, then its games. */
export class TXDYBetUI extends CupBetUI {
  static doOpen(resultIdx: number): void {
    openPanel(Panel_TXDYBetUI, { resultIdx });
  }
  readonly pskinName = 'TXDYBetUISkin';
  protected readonly cfg = TXDYCfg.ins();
  protected readonly activityId = Activity_KuafuTXDY;
  protected readonly fightTypes = [FightType_TXDYWatch];
  protected readonly gameWord = TXDYUtil.getRoundImgUrl2;
  protected readonly betting: CupBetting = {
    bet: Net.NetMsg_TXDY_TXDYBet,
    pushes: [Net.NetMsg_TXDY_onTXDYInfoNty, Net.NetMsg_TXDY_onTXDYEliminationGameNty, Net.NetMsg_TXDY_onTXDYBetRoleInfoNty],
    replay: Activity_KuafuTXDY,
    live: LIVE,
    undecided: 'txdy_view_battle_tip',
  };

  /**
   * A getter, unlike cfg above: the manager is kept per login, so a stored one could outlast the
   * login it belongs to.
   */
  protected get mgr(): TXDYMgr {
    return TXDYMgr.ins();
  }
}
