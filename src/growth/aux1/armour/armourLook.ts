import type { IconLook } from '../../../common/growth/IconItem_IR';
import { getQualityBaseImg, getQualityImg } from '../../../common/uiQuality';
import { ArmourMgr } from './ArmourMgr';

type PartLook = Pick<Required<IconLook>, 'icon' | 'name' | 'frame' | 'base' | 'grey'> & { quality: number };

/** A part of a companion's armour. One that is not composed yet looks like its lowest stage, without colours. */
export function armourLook(auxType: number, typeId: number, part: number): PartLook {
  const cfg = ArmourMgr.ins().getCfg(auxType);
  const mgr = ArmourMgr.ins().getMgr(auxType);
  const stage = Math.max(mgr.getArmourStage(typeId, part), cfg.getUpstageMinLv(part));
  const active = mgr.isArmourActive(typeId, part);
  const quality = active ? cfg.getQuality(part, stage) : 1;
  const look = { icon: cfg.getIconUrl(part, stage), name: cfg.getName(part, stage), grey: !active, quality };
  return { ...look, frame: getQualityImg(quality), base: getQualityBaseImg(quality) };
}
