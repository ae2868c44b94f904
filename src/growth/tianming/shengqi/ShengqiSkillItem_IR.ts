/*
 * Shows one skill of an artifact as a row, looked up through shengqiSkill from the row's data, and
 * hands that same data to the tip panel.
 */
import { openPanel } from '../../../common/openPanel';
import { Panel_ShengqiSkillTipUI } from '../../../ids/panels';
import type { PassiveSkill } from '../passive/PassiveSkill';
import { PassiveSkillRow } from '../passive/PassiveSkillRow';
import { shengqiSkill, type SkillOf } from './skills';

/** A skill of an artifact. */
export class ShengqiSkillItem_IR extends PassiveSkillRow<SkillOf> {
  protected get skill(): PassiveSkill {
    return shengqiSkill(this.data);
  }
  protected openTip(): void {
    openPanel(Panel_ShengqiSkillTipUI, this.data);
  }
}
