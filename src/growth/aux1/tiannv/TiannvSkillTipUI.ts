/*
 * Shows the icon, name and description of the one skill whose id the opener passes in. The
 * description is taken at level 1 whatever level the role has reached, so the tip also serves for
 * skills not yet learnt, and a tap on the panel closes it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { ItemCell } from '../../../common/item/ItemCell';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import type { Label } from '../../../platform/ui/controls';
import { AuxMgr } from '../AuxMgr';
import { showTNSkillIcon } from './tnSkills';

/** What one skill of the tiannv does at its first level. */
export class TiannvSkillTipUI extends PanelUILayer<{ skillId: number }> {
  readonly pskinName = 'tiannvSkillTipUISkin';
  declare skillComp: ItemCell;
  declare nameLabel: Label;
  declare descLabel: Label;

  protected override initCommon(): void {
    const cfg = AuxMgr.ins().getCfg(AuxType_tiannv);
    const { skillId } = this.data;
    this.closesOnTap(this);
    this.nameLabel.text = cfg.getTNActSkillName(skillId);
    this.descLabel.text = cfg.getTNActSkillDescByLv(skillId, 1);
    showTNSkillIcon(this.skillComp, skillId);
  }
}
