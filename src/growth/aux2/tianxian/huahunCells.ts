import * as UIUtil from '../../../common/UIUtil';
import { Component, type Group } from '../../../platform/ui/controls';

const LIT = 'UI_124';
const BACK = 'UI_125';
const WATER = 'UI_126';

/** A slot of a soul, which burns once it has risen far enough for the next stage. */
export class HuahunSlotCell extends Component {
  declare mcGrp: Group;

  light(on: boolean): void {
    this.mcGrp.visible = on;
    if (on) UIUtil.addMcToGrp(this.mcGrp, LIT, 5.5, -20, LIT, -1, false);
  }
}

/** A vessel that fills with the exp of a slot. */
export class HuahunExpCell extends Component {
  declare bgGrp: Group;
  declare waterGrp: Group;

  /** 1 is full. */
  fill(ratio: number): void {
    const { width, height } = this.waterGrp;
    this.waterGrp.clip = { x: 0, y: 0, width, height };
    UIUtil.addMcToGrp(this.bgGrp, BACK, 0, 0, BACK, -1, false);
    UIUtil.addMcToGrp(this.waterGrp, WATER, 0, 0, WATER, -1, false).y = height / 2 + (1 - Math.min(ratio, 1)) * height;
  }
}
