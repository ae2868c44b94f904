/*
 * Shows the three skills of one artifact's primal soul below what LayerUI draws for the layer. The
 * artifact id comes with the panel's data, and each redraw hands it to the cells again.
 */
import type { Parts } from '../../../platform/ui/controls';
import { openPanel } from '../../../common/openPanel';
import { Panel_ShenqiYuanhunSkillUI } from '../../../ids/panels';
import { LayerUI } from './LayerUI';
import { yuanhun } from './layers';
import type { YuanhunSkillCell } from './YuanhunSkillCell';

/** Raises the primal soul of an artifact, whose overlays unlock three skills. */
export class ShenqiYuanhunUI extends LayerUI {
  readonly pskinName = 'shenqiYuanhunUISkin';
  declare skillCompList: Parts<YuanhunSkillCell, 3>;
  protected readonly layer = yuanhun;

  protected override initCommon(): void {
    super.initCommon();
    const { shenqiId } = this.data;
    // Skill ids start at 1, so the cell at index 0 opens skill 1.
    this.skillCompList.forEach((cell, i) => this.bindTap(cell, () => openPanel(Panel_ShenqiYuanhunSkillUI, { shenqiId, skillId: i + 1 })));
  }
  protected override refresh(): void {
    super.refresh();
    this.skillCompList.forEach((cell, i) => cell.show(this.data.shenqiId, i + 1));
  }
}
