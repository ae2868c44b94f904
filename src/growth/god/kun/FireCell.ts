import { BagCfg } from '../../../common/item/BagCfg';
import { show, write } from '../../../common/item/cellParts';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { picture } from '../../../common/picture';
import { StrangeFireCfg } from './StrangeFireCfg';
import { StrangeFireUtil } from './StrangeFireUtil';

interface FireParts {
  iconImg: Image;
  bgImg: Image;
  lvLabel: Label;
  nameLabel?: Label;
}
/** Icon, frame, level and name of a fire item; 0 empties the cell. */
export function drawFire(cell: FireParts, itemId: number): void {
  const quality = BagCfg.ins().getItemQuality(itemId);
  cell.iconImg.source = itemId ? picture('yihuo', StrangeFireCfg.ins().getItemIconUrl(itemId)) : '';
  cell.bgImg.source = itemId ? StrangeFireUtil.getStrangeFireBg(quality) : '';
  cell.lvLabel.text = itemId ? String(StrangeFireCfg.ins().getFireLvByFireItemId(itemId)) : '';
  write(cell.nameLabel, itemId ? BagCfg.ins().getItemName(itemId) : '');
  if (cell.nameLabel) cell.nameLabel.textColor = StrangeFireUtil.getStrangeFireNameColorByQuality(quality);
}

/** A place for a strange fire. */
export class FireCell extends Component implements FireParts {
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare nameLabel: Label;
  declare countBg: Image;
  declare countLabel: Label;

  showFire(itemId: number, { named = false, count = 0 } = {}): void {
    drawFire(this, itemId);
    this.countLabel.text = String(count);
    show(named, this.nameLabel);
    show(count > 0, this.countLabel, this.countBg);
  }
}
