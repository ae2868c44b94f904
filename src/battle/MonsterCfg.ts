import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';
import { battleObjModelType2Str } from './actStates';

const TABLE = 'monster';

export class MonsterCfg extends TableCfg {
  static ins = single(() => new MonsterCfg());
  init(): void {}

  /** Monsters show no name. */
  getName = (_monsterId: number): string => '';
  /** How its level is found, 1 to 5. */
  getFormulaLvType = (monsterId: number): number => this.col(TABLE, monsterId, 'lv_type', 0);
  /** 1: drawn as a pet, 2: as a partner, 3: as a player. */
  getModelType = (monsterId: number): number => this.col(TABLE, monsterId, 'model_type', 0);
  getModelId = (monsterId: number): number => this.col(TABLE, monsterId, 'model_id', 0);
  /** In battle and on the map; 0 keeps the clip's own. */
  getScale = (monsterId: number): number => this.col(TABLE, monsterId, 'scale', 0);
  getSceneScale = (monsterId: number): number => this.col(TABLE, monsterId, 'scene_scale', 0);
  /** The movie clip of its look, empty for an unknown kind of model. */
  getResKey(monsterId: number): string {
    const word = battleObjModelType2Str(this.getModelType(monsterId));
    return word && `${word}_${this.getModelId(monsterId)}`;
  }
  getResKeyActivity = (monsterId: number): string => `${this.getResKey(monsterId)}a`;
  /** Of one of the columns of `MonsterUtil.ATTR_LIST`; "LV" stands for the level. */
  getAttrFormula = (monsterId: number, column: string): string => String(this.col(TABLE, monsterId, column, '0'));

  getModelHeightByMonsterId = (monsterId: number): number => this.getModelHeightByModelId(this.getModelId(monsterId));
  getModelHeightByModelId = (modelId: number): number => this.col('modelheight', modelId, 'height', 0);
}
