/*
 * Draws one soul fire in two stages: init sets the name and the flame, refresh sets the level and
 * the selection mark. The cell keeps no id, so its owner must pass the same one to both.
 */
import { show } from '../../common/item/cellParts';
import { addMcToGrp } from '../../common/uiEffect';
import { Component, type Group, type Image, type Label } from '../../platform/ui/controls';
import { SoulFireCfg } from './SoulFireCfg';
import { SoulFireMgr } from './SoulFireMgr';

/** One of the six soul fires, burning. */
export class SoulFireCell extends Component {
  /** Stays hidden: the flame stands in its place. */
  declare iconImg: Image;
  declare mcGrp: Group;
  declare selImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;

  init(id: number): void {
    const cfg = SoulFireCfg.ins();
    const key = SoulFireCfg.ins().getSoulFireResKeyById(id);
    this.iconImg.source = cfg.getSoulFireIconById(id);
    this.nameLabel.text = cfg.getSoulFireNameById(id);
    show(false, this.iconImg, this.selImg);
    // A fire without a res_key gets no flame, and its icon stays hidden all the same.
    if (key) addMcToGrp(this.mcGrp, key, 0, 0, key);
  }
  refresh(id: number): void {
    this.lvLabel.text = `Lv.${SoulFireMgr.ins().getSoulFireLv(id)}`;
    show(id === SoulFireMgr.ins().getSoulFireId(), this.selImg);
  }
}
