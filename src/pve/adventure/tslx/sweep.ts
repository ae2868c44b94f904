import { RoleMgr } from '../../../role/RoleMgr';
import { Stage_Box, Stage_Buff, TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';

/** The stages of a kind that a sweep passes: it begins with the one that the player has reached. */
function stagesOfKind(kind: number, end: number): number[] {
  const from = TSLXMgr.ins().getCurGuanqiaId();
  const cfg = TSLXCfg.ins();
  return cfg.getAllGuanqiaIds().filter((stage) => from <= stage && stage <= end && cfg.getGuanqiaType(stage) === kind);
}
export const sweptBuffStages = (): number[] => stagesOfKind(Stage_Buff, TSLXMgr.ins().getCleanUpGuanqiaId());

/** Gold for opening every box on the way so many times. All cost what the last one does; one on the last stage stays closed. */
export function sweepCost(openings: number): number {
  const boxes = stagesOfKind(Stage_Box, TSLXMgr.ins().getCleanUpGuanqiaId() - 1);
  const last = boxes.at(-1) ?? 0;
  let each = 0;
  for (let times = 1; last && times <= openings; times++) each += TSLXCfg.ins().getRewardBoxCost(times, last);
  return each * boxes.length;
}
/** How many of the possible openings the role can pay. */
export function payableOpenings(): number {
  const gold = RoleMgr.ins().getGold();
  return Array.from({ length: TSLXCfg.ins().getRewardBoxMaxOpenTimes() }, (_, i) => sweepCost(i + 1)).filter((cost) => cost <= gold).length;
}
