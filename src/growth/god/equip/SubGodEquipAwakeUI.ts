import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import { isCovered, type Price } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { BagType_Main } from '../../../common/item/itemTypes';
import { openPanel } from '../../../common/openPanel';
import { openSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { EquipMgr } from '../../../role/equip/EquipMgr';
import { GodEquipCfg, type MaybeAttr } from './GodEquipCfg';
import { GodEquipDetailedTipUI } from './GodEquipDetailedTipUI';
import { awakeLine, canAwake, isAwakeUnlocked } from './godEquipLines';
import { GodEquipMgr } from './GodEquipMgr';
import { GodEquipPage } from './GodEquipPage';
import { GodEquipUtil } from './GodEquipUtil';
import type { GodSlotCell, SlotMarks } from './GodSlotCell';

const OTHERS = [1, 2, 3, 4, 5, 6, 7] as const;

/** Awakens god equipment, after the change of profession. */
export class SubGodEquipAwakeUI extends GodEquipPage {
  readonly pskinName = 'subGodEquipAwakeUISkin';
  declare nextEquipComp: GodSlotCell;
  declare baseAttr1Label: Label;
  declare baseAttr2Label: Label;
  declare nextBaseAttr1Label: Label;
  declare nextBaseAttr2Label: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare attr3Label: Label;
  declare attr4Label: Label;
  declare attr5Label: Label;
  declare attr6Label: Label;
  declare attr7Label: Label;
  declare nextAttr1Label: Label;
  declare nextAttr2Label: Label;
  declare nextAttr3Label: Label;
  declare nextAttr4Label: Label;
  declare nextAttr5Label: Label;
  declare nextAttr6Label: Label;
  declare nextAttr7Label: Label;
  declare nextAttr1Img: Image;
  declare nextAttr2Img: Image;
  declare nextAttr3Img: Image;
  declare nextAttr4Img: Image;
  declare nextAttr5Img: Image;
  declare nextAttr6Img: Image;
  declare nextAttr7Img: Image;
  declare upGrp: Group;
  declare itemCostLabel1: Label;
  declare itemCostLabel2: Label;
  declare upgradeBtn: Button;
  declare upgradeTipLabel: Label;
  declare notEquipedTipGrp: Group;
  declare masterBtn: Button;
  declare masterLabel: Label;
  declare getMethodLabel: Label;
  override selType = GodEquipMgr.ins().get1stValidGodEquipPartType() || 1;
  private readonly upgradeItemId1 = GodEquipMgr.ins().getUpgradeItemId();
  private readonly upgradeItemId2 = GodEquipMgr.ins().getAwakeItemId();

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.nowEquipComp, () => this.openTip(this.awakeLv), false);
    this.bindTap(this.nextEquipComp, () => this.openTip(this.nextLv), false);
    this.bindTap(this.upgradeBtn, () => this.awake());
    this.bindPanel(this.masterBtn, Panel.Panel_GodEquipAwakeMasterUI);
    this.bindLink(this.getMethodLabel, () => openSources(this.upgradeItemId2), false);
    this.addDotImg(this.upgradeBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.refreshOn(Net.NetMsg_EQUIP_godEquipAll, Net.NetMsg_GODEQUIP_onGodEquipInfoNty, Net.NetMsg_GODEQUIP_onGodEquipAllInfoNty);
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ bagType, itemId }) => {
      if (bagType !== BagType_Main || ![this.upgradeItemId1, this.upgradeItemId2].includes(itemId)) return;
      this.refreshCells();
      this.refreshCost();
    });
  }

  private get awakeLv(): number {
    return GodEquipMgr.ins().getAwakeLv(this.selType);
  }
  /** The last level is followed by itself. */
  private get nextLv(): number {
    return Math.min(this.awakeLv + 1, GodEquipCfg.ins().getMaxAwakeLv(this.selType));
  }
  private get goesOn(): boolean {
    return this.awakeLv < GodEquipCfg.ins().getMaxAwakeLv(this.selType);
  }
  /** The level of the worn piece, or of the one that the part could wear. */
  private get lv(): number {
    return GodEquipMgr.ins().getLv(this.selType) || GodEquipCfg.ins().getMinLv(this.selType);
  }
  protected override refresh(): void {
    this.refreshCells();
    this.highlight(this.selType);
    this.showAwake(this.nowEquipComp, this.awakeLv);
    this.showAwake(this.nextEquipComp, this.nextLv);
    this.refreshBaseAttrs();
    this.refreshOtherAttrs();
    this.refreshCost();
    this.refreshMaster();
  }
  protected marks(part: number): SlotMarks {
    return { better: EquipMgr.ins().canGodEquipable(part), ready: canAwake(part) };
  }
  protected override showWorn(cell: GodSlotCell, part: number): void {
    this.showAwake(cell, GodEquipMgr.ins().getAwakeLv(part), part, GodEquipMgr.ins().getLv(part));
  }
  private showAwake(cell: GodSlotCell, awakeLv: number, part = this.selType, lv = this.lv): void {
    cell.showPiece(part, lv, awakeLv, SN.GS('changeprofession_awake') + awakeLv);
    if (awakeLv > 0) cell.showAwakenedIcon(part);
  }

  private refreshBaseAttrs(): void {
    const cfg = GodEquipCfg.ins();
    const labels = [
      [this.baseAttr1Label, this.nextBaseAttr1Label, cfg.getAwakeBaseAttr1],
      [this.baseAttr2Label, this.nextBaseAttr2Label, cfg.getAwakeBaseAttr2],
    ] as const;
    for (const [now, next, attrAt] of labels) this.showAttr(now, next, (awakeLv) => attrAt(this.selType, awakeLv));
    if (!this.goesOn) this.nextBaseAttr1Label.text = SN.GS('aux_skill_maxlv');
  }
  private refreshOtherAttrs(): void {
    for (const index of OTHERS) {
      const next = this[`nextAttr${index}Label`];
      this.showAttr(this[`attr${index}Label`], next, (awakeLv) => GodEquipCfg.ins().getAwakeOtherAttr(this.selType, awakeLv, index));
      show(!!next.text, this[`nextAttr${index}Img`]);
    }
  }
  /** The first level says which attribute it is; before that the part has none of it. */
  private showAttr(now: Label, next: Label, attrAt: (awakeLv: number) => MaybeAttr): void {
    const [type] = attrAt(GodEquipCfg.ins().getMinAwakeLv(this.selType));
    const [, value = 0] = attrAt(this.awakeLv);
    const [nextType, nextValue = 0] = this.goesOn ? attrAt(this.nextLv) : [];
    now.text = type ? attrLine([type, value], { sep: ': ' }) : '';
    next.text = nextType ? UIUtil.toAttrValStr(nextType, nextValue) : '';
  }

  private refreshCost(): void {
    const cfg = GodEquipCfg.ins();
    const part = this.selType;
    const isWorn = GodEquipUtil.checkHasGodEquip(part);
    show(!isWorn, this.notEquipedTipGrp);
    show(isWorn && !isAwakeUnlocked(part), this.upgradeTipLabel);
    show(isWorn && isAwakeUnlocked(part), this.upGrp);
    showEnd(!this.goesOn, [this.itemCostLabel1, this.itemCostLabel2], [this.upgradeBtn]);
    this.upgradeTipLabel.text = lockedText();
    showHeld(this.itemCostLabel1, BagMgr.ins().getItemCountByItemId(this.upgradeItemId1), cfg.getAwakeItemCost1(part, this.nextLv));
    showHeld(this.itemCostLabel2, BagMgr.ins().getItemCountByItemId(this.upgradeItemId2), cfg.getAwakeItemCost2(part, this.nextLv));
    this.switchDotImg(this.upgradeBtn, canAwake(part));
  }
  private refreshMaster(): void {
    const total = GodEquipMgr.ins().getTotalAwakeLv();
    const tier = GodEquipCfg.ins().getAwakeCurLv(total);
    this.masterLabel.text = `(${tier}/${GodEquipCfg.ins().getAwakeNextLv(tier)})`;
    UIUtil.setGrey(this.masterBtn, total < 1);
  }

  private awake(): void {
    const part = this.selType;
    const price = awakeLine.price(part);
    const isShort = ([itemId, need]: Price[number]): boolean => need > BagMgr.ins().getItemCountByItemId(itemId);
    if (!isAwakeUnlocked(part)) return SN.AMT(lockedText());
    if (!this.goesOn) return SN.AMTK('godequip_awake_maxLv');
    if (isShort(price[0])) return SN.AMTK('godequip_not_enough_can_not_upgrade');
    if (!isCovered(price)) return SN.AMTK('godequip_not_enough_can_not_awake');
    this.requestOnce(Net.NetMsg_GODEQUIP_GodEquipAwakeUp, { partType: part }, () => this.refresh());
  }
  private openTip(awakeLv: number): void {
    if (EquipMgr.ins().getGodEquipedByType(this.selType)) return this.openWornTip(this.selType, this.lv, awakeLv);
    openPanel(Panel.Panel_GodEquipDetailedTipUI, GodEquipDetailedTipUI.genGodEqiupTipData(this.selType, this.lv, [], undefined, awakeLv));
  }
}
const lockedText = (): string => SN.GS('godequip_lv_must_be_more').replace('LV', String(GodEquipCfg.ins().getAwakeLockLv()));
