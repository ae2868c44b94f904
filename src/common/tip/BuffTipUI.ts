/*
 * Shows the name, picture and description of one buff. The id is all that the panel is given:
 * initCommon looks up the texts by it and fills the parts. One fixed quality goes to both the
 * name's colour and the picture, so the two match.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { Image, Label } from '../../platform/ui/controls';
import { PlayerBuffCfg } from '../../role/PlayerBuffCfg';
import type { ItemCell } from '../item/ItemCell';
import * as UIUtil from '../UIUtil';
import { growTip } from './growTip';

/** Buffs have no quality of their own. */
const QUALITY = 3;

/** What one of the buffs on the player does. */
export class BuffTipUI extends PanelUILayer<{ buffId: number }> {
  readonly pskinName = 'buffTipUISkin';
  declare frmImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare rewardItem: ItemCell;

  static getTipData(buffId: number): { buffId: number } {
    return { buffId };
  }

  protected override initCommon(): void {
    const { buffId } = this.data;
    // The panel itself is the target, as it declares no button for closing.
    this.closesOnTap(this);
    this.nameLabel.text = PlayerBuffCfg.ins().getName(buffId);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(QUALITY);
    UIUtil.initBuffItem(this.rewardItem, buffId, QUALITY);
    growTip(this.frmImg, this.descLabel, PlayerBuffCfg.ins().getDesc(buffId));
  }
}
