/*
 * Draws one piece of a set as an item with its name, its state and its fc. The line of the piece's
 * type supplies all of it, so role skins and growth line skins look alike here.
 */
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { skinLine } from './SkinLine';
import type { SuitPiece } from './SkinSuitGongmingCfg';

/**
 * The texts are keys for SN.GS, not what the player reads.
 */
const ACTIVE = { text: 'equip_active', textColor: 0x00a41f, fcColor: 0xff8400 };
const INACTIVE = { text: 'equip_inactive', textColor: 0x6a6a6a, fcColor: 0x717171 };

/** One skin of a set. */
export class SuitPieceCell extends Component {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare stateLabel: Label;
  declare fcLabel: Label;
  declare activeImg?: Image;
  declare inactiveImg?: Image;

  show([skinId, firstType]: SuitPiece): void {
    const line = skinLine(firstType);
    const active = line.isActive(skinId);
    const look = active ? ACTIVE : INACTIVE;
    const itemId = line.cfg.getSkinItemId(skinId);
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    // The name shown is that of the activating item, not of the skin.
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    UIUtil.underline(this.nameLabel);
    this.stateLabel.text = SN.GS(look.text);
    this.stateLabel.textColor = look.textColor;
    this.fcLabel.text = `${SN.GS('fc')} : ${UIUtil.getFcValueStr(line.cfg.getSkinFc(skinId))}`;
    this.fcLabel.textColor = look.fcColor;
    // Both pictures are optional in the layout. Where they exist, exactly one is visible.
    if (this.activeImg) this.activeImg.visible = active;
    if (this.inactiveImg) this.inactiveImg.visible = !active;
  }
}
