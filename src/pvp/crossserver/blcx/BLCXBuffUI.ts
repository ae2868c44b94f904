/*
 * Shows the text of the role's current buff in the siege and closes on a tap. The buffs and the
 * camp come from BLCXMgr, and the panel redraws when the user info is pushed.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { ActivityBuffCfg } from '../../../battle/ActivityBuffCfg';
import { ActivityPskillCfg } from '../../../battle/ActivityPskillCfg';
import { NetMsg_BLCX_onBlcxUserInfoNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { BLCXMgr } from './BLCXMgr';
import { Camp_Attackers } from './camps';

/** What makes the role stronger in the siege: the last of its buffs counts. */
export class BLCXBuffUI extends PanelUILayer {
  readonly pskinName = 'blcxBuffUISkin';
  protected override readonly redrawsOn = [NetMsg_BLCX_onBlcxUserInfoNty];
  declare descLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    // An empty list gives undefined here, and the label is then emptied.
    const buff = BLCXMgr.ins().getBuffInfo().at(-1);
    this.descLabel.htmlText = buff ? describe(buff.ck) : '';
  }
}

function describe(id: number): string {
  // The same id means a row of a different table for each camp, so the camp must be asked first.
  // Any camp but the attackers, also 0 before the server has told it, reads the buff table.
  const attacks = BLCXMgr.ins().getCamp() === Camp_Attackers;
  return attacks ? ActivityPskillCfg.ins().getPSkillPassiveDesc(id) : ActivityBuffCfg.ins().getActivityBuffDesc(id);
}
