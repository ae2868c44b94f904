/*
 * Draws one position from the destiny id it is given: icon, coloured name, level, selection mark
 * and dot. The cell keeps no id or state of its own, so its owner calls `show` again after a
 * change.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { show } from '../../common/item/cellParts';
import { getQualityColorDCBG } from '../../common/uiQuality';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { ConnectMgr } from './ConnectMgr';
import { Dot_DestinyConnect } from './dotKinds';
import { PetDestinyCfg } from './PetDestinyCfg';

/** A position of the board on which destinies are connected. */
export class ConnectCell extends Component {
  declare iconImg: Image;
  declare selImg: Image;
  declare dotImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;

  /** Shows who is on the position; 0 for nobody. */
  show(destinyId: number, sel: boolean): void {
    const cfg = PetDestinyCfg.ins();
    this.iconImg.source = cfg.getIcon(destinyId);
    this.nameLabel.text = cfg.getName(destinyId);
    this.nameLabel.textColor = getQualityColorDCBG(cfg.getQuality(destinyId));
    this.lvLabel.text = destinyId ? `Lv.${ConnectMgr.ins().getConnectLv(destinyId)}` : '';
    // Calls the imported function; the method of the same name would need `this`.
    show(sel, this.selImg);
    // The id is tested first, so no dot is looked up for an empty position.
    show(destinyId > 0 && DotUtil.isPetDestinyDotActive(destinyId, Dot_DestinyConnect), this.dotImg);
  }
}
