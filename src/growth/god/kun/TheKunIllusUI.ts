/*
 * Lets the player pick an illusion of one kun, activate it, raise its level, and put it on or take
 * it off. The choice lives in `skinIdSel`: a tap in the list sets it, and the getters for level,
 * price and state all read it, so `refresh` needs no arguments. Buttons send requests to the
 * server, and their callbacks redraw the panel from TheKunMgr. The list is rebuilt on its own when
 * dots change, while the details follow the full refresh.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { showActivation } from '../../../common/growth/activation';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { isCovered } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { McCompGrp } from '../../../common/McCompGrp';
import { Look_Kun } from '../../../common/model/slots';
import { openSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_the_kun_skin } from '../../../ids/auxTypes';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Dot_KunCompose } from './dotKinds';
import { kunSkins } from './lines';
import { picture } from '../../../common/picture';
import { type Cost, TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';
import { TheKunSkinItem_IR } from './TheKunSkinItem_IR';
import { TheKunUpgradeType } from './TheKunUpgradeType';

const NAME_COLOUR = '6a3705';
const VALUE_COLOUR = '0b9f00';

/** Other looks of a kun. Each adds attributes, and raises what levels and ability give. */
export class TheKunIllusUI extends PanelUILayer<{ kunId: number }> {
  readonly pskinName = 'theKunIllusUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_THEKUN_onKunInfoNty, Net.NetMsg_THEKUN_onKunIllusionNty, Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare skinScroller: Scroller;
  declare mcGrp: Group;
  declare kunImg: Image;
  declare inactImg: Image;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare attrLabelList: Parts<Label, 4, 0>;
  /** By how much the illusion raises levels and ability. */
  declare attrLabel: Label;
  declare fcComp: FcCell;
  declare totalFcLabel: Label;
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare srcLabel: Label;
  declare activeBtn: Button;
  declare upgradeBtn: Button;
  declare dressBtn: Button;
  declare cancelDressBtn: Button;
  declare composeBtn: Button;
  /**
   * Must stay above `skinIdSel`, since field initialisers run from top to bottom and that one
   * reads this id.
   */
  private readonly kunId = this.data.kunId;
  private readonly skins = new ArrayCollection<TheKunSkinItem_IR['data']>();
  private readonly figure = new McCompGrp();
  /**
   * The first illusion of the kun is chosen at the start, or 0 if the kun has none.
   */
  private skinIdSel = TheKunCfg.ins().getSkinIds(this.kunId)[0] ?? 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.skinScroller, { dp: this.skins, ir: TheKunSkinItem_IR, irsn: 'theKun_skinitem01', picked: ({ id }) => this.select(id) });
    this.figure.standIn(this.mcGrp);
    this.bindTap(this.activeBtn, () => this.activate());
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindTap(this.dressBtn, () => this.wear(TheKunUpgradeType.illus, this.skinIdSel));
    // Taking off sends skin id 0, the same value that TheKunMgr uses for no look at all.
    this.bindTap(this.cancelDressBtn, () => this.wear(TheKunUpgradeType.noIllus, 0));
    this.bindPanel(this.composeBtn, Panel.Panel_AuxComposeUI, { auxType: AuxType_the_kun_skin });
    for (const button of [this.activeBtn, this.upgradeBtn, this.composeBtn]) this.addDotImg(button);
    // The price is read inside the callback, so the tip belongs to the illusion chosen by then and
    // not to the one chosen when the panel was set up.
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.cost[0]));
    this.bindTap(this.srcLabel, () => this.openSource(), false);
  }
  protected override onDotsChanged(): void {
    // The list and the compose button depend on the dot state. The dots of the activate and
    // upgrade buttons come from the price check in rfershDetailGrp, so they need no redraw here.
    this.refreshList();
  }
  private select(skinId: number): void {
    this.skinIdSel = skinId;
    this.refresh();
  }

  protected override refresh(): void {
    this.refreshList();
    this.totalFcLabel.text = String(TheKunMgr.ins().getIllusFc(this.kunId));
    this.rfershDetailGrp();
  }
  private refreshList(): void {
    const { kunId, skinIdSel } = this;
    // The rows are made anew each time, with `sel` derived from `skinIdSel`. The mark therefore
    // moves with the choice, and no old row has to be cleared.
    this.skins.source = TheKunCfg.ins()
      .getSkinIds(kunId)
      .map((id) => ({ id, kunId, sel: id === skinIdSel }));
    this.switchDotImg(this.composeBtn, DotUtil.isHuaKunDotActive(kunId, Dot_KunCompose));
  }
  private get isActive(): boolean {
    return TheKunMgr.ins().isSkinActive(this.kunId, this.skinIdSel);
  }
  private get lv(): number {
    return TheKunMgr.ins().getSkinLv(this.kunId, this.skinIdSel);
  }
  private get isTop(): boolean {
    // An inactive illusion reads as level 0, which would pass for the top wherever the top is 0
    // too; the check of activity rules that out.
    return this.isActive && this.lv >= kunSkins(this.kunId).top(this.skinIdSel);
  }
  /** The price of the activation or of the next level; at the top that of the last one. */
  private get cost(): Cost {
    const cfg = TheKunCfg.ins();
    // The row of a level holds the price of leaving it. With a top of 10, level 9 pays by row 9,
    // and level 10 goes back to row 9 so that the item cell still has something to show.
    return this.isActive ? cfg.getKunSkinUpgradeCost(this.skinIdSel, this.isTop ? this.lv - 1 : this.lv) : cfg.getKunSkinActiveCost(this.skinIdSel);
  }

  private rfershDetailGrp(): void {
    const { isActive, skinIdSel } = this;
    const isWorn = TheKunMgr.ins().isSkinHuanhua(this.kunId, skinIdSel);
    const isEnough = showActivation(this, this.cost);
    show(isActive, this.lvGrp, this.upgradeBtn);
    show(!isActive, this.inactImg);
    // The activate button appears only when the items suffice, which is why `activate` sends its
    // request without looking at the price. The upgrade button stays visible during a shortage, so
    // `upgrade` has to check for itself.
    show(!isActive && isEnough, this.activeBtn);
    show(isActive && !isWorn, this.dressBtn);
    show(isActive && isWorn, this.cancelDressBtn);
    // Comes after showActivation, which is handed the whole panel: at the top there is nothing
    // left to pay for, so the link ends up hidden whatever that call did.
    if (this.isTop) show(false, this.srcLabel);
    UIUtil.setGrey(this.upgradeBtn, this.isTop);
    this.lvLabel.text = String(this.lv);
    this.switchDotImg(this.activeBtn, isEnough);
    // At the top `cost` repeats the last price, so `isEnough` can still be true there and would
    // light the dot without the second condition.
    this.switchDotImg(this.upgradeBtn, isEnough && !this.isTop);
    this.refreshAttr();
    this.refreshModel();
  }
  private refreshAttr(): void {
    const attrs = TheKunMgr.ins().getSkinAttrs(this.kunId, this.skinIdSel);
    const labels = this.attrLabelList;
    // An inactive illusion has level 0, so it previews the per cent of level 1.
    const more = `+${TheKunCfg.ins().getKunSkinUpgradeMultiple(this.skinIdSel, Math.max(this.lv, 1))}%`;
    const [name, value] = this.isActive ? [NAME_COLOUR, VALUE_COLOUR] : [UIUtil.GREY_COLOR1_STR, UIUtil.GREY_COLOR1_STR];
    fillAttrs(labels, attrs, { sep: '：', colour: value });
    for (const label of labels) label.textColor = UIUtil.hexColor(name);
    this.attrLabel.htmlText = UIUtil.fontTag(name, SN.GS('the_kun_attr_txt')) + UIUtil.fontTag(value, more);
    // Counts just the attributes that have a label, so the capacity belongs to the lines in view.
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs.slice(0, labels.length)));
  }
  private refreshModel(): void {
    // The model and the picture are both set to the choice, and the static switch decides which of
    // them is seen.
    this.figure.refresh({ [Look_Kun]: this.skinIdSel });
    this.kunImg.source = picture('huakun', TheKunCfg.ins().getKunSkinResId(this.skinIdSel));
    show(TheKunMgr.isShowModel, this.mcGrp);
    show(!TheKunMgr.isShowModel, this.kunImg);
  }

  private activate(): void {
    const params = { kunId: this.kunId, opType: TheKunUpgradeType.skinLv, skinId: this.skinIdSel };
    this.requestOnce(Net.NetMsg_THEKUN_KunUpgrade, params, () => this.refresh());
  }
  private upgrade(): void {
    const [itemId, need] = this.cost;
    // Must come before the check of the items: at the top `cost` is the price of the last level,
    // and a shortage would send the player shopping for a level that does not exist.
    if (this.isTop) return SN.AMTK('aux_maxlv_tip');
    // Asks for the missing part only: with a price of 5 and 3 in the bag, the count passed on is
    // 2.
    if (!isCovered([this.cost])) return ShopUtil.openItemSrcOrBuyUI(itemId, need - BagMgr.ins().getItemCountByItemId(itemId));
    const params = { kunId: this.kunId, opType: TheKunUpgradeType.skinLv, skinId: this.skinIdSel };
    this.requestOnce(Net.NetMsg_THEKUN_KunUpgrade, params, () => this.refresh());
  }
  private wear(opType: number, skinId: number): void {
    this.requestMsg(Net.NetMsg_THEKUN_KunUpgrade, { kunId: this.kunId, opType, skinId }, () => this.refresh());
  }
  private openSource(): void {
    const [itemId] = this.cost;
    // The price is [0, 0] when the tables hold none, and then there is no item whose sources could
    // be opened.
    if (itemId) openSources(itemId);
  }
}
