/*
 * Shows one foqi line with its icon, clip, level and price. init sets up what stays the same for
 * the line, and showLine fills in what changes and can be called again after each update.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import { addMcToGrp } from '../../../common/uiEffect';
import { Component, type Group, type Image, type Label } from '../../../platform/ui/controls';
import { canRaiseFoqi } from './lines';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';
import { XiuchanUtil } from './XiuchanUtil';

export const FOQI_CLIP = 'UI_173';
const SCALE = 0.4;

/** One of the five lines of foqi. */
export class XcFoqiLineCell extends Component {
  declare iconImg: Image;
  declare dotImg: Image;
  declare mcGrp: Group;
  declare selImg: Image;
  declare lvLabel: Label;
  declare costLabel: Label;

  init(line: number): void {
    this.iconImg.source = XiuchanUtil.getFoqiFiveLineIcon(line);
    // Hidden until showLine has worked out whether the line can be raised.
    show(false, this.dotImg);
    const clip = addMcToGrp(this.mcGrp, FOQI_CLIP);
    clip.scaleX = clip.scaleY = SCALE;
  }
  showLine(line: number): void {
    // The star comes first, because the level is looked up for that star and would be 0 for
    // another one.
    const star = XiuchanMgr.ins().getFoqiStarByLine(line);
    const lv = XiuchanMgr.ins().getFoqiLvByLine(line, star);
    const cost = XiuchanCfg.ins().getFoqiUpgradeCost(line, star, lv);
    this.lvLabel.text = XiuchanCfg.ins().getFoqiNameByLv(star) + lv + SN.GS('jie');
    this.costLabel.text = String(cost);
    this.costLabel.textColor = XiuchanMgr.ins().getFoqiRemnantCount() >= cost ? GREEN_COLOR1 : RED_COLOR1;
    // A price of 0 leaves nothing to pay, and the label would otherwise show a green 0.
    show(cost > 0, this.costLabel);
    show(canRaiseFoqi(line), this.dotImg);
  }
}
