/*
 * Manages the strange fires of the selected kun in three views behind tabs: setting a fire,
 * raising a site and the fusion level. The views share kunIdSel and selSite; a tap that changes
 * one of them calls refresh, which redraws the lists and all three views, hidden ones included.
 * Setting a fire is left to StrangeFireTipUI, opened with the selected kun and site, while raising
 * a site goes through presses. The messages that call for a redraw are named in redrawsOn.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { isCovered } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import { Panel_StrangeFireSyntheticUI, Panel_StrangeFireTipUI } from '../../../ids/panels';
import { Skip_StrangeFireSrc } from '../../../ids/skips';
import { Sound_BtnTap } from '../../../ids/sounds';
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
import { HorizontalLayout, TileLayout } from '../../../platform/ui/layouts';
import type { KunChoice } from './KunChoice_IR';
import { fireSites, siteItemId } from './lines';
import { nextPrice, pressRun } from './pressRun';
import { StrangeFireCfg } from './StrangeFireCfg';
import { StrangeFireItem_IR } from './StrangeFireItem_IR';
import { StrangeFireMgr } from './StrangeFireMgr';
import { StrangeFireSlotItem_IR } from './StrangeFireSlotItem_IR';
import { StrangeFireUtil } from './StrangeFireUtil';
import { canDressFire, canRaiseSite, hasFireDot, TheKunStrangeFireItem_IR } from './TheKunStrangeFireItem_IR';
import { TheKunCfg } from './TheKunCfg';

const LV_COLOUR = '6a3705';

/** Each kun carries three strange fires. Their sites rise in level, and three fires together have a level of fusion. */
export class StrangeFireUI extends PanelUILayer {
  readonly pskinName = 'strangeFireUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_THEKUN_onStrangeFireNty, Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare kunScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare slotScroller: Scroller;
  declare SyntheticBtn: Button;
  declare dressBtn: Button;
  declare upgradeBtn: Button;
  declare fusionBtn: Button;
  declare dressGrp: Group;
  declare dressScroller: Scroller;
  /** Stands in place of an empty list. */
  declare dressTipGrp: Group;
  declare upgradeGrp: Group;
  declare nowLvLabel: Label;
  declare nextLvLabel: Label;
  declare curAttrLabelList: Parts<Label, 3>;
  declare curAttrImgList: Parts<Image, 3>;
  declare nextAttrLabelList: Parts<Label, 3>;
  declare nextAttrImgList: Parts<Image, 3>;
  declare maxTipLabel: Label;
  declare costGrp: Group;
  declare itemComp: ItemCell;
  declare costNameLabel: Label;
  declare countLabel: Label;
  declare srcLabel: Label;
  declare autoBuyBtn: CheckBox;
  declare upBtn: Button;
  declare fusionGrp: Group;
  declare fireAllLvLabel1: Label;
  declare fireAllLvLabel2: Label;
  declare fireLvLabel: Label;
  declare fireNextLvLabel: Label;
  declare nowFireAttrLabel: Label;
  declare nextFireAttrLabel: Label;
  protected override readonly descKey = 'strangefire_desc';
  protected override readonly descSound = Sound_BtnTap;

  private readonly slotSiteList = StrangeFireMgr.ins().slotSiteList;
  private readonly slots = new ArrayCollection<StrangeFireSlotItem_IR['data']>();
  private readonly fires = new ArrayCollection<number>();
  private kuns!: IconStrip<KunChoice>;
  private kunIdSel = TheKunCfg.ins().getKunIds()[0] ?? -1;
  /**
   * Reads slotSiteList, so it must be declared after it. That list is taken once, when the panel
   * is made, and also sets the order of the sites on screen.
   */
  private selSite = this.slotSiteList[0];
  /**
   * Price and request read the selection at the time of the call, so a press made after a change
   * of kun or site concerns the new one.
   */
  private readonly presses = pressRun(this, {
    price: () => nextPrice(fireSites(this.kunIdSel), this.selSite),
    send: (costType, answered) => {
      // Both callbacks of the request call answered(false); this one does so first and then
      // redraws, so refresh runs with the press already answered.
      const done = (): void => {
        answered(false);
        this.refresh();
      };
      const params = { kunId: this.kunIdSel, site: this.selSite, costType };
      this.requestMsg(Net.NetMsg_THEKUN_StrangeFireSlotUpgrade, params, done, () => answered(false));
    },
  });

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.initLists();
    const views = this.views;
    for (const [tab] of views) this.bindTap(tab, () => this.showView(tab));
    this.showView(this.dressBtn);
    this.bindTap(this.upBtn, () => this.presses.up());
    this.presses.payment.bindAutoBuy(this.autoBuyBtn);
    this.bindLink(this.srcLabel, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_StrangeFireSrc), false);
    this.bindTap(this.SyntheticBtn, () => openPanel(Panel_StrangeFireSyntheticUI), false);
    // These three take the dots that refreshKunScroller and refreshCost switch; SyntheticBtn has
    // its own through regDots.
    for (const button of [this.dressBtn, this.upgradeBtn, this.upBtn]) this.addDotImg(button);
  }
  private initLists(): void {
    this.kuns = new IconStrip(this, {
      scroller: this.kunScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: TheKunStrangeFireItem_IR,
      irsn: 'theKun_item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.selKun(id),
      lit: hasFireDot,
    });
    this.bindList(this.slotScroller, {
      dp: this.slots,
      ir: StrangeFireSlotItem_IR,
      irsn: 'strangeFireSlot_item',
      layout: new HorizontalLayout({ gap: 6 }),
      picked: ({ site }) => this.selSlot(site),
    });
    this.bindList(this.dressScroller, {
      dp: this.fires,
      ir: StrangeFireItem_IR,
      irsn: 'strangeFire_item01',
      layout: new TileLayout({ requestedColumnCount: 5, horizontalGap: 0 }),
      picked: (itemId) => this.openFire(itemId),
    });
  }
  /**
   * Pairs each tab with its view. A further view needs a line here, and initCommon then binds its
   * tab and showView switches it.
   */
  private get views(): readonly (readonly [tab: Button, view: Group])[] {
    return [
      [this.dressBtn, this.dressGrp],
      [this.upgradeBtn, this.upgradeGrp],
      [this.fusionBtn, this.fusionGrp],
    ];
  }
  private showView(shown: Button): void {
    for (const [tab, view] of this.views) {
      // The tab of the open view is disabled, so a tap can only lead to another view.
      tab.enabled = tab !== shown;
      show(tab === shown, view);
    }
  }
  protected override regDots(): void {
    this.regDot(Badge.StrangeFireSynthetic, this.SyntheticBtn);
  }
  /**
   * Redraws just the kuns and the dots on two tabs; the sites and the three views are left as they
   * are.
   */
  protected override onDotsChanged(): void {
    this.refreshKunScroller();
  }

  private selKun(kunId: number): void {
    this.kunIdSel = kunId;
    this.refresh();
  }
  /** A further tap on the selected site tells of its fire. */
  private selSlot(site: number): void {
    const itemId = StrangeFireMgr.ins().getFireId(this.kunIdSel, site);
    const otherInfo = { kunId: this.kunIdSel, site, idx: itemId };
    // With site 2 selected, a tap on site 1 selects it, and a second tap on site 1 opens the tip.
    // An empty site has no fire to tell of, so a repeated tap there just redraws.
    if (site === this.selSite && itemId) return openPanel(Panel_StrangeFireTipUI, { itemId, otherInfo, isShowSlotAttrs: true });
    this.selSite = site;
    this.refresh();
  }
  /**
   * The fire is meant for the selected site: the list holds just what getItemListBySlot gives for
   * it, and isShowBtn offers the button that sends the request.
   */
  private openFire(itemId: number): void {
    openPanel(Panel_StrangeFireTipUI, { itemId, isShowBtn: true, otherInfo: { kunId: this.kunIdSel, site: this.selSite, idx: itemId } });
  }

  protected override refresh(): void {
    this.refreshKunScroller();
    // New entries on each redraw carry the kun and the selection to the rows, which look up the
    // fire and the level themselves.
    this.slots.source = this.slotSiteList.map((site) => ({ kunId: this.kunIdSel, site, sel: site === this.selSite }));
    this.refreshDressGrp();
    this.refreshUpgradeGrp();
    this.refreshFusionGrp();
  }
  private refreshKunScroller(): void {
    this.kuns.show(TheKunCfg.ins().getKunIds(), this.kunIdSel);
    this.switchDotImg(this.dressBtn, canDressFire(this.kunIdSel));
    this.switchDotImg(this.upgradeBtn, canRaiseSite(this.kunIdSel));
  }
  /**
   * Lists the fires that fit the selected site and are in the bag; holding 1 or 20 of a fire gives
   * the same single cell. The list and the group for the empty case take turns, by the length
   * after filtering.
   */
  private refreshDressGrp(): void {
    const fitting = StrangeFireCfg.ins().getItemListBySlot(this.selSite);
    this.fires.source = fitting.filter((itemId) => BagMgr.ins().getItemCountByItemId(itemId) > 0);
    show(this.fires.length > 0, this.dressScroller);
    show(!this.fires.length, this.dressTipGrp);
  }

  private refreshUpgradeGrp(): void {
    const cfg = StrangeFireCfg.ins();
    const line = fireSites(this.kunIdSel);
    const lv = line.lv(this.selSite);
    const top = line.top(this.selSite);
    // Keeps the next level within the top: with a top of 10, level 4 is set against 5, and level
    // 10 against 10, so both columns agree at the end.
    const next = Math.min(top, lv + 1);
    this.nowLvLabel.htmlText = this.lvText(lv);
    this.nextLvLabel.htmlText = this.lvText(next);
    this.refreshAttrs(this.curAttrLabelList, this.curAttrImgList, lv);
    this.refreshAttrs(this.nextAttrLabelList, this.nextAttrImgList, next);
    show(lv >= top, this.maxTipLabel);
    showEnd(lv >= top, [this.costGrp], [this.upBtn]);
    this.refreshCost(cfg.getUpgradeCostNum(lv));
  }
  /**
   * Both levels are written after the name of the fire now in the site, since only the level
   * differs between the columns. An empty site leaves out the name.
   */
  private lvText(lv: number): string {
    const itemId = StrangeFireMgr.ins().getFireId(this.kunIdSel, this.selSite);
    const colour = StrangeFireUtil.getStrangeFireNameColorStrByQuality(BagCfg.ins().getItemQuality(itemId));
    return UIUtil.fontTag(colour, itemId ? BagCfg.ins().getItemName(itemId) : '') + UIUtil.fontTag(LV_COLOUR, lv + SN.GS('jie'));
  }
  private refreshAttrs(labels: Parts<Label>, grounds: Parts<Image>, lv: number): void {
    fillAttrs(labels, StrangeFireCfg.ins().getSlotAttrsByLv(lv), { sep: '+', grounds });
  }
  /**
   * The need passed in is the cost at the present level, not at the next one. One isCovered result
   * colours the count and switches the dot on upBtn, so the two cannot disagree.
   */
  private refreshCost(need: number): void {
    const itemId = siteItemId();
    const isEnough = isCovered([[itemId, need]]);
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    this.costNameLabel.text = BagCfg.ins().getItemName(itemId);
    this.countLabel.text = `(${BagMgr.ins().getItemCountByItemId(itemId)}/${need})`;
    this.countLabel.textColor = isEnough ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.switchDotImg(this.upBtn, isEnough);
  }

  private refreshFusionGrp(): void {
    const cfg = StrangeFireCfg.ins();
    const lv = StrangeFireMgr.ins().getFireMinLv(this.kunIdSel);
    const next = cfg.getNextFusionLv(lv);
    const fill = (key: string, value: number): string => StrUtil.ins().getParamStr(key, value);
    // The ratio is divided by 100 for the text, so 250 is written as 2.5.
    const bonus = (of: number): string => fill('the_kun_fire_attr_add_tip', cfg.getUpRatioByLv(of) / 100);
    this.fireAllLvLabel1.text = fill('the_kun_fire_fusion_lv', lv);
    // When getNextFusionLv gives back the same level there is none to strive for, and the other
    // text is used: 3 and 5 give tip1, 5 and 5 give tip2.
    this.fireLvLabel.htmlText = fill(lv === next ? 'the_kun_fire_fusion_tip2' : 'the_kun_fire_fusion_tip1', next);
    this.fireAllLvLabel2.text = this.nowFireAttrLabel.text = bonus(lv);
    this.nextFireAttrLabel.text = bonus(next);
    this.fireNextLvLabel.text = `(${lv}/${next})`;
  }
}
