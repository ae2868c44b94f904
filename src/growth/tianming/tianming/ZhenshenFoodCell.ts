/*
 * Draws one food of a true body in two steps: init sets the pictures and the word that belong to
 * the slot, and showFood sets the counts and the badge for the body selected. The panel that holds
 * the cell binds the taps and must pass the same slot to both.
 */
import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { lettering } from '../../../common/picture';
import { type Button, Component, type Image, type Label } from '../../../platform/ui/controls';
import { canFeedZhenshen } from './lines';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';
import { TianmingUtil } from './TianmingUtil';

/** One of the three items with which a true body is fed. */
export class ZhenshenFoodCell extends Component {
  declare iconImg: Image;
  declare nameImg: Image;
  /** In the bag. */
  declare countLabel: Label;
  /** Eaten, and how many the level takes. */
  declare useLabel: Label;
  declare useBtn: Button;
  declare dotImg: Image;

  init(slot: number): void {
    this.iconImg.source = TianmingUtil.getZhenshenItemIconStr(slot);
    this.nameImg.source = lettering(TianmingUtil.getZhenshenItemNameStr(slot));
    this.useBtn.label = SN.GS(TianmingUtil.getZhenshenUseBtnStr(slot));
  }
  showFood(id: number, slot: number): void {
    const cfg = TianmingCfg.ins();
    const mgr = TianmingMgr.ins();
    this.countLabel.text = String(BagMgr.ins().getItemCountByItemId(cfg.getZhenshenUpgradeItemId(slot)));
    // Both numbers are for the present level, so 2/2 means that this slot is full.
    this.useLabel.text = `${mgr.getZhenshenItemUseCnt(id, slot)}/${cfg.getZhenshenUpgradeCostCnt(id, mgr.getZhenshenLv(id), slot)}`;
    // Needs an item in the bag as well as room for it: at 2/2 the badge is dark however many are
    // held.
    show(canFeedZhenshen(id, slot), this.dotImg);
  }
}
