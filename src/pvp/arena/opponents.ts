import { McCompGrp } from '../../common/McCompGrp';
import * as UIUtil from '../../common/UIUtil';
import type { Messages } from '../../ids/messages';
import { Component, type Group, type Image, type Label } from '../../platform/ui/controls';

const FIGURE_SCALE = 0.8;

/** One of the opponents that a contest offers. */
abstract class OpponentCell<Info> extends Component {
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare fcLabel: Label;
  protected readonly figure = new McCompGrp();

  protected override onUIComplete(): void {
    this.figure.standIn(this.mcGrp, FIGURE_SCALE);
  }
  abstract show(info: Info): void;
}

/** With the place that a win takes from him. */
export class ArenaOpponentCell extends OpponentCell<Messages['ArenaOpponentInfo']> {
  declare diImg: Label;
  declare rankLabel: Label;
  declare mingImg: Label;
  /** Says that the opponent gives up without a fight. */
  declare killLabel?: Label;

  override show(info: Messages['ArenaOpponentInfo']): void {
    UIUtil.initCommonOpponentItem(this, this.figure, info);
    if (this.killLabel) this.killLabel.visible = !info.id;
  }
}
/** With his score, and a mark once he is beaten. */
export class FlyUpFightOpponentCell extends OpponentCell<Messages['FlyHegemonyOpponentInfo']> {
  declare scoreLabel: Label;
  declare defeatedImg: Image;

  override show(info: Messages['FlyHegemonyOpponentInfo']): void {
    UIUtil.initFlyUpFightOpponentItem(this, this.figure, info);
  }
}
