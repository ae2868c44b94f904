import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import { flash } from '../../../common/growth/flash';
import { isCovered } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { EquipMgr } from '../../../role/equip/EquipMgr';
import { EquipmentTypeList } from '../../../role/equip/slots';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { GodEquipCfg } from './GodEquipCfg';
import { canUpgrade, upgradeLine } from './godEquipLines';
import { GodEquipMgr } from './GodEquipMgr';
import { GodEquipPage } from './GodEquipPage';
import { baseAttrs, pieceName, stageText } from './godEquipTexts';
import type { GodSlotCell, SlotMarks } from './GodSlotCell';

/** Wears god equipment and raises its level. */
export class SubGodEquipUpgradeUI extends GodEquipPage {
  readonly pskinName = 'subGodEquipUpgradeUISkin';
  declare nextEquipComp: GodSlotCell;
  declare jiantouImg: Image;
  declare nextGodEquipGrp: Group;
  declare godEquipNameLabel: Label;
  declare nextGodEquipNameLabel: Label;
  declare dengjieLabel: Label;
  declare nextDengjieLabel: Label;
  declare attrType1Label: Label;
  declare attrType2Label: Label;
  declare nextAttrVal1Label: Label;
  declare nextAttrVal2Label: Label;
  declare fcComp: FcCell;
  declare upGrp: Group;
  declare itemCostLabel: Label;
  declare coinCostLabel: Label;
  declare upgradeBtn: Button;
  declare equipAllBtn: Button;
  declare gongmingBtn: Button;
  /** A link to where spare pieces are taken apart. */
  declare sourceLabel: Label;
  /** The role has no god equipment at all. */
  declare notEquipedTipGrp: Group;
  override selType = GodEquipMgr.ins().get1stValidGodEquipPartType() || 1;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.nowEquipComp, () => this.openTip(this.lv), false);
    this.bindTap(this.nextEquipComp, () => this.openTip(GodEquipCfg.ins().getNextLv(this.lv)), false);
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindTap(this.equipAllBtn, () => this.equipAll());
    this.bindPanel(this.gongmingBtn, Panel.Panel_GodEquipGongmingTipUI);
    this.bindLink(this.sourceLabel, () => openPanel(Panel.Panel_GodEquipFenjieUI), false);
    this.addDotImg(this.upgradeBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.refreshOn(Net.NetMsg_EQUIPMENT_onEquipmentCreate, Net.NetMsg_EQUIPMENT_onEquipmentInfoNty, Net.NetMsg_GODEQUIP_onGodEquipRecover);
    this.refreshOn(Net.NetMsg_GODEQUIP_GodEquipAwakeUp, Net.NetMsg_GODEQUIP_onGodEquipInfoNty, Net.NetMsg_GODEQUIP_onGodEquipAllInfoNty);
    for (const id of [Net.NetMsg_BAG_onItemChange, Net.NetMsg_PLAYER_onCoinChange]) this.addNetMsgHdlr(id, () => this.onDotsChanged());
  }
  protected override regDots(): void {
    this.regDot(Badge.GodEquipEquipAll, this.equipAllBtn);
    this.regDot(Badge.GodEquipTakeApart, this.sourceLabel);
  }
  protected override onDotsChanged(): void {
    super.onDotsChanged();
    this.refreshCost();
  }

  /** The level of the worn piece; 0 for none. */
  private get lv(): number {
    return GodEquipMgr.ins().getLv(this.selType);
  }
  protected override refresh(): void {
    show(
      EquipmentTypeList.some((part) => EquipMgr.ins().canGodEquipable(part)),
      this.equipAllBtn,
    );
    this.refreshCells();
    this.highlight(this.selType);
    this.refreshPiece();
    this.refreshCost();
  }
  protected marks(part: number): SlotMarks {
    return { better: EquipMgr.ins().canGodEquipable(part), ready: canUpgrade(part) };
  }
  /** A part without a piece shows the one that it could wear. */
  private refreshPiece(): void {
    const cfg = GodEquipCfg.ins();
    const mgr = GodEquipMgr.ins();
    const part = this.selType;
    const lv = this.lv || cfg.getMinLv(part);
    const goesOn = this.lv > 0 && lv < cfg.getMaxLv(part);
    const attrs = baseAttrs(part, lv);
    this.nowEquipComp.showPiece(part, lv, mgr.getAwakeLv(part));
    this.godEquipNameLabel.text = pieceName(part, lv);
    this.dengjieLabel.text = stageText(this.lv ? mgr.getStage(part) : 0);
    [this.attrType1Label.text, this.attrType2Label.text] = attrs.map((attr) => attrLine(attr, { sep: ': ' }));
    UIUtil.setFcComp2(this.fcComp, mgr.getGodEquipFc(...attrs[0], ...attrs[1]));
    show(goesOn, this.jiantouImg, this.nextGodEquipGrp);
    show(!this.lv && !this.equipAllBtn.visible, this.notEquipedTipGrp);
    if (goesOn) this.refreshNext(cfg.getNextLv(lv));
  }
  private refreshNext(lv: number): void {
    const mgr = GodEquipMgr.ins();
    const part = this.selType;
    this.nextEquipComp.showPiece(part, lv, mgr.getAwakeLv(part));
    this.nextGodEquipNameLabel.text = pieceName(part, lv);
    this.nextDengjieLabel.text = stageText(mgr.getStage(part));
    [this.nextAttrVal1Label.text, this.nextAttrVal2Label.text] = baseAttrs(part, lv).map(([, value]) => String(value));
  }
  private refreshCost(): void {
    const cfg = GodEquipCfg.ins();
    const part = this.selType;
    show(this.lv > 0, this.upGrp);
    showHeld(this.itemCostLabel, BagMgr.ins().getItemCountByItemId(GodEquipMgr.ins().getUpgradeItemId()), cfg.getUpItemCost(part, this.lv));
    this.coinCostLabel.text = String(cfg.getUpCoinCost(part, this.lv));
    showEnd(this.lv >= cfg.getMaxLv(part), [this.itemCostLabel, this.coinCostLabel], [this.upgradeBtn]);
    this.switchDotImg(this.upgradeBtn, canUpgrade(part));
  }

  private openTip(lv: number): void {
    if (this.lv) this.openWornTip(this.selType, lv);
  }
  private upgrade(): void {
    const cfg = GodEquipCfg.ins();
    const part = this.selType;
    const lv = this.lv;
    if (lv >= cfg.getMaxLv(part)) return SN.AMTK('godequip_had_upgraded_to_maxLv');
    if (cfg.getUpCoinCost(part, lv) > RoleMgr.ins().getCoin()) return openPanel(Panel.Panel_CoinNotEnough);
    if (!isCovered(upgradeLine.price(part))) return SN.AMTK('godequip_not_enough_can_not_upgrade');
    this.requestOnce(Net.NetMsg_GODEQUIP_onGodEquipUpgrade, { partType: part }, () => {
      const name = cfg.getName(EquipMgr.ins().getGodEquipedByType(part)?.itemId ?? 0);
      const text = SN.GS('godequip_upgrade_success').replace('LV', String(cfg.getNextLv(lv)));
      SN.AMT(text.replace('GODEQUIP', () => name));
      this.refresh();
    });
  }
  private equipAll(): void {
    const godEquipList = EquipmentTypeList.flatMap((type) => {
      const piece = EquipMgr.ins().getCanGodEquipable(type);
      if (!piece) return [];
      flash(this.equipCompList[type - 1]);
      return [{ type, id: piece.id }];
    });
    this.requestMsg(Net.NetMsg_EQUIP_godEquipAll, { godEquipList }, () => this.refresh());
  }
}
