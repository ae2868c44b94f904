/*
 * Shows the rewards for rerolls of pet skills, for whichever of two activities XilianCarnivalMgr
 * picks. The id is picked once, when the tab is built, and the line is made for it; the count in
 * the label is read from the manager at each refresh. A link leads to the skill tab of the pet
 * panel.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { openPanel } from '../../../common/openPanel';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_WONDERFULACTIVITY_XilianKuanhuanNty } from '../../../ids/netMessages';
import { Panel_PetUI } from '../../../ids/panels';
import { Tab_PetSkill } from '../../../pet/tabs';
import type { Label } from '../../../platform/ui/controls';
import { SubWonderfulActUI } from '../../base/SubWonderfulActUI';
import { xilianCarnival } from './goalLines';
import { XilianCarnivalMgr } from './XilianCarnivalMgr';

export class XilianCarnivalItem_IR extends ClaimRow_IR {
  declare goBtn?: undefined;
}

/** For rerolls of pet skills. */
export class SubXilianCarnivalUI extends SubWonderfulActUI {
  declare xilianCountLabel: Label;
  declare goLabel: Label;
  protected readonly activityId = XilianCarnivalMgr.ins().getActivityId();
  /**
   * Reads activityId, so this field must stay below it: fields are initialised from top to bottom.
   */
  protected readonly line = xilianCarnival(this.activityId);
  protected override readonly redrawsOn = [NetMsg_WONDERFULACTIVITY_XilianKuanhuanNty, NetMsg_ACTIVITY_ActivityGet];

  protected override getSkinName(): string {
    return 'resource/custom_skins/subXilianCarnivalUISkin.exml';
  }
  protected override getItemIR(): new () => XilianCarnivalItem_IR {
    return XilianCarnivalItem_IR;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goLabel, () => openPanel(Panel_PetUI, { tabType: Tab_PetSkill }));
  }
  protected override refresh(): void {
    super.refresh();
    this.xilianCountLabel.text = String(XilianCarnivalMgr.ins().getParam());
  }
}
