import type { Group } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { McCompGrp } from '../McCompGrp';
import type { Looks } from '../roleLooks';

/** Puts a figure with these looks at the foot of the area; the player's own, unless a profession is given. */
export function standFigure(area: Group, looks: Readonly<Looks>, profession = RoleMgr.ins().getProfession()): void {
  const figure = new McCompGrp(profession);
  figure.standIn(area);
  figure.refresh(looks);
}
