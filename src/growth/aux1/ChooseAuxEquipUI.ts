/*
 * Offers the pieces that can be used up to raise a given one, and passes on the player's choice.
 * `materialsFor` filters and orders the unequipped pieces once, when the panel is set up. The rows
 * record ticks in `AuxEquipUpMgr`, and `confirm` reads the ids back from there, so this panel
 * holds no selection itself.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { LocalMsg_AUXEQUIP_OneKeyAdd } from '../../ids/localMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../platform/ui/controls';
import type { Equipment } from '../../role/equip/EquipmentBag';
import { EquipMgr } from '../../role/equip/EquipMgr';
import { AuxEquipUpCfg } from './AuxEquipUpCfg';
import { AuxEquipUpMgr } from './AuxEquipUpMgr';
import { AuxEquipUpUtil } from './AuxEquipUpUtil';
import { AuxMgr } from './AuxMgr';
import { ChooseAuxEquipItem_IR } from './ChooseAuxEquipItem_IR';

/**
 * Pieces of a lower quality than this are not offered; 6 itself still passes.
 */
const LEAST_QUALITY = 6;

/** What the piece can be raised with: others of its part that were raised as far. Lower stages come first. */
export function materialsFor(piece: Equipment): Equipment[] {
  const cfg = AuxMgr.ins().getCfg(piece.equipSrc);
  // All four conditions must hold: same growth line, sufficient quality, same raised level and
  // same equipment type. The type is compared through the config because different item ids can
  // share one.
  const fits = (other: Equipment): boolean =>
    other.equipSrc === piece.equipSrc &&
    other.quality >= LEAST_QUALITY &&
    AuxEquipUpUtil.getUpLv(other) === AuxEquipUpUtil.getUpLv(piece) &&
    cfg.getEquipmentType(other.itemId) === cfg.getEquipmentType(piece.itemId);
  // Numbered before the filter, so `n` is the place in the whole unequipped list.
  const numbered = EquipMgr.ins()
    .getUnequipedEquipmentList()
    .map((other, n) => ({ other, n }))
    .filter(({ other }) => fits(other));
  // Stage decides first, and within a stage the later place wins: stage 3 at places 5 and 9 gives
  // 2995 and 2991, so place 9 comes first. Stage 4 at place 0 gives 4000 and follows both. This
  // holds while places differ by less than 1000.
  return sortBy(numbered, ({ other, n }) => 1000 * other.stage - n).map(({ other }) => other);
}

/** The player picks two pieces for a third. */
export class ChooseAuxEquipUI extends PanelUILayer<Equipment> {
  readonly pskinName = 'chooseAuxEquipUISkin';
  declare bgComp?: BgComp;
  declare curLabel: Label;
  declare nextLabel: Label;
  declare tipLabel: Label;
  declare noneLabel: Label;
  declare equipScroller: Scroller;
  declare oneKeyBtn: Button;

  protected override initCommon(): void {
    const lv = AuxEquipUpUtil.getUpLv(this.data);
    const current = AuxEquipUpCfg.ins().getDesc(lv);
    const materials = materialsFor(this.data);
    this.bindFrame(this.bgComp);
    this.bindTap(this.oneKeyBtn, () => this.confirm());
    this.curLabel.text = current;
    // Raising goes one step at a time, so the target is the level right after the current one.
    this.nextLabel.text = AuxEquipUpCfg.ins().getDesc(lv + 1);
    this.tipLabel.text = StrUtil.ins().getParamStr('need_up_materia_two', current);
    this.noneLabel.visible = !materials.length;
    this.bindList(this.equipScroller, { dp: new ArrayCollection(materials), ir: ChooseAuxEquipItem_IR, irsn: 'choose_auxequip_shengping_item' });
  }
  private confirm(): void {
    // A local message carries the ids to whoever listens. It is sent however many pieces are
    // ticked, even none.
    SN.DLM(LocalMsg_AUXEQUIP_OneKeyAdd, { ids: AuxEquipUpMgr.ins().getSelIds() });
    this.close();
  }
}
