/*
 * Adds a level and a gain in strength to the row of an equipment shop. Both steps run the
 * inherited one first and then add to what it wrote.
 */
import { SN } from '../../boot/SN';
import * as UIUtil from '../../common/UIUtil';
import type { Label } from '../../platform/ui/controls';
import { CommonShopItem_IR } from './CommonShopItem_IR';
import { pieceOf } from './goods';
import { piecesOf } from './pieces';

/** Goods of the equipment shops: of a piece also its level, and how much stronger it makes the player. */
export class AwakeEquipShopItem_IR extends CommonShopItem_IR {
  declare lvLabel: Label;
  declare fcLabel: Label;

  protected override refreshItem(): void {
    super.refreshItem();
    const piece = this.cfg.getItemId(this.id) ? 0 : pieceOf(this.data);
    const pieces = piecesOf(this.shopId);
    // With an fc of 500 against a wornFc of 380 the row shows a gain of 120; with 300 it would be
    // -80, and the label stays blank.
    const gain = piece ? pieces.fc(piece) - pieces.wornFc(piece) : 0;
    this.lvLabel.text = piece ? `(Lv.${pieces.lv(piece)})` : '';
    this.fcLabel.text = gain > 0 ? `${SN.GS('fc')}:${UIUtil.getFcValueStr(gain)}` : '';
  }
  protected override refreshLimit(): void {
    super.refreshLimit();
    // Goods without a limit hide the label, but locked ones keep it, because it may then carry the
    // condition that unlocks them.
    this.limitLabel.visible = this.cfg.getLimitCount(this.id) > 0 || this.isLocked;
  }
}
