/*
 * Draws the page for the altar of the chosen seal and sends its steps. Ordinary levels go through
 * the buttons of StepTabUI and `send`; the break into the next stage has a button of its own and
 * goes through `break`, though both end in the same request. Stage, level and price are looked up
 * at each use, so a reply is followed by a plain refresh.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfMerged } from '../../../common/growth/fcSums';
import { nextStep } from '../../../common/growth/nextStep';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_ZHENFA_ZhenqiUpgrade } from '../../../ids/netMessages';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { Cost } from './levelRows';
import { missingOf } from '../../../common/growth/payment';
import { ShenyinCfg } from './ShenyinCfg';
import { ShenyinItem_IR } from './ShenyinItem_IR';
import { ShenyinMgr } from './ShenyinMgr';
import { ShenyinUtil } from './ShenyinUtil';
import { canRaiseZhenqi, isZhenqiAtTop, isZhenqiBreakDue, zhenqiCost } from './steps';
import { StepTabUI } from './StepTabUI';
import { ZhenqiCfg } from './ZhenqiCfg';

/** The altars (zhenqi) of the seals: nine levels a stage, then a break. A seal need not be active for its altar to rise. */
export class SubZhenqiUI extends StepTabUI {
  readonly pskinName = 'subZhenqiUISkin';
  declare nameLabel: Label;
  declare stageLabel: Label;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label, 4>;
  declare nextAttrLabelList: Parts<Label, 4>;
  declare breakBtn: Button;
  protected readonly row = { ir: ShenyinItem_IR, irsn: 'shenyin_item01' };

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.breakBtn, () => this.break());
    // The badge is hung on the button once; `refreshButtons` only switches it.
    this.addDotImg(this.breakBtn);
  }
  /**
   * The order of the table, whether or not a seal is active, as inactive ones can be raised here
   * too.
   */
  protected get ids(): number[] {
    return ShenyinCfg.ins().getShenyinIds();
  }
  protected canRaise(type: number): boolean {
    return canRaiseZhenqi(type);
  }
  protected get canUpgrade(): boolean {
    return DotUtil.isZhenqiUpgradeDotActive(this.type);
  }
  protected get cost(): Cost | undefined {
    return zhenqiCost(this.type);
  }
  protected get obstacle(): string | undefined {
    return isZhenqiAtTop(this.type) ? 'aux_maxlv_tip' : undefined;
  }
  protected send(isAuto: boolean, replied: (goOn: boolean) => void): void {
    // An accepted reply lets the run go on, because a level has no exp whose 0 could mark an end;
    // a refusal stops it.
    const answered = (): void => {
      this.refresh();
      replied(true);
    };
    this.requestMsg(NetMsg_ZHENFA_ZhenqiUpgrade, { type: this.type, isAuto }, answered, () => replied(false));
  }
  /** Makes the break. Its items are never bought with gold, unlike those of the other buttons. */
  private break(): void {
    // A missing price is treated like the top, and this check comes first because the next one
    // needs an item. If the bag is short, the shop opens for the missing number and nothing is
    // sent; the player has to tap again.
    const { type, cost, obstacle } = this;
    if (!cost || obstacle) return SN.AMTK('aux_maxlv_tip');
    const missing = missingOf({ itemId: cost[0], need: cost[1] });
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(cost[0], missing);
    // Each break takes items, so a second tap before the reply must not send another request.
    this.requestOnce(NetMsg_ZHENFA_ZhenqiUpgrade, { type, isAuto: false }, () => this.refresh());
  }

  protected refreshSeal(): void {
    const { type } = this;
    const cfg = ZhenqiCfg.ins();
    const stage = ShenyinMgr.ins().getZhenqiStage(type);
    const lv = ShenyinMgr.ins().getZhenqiLv(type);
    // Level 9 is followed by the next stage, up to the highest stage in the table; past its last
    // level there is no next step.
    const next = nextStep([stage, lv], cfg.getMaxStage(type), ZhenqiCfg.MAX_LV);
    const attrs = cfg.getAttrs(type, stage, lv);
    this.nameLabel.text = SN.GS(ShenyinUtil.getJitanNameStr(type));
    this.stageLabel.text = stage + SN.GS('shenyin_chong');
    this.lvLabel.text = lv + SN.GS('shenyin_lv');
    UIUtil.setFcComp(this.fcComp, fcOfMerged(attrs));
    fillAttrs(this.attrLabelList, attrs, { sep: '+' });
    // With no next step the list is empty, and the `none` text fills its place.
    fillAttrs(this.nextAttrLabelList, next ? cfg.getAttrs(type, ...next) : [], { sep: '+', none: SN.GS('aux_skill_maxlv') });
  }
  protected override refreshButtons(): void {
    super.refreshButtons();
    // The button appears as soon as a break is due, even if the items are lacking, so that a tap
    // can lead to the shop. Its badge follows a rule of its own and stays off while badges are
    // paused.
    show(isZhenqiBreakDue(this.type), this.breakBtn);
    this.switchDotImg(this.breakBtn, !this.isPauseRefreshDots() && DotUtil.isZhenqiBreakDotActive(this.type));
  }
}
