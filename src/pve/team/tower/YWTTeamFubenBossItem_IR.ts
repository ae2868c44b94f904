import { LadderBossItem_IR } from '../LadderBossItem_IR';
import { YaowangtaCfg } from './YaowangtaCfg';
import { YaowangtaMgr } from './YaowangtaMgr';

export class YWTTeamFubenBossItem_IR extends LadderBossItem_IR {
  protected readonly cfg = YaowangtaCfg.ins();
  protected readonly ladder = YaowangtaMgr.ins();
}
