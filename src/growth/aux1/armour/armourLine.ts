import { canRaise, type Line, type Price } from '../../../common/growth/Line';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { Armour_Cuilian, Armour_Stage, Armour_Star, type ArmourLineKind } from './armourKinds';
import { ArmourMgr } from './ArmourMgr';

/** Raises the parts of one companion's armour. */
export interface ArmourLine extends Line {
  /** The level that the companion needs for the next step. */
  needLv(part: number): number;
}

/** A step without a row asks for nothing, which nothing covers. */
const price = (itemId: number, need = 0): Price => [[itemId, need]];
const noLv = (): number => 0;

export function armourLine(auxType: number, typeId: number, kind: ArmourLineKind): ArmourLine {
  const cfg = ArmourMgr.ins().getCfg(auxType);
  const mgr = ArmourMgr.ins().getMgr(auxType);
  const next = (part: number): number => Math.min(mgr.getArmourStage(typeId, part) + 1, cfg.getUpstageMaxLv(part));
  const lines: Record<ArmourLineKind, ArmourLine> = {
    [Armour_Stage]: {
      lv: (part) => mgr.getArmourStage(typeId, part),
      top: (part) => cfg.getUpstageMaxLv(part),
      price: (part) => price(mgr.getArmourFragItemId(), cfg.getFragCnt(part, next(part))),
      needLv: (part) => cfg.getActiveStage(part, next(part)),
    },
    [Armour_Star]: {
      lv: (part) => mgr.getArmourStar(typeId, part),
      top: (part) => cfg.getUpstarMaxLv(part),
      price: (part) => price(mgr.getArmourUpstarItemId(), cfg.getUpstarItemCost(part, mgr.getArmourStar(typeId, part))),
      needLv: noLv,
    },
    [Armour_Cuilian]: {
      lv: (part) => mgr.getArmourCuilianLv(typeId, part),
      top: (part) => cfg.getCuilianMaxLv(part),
      price: (part) => price(mgr.getArmourFragItemId(), cfg.getCuilianItemCost(part, mgr.getArmourCuilianLv(typeId, part))),
      needLv: noLv,
    },
  };
  return lines[kind];
}

/** A part has a badge: composing counts as its first stage, star and temper need it composed. */
export function canRaisePart(auxType: number, typeId: number, kind: ArmourLineKind, part: number): boolean {
  const line = armourLine(auxType, typeId, kind);
  const ready = kind === Armour_Stage || ArmourMgr.ins().getMgr(auxType).isArmourActive(typeId, part);
  return ready && canRaise(line, part) && Aux2Mgr.ins().getMgr(auxType).getLv(typeId) >= line.needLv(part);
}
