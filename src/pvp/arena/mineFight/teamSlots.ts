import { gameObjectType2AuxType } from '../../../common/gameObjects';
import type { UnitCell } from '../../../pve/adventure/lineup/UnitCell';
import { TSLXUtil } from '../../../pve/adventure/tslx/TSLXUtil';
import type { MineUnit } from './MineFightMgr';
import { MineFightUtil } from './MineFightUtil';

/** Draws a team into its places; a skin may have more of them than a team has members. */
export function fillTeam(slots: readonly UnitCell[], kind: number, team: readonly MineUnit[], own: boolean): void {
  const size = MineFightUtil.getMineTeamMaxCountByType(gameObjectType2AuxType(kind)) ?? 0;
  slots.forEach((slot, i) => {
    slot.visible = i < size;
    TSLXUtil.initTeamAuxComp1(slot, false);
    if (team[i]) TSLXUtil.initTeamAuxComp(slot, kind, team[i].id, false, i, own);
  });
}
