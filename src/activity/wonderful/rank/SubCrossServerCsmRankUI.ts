/*
 * Fills the paged ranking with the figures for spent gold. Requests go out through ask(), and when
 * the answer is in, the base class reads the entries back from the manager rather than from the
 * message. The push named in redrawsOn brings the own place and gold up to date without asking for
 * the page again.
 */
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { CrossServerCsmRankCfg } from './crossServerCfgs';
import { CrossServerRankTab } from './CrossServerRankTab';
import { type CsmEntry, RankRewardItem_IR } from './crossServerRows';

/** Who of several servers spends the most gold. */
export class SubCrossServerCsmRankUI extends CrossServerRankTab<CsmEntry> {
  readonly pskinName = 'subCrossServerCsmRankUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_WONDERFULACTIVITY_onCrossServerConsumeNty];
  declare selfCsmLabel: Label;
  protected readonly pageSize = 8;
  protected readonly row = RankRewardItem_IR;
  protected readonly rowSkin = 'crossServerCsmRank_item';

  private get mgr(): WonderfulActivityMgr {
    return WonderfulActivityMgr.ins();
  }
  protected ask(startIndex: number, endIndex: number, done: () => void): void {
    this.requestOnce(Net.NetMsg_WONDERFULACTIVITY_CrossServerCsmRankInfo, { startIndex, endIndex }, done);
  }
  protected get entries(): readonly CsmEntry[] {
    return this.mgr.getCsmRankInfo();
  }
  protected get ownPlace(): number {
    return this.mgr.getSelfCsmRank();
  }
  protected get rewarded(): number {
    // The table holds one row for each place, so its row count is also the last place that wins
    // something.
    return CrossServerCsmRankCfg.ins().getAllIds().length;
  }
  protected endTime(): number {
    return this.mgr.getCrossServerCsmTime();
  }
  protected override refresh(): void {
    super.refresh();
    // The base class draws place and countdown; only the player's own gold is added here.
    this.selfCsmLabel.text = String(this.mgr.getCrossServerCsmGold());
  }
}
