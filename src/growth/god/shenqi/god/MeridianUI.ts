/*
 * Opens the meridians step by step and shows the chain of points, the cost of the next step and
 * the attributes gained. Stage and open points live in GodUtil, and the step at hand is lv + 1: 1
 * to 8 for points, 9 for the breakthrough. Both buttons lead to upLv, which checks the limits and
 * the stock, sends one request at a time, stores the reply and then redraws. The badge event comes
 * last, so its rules see the new state.
 */
import { DotMgr } from '../../../../app/dot/DotMgr';
import { SpTipMgr } from '../../../../app/sys/SpTipMgr';
import { SN } from '../../../../boot/SN';
import { fillAttrs } from '../../../../common/growth/attrLines';
import { flash } from '../../../../common/growth/flash';
import { showEnd } from '../../../../common/growth/showEnd';
import { BagCfg } from '../../../../common/item/BagCfg';
import { held } from '../../../../common/item/BagMgr';
import { show } from '../../../../common/item/cellParts';
import type { ItemCell } from '../../../../common/item/ItemCell';
import { num2ChineseStr } from '../../../../common/numerals';
import * as UIUtil from '../../../../common/UIUtil';
import { Badge } from '../../../../ids/badges';
import { DotEvent_GodUpLvMrd } from '../../../../ids/dotEvents';
import { NetMsg_BAG_onItemChange } from '../../../../ids/netMessages';
import type { Button, Image, Label, Parts } from '../../../../platform/ui/controls';
import type { FcCell } from '../../../../role/FcCell';
import { ShopUtil } from '../../../../shop/base/ShopUtil';
import type { MeridianCell, MeridianItemCell } from './cells';
import { GodUtil, POINTS_OF_STAGE } from './GodUtil';
import { TotalAttrsUI } from './TotalAttrsUI';

const OPENED = 'UI_jingmai-dianji';
const BROKEN_THROUGH = 'UI_jingmai-tpcg';

/** Nine points of a stage, opened one after the other; the last step breaks through to the next stage. */
export class MeridianUI extends TotalAttrsUI {
  readonly pskinName = 'meridianUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange, 'GodInfoNty'];
  declare stageLabel: Label;
  declare mrdAttrLabelList: Parts<Label, 8>;
  declare meridianFcComp: FcCell;
  declare nodeCompList: Parts<MeridianCell, 9>;
  declare lineImgList: Parts<Image, 8>;
  /** What this stage has given. */
  declare curAttrLabelList: Parts<Label, 4>;
  /** How much there is of the item for points, and of that for breakthroughs. */
  declare mrdItemComp1: MeridianItemCell;
  declare mrdItemComp2: MeridianItemCell;
  declare mrdItemComp3: ItemCell;
  declare itemNameLabel: Label;
  declare costLabel: Label;
  declare countLabel: Label;
  declare upLvMrdBtn: Button;
  declare tupoMrdBtn: Button;
  /** The answer is out. Another step might break through, which takes another item. */
  private isOpening = false;

  protected get totalLabels(): readonly Label[] {
    return this.mrdAttrLabelList;
  }
  protected get totalFc(): FcCell {
    return this.meridianFcComp;
  }
  protected override initCommon(): void {
    // One handler serves both buttons, since the request names no step and the cost getter already
    // tells a point from a breakthrough.
    for (const button of [this.upLvMrdBtn, this.tupoMrdBtn]) this.bindTap(button, () => this.upLv());
    this.mrdItemComp3.iconImg.aett(() => UIUtil.loadCommonItemTip(this.cost[0]));
  }
  protected override regDots(): void {
    // Both buttons carry the same badge, because either can be the one for the next step.
    this.regDot(Badge.GodMeridian, this.upLvMrdBtn);
    this.regDot(Badge.GodMeridian, this.tupoMrdBtn);
  }

  protected override refresh(): void {
    // Object keys are strings, so the types are turned back into numbers. Integer keys are listed
    // in ascending order, which also sets the order of the lines.
    const attrs = Object.entries(GodUtil.getMrdAttrib()).map(([attrType, value]) => [Number(attrType), value] as const);
    // Finished stages count with all nine steps: at stage 3 with 4 open points the total covers 2
    // * 9 + 4 = 22 steps. The labels for the stage below get only those 4.
    this.showTotals(GodUtil.analyseTotalMrdAttrib());
    fillAttrs(this.curAttrLabelList, attrs, { sep: ' : ', none: SN.GS('wu') });
    this.refreshChain();
    this.refreshItems();
  }
  private refreshChain(): void {
    const { stage, lv } = GodUtil.getMeridianInfo();
    this.stageLabel.text = num2ChineseStr(stage) + SN.GS('chong');
    // A line joins two neighbouring points and is lit when both are open. With 3 open points the
    // lines at index 0 and 1 are lit, and the one towards the fourth point is not.
    this.lineImgList.forEach((line, i) => (line.source = lv > i + 1 ? '13jingluo1' : '13jingluo2'));
    this.nodeCompList.forEach((cell, i) => cell.show(i, lv));
  }
  private refreshItems(): void {
    const [itemId, need] = this.cost;
    const stage = GodUtil.getMeridianStage();
    // The first point of the stage stands for the item of all its points; the breakthrough has its
    // own item.
    this.mrdItemComp1.show(GodUtil.getMeridianItemId(stage, 1));
    this.mrdItemComp2.show(GodUtil.getMeridianTupoItemId());
    UIUtil.initBagItem2ById(this.mrdItemComp3, itemId);
    this.itemNameLabel.text = BagCfg.ins().getItemName(itemId);
    this.costLabel.text = `*${need}`;
    this.countLabel.text = String(held(itemId));
    this.countLabel.textColor = held(itemId) >= need ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    showEnd(
      !need || GodUtil.isMeridianTop(),
      [this.mrdItemComp3, this.itemNameLabel, this.costLabel, this.countLabel],
      [this.upLvMrdBtn, this.tupoMrdBtn],
    );
    show(!GodUtil.checkIsTupo(), this.upLvMrdBtn);
    show(GodUtil.checkIsTupo(), this.tupoMrdBtn);
  }
  /** What the next point or breakthrough takes. */
  private get cost(): [itemId: number, need: number] {
    // With 8 points open this asks for step 9, the breakthrough, so its item and amount need no
    // special case.
    const { stage, lv } = GodUtil.getMeridianInfo();
    return [GodUtil.getMeridianItemId(stage, lv + 1), GodUtil.getMeridianItemNum(stage, lv + 1)];
  }

  private upLv(): void {
    const [itemId, need] = this.cost;
    // Kept from before the request, because the reply replaces the state. As a count of open
    // points it is also the index of the next one: with 3 open, index 3 is the fourth point.
    const { lv } = GodUtil.getMeridianInfo();
    // While an answer is out, the stored step is out of date, and a second tap would be checked
    // against the wrong cost.
    if (this.isOpening) return;
    if (GodUtil.isMeridianTop() || !need) return SN.AMTK('jingmai_max_lv');
    // Only what is missing is asked for: with 10 needed and 4 held, 6.
    if (held(itemId) < need) return ShopUtil.openItemSrcOrBuyUI(itemId, need - held(itemId));
    const answered = (): void => void (this.isOpening = false);
    this.isOpening = true;
    SN.SPO(
      'UpGodMeridianLvReq',
      SN.PBMSG('UpGodMeridianLvReq'),
      (status, reply) => {
        // The flag is cleared before anything else, so a refused step can be tried again. As long
        // as it is set, upLv does nothing.
        answered();
        // The new state is stored even when the panel is closed, and before the redraw, which
        // reads it from GodUtil.
        if (!status) GodUtil.initMeridianInfo(reply);
        if (!this.closed) this.answered(lv, !status);
        // The event is raised whether or not the panel is still open, since badges are also shown
        // outside it.
        DotMgr.ins().triggerDotEvent(DotEvent_GodUpLvMrd);
      },
      answered,
    );
  }
  /** The point flashes also when the server has refused. */
  private answered(node: number, opened: boolean): void {
    this.refresh();
    // Node 8 is the ninth step, so only a successful breakthrough gets the particle tip; points 0
    // to 7 just flash.
    if (opened && node >= POINTS_OF_STAGE) SpTipMgr.ins().addParticleTip(BROKEN_THROUGH);
    const cell = this.nodeCompList[node];
    if (cell) flash(cell, OPENED);
  }
}
