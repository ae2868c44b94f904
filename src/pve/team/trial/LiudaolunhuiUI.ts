import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { FightType_Liudaolunhui } from '../../../ids/fightTypes';
import type { Label } from '../../../platform/ui/controls';
import { TeamFubenMgr } from '../TeamFubenMgr';
import { LiudaolunhuiCfg } from './LiudaolunhuiCfg';
import { LiudaolunhuiMgr } from './LiudaolunhuiMgr';
import { SubLDLHTeamFubenUI } from './SubLDLHTeamFubenUI';

const Tab_Team = 151;

/** A big stage of the six paths. Without one it is that of the role's team, else the one that comes next. */
export class LiudaolunhuiUI extends PanelUILayer<{ big_id: number } | void> {
  readonly pskinName = 'liudaolunhuiUISkin';
  declare bgComp: BgComp;
  declare titleLabel: Label;

  protected override initCommon(): void {
    const big_id = this.data?.big_id ?? currentBigId();
    this.bindFrame(this.bgComp);
    this.titleLabel.text = LiudaolunhuiCfg.ins().getBigGuanqiaName(big_id);
    this.showSubLayer(Tab_Team, () => new SubLDLHTeamFubenUI({ fight_type: FightType_Liudaolunhui, big_id }));
  }
}
function currentBigId(): number {
  const team = TeamFubenMgr.ins().getMgr(FightType_Liudaolunhui);
  return team?.isInTeam() ? LiudaolunhuiCfg.ins().getBigId(team.getCurFubenId()) : LiudaolunhuiMgr.ins().getCurBigId();
}
