import { RoleCfg } from '../../../boot/RoleCfg';
import { SN } from '../../../boot/SN';
import { gameObjectType2AuxType } from '../../../common/gameObjects';
import { draw, drawQuality, show, write } from '../../../common/item/cellParts';
import type { ItemCellLike } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { auxType2Str } from '../../../growth/aux1/auxTypes';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import { AuxType_pet, AuxType_role, AuxType_tiannv } from '../../../ids/auxTypes';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Image, ProgressBar } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import type { LineupImage, Unit } from './LineupRunMgr';

/** The parts of a place in a line-up. */
export interface UnitSlot extends ItemCellLike {
  selectImg?: Image;
  dotImg?: Image;
  lockImg?: Image;
  /** Shown for a place where nobody stands. */
  freeImg?: Image;
  /** How much of its life a unit has kept. */
  hpBar?: ProgressBar;
  /** The word over a unit that can't fight any more. */
  deadLabel?: SceneNode;
}
const FRAME_QUALITY = 5;
const TIANNV_ICON = '174shouhu1';

/** The two who are no companions: the role by its head, the tiannv by her sign. */
export function drawSingle(slot: ItemCellLike, auxType: number, name: string, career: number): void {
  drawQuality(slot, FRAME_QUALITY);
  const icon = auxType === AuxType_role ? RoleCfg.ins().getHeadUrlByProfession(career) : TIANNV_ICON;
  draw(slot, { icon, name, nameColor: UIUtil.getQualityColorLCBG(FRAME_QUALITY - 1) });
  write(slot.lvLabel, '');
}
/** Pets have levels, the other companions stages. */
export const unitLevel = (auxType: number, lv: number): string =>
  auxType === AuxType_pet || auxType === AuxType_role ? `Lv.${lv}` : lv + SN.GS('jie');

/** A line-up as its slots are drawn from it. */
export interface Side {
  units: readonly Unit[];
  roleHp: number;
  /** The other player's line-up; without it the player's own is meant. */
  image?: LineupImage | null;
}

/** Shows who stands on a place. `wounds`: also how the last fights have left him. */
export function drawUnit(slot: UnitSlot, side: Side, objectType: number, unitId: number, wounds: boolean): void {
  const auxType = gameObjectType2AuxType(objectType);
  const unit = side.units.find(({ id }) => !unitId || id === unitId);
  show(false, slot.freeImg);
  if (auxType === AuxType_role) drawRole(slot, side.image);
  else if (auxType === AuxType_tiannv) drawSingle(slot, auxType, SN.GS(auxType2Str(auxType)), 0);
  else {
    UIUtil.initAuxItem(slot, unitId, auxType);
    write(slot.lvLabel, unitLevel(auxType, unit?.lv || Aux2Mgr.ins().getMgr(auxType).getLv(unitId)));
  }
  showWounds(slot, wounds ? unit : undefined, auxType === AuxType_role ? side.roleHp : (unit?.hpLmt ?? 0));
}
function drawRole(slot: UnitSlot, image: LineupImage | null | undefined): void {
  const role = RoleMgr.ins();
  drawSingle(slot, AuxType_role, image?.name ?? role.getName(), image?.career ?? role.getProfession());
  write(slot.lvLabel, unitLevel(AuxType_role, image?.lv ?? role.getLv()));
}
function showWounds(slot: UnitSlot, unit: Unit | undefined, full: number): void {
  const isDead = unit !== undefined && unit.hp <= 0;
  show(unit !== undefined, slot.hpBar);
  show(isDead, slot.deadLabel);
  UIUtil.setGrey(slot.iconImg, isDead);
  if (!slot.hpBar || !unit) return;
  slot.hpBar.maximum = Math.max(full, unit.hp, 1);
  slot.hpBar.value = unit.hp;
}

/** Shows a place where nobody stands. */
export function emptySlot(slot: UnitSlot, locked: boolean): void {
  drawQuality(slot, 1);
  draw(slot, { icon: '', name: '' });
  write(slot.lvLabel, '');
  UIUtil.setGrey(slot.iconImg, false);
  show(false, slot.selectImg, slot.dotImg, slot.hpBar, slot.deadLabel);
  show(locked, slot.lockImg);
  show(!locked, slot.freeImg);
}
