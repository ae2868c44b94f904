/*
 * Puts a frame around one sub-layer and gives it the fight type; whatever concerns stages and
 * teams is left to that layer.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { FightType_KuafuTeamFuben } from '../../ids/fightTypes';
import { SubTeamFubenUI } from './SubTeamFubenUI';

const TAB = 1;

/** Dungeons for teams of all servers. */
export class TeamFubenUI extends PanelUILayer {
  readonly pskinName = 'teamFubenUISkin';
  declare bgComp: BgComp;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.showSubLayer(TAB, () => new SubTeamFubenUI({ fight_type: FightType_KuafuTeamFuben }));
  }
}
