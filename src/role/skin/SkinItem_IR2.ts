import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { skinLine } from './SkinLine';

export interface SkinItemData {
  firstType: number;
  id: number;
  sel: boolean;
}
const ACTIVE = { textColor: 0x734c36, lamp: '75dianliang', bg: '75biaoqian010' };
const LOCKED = { textColor: 0x727272, lamp: '75weidianliang', bg: '75biaoqian011' };

/** One skin of the list. */
export class SkinItem_IR2 extends ItemRenderer<SkinItemData> {
  declare bgImg: Image;
  declare lampImg: Image;
  declare nameLabel: Label;
  declare huanhuaImg: Image;
  declare selImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { firstType, id, sel } = this.data;
    const line = skinLine(firstType);
    const look = line.isActive(id) ? ACTIVE : LOCKED;
    this.nameLabel.text = line.cfg.getSkinName(id);
    this.nameLabel.textColor = look.textColor;
    this.lampImg.source = look.lamp;
    this.bgImg.source = look.bg;
    this.huanhuaImg.visible = line.isWorn(id);
    this.selImg.visible = sel;
    this.dotImg.visible = line.canActivate(id) || line.canRaise(id);
  }
}
