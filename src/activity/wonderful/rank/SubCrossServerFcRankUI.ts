/*
 * Fills the paged ranking with gains in fighting capacity and puts a second list below the same
 * panel class: rewards for the player's own gain. The ranking rows come page by page through ask()
 * and the manager, while the second list is rebuilt from fcGrowth on each refresh and needs no
 * request of its own here.
 */
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { getValueStr } from '../../../common/uiFormat';
import { Activity_WonderfulCrossServerFcRank } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { CrossServerFcRankCfg } from './crossServerCfgs';
import { CrossServerRankTab } from './CrossServerRankTab';
import { FC_PAGE, type FcEntry, FcRankItem_IR, FcUpRewardItem_IR } from './crossServerRows';
import { fcGrowth } from './fcGrowth';

/** Who of several servers gains the most fighting capacity; what one gains is rewarded besides. */
export class SubCrossServerFcRankUI extends CrossServerRankTab<FcEntry> {
  readonly pskinName = 'subCrossServerFcRankUISkin';
  /**
   * The first message is a push about the race, the second belongs to claiming a growth reward;
   * both can change what the second list has to show.
   */
  protected override readonly redrawsOn = [Net.NetMsg_WONDERFULACTIVITY_onCrossServerPkNty, Net.NetMsg_WONDERFULACTIVITY_CrossServerPkRwd];
  declare selfFcLabel: Label;
  declare rewardScroller: Scroller;
  /**
   * Shared with FcRankItem_IR, which works out its stripes from the same number; a different page
   * size here would shift them.
   */
  protected readonly pageSize = FC_PAGE;
  protected readonly row = FcRankItem_IR;
  protected readonly rowSkin = 'crossServerFcRank_item';
  private readonly growth = new ArrayCollection<ClaimEntry>();

  private get mgr(): WonderfulActivityMgr {
    return WonderfulActivityMgr.ins();
  }
  protected ask(startIndex: number, endIndex: number, done: () => void): void {
    this.requestOnce(Net.NetMsg_WONDERFULACTIVITY_CrossServerPkRankInfo, { startIndex, endIndex }, done);
  }
  protected get entries(): readonly FcEntry[] {
    return this.mgr.getFcRankInfo();
  }
  protected get ownPlace(): number {
    return this.mgr.getSelfFcRank();
  }
  protected get rewarded(): number {
    return CrossServerFcRankCfg.ins().getAllIds().length;
  }
  protected endTime(): number {
    // The end comes from the activity's own schedule, not from the manager.
    return act(Activity_WonderfulCrossServerFcRank).endTime();
  }
  protected override initCommon(): void {
    // Binds the ranking list and asks for page 1; the list of growth rewards is bound besides.
    super.initCommon();
    const layout = new VerticalLayout({ gap: 6 });
    this.bindList(this.rewardScroller, { dp: this.growth, ir: FcUpRewardItem_IR, irsn: 'fc_up_reward_item', layout });
  }
  protected override refresh(): void {
    super.refresh();
    this.selfFcLabel.text = getValueStr(this.mgr.getSelfFcUp());
    // The rows are worked out anew, so a reward that was just reached or claimed changes its state
    // with this redraw.
    this.growth.replaceAll(claimRows(fcGrowth));
  }
}
