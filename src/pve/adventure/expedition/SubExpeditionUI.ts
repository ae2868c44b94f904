/*
 * Draws the expedition's way as a scrolling list of steps, with buttons for the team, buffs,
 * boxes, shop and reset. Setting up the panel binds these and asks the server for the team; each
 * user info then rebuilds the steps, settles the scroll position and updates the reset count and
 * price. Progress itself stays in ExpeditionMgr.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Privilege_ExpeditionReset } from '../../../ids/privileges';
import { Shop_Expedition } from '../../../ids/shops';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { type Sale, sellWhile } from '../../../shop/pay';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { ExpeditionCfg, Stage_Box } from './ExpeditionCfg';
import { ExpeditionMgr } from './ExpeditionMgr';
import { ExpeditionStageItem_IR, type ExpeditionStep } from './ExpeditionStageItem_IR';

/** Pixels from one step of the way to the next. */
const STEP_HEIGHT = 176;

/** The expedition: a way of fights, with something to gain behind each. */
export class SubExpeditionUI extends PanelUILayer<{ guanqiaId?: number }> {
  readonly pskinName = 'subExpeditionUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_EXPEDITION_onYuanzhengUserInfoNty];
  declare stageScroller: Scroller;
  declare resetCountLabel: Label;
  declare resetCostLabel: Label;
  declare resetBtn: Button;
  declare buffBtn: Button;
  declare teamBtn: Button;
  declare boxBtn: Button;
  declare shopBtn: Button;
  private readonly steps = new ArrayCollection<ExpeditionStep>();
  private readonly mgr = ExpeditionMgr.ins();
  /** The last step that the role had reached when the way was drawn. */
  private reached = -1;

  protected override initCommon(): void {
    this.bindTap(this.resetBtn, () => sellWhile(this, () => this.nextReset()));
    this.bindPanel(this.buffBtn, Panel.Panel_ExpeditionBuffTipUI);
    this.bindPanel(this.teamBtn, Panel.Panel_ExpeditionTeamUI);
    this.bindPanel(this.shopBtn, Panel.Panel_Play2ShopUI, { shopId: Shop_Expedition });
    this.bindTap(this.boxBtn, () => this.openBox());
    this.bindList(this.stageScroller, { dp: this.steps, ir: ExpeditionStageItem_IR, irsn: 'expedition_stageitem' });
    this.requestMsg(Net.NetMsg_EXPEDITION_YuanzhengViewTeam, undefined);
  }
  /** A fight and what lies behind it belong together. */
  protected override refresh(): void {
    const stages = ExpeditionCfg.ins().getAllGuanqiaIds();
    // Noted before the list is refilled, so that the position can be restored; without a viewport
    // it is 0.
    const { scrollV = 0 } = this.stageScroller.viewport ?? {};
    // Fights have even indexes, which are stages 1, 3, 5 and so on.
    const fights = stages.filter((_stage, i) => i % 2 === 0);
    // Step 1 pairs stage 3 with stage 4. If the number of stages is odd, the last step has no
    // reward.
    this.steps.source = fights.map((fight, i) => ({ fight, reward: stages[2 * i + 1], justWon: fight === this.data.guanqiaId }));
    // Forgotten once used: the next user info would otherwise stamp the same win again.
    this.data.guanqiaId = undefined;
    // With stage 5 current the result is 2, with all passed the last index, and before the server
    // has told of the run -1.
    const reached = fights.findLastIndex((fight) => this.mgr.isReached(fight));
    // The place is kept while the role stays on the same step. Otherwise the list moves so that
    // the step before is on top: index 2 scrolls to 176, index 0 or 1 to 0.
    this.scrollTo(reached === this.reached ? scrollV : Math.max(reached - 1, 0) * STEP_HEIGHT);
    // Updated only after the comparison above.
    this.reached = reached;
    this.refreshReset();
  }
  private scrollTo(top: number): void {
    const { viewport, height } = this.stageScroller;
    // The farthest the list may scroll: 10 steps take 1760 pixels, so a height of 800 leaves 960.
    // A list that fits leaves 0.
    const room = Math.max(this.steps.length * STEP_HEIGHT - height, 0);
    if (viewport) viewport.scrollV = Math.min(top, room);
  }
  private refreshReset(): void {
    const used = this.mgr.getResetCount();
    // 3 allowed and 1 used leave 2; more used than allowed still shows 0.
    const left = Math.max(VipUtil.getPrivilegeParam(Privilege_ExpeditionReset) - used, 0);
    this.resetCountLabel.text = String(left);
    // Without a row for the price the label stays empty.
    this.resetCostLabel.text = String(ExpeditionCfg.ins().getResetCost(used + 1) ?? '');
  }

  private nextReset(): Sale | void {
    const used = this.mgr.getResetCount();
    // Returns no sale when the resets are used up; the tip depends on whether more could be
    // gained.
    if (used >= VipUtil.getPrivilegeParam(Privilege_ExpeditionReset))
      return SN.AMTK(VipUtil.getNewPrivilegeAddCount(Privilege_ExpeditionReset) > 0 ? 'vip_upgrade_add_buy_cnt' : 'vip_no_buy_cnt');
    // The price is that of the next reset: after one, that of the second.
    const price = ExpeditionCfg.ins().getResetCost(used + 1);
    const ask = SN.GS('expedition_reset_tip').replace('GOLD', String(price ?? ''));
    return { ask, price, send: () => this.requestOnce(Net.NetMsg_EXPEDITION_YuanzhengResetGuanqia, undefined) };
  }
  /** Opens the first box that can be opened. */
  private openBox(): void {
    const cfg = ExpeditionCfg.ins();
    // The same condition that gives a box its dot in the row.
    const waits = (stage: number): boolean =>
      cfg.getGuanqiaType(stage) === Stage_Box && this.mgr.isReached(stage) && !this.mgr.isProcessedGuanqia(stage);
    // Goes by the order of the table, so the earliest such box is opened, one per tap.
    const stage = cfg.getAllGuanqiaIds().find(waits);
    if (stage === undefined) return SN.AMTK('expedition_no_box_tip');
    this.requestOnce(Net.NetMsg_EXPEDITION_YuanzhengOpenBox, { guanqiaId: stage });
  }

  protected override regDots(): void {
    this.regDot(Badge.ExpeditionTeam, this.teamBtn);
    this.regDot(Badge.ExpeditionDraw, this.boxBtn);
  }
}
