import { AuxJinglingCfg } from '../../growth/aux1/AuxJinglingCfg';
import type { Group } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import * as CommonUtil from '../CommonUtil';
import { McCompGrp } from '../McCompGrp';

const SCALE = 1.2;
/** These stages are low: the kun swims at the role's other side, as high as the spirit floats. */
const KUN = { x: -118, y: 120 };

/** Puts the player's figure at the foot of the area; what it returns draws the figure as it looks now. */
export function standOwnFigure(area: Group): () => void {
  const figure = new McCompGrp(RoleMgr.ins().getProfession());
  figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI5, AuxJinglingCfg.JINGLING_OFFSET_Y_UI5);
  figure.setKunOffset(KUN.x, KUN.y);
  figure.standIn(area, SCALE);
  return () => figure.refresh(CommonUtil.userInfo2RoleSkinDatas(RoleMgr.ins().getSelfUserInfo()));
}
