/*
 * Draws one point of a kage from its config row and its present level. `show` keeps nothing from
 * the call before and sets each part anew, so a cell can be given another point. Whether it is
 * selected or carries a dot is up to the caller.
 */
import { setGrey } from '../../../common/uiTouch';
import { Component, type Group, type Image, type Label } from '../../../platform/ui/controls';
import { MagicPowerCfg } from './MagicPowerCfg';
import { MagicPowerMgr } from './MagicPowerMgr';

/** One point of a kage. */
export class KagePointCell extends Component {
  declare imgGrp: Group;
  declare iconImg: Image;
  declare selImg: Image;
  declare dotImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;

  show(kageId: number, pointId: number, sel: boolean, lit: boolean): void {
    const cfg = MagicPowerCfg.ins();
    const lv = MagicPowerMgr.ins().getPointLv(kageId, pointId);
    const row = cfg.getKageResCfgId(kageId, pointId);
    const name = cfg.getKagePImg(row);
    // An empty name stays empty here instead of becoming a path that ends in a bare `.png`.
    this.iconImg.source = name && `resource/image/mogongzixitong/${name}.png`;
    this.nameLabel.text = cfg.getKagePName(row);
    this.lvLabel.text = String(lv);
    this.selImg.visible = sel;
    this.dotImg.visible = lit;
    setGrey(this.imgGrp, !lv);
  }
}
