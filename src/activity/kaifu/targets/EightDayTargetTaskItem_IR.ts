/*
 * Draws a task row in two steps: the base claim row sets its usual parts, then this class
 * overrides them for tasks that the role's level does not allow yet, or that are locked and have
 * no way to them.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { EightDayTargetCfg } from './EightDayTargetCfg';
import { isEarly, wayTo } from './eightDayTarget';

/** A task of one of the first eight days. */
export class EightDayTargetTaskItem_IR extends ClaimRow_IR {
  declare goBtn: Button;
  declare hasDrawImg: Image;
  declare dotImg: Image;
  /** The level that the role needs, in place of the buttons. */
  declare lvLabel: Label;

  protected override refresh(): void {
    super.refresh();
    const { id, line } = this.data;
    const early = isEarly(id);
    this.lvLabel.visible = early;
    this.lvLabel.text = EightDayTargetCfg.ins().getTaskOpenLv(id) + SN.GS('forenotice_open_lv');
    // Has to follow the base refresh, which may show these parts. The level text replaces them for
    // an early task.
    if (early) for (const part of [this.drawBtn, this.goBtn, this.hasDrawImg, this.dotImg]) part.visible = false;
    else if (line.state(id) === 'locked' && !wayTo(id)) this.showDeadButton();
  }
  private showDeadButton(): void {
    this.goBtn.visible = this.drawBtn.touchEnabled = false;
    this.drawBtn.visible = true;
  }
}
