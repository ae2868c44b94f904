/*
 * Lets the player choose a gem type and a gem, and shows what the choice leads to, what it costs
 * and which buttons apply. The choice lives in typeSel and gemSel; target and material are derived
 * from it on each read, so every change of choice ends in a refresh. If the chosen gem is the one
 * set in the armour, the panel offers to upgrade it in place, otherwise to make the gem from free
 * ones. Requests change nothing here: the armour and bag messages bring the redraw.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { showHeld } from '../../../common/growth/showHeld';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { Panel_ArmourGemTipUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourGemMgr } from './ArmourGemMgr';
import { ArmourMgr } from './ArmourMgr';
import type { GemSite } from './ArmourMsgHdlr';
import type { GemTypeColumn } from './GemTypeColumn';
import { canMakeGem } from './gemSites';
import { drawGem, fillGemAttrs } from './gemViews';

const ONE = 1;
const AS_MANY_AS_POSSIBLE = -1;

/** Makes gems from those of the level below. Opened for a site of armour, it also raises the gem that is set there. */
export class ArmourGemComposeUI extends PanelUILayer<GemSite | void> {
  readonly pskinName = 'armourGemComposeUISkin';
  /**
   * The armour messages may change the gem that is set, the bag message the count of materials;
   * the view depends on both.
   */
  protected override readonly redrawsOn = [Net.NetMsg_ARMOUR_onArmourInfoNty, Net.NetMsg_ARMOUR_onSingleArmourInfoNty, Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare column: GemTypeColumn;
  declare downBtn: Button;
  declare targetComp: ItemCell;
  declare nameLabel: Label;
  /** Marks the gem that the one in the armour becomes. */
  declare targetImg: Image;
  declare attrGrp: Group;
  declare attrLabelList: Parts<Label, 3>;
  declare attrDescLabel: Label;
  declare costGrp: Group;
  declare materialComp: ItemCell;
  declare costLabel: Label;
  declare srcLabel: Label;
  declare composeBtn: Button;
  declare composeAllBtn: Button;
  declare upgradeBtn: Button;
  private typeSel = 0;
  private gemSel = 0;
  /**
   * The gem that was set at the last redraw, by which followSetGem tells whether the choice was on
   * it.
   */
  private lastSetGem = 0;
  private readonly cfg = ArmourGemCfg.ins();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The column holds no rules of its own about gems: it asks back here for the gems of a type
    // and for what is lit, and reports what was picked.
    this.column.init(this, {
      downBtn: this.downBtn,
      types: this.cfg.getAllType(),
      gems: (type) => this.gemsOf(type),
      lit: (gem) => this.isLit(gem),
      pickedType: (type) => this.selType(type),
      pickedGem: (gem) => this.selGem(gem),
    });
    // The material is read at the tap, not now, so it fits the choice of that moment.
    this.materialComp.iconImg.aett(() => openPanel(Panel_ArmourGemTipUI, { itemId: this.material }));
    this.bindTap(this.srcLabel, () => ShopUtil.openItemSrcOrBuyUI(this.material));
    this.bindTap(this.composeBtn, () => this.compose(ONE));
    this.bindTap(this.composeAllBtn, () => this.compose(AS_MANY_AS_POSSIBLE));
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.addDotImg(this.upgradeBtn);
    this.selFirst();
  }

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.column.reveal(this.typeSel);
  }

  /** The gem that this was opened for, 0 for none. */
  private get setGem(): number {
    const at = this.data;
    return at ? (ArmourMgr.ins().getMgr(at.auxType).getArmourGemItem(at.typeId, at.partType, at.site)?.itemId ?? 0) : 0;
  }
  private get canUpgrade(): boolean {
    const at = this.data;
    return !!at && ArmourMgr.ins().getMgr(at.auxType).canEquipGemUpgrade(at.typeId, at.partType, at.site);
  }
  /** What can be made, and the gem that is set. */
  private gemsOf(type: number): number[] {
    // A set gem of the lowest level has no compose cost and would be missing from the list without
    // the first condition.
    return this.cfg.getIdsByType(type, true).filter((gem) => gem === this.setGem || this.cfg.getComposeCost(gem) > 0);
  }
  private isLit(gem: number): boolean {
    // The set gem needs one free gem less and must respect the companion's level, so it has a
    // check of its own.
    return gem === this.setGem ? this.canUpgrade : canMakeGem(gem);
  }
  /** 0 when the gem that is set can rise no further. */
  private get target(): number {
    // With a level 3 gem set and chosen, the target is level 4 and the material level 3. Choosing
    // an unset level 5 gem makes that gem the target, with level 4 as material.
    return this.gemSel === this.setGem ? this.cfg.getNextId(this.gemSel) : this.gemSel;
  }
  private get material(): number {
    return this.cfg.getMaterialId(this.target || this.gemSel);
  }

  private selFirst(): void {
    const types = this.cfg.getAllType();
    const ready = types.find((type) => this.gemsOf(type).some((gem) => this.isLit(gem)));
    // The type of the set gem goes first, then the first type in which something is lit, then
    // simply the first type.
    this.typeSel = this.setGem ? this.cfg.getType(this.setGem) : (ready ?? types[0]);
    this.gemSel = this.setGem || this.firstGem();
  }
  private firstGem(): number {
    const gems = this.gemsOf(this.typeSel);
    // The list rises in level, so this is the lowest lit gem, or else the lowest of all; 0 if the
    // type has none.
    return gems.find((gem) => this.isLit(gem)) ?? gems[0] ?? 0;
  }
  private selType(type: number): void {
    this.typeSel = type;
    this.gemSel = this.firstGem();
    this.refresh();
  }
  private selGem(gem: number): void {
    this.gemSel = gem;
    this.refresh();
  }

  protected override refresh(): void {
    // Has to run first, as the steps below read gemSel.
    this.followSetGem();
    this.column.show(this.typeSel, this.gemSel, this.setGem);
    this.refreshTarget();
    this.refreshCost();
    this.refreshBtns();
  }
  /** The choice rises with the gem that is set, as soon as the armour tells of it. */
  private followSetGem(): void {
    const { setGem } = this;
    // Moves only a choice that was on the set gem. If gem A was set and chosen and B now takes its
    // place, the choice goes to B; a player who had picked another gem stays there.
    if (setGem && this.gemSel === this.lastSetGem) this.gemSel = setGem;
    this.lastSetGem = setGem;
  }
  private refreshTarget(): void {
    // A set gem at its highest level has no target, so the gem itself is shown.
    const gem = this.target || this.gemSel;
    const desc = this.cfg.getAttrDesc(gem);
    drawGem(this.targetComp, gem);
    fillGemAttrs(this.attrLabelList, gem);
    this.attrDescLabel.htmlText = desc;
    this.attrDescLabel.visible = !!desc;
    this.nameLabel.text = this.cfg.getName(gem);
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(this.cfg.getQuality(gem));
  }
  /** The gem that is set counts as one of those that are needed. */
  private refreshCost(): void {
    const { material, target } = this;
    // Hidden for a set gem that can rise no further, and for a target that nothing is made from.
    this.costGrp.visible = target > 0 && material > 0;
    if (!this.costGrp.visible) return;
    drawGem(this.materialComp, material);
    // For a compose cost of 3 the label asks for 3 free gems, but only for 2 when the set gem is
    // raised.
    const need = this.cfg.getComposeCost(target) - (this.gemSel === this.setGem ? 1 : 0);
    showHeld(this.costLabel, ArmourGemMgr.ins().getItemCountByItemId(material), need);
    UIUtil.underlineByItemId(material, this.srcLabel);
  }
  private refreshBtns(): void {
    const isSet = this.gemSel === this.setGem;
    this.upgradeBtn.visible = isSet && this.target > 0;
    this.targetImg.visible = isSet;
    // Either the upgrade or the two compose buttons apply, never both.
    this.composeBtn.visible = this.composeAllBtn.visible = !isSet;
    this.switchDotImg(this.upgradeBtn, this.canUpgrade);
  }

  private compose(count: number): void {
    if (!canMakeGem(this.gemSel)) return SN.AMTK('armour_can_not_compose');
    const order = { idx: this.gemSel, count };
    // Making one can be repeated while material lasts, so this goes out as a plain request.
    if (count === ONE) this.requestMsg(Net.NetMsg_ARMOUR_ArmourGemCompound, order);
    else this.requestOnce(Net.NetMsg_ARMOUR_ArmourGemCompound, order); // nothing is left for a second tap
  }
  private upgrade(): void {
    if (!this.data || !this.canUpgrade) return SN.AMTK('armour_can_not_compose');
    this.requestOnce(Net.NetMsg_ARMOUR_ArmourUpgradeReplace, this.data);
  }
}
