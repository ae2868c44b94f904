/*
 * Builds a new figure on each call from the career and looks of the holder that `JZWDMgr` knows
 * for the floor. Nothing here keeps the figure, so callers should hold on to theirs.
 */
import { McCompGrp } from '../../../common/McCompGrp';
import { AuxJinglingCfg } from '../../../growth/aux1/AuxJinglingCfg';
import { JZWDMgr } from './JZWDMgr';
import { JZWDUtil } from './JZWDUtil';

/** The figure of the floor's holder; `undefined` while there is none. */
export function holderFigure(floor: number): McCompGrp | undefined {
  const holder = JZWDMgr.ins().getRoleInfo(floor);
  if (!holder) return undefined;
  const figure = new McCompGrp(holder.career);
  figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI2, AuxJinglingCfg.JINGLING_OFFSET_Y_UI2);
  figure.refresh(JZWDUtil.userInfo2RoleSkinDatas(holder));
  return figure;
}
