/*
 * Shows the three skills of a beast with icon, frame and type, and greys the passive ones that its
 * quality has not reached. At orange the first passive is in colour with an orange frame and the
 * second is grey; at red both are in colour with red frames.
 */
import { show } from '../../../common/item/cellParts';
import { picture } from '../../../common/picture';
import { setGrey } from '../../../common/uiTouch';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { Quality_Orange, Quality_Red, SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';

export const Frame_Orange = '65pinjiecheng';
export const Frame_Red = '65pinjiehong';
export const Type_Active = '67zhudong';
export const Type_Passive = '67beidong';

interface Cells {
  zskillComp: Aux2SkillCell;
  bskillComp: Aux2SkillCell;
  bskillComp_dikang: Aux2SkillCell;
}

/** The main skill of a beast, and the two passive ones that its quality wakes. */
export function showBeastSkills({ zskillComp, bskillComp, bskillComp_dikang: resisting }: Cells, id: number): void {
  const cfg = SyzygyCfg.ins();
  const quality = SyzygyMgr.ins().getBeastQualityById(id);
  const [passive = 0] = cfg.getBeastBeiSkillById(id, quality);
  // Read at red whatever the present quality is, so the second skill can be shown before it is
  // earned. A beast without one gets 0, which hides the cell further down.
  const [, resist = 0] = cfg.getBeastBeiSkillById(id, Quality_Red);
  const icon = (name: string): string => picture('skill', name);
  zskillComp.showSkill({ icon: icon(cfg.getZSkillIcon(cfg.getBeastZhuSkillById(id))), frame: Frame_Orange, type: Type_Active });
  bskillComp.showSkill({ icon: icon(cfg.getBSkillIcon(passive)), frame: quality > Quality_Orange ? Frame_Red : Frame_Orange, type: Type_Passive });
  resisting.showSkill({ icon: icon(cfg.getBSkillIcon(resist)), frame: Frame_Red, type: Type_Passive });
  show(resist > 0, resisting);
  setGrey(bskillComp, quality < Quality_Orange);
  setGrey(resisting, quality < Quality_Red);
}
