import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { Messages } from '../../../ids/messages';
import { NetMsg_GODEQUIP_DisplayGodEquip } from '../../../ids/netMessages';
import { Ev_Tap } from '../../../platform/events';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { GodEquipCfg } from './GodEquipCfg';
import { GodPieceTipUI } from './GodPieceTipUI';

type Pairs = readonly Messages['CommonKV1'][];
interface TipData {
  itemId: number;
  advAttrs?: Pairs;
  /** The id of a piece that the player has. */
  equipId?: number;
  /** The level of the piece; without one it is fresh. */
  lv?: number;
}
/** Pixels by which the tip grows for each further line of extra attributes. */
const JP_TO_BGIMG_HEIGH = 25;
const ROWS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
/** Lines of attributes for which the tip has room. */
const ROOM = 3;
/** Lines of one column; the second column begins then. */
const COLUMN = 5;

/** A piece in the bag, which can be shown to everybody. */
export class GodEquipTipUI extends GodPieceTipUI<{ equipment: TipData }> {
  readonly pskinName = 'godEquipTipUISkin';
  declare jpAttr1Label: Label;
  declare jpAttr2Label: Label;
  declare jpAttr3Label: Label;
  declare jpAttr4Label: Label;
  declare jpAttr5Label: Label;
  declare jpAttr6Label: Label;
  declare jpAttr7Label: Label;
  declare jpAttr8Label: Label;
  declare jpAttr9Label: Label;
  declare jpAttr10Label: Label;
  /** The ground of the tip. */
  declare bgImg: Image;
  declare displayBtn: Button;
  protected override readonly sep = ' :';

  static genTipData(itemId: number, advAttrs?: Pairs, equipId?: number, lv?: number): TipData {
    return { itemId, advAttrs, equipId, lv };
  }

  protected get piece(): { part: number; lv: number } {
    const { itemId, lv } = this.data.equipment;
    const part = GodEquipCfg.ins().getType(itemId);
    return { part, lv: lv || GodEquipCfg.ins().getMinLv(part) };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.displayBtn.on(Ev_Tap, (event) => event.stopPropagation()); // the tip stays
    this.bindTap(this.displayBtn, () => this.display());
    const { advAttrs = [] } = this.data.equipment;
    const more = Math.max(Math.min(advAttrs.length, COLUMN) - ROOM, 0) * JP_TO_BGIMG_HEIGH;
    this.bgImg.height += more;
    this.displayBtn.y += more;
  }
  protected override refresh(): void {
    super.refresh();
    const { advAttrs = [], equipId } = this.data.equipment;
    show(!!equipId, this.displayBtn);
    for (const row of ROWS) {
      const attr = advAttrs[row - 1];
      show(!!attr, this[`jpAttr${row}Label`]);
      if (attr) this[`jpAttr${row}Label`].text = attrLine([attr.ck, attr.cv], { sep: this.sep });
    }
  }
  private display(): void {
    const { equipId } = this.data.equipment;
    if (equipId) this.requestOnce(NetMsg_GODEQUIP_DisplayGodEquip, { equipId }, () => SN.AMTK('display_info_tip'));
  }
}
