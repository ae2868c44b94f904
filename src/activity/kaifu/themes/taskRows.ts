import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { progressText } from '../../base/progress';
import type { LimitTable } from '../rank/FamilyTable';

/** What a task asks for, and how far the player is; a task without a goal tells no progress. */
export function taskText(cfg: LimitTable, id: number, have: number): string {
  const need = cfg.getParam(id);
  return cfg.getDescStr(id) + (need === undefined ? '' : progressText(have, need, { cap: true }));
}
/** Leads to where the task is done. */
export const goToTask = (cfg: LimitTable, id: number): void => SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(cfg.getSkipId(id)));
