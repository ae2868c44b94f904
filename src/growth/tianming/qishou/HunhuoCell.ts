/*
 * Shows a soul fire either as a flame effect or as a plain picture with an optional text. The
 * level and the mark are set apart from the flame, so a caller can combine them.
 */
import { show } from '../../../common/item/cellParts';
import { addMcToGrp } from '../../../common/uiEffect';
import { Component, type Group, type Image, type Label } from '../../../platform/ui/controls';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';

/** A soul fire, burning or as an icon. */
export class HunhuoCell extends Component {
  declare iconImg: Image;
  declare mcGrp?: Group;
  declare lvLabel: Label;
  declare selImg?: Image;

  /** The flame stands in place of the icon. */
  burn(id: number): void {
    const key = TianmingCfg.ins().getSoulFireResKeyById(id);
    this.iconImg.source = TianmingCfg.ins().getHunhuoIconUrl(id);
    show(false, this.iconImg);
    // The flame needs both a resource key and a group in the skin, and is skipped if either is
    // absent.
    if (key && this.mcGrp) addMcToGrp(this.mcGrp, key, 0, 0, key);
  }
  showFire(id: number): void {
    this.lvLabel.text = `Lv.${TianmingMgr.ins().getHunhuoLv(id)}`;
    // The mark follows the fire that TianmingMgr names as current.
    show(id === TianmingMgr.ins().getHunhuoId(), this.selImg);
  }
  showIcon(url: string, level = ''): void {
    this.iconImg.source = url;
    this.lvLabel.text = level;
    show(false, this.selImg);
  }
}
