import { singleState } from '../../../../platform/single';
import { RankState } from '../RankState';
import { JindiHuntCfg } from './changeproTables';

/** Hunting in the forbidden land, beside the targets of the change of profession. */
export class JindiHuntMgr extends RankState {
  static ins = singleState(() => new JindiHuntMgr());

  getLimitParam(id: number): number {
    return this.counted(JindiHuntCfg.ins().getTaskType(id));
  }
}
