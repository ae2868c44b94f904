/*
 * Shows how much the role's damage is raised by its deaths and by a town. Opening it asks the
 * server for the buffs; the message handler stores the reply in KuafuFightMgr, and the redraw
 * reads the levels back from there and the strength of a level from ActivityBuffCfg.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { ActivityBuffCfg } from '../../../battle/ActivityBuffCfg';
import { percentStr } from '../../../common/uiFormat';
import { NetMsg_KUAFUFIGHT_HegemonyLookBuff } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { KuafuFightMgr } from './KuafuFightMgr';

const Buff_Death = 2;
const Buff_Town = 58;
/** The number that stands for 100 % in the tables. */
const WHOLE = 10_000;

/** What raises the role's damage: its deaths, and the towns of its camp. */
export class KuafuFightBuffDetailedUI extends PanelUILayer {
  readonly pskinName = 'kuafuFightBuffDetailedUISkin';
  declare deathBuffLabel: Label;
  declare townBuffNameLabel: Label;
  declare townBuffLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.requestMsg(NetMsg_KUAFUFIGHT_HegemonyLookBuff, undefined, () => this.refresh());
  }
  protected override refresh(): void {
    const mgr = KuafuFightMgr.ins();
    const cfg = ActivityBuffCfg.ins();
    // Deaths add up: level 3 with a table value of 1000 gives 3 * 1000 / 10000 = 0.3, shown as
    // 30%.
    this.deathBuffLabel.text = percentStr((mgr.getBuffLv(Buff_Death) * cfg.getPlayerHurtBuffVal(Buff_Death)) / WHOLE);
    // The level of the town buff only decides whether it is shown; its value is not multiplied.
    this.townBuffNameLabel.visible = this.townBuffLabel.visible = mgr.getBuffLv(Buff_Town) > 0;
    this.townBuffLabel.text = percentStr(cfg.getPlayerHurtBuffVal(Buff_Town) / WHOLE);
  }
}
