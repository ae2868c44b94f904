/*
 * Fills one row of the activity list by joining the fixed data of the config with today's count
 * from LilianGuanzhiMgr. The row keeps no copy of either, so it shows what they hold when its data
 * is set.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { GREEN_COLOR1, RED_COLOR2 } from '../../common/uiColors';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { LilianGuanzhiCfg } from './LilianGuanzhiCfg';
import { LilianGuanzhiMgr } from './LilianGuanzhiMgr';
import { LilianUtil } from './LilianUtil';

/** An activity that earns practice points, by its id. */
export class LilianHuodongItem_IR extends PanelRow<number> {
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare expLabel: Label;
  declare goBtn: Button;
  declare completeImg: Image;

  protected override onUIComplete(): void {
    // Reads data at the tap, so a row that was given another id goes to that activity.
    this.bindTap(this.goBtn, () => LilianUtil.lilianActivityGoto(this.data));
  }
  override dataChanged(): void {
    const cfg = LilianGuanzhiCfg.ins();
    const done = LilianGuanzhiMgr.ins().getActivityCnt(this.data);
    const limit = cfg.getHuodongRewardTimesLimit(this.data);
    this.nameLabel.text = cfg.getHuodongName(this.data);
    this.cntLabel.text = `${done}/${limit}`;
    // With a limit of 5, a count of 3 is red with the go button, and 5 is green with the complete
    // image. Exactly one of the two shows.
    this.cntLabel.textColor = done < limit ? RED_COLOR2 : GREEN_COLOR1;
    this.expLabel.text = cfg.getHuodongExp(this.data) + SN.GS('dian');
    this.goBtn.visible = done < limit;
    this.completeImg.visible = done >= limit;
  }
}
