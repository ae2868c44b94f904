import { MonsterCfg } from '../battle/MonsterCfg';
import { showcase } from '../common/model/showcase';
import { Component, type Group, type Image, type Label } from '../platform/ui/controls';

const BOSS_FRAME_RATE = 12;
const BOSS_SCALE = 0.7;

export interface StageLook {
  name: string;
  monsterId: number;
  passed: boolean;
  /** The stage comes next. */
  sel: boolean;
}

/** One stage of a tower, with its boss. */
export class StageCell extends Component {
  declare guanqiaLabel: Label;
  declare mcGrp: Group;
  declare selImg: Image;
  declare passImg?: Image;
  /** The same mark, as the cells of the temple call it. */
  declare hadPassImg?: Image;

  show({ name, monsterId, passed, sel }: StageLook): void {
    this.guanqiaLabel.text = name;
    showcase(this.mcGrp, { model: MonsterCfg.ins().getResKey(monsterId) }, { frameRate: BOSS_FRAME_RATE, scale: BOSS_SCALE });
    for (const mark of [this.passImg, this.hadPassImg]) if (mark) mark.visible = passed;
    this.selImg.visible = sel;
  }
}

/** A box that opens with the stages passed, or with the stars won. */
export class BoxCell extends Component {
  declare iconImg: Image;
  declare gotImg: Image;
  declare dotImg: Image;

  /** The mark of what can be claimed goes out with the claim. */
  show(reached: boolean, got: boolean): void {
    this.dotImg.visible = reached && !got;
    this.gotImg.visible = got;
  }
}
