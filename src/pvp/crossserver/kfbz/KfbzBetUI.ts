import { openPanel } from '../../../common/openPanel';
import { Activity_KuafuKFBZ } from '../../../ids/activities';
import { FightType_BattleChat } from '../../../ids/fightTypes';
import * as Net from '../../../ids/netMessages';
import { Panel_KfbzBetUI } from '../../../ids/panels';
import { type CupBetting, CupBetUI } from '../bracket/CupBetUI';
import { TXDYUtil } from '../txdy/TXDYUtil';
import { KfbzCfg } from './KfbzCfg';
import { KfbzMgr } from './KfbzMgr';

/** The fight type of a game that is watched while it is fought. */
const LIVE = 4002001;

/** A match for the rule over all servers: bets, then its games. */
export class KfbzBetUI extends CupBetUI {
  static doOpen(resultIdx: number): void {
    openPanel(Panel_KfbzBetUI, { resultIdx });
  }
  readonly pskinName = 'kfbzBetUISkin';
  protected readonly cfg = KfbzCfg.ins();
  protected readonly activityId = Activity_KuafuKFBZ;
  protected readonly fightTypes = [FightType_BattleChat];
  protected readonly gameWord = TXDYUtil.getRoundImgUrl2;
  protected readonly betting: CupBetting = {
    bet: Net.NetMsg_KFBZ_Bet,
    pushes: [Net.NetMsg_KFBZ_onKfbzInfoNty, Net.NetMsg_KFBZ_onCrossOverlordEliminationGameNty],
    replay: Activity_KuafuKFBZ,
    live: LIVE,
    undecided: 'kfbz_view_battle_tip',
  };

  protected get mgr(): KfbzMgr {
    return KfbzMgr.ins();
  }
}
