import { PanelUILayer } from '../../../app/PanelUILayer';
import { getQualityColorDCBG } from '../../../common/uiQuality';
import { Clock } from '../../../platform/Clock';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { Quality_Orange } from './SyzygyCfg';

export interface SkillOf {
  hetiId: number;
  skillId: number;
  /** The skill belongs to a skin of the beast. */
  isSkin?: boolean;
}
/** What the frame needs beside the groups, and how far above its lower edge the hint stands. */
const AROUND = 230;
const HINT = 50;

/** Tells of one skill of a beast. */
export abstract class SkillTip<Data extends SkillOf = SkillOf> extends PanelUILayer<Data> {
  declare bkImg: SceneNode;
  declare skillComp: Aux2SkillCell;
  declare titleLabel: Label;
  declare xiaoLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
  }
  protected showTitle(name: string): void {
    this.titleLabel.text = name;
    this.titleLabel.textColor = getQualityColorDCBG(Quality_Orange);
  }
}

/** With what the next level does, and what that takes. */
export abstract class GrowingSkillTip extends SkillTip {
  declare bgImg: Image;
  declare lvLabel: Label;
  declare tipLabel: Label;
  /** What the skill's level depends on, now and next. */
  declare pingLabel: Label;
  declare nextPingLabel: Label;
  declare curGrp: Group;
  declare nextGrp: Group;
  declare nextXiaoLabel: Label;
  declare condGrp: Group;
  declare upLabel: Label;
  /** Stands in place of the next level at the top. */
  declare maxGrp: Group;
  declare maxXiaoLabel: Label;

  protected showTop(isTop: boolean): void {
    this.nextGrp.visible = this.condGrp.visible = !isTop;
    this.maxGrp.visible = isTop;
  }
  /** The texts have their heights a frame later. */
  protected fitFrame(): void {
    Clock.ins().nextFrame(() => {
      if (this.closed) return;
      this.bgImg.height = [this.curGrp, this.nextGrp, this.condGrp].reduce((sum, { height }) => sum + height, AROUND);
      this.tipLabel.y = this.bgImg.y + this.bgImg.height - HINT;
    });
  }
}
