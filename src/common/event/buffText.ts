import { ActivityBuffCfg } from '../../battle/ActivityBuffCfg';
import { SN } from '../../boot/SN';

/** "攻击+5%": what so many steps of an activity buff raise. In markup, `mark` may colour the number. */
export function buffText(buffId: number, steps: number, mark: (percent: string) => string = String): string {
  const cfg = ActivityBuffCfg.ins();
  const percent = ((cfg.getPlayerHurtBuffVal(buffId) || 0) * steps) / 100;
  return `${SN.GS(`attr_type_${cfg.getPlayerHurtBuffType(buffId)}`)}+${mark(String(percent))}%`;
}
