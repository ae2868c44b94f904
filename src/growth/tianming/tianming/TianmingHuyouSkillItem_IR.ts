import { openPanel } from '../../../common/openPanel';
import { Panel_TianmingHuyouSkillTipUI } from '../../../ids/panels';
import type { PassiveSkill } from '../passive/PassiveSkill';
import { PassiveSkillRow } from '../passive/PassiveSkillRow';
import { huyouSkill } from './huyouSkill';

/** A skill of the guard, or the level that unlocks it. */
export class TianmingHuyouSkillItem_IR extends PassiveSkillRow<number> {
  protected get skill(): PassiveSkill {
    return huyouSkill(this.data);
  }
  protected openTip(): void {
    openPanel(Panel_TianmingHuyouSkillTipUI, { skillId: this.data });
  }
}
