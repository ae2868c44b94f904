/*
 * Draws one of the slots round the role in one of two states, worn or empty, which is decided by
 * whether the manager has a piece for the slot. The cell stores nothing, so its owner calls
 * showSlot again whenever a piece, a level, a dot or the selection changes.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show } from '../../../common/item/cellParts';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { TalismanUtil } from '../../tianming/talisman/TalismanUtil';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';
import { Dot_SlotUp } from './tabs';

/** A slot for a hunyu; the level is the slot's. */
export class HunyuSlotCell extends Component {
  declare selImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvBgImg: Image;
  declare lvLabel: Label;
  declare nameLabel: Label;
  declare dotImg: Image;
  declare lockImg: Image;
  declare lockTipLabel: Label;

  showSlot(slot: number, selected: boolean): void {
    const mgr = FmSystemMgr.ins();
    const cfg = FmSystemCfg.ins();
    // Two ids are in play: the worn piece's own id, which gives its quality, and the item id
    // behind it, which gives icon and name.
    const worn = mgr.getHunyuIdInPart(slot);
    const itemId = mgr.getItemIdById(worn);
    show(selected, this.selImg);
    show(!!worn, this.lvBgImg, this.lvLabel);
    show(!worn, this.lockImg, this.lockTipLabel);
    // The dot has two meanings: on a worn slot it follows the slot's upgrade dot, on an empty one
    // it says that the bag holds a piece for this part.
    show(worn ? DotUtil.isFmSystemDotActive(slot, Dot_SlotUp) : mgr.getBagOtherIdsByPart(slot).length > 0, this.dotImg);
    this.iconImg.source = worn ? cfg.getHunyuIconById(itemId) : '';
    this.nameLabel.text = worn ? cfg.getHunyuNameById(itemId) : '';
    this.bgImg.source = worn ? TalismanUtil.quality2StrImgName(mgr.getItemQualityById(worn)) : '';
    this.lvLabel.text = String(mgr.getHunyuSlotLvBySlot(slot));
  }
}
