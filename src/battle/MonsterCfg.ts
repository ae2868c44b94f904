import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

const TABLE = 'monster';

/** pending: all but the looks on the map */
export class MonsterCfg extends TableCfg {
  static ins = single(() => new MonsterCfg());
  /** Monsters show no name. */
  getName = (_monsterId: number): string => '';
  /** 1: drawn as a pet, 2: as a partner, 3: as a player. */
  getModelType = (monsterId: number): number => this.col(TABLE, monsterId, 'model_type', 0);
  getModelId = (monsterId: number): number => this.col(TABLE, monsterId, 'model_id', 0);
  /** On the map; 0 keeps the clip's own. */
  getSceneScale = (monsterId: number): number => this.col(TABLE, monsterId, 'scene_scale', 0);
}
