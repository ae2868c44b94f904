/*
 * Draws one cell of a floor's line-up. The type of the unit decides the way: the holder is looked
 * up in JZWDMgr by floor, while a companion is drawn from the id and level in the row's own data.
 */
import { SN } from '../../../boot/SN';
import { gameObjectType2AuxType } from '../../../common/gameObjects';
import type { ItemParts } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { auxType2Str } from '../../../growth/aux1/auxTypes';
import { AuxType_role, AuxType_tiannv } from '../../../ids/auxTypes';
import type { Messages } from '../../../ids/messages';
import { type Group, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { drawSingle, unitLevel } from '../lineup/unitSlots';
import { JZWDMgr } from './JZWDMgr';

export interface HolderUnit {
  bigId: number;
  gameObjectType: number;
  /** The companion, by id and level; the holder himself has none. */
  gameObjectInfo?: Messages['CommonKV1'];
}
/** The holder of a floor, or one of those who fight beside him. */
export class JZWDPlayerItem_IR extends ItemRenderer<HolderUnit> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;

  override dataChanged(): void {
    // The holder's row carries no companion info, so id and level fall back to 0 instead of
    // failing on the missing object.
    const { gameObjectType, gameObjectInfo: { ck, cv } = { ck: 0, cv: 0 } } = this.data;
    const auxType = gameObjectType2AuxType(gameObjectType);
    if (auxType === AuxType_role) return this.showHolder();
    // This type is drawn by its type name, without using the companion id.
    if (auxType === AuxType_tiannv) drawSingle(this, auxType, SN.GS(auxType2Str(auxType)), 0);
    else UIUtil.initAuxItem(this, ck, auxType);
    this.lvLabel.text = unitLevel(auxType, cv);
  }
  private showHolder(): void {
    const { bigId } = this.data;
    const holder = JZWDMgr.ins().getRoleInfo(bigId);
    const known = JZWDMgr.ins().canShowRoleInfo(bigId);
    // Until the role stands before the holder the name is "???" and the level stays empty. When he
    // may be shown but none is stored, both are empty.
    drawSingle(this, AuxType_role, known ? (holder?.name ?? '') : '???', holder?.career ?? 0);
    this.lvLabel.text = known && holder ? unitLevel(AuxType_role, holder.lv) : '';
  }
}
