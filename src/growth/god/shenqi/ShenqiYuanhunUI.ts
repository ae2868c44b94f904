import { openPanel } from '../../../common/openPanel';
import { Panel_ShenqiYuanhunSkillUI } from '../../../ids/panels';
import { LayerUI } from './LayerUI';
import { yuanhun } from './layers';
import type { YuanhunSkillCell } from './YuanhunSkillCell';

/** Raises the primal soul of an artifact, whose overlays unlock three skills. */
export class ShenqiYuanhunUI extends LayerUI {
  readonly pskinName = 'shenqiYuanhunUISkin';
  declare skillComp1: YuanhunSkillCell;
  declare skillComp2: YuanhunSkillCell;
  declare skillComp3: YuanhunSkillCell;
  protected readonly layer = yuanhun;

  protected override initCommon(): void {
    super.initCommon();
    const { shenqiId } = this.data;
    this.numbered(this.skillComp1).forEach((cell, i) =>
      this.bindTap(cell, () => openPanel(Panel_ShenqiYuanhunSkillUI, { shenqiId, skillId: i + 1 })),
    );
  }
  protected override refresh(): void {
    super.refresh();
    this.numbered(this.skillComp1).forEach((cell, i) => cell.show(this.data.shenqiId, i + 1));
  }
}
