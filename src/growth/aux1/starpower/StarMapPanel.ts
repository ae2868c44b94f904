/*
 * Runs the star map part of a panel: a strip of maps seen one at a time, with the attributes,
 * price and upgrade button of the map in view. starMapIndex is the shared state; scrolling or
 * opening sets it, and the refresh methods read the map id through it. A subclass calls
 * initXingTuGrp first and refreshXingTuScroller after that, and supplies replaceStarScroller for
 * its own list. An upgrade goes through the step payment, then the request, and on success redraws
 * the rows, the details and the subclass's stars.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { fillAttrs } from '../../../common/growth/attrLines';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import type { Price } from '../../../common/growth/Line';
import { StepPayment } from '../../../common/growth/payment';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { bindArrows, type PreAndNextBtn } from '../../../common/lists/PreAndNextBtn';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_TIANNVSTARPOWER_UpgradeStarMap } from '../../../ids/netMessages';
import { Ev_Scroll } from '../../../platform/events';
import {
  ArrayCollection,
  type Button,
  type CheckBox,
  type Group,
  type Image,
  type Label,
  type Parts,
  type Scroller,
} from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import { canRaiseMap, isMapOpen, nextMap, starMapLine } from './starLines';
import { SubTiannvStarPowerXingTuItem_IR } from './SubTiannvStarPowerXingTuItem_IR';
import { TiannvStarMapCfg } from './TiannvStarMapCfg';
import { TiannvStarMapUtil } from './TiannvStarMapUtil';

/** Seconds between two taps on an arrow. */
const STEP_GAP = 0.37;

/** Writes that the top is reached, where else the next level's values stand. */
export function showTop(labels: readonly Label[]): void {
  for (const label of labels) {
    label.text = SN.GS('max_lv');
    label.visible = true;
  }
}

/** Writes what the next step costs: "none" at the top. */
export function showPrice(label: Label, [cost]: Price): void {
  // The first price entry is a pair of item id and amount. A missing entry and an amount of 0 both
  // fall through to "none".
  if (cost?.[1]) return showHeld(label, BagMgr.ins().getItemCountByItemId(cost[0]), cost[1]);
  label.text = SN.GS('wu');
  label.textColor = UIUtil.GREEN_COLOR1;
}

/** The star maps of the star power tab, one at a time. */
export abstract class StarMapPanel extends PanelUILayer<{ tabType?: number } | void> {
  declare xingTuGrp: Group;
  declare xingTuTitleImg: Image;
  declare xingTuScroller: Scroller;
  declare xingTuPreBtn: Button;
  declare xingTuNextBtn: Button;
  declare xingTuFcComp: FcCell;
  declare curAttrLabelList: Parts<Label, 3, 0>;
  declare nextAttrLabelList: Parts<Label, 3, 0>;
  declare starMapTipLabel: Label;
  /** What a step costs, with its caption. */
  declare xingTuCostGrp?: Group;
  declare xingTuUpItemImg: Image;
  declare xingTuUpItemCostLabel: Label;
  declare xingTuAutoBuyCheck: CheckBox;
  declare xingTuUpBtn: Button;
  private readonly starMaps = new ArrayCollection<number>();
  /**
   * Place in the list of maps, not a map id.
   */
  private starMapIndex = 0;
  private readonly starMapPayment = new StepPayment(this, true);
  private xingTuArrows?: PreAndNextBtn;

  /** Shows the star maps anew after one has changed. */
  protected abstract replaceStarScroller(): void;

  /**
   * Gives 0 when the list is empty or the index lies outside it, which the callers take as no map.
   */
  private get starMapId(): number {
    return this.starMaps.source[this.starMapIndex] ?? 0;
  }

  protected initXingTuGrp(): void {
    const rows = {
      dp: this.starMaps,
      ir: SubTiannvStarPowerXingTuItem_IR,
      irsn: 'tiannvStarPowerXingTu_item',
      layout: new HorizontalLayout({ gap: 0 }),
    };
    this.bindList(this.xingTuScroller, rows).on(Ev_Scroll, () => this.onXingTuScroll());
    // Free dragging is off in both directions, so the strip moves by the arrows or by a scroll
    // position set in code.
    this.xingTuScroller.scrollPolicyH = this.xingTuScroller.scrollPolicyV = 'off';
    this.xingTuArrows = bindArrows(this, this.xingTuPreBtn, this.xingTuNextBtn, this.xingTuScroller, { throttle: STEP_GAP });
    this.starMapPayment.bindAutoBuy(this.xingTuAutoBuyCheck);
    this.bindTap(this.xingTuUpBtn, () => this.xingTuUp());
    this.addDotImg(this.xingTuUpBtn);
  }
  private onXingTuScroll(): void {
    // One map is as wide as the scroller, so the nearest whole page is the index: at a width of
    // 400, a position of 620 gives 1.55 and so index 2.
    const index = Math.round((this.xingTuScroller.viewport?.scrollH ?? 0) / this.xingTuScroller.width);
    // Scroll events come many times during one move; the details are redrawn only when another map
    // comes into view.
    if (index === this.starMapIndex) return;
    this.starMapIndex = index;
    this.refreshStarMapInfo();
  }

  /** Opens on the first map that can still rise. */
  protected refreshXingTuScroller(): void {
    const ids = TiannvStarMapCfg.ins().getStarMapIds();
    const next = nextMap();
    // When there is no such map, the index stays where it was.
    if (next !== undefined) this.starMapIndex = ids.indexOf(next);
    this.starMaps.source = ids;
    // The new rows must be laid out before the position is set, or the viewport would not yet have
    // the width to scroll to.
    this.xingTuScroller.validateNow();
    if (this.xingTuScroller.viewport) this.xingTuScroller.viewport.scrollH = this.starMapIndex * this.xingTuScroller.width;
    this.xingTuArrows?.refreshPreAndNextBtn();
    // Called directly, because the index is already set and the scroll handler would see no change
    // and return.
    this.refreshStarMapInfo();
  }
  protected replaceXingTuScroller(): void {
    // Putting each id back in its own place makes the rows draw again while the list and its
    // scroll position stay.
    this.starMaps.source.forEach((mapId, i) => this.starMaps.replaceItemAt(mapId, i));
  }

  /**
   * Redraws what belongs to the map in view; the rows of the strip are left alone.
   */
  protected refreshStarMapInfo(): void {
    const mapId = this.starMapId;
    if (!mapId) return;
    this.refreshStarMapAttrs(mapId);
    this.refreshStarMapCost(mapId);
    this.xingTuTitleImg.source = TiannvStarMapUtil.getNameIconUrl(TiannvStarMapUtil.layoutOf(mapId));
    this.starMapTipLabel.text = StrUtil.ins().getParamStr('starmap_upgrade_tip', TiannvStarMapCfg.ins().getStarMapTipByStarMapId(mapId));
  }
  private refreshStarMapAttrs(mapId: number): void {
    const lv = starMapLine.lv(mapId);
    const top = starMapLine.top(mapId);
    // A slot without an attribute becomes [0, 0], so there are three pairs at any level and
    // current and next values stay side by side.
    const attrsAt = (level: number): AttrPair[] => [1, 2, 3].map((slot) => TiannvStarMapUtil.getAttrByMapIdAndLv(mapId, level, slot) ?? [0, 0]);
    const nextLabels = this.nextAttrLabelList;
    fillAttrs(this.curAttrLabelList, attrsAt(lv), { sep: '：', keepPlace: true });
    // Below the top, level 4 shows the values of 4 beside those of 5. At the top there is no next
    // level to look up.
    if (lv >= top) showTop(nextLabels);
    else fillAttrs(nextLabels, attrsAt(lv + 1), { sep: '：', keepPlace: true });
    // The empty slots of type 0 are there for the layout only and are dropped before the sum.
    UIUtil.setFcComp(this.xingTuFcComp, fcOfEach(attrsAt(lv).filter(([attrType]) => attrType)));
  }
  private refreshStarMapCost(mapId: number): void {
    const price = starMapLine.price(mapId);
    const isTop = starMapLine.lv(mapId) >= starMapLine.top(mapId);
    // Whether the price can be paid plays no part here; the button stays usable and the payment
    // deals with that at the tap.
    const canUp = !isTop && isMapOpen(mapId);
    show(!isTop, this.xingTuCostGrp, this.xingTuAutoBuyCheck);
    this.xingTuUpItemImg.source = price[0] ? BagCfg.ins().getMoneyIconUrl(price[0][0]) : '';
    showPrice(this.xingTuUpItemCostLabel, price);
    this.xingTuUpBtn.enabled = canUp;
    UIUtil.setGrey(this.xingTuUpBtn, !canUp);
    // The badge has a rule of its own, so an enabled button may be without one.
    this.switchDotImg(this.xingTuUpBtn, canRaiseMap(mapId));
  }

  /**
   * Reads the map, its level and its price afresh on each run, so it can also serve as the step to
   * repeat after a payment has been arranged.
   */
  private xingTuUp(): void {
    const mapId = this.starMapId;
    const [cost] = starMapLine.price(mapId);
    if (starMapLine.lv(mapId) >= starMapLine.top(mapId)) SN.AMTK('aux_maxlv_tip');
    if (!cost) return;
    const bill = { itemId: cost[0], need: cost[1], backToBound: 'never' } as const;
    // A falsy answer ends this run before anything is sent. The callback starts the whole step
    // again, with the price checked anew.
    if (!this.starMapPayment.settle(bill, () => this.xingTuUp())) return;
    // Runs on success: first the rows of the strip, then the details of the map, then the stars
    // that the subclass shows.
    const risen = (): void => {
      this.replaceXingTuScroller();
      this.refreshStarMapInfo();
      this.replaceStarScroller();
    };
    this.requestOnce(NetMsg_TIANNVSTARPOWER_UpgradeStarMap, { mapId, costType: this.starMapPayment.kind }, risen, `map ${mapId}`);
  }
}
