import { GodUtil } from './GodUtil';
import { BagCfg } from '../../../../common/item/BagCfg';
import { held } from '../../../../common/item/BagMgr';
import { show } from '../../../../common/item/cellParts';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../../common/uiColors';
import { SN } from '../../../../boot/SN';
import { Component, type Image, type Label } from '../../../../platform/ui/controls';

/** Names of the pills, by their type from 1 on. */
const NAMES = ['shengmingdan', 'gongjidan', 'fangyudan', 'mingzhongdan', 'shanbidan', 'baojidan', 'kangbaodan', 'gongsudan'];

/** One kind of divine pill. */
export class MedicineCell extends Component {
  declare bgImg: Image;
  declare iconImg: Image;
  declare focusImg: Image;
  declare nameLabel: Label;

  init(index: number): void {
    this.iconImg.source = GodUtil.getIconImgUrl(index);
    this.nameLabel.text = SN.GS(`n_itemname_${NAMES[index]}`);
  }
}

/** The right ends of these names stand at their points. */
const NAMED_FROM_THE_RIGHT = [4, 5, 7];

/** A point of the meridians: open, the next one, or still closed. */
export class MeridianCell extends Component {
  declare nameImg: Image;
  declare litImg: Image;
  declare curImg: Image;
  declare unlitImg: Image;

  show(node: number, lv: number): void {
    this.nameImg.source = GodUtil.GetMrdCompRecource(node, lv > node);
    if (NAMED_FROM_THE_RIGHT.includes(node)) this.nameImg.anchorOffsetX = this.nameImg.width;
    show(node < lv, this.litImg);
    show(node === lv, this.curImg);
    show(node >= lv, this.unlitImg);
  }
}

/** How much there is of an item. */
export class MeridianItemCell extends Component {
  declare iconImg: Image;
  declare cntLabel: Label;

  show(itemId: number): void {
    this.iconImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    this.cntLabel.text = String(held(itemId));
    this.cntLabel.textColor = held(itemId) > 0 ? GREEN_COLOR1 : RED_COLOR1;
  }
}
