/*
 * Shows a kind's teams, one row for each entry of MineFightBattleType, and leads to the panel that
 * arranges one of them. The rows get only keys; each reads its team from MineFightMgr when its
 * data changes. The server's push of the kinds, or a saved team, brings refresh, which builds the
 * list anew so that the rows read the manager again.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_MINEFIGHT_TeamChange } from '../../../ids/localMessages';
import { NetMsg_MINEFIGHT_Nty30477 } from '../../../ids/netMessages';
import { Panel_MineFightSetTeam } from '../../../ids/panels';
import { ArrayCollection, type Button, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import type { UnitCell } from '../../../pve/adventure/lineup/UnitCell';
import { MineFightMgr } from './MineFightMgr';
import { MineFightUtil } from './MineFightUtil';
import { MineFightBattleType } from './mineKinds';
import { fillTeam } from './teamSlots';

interface TeamRow {
  index: number;
  typeId: number;
  isSelf: boolean;
  isDig: boolean;
}

/** The teams of a kind: those that dig, or those that rob. */
export class MineFightInTeamUI extends PanelUILayer<{ type: number; isDig: boolean }> {
  readonly pskinName = 'mineFightInTeamUISkin';
  protected override readonly redrawsOn = [NetMsg_MINEFIGHT_Nty30477];
  protected override readonly redrawsOnLocal = [LocalMsg_MINEFIGHT_TeamChange];
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  private readonly teams = new ArrayCollection<TeamRow>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.teamScroller, { dp: this.teams, ir: MineFightInTeamItem_IR, irsn: 'mineFightTeam_item' });
  }
  protected override refresh(): void {
    const { type: typeId, isDig } = this.data;
    // Only the position in MineFightBattleType counts here, as the number of a team; the kind
    // comes from the panel's data.
    this.teams.source = MineFightBattleType.map((_kind, index) => ({ index, typeId, isSelf: true, isDig }));
  }
}

export class MineFightInTeamItem_IR extends PanelRow<TeamRow> {
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare unitCompList: Parts<UnitCell, 4>;
  declare settingBtn: Button;
  /** Says that the team is out with its cart. */
  declare diggingLabel: Label;

  protected override onUIComplete(): void {
    this.bindTap(this.settingBtn, () => {
      const { typeId: gameObjectType, index, isDig } = this.data;
      // Has to come before the panel opens: MineFightSetTeamUI edits the manager's display copy,
      // and without this it would show what an earlier arrangement left there.
      MineFightMgr.ins().resetDisplayTeamInfo(isDig);
      openPanel(Panel_MineFightSetTeam, { gameObjectType, index, isDig });
    });
  }
  override dataChanged(): void {
    const { typeId, index, isSelf, isDig } = this.data;
    const mgr = MineFightMgr.ins();
    const team = mgr.getMineInTeamByType(typeId, index, isDig);
    // For a team that digs, the power is the one in the server's data, or 0 if there is no such
    // team yet. For one that robs, it is summed from its units.
    const fc = isDig ? (mgr.getMineInTeamInfoByType(typeId, index, isDig)?.fc ?? 0) : MineFightUtil.teamFc(typeId, team);
    this.nameLabel.text = MineFightUtil.getTeamNameByIndex(index);
    this.fcLabel.text = SN.GS('minefight_zhanli_key') + UIUtil.getShortFcValueStr(fc);
    // A robbing team can be set at any time. A digging team needs an unlocked mine whose cart is
    // at home.
    this.showSetting(isDig && mgr.isThisMineDigging(typeId, index), !isDig || mgr.isUnlock(typeId, index));
    fillTeam(this.unitCompList, typeId, team, isSelf);
  }
  private showSetting(isDigging: boolean, allowed: boolean): void {
    this.diggingLabel.visible = isDigging;
    this.settingBtn.visible = !isDigging;
    UIUtil.setGrey(this.settingBtn, !allowed);
    this.settingBtn.touchEnabled = allowed;
  }
}
