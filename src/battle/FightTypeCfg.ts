import { TableCfg } from '../common/TableCfg';
import { FightType_FlyTrail, FightType_TSLX } from '../ids/fightTypes';
import { single } from '../platform/single';
import { BattleCalculator } from './BattleCalculator';

const TABLE = 'fight_type_base';
/** Of fight type 0. */
const SKIP_ROUND = 30;

/** Where a stage can be fought in several strengths, the strength stands before its number. */
export const PER_DIFFICULTY = 10000;
export const stageOfFight = (param1: number): number => param1 % PER_DIFFICULTY;

/** Names and limits of the kinds of fight. A compound type without a row of its own has those of its base type. */
export class FightTypeCfg extends TableCfg {
  static ins = single(() => new FightTypeCfg());
  init(): void {}

  getName = (fightType: number): string => this.of(fightType, 'name', '');
  getDesc = (fightType: number): string => this.of(fightType, 'desc', '');
  /** Some stages have their own limit. */
  getMaxRound(fightType: number, param1 = 0): number {
    const ofStage = fightType === FightType_TSLX && param1 ? this.col<number>('tasuilingxiao_guanqia', stageOfFight(param1), 'round') : undefined;
    return ofStage ?? this.of(fightType, 'max_round', 0);
  }
  canSkip = (fightType: number): boolean => this.of<number>(fightType, 'skip', 0) === 1;
  canAutoSkip = (fightType: number): boolean => !!this.of(fightType, 'auto_skip', 0);
  /** The round from which on the skip button shows, and the wave. */
  getSkipRound = (fightType: number): number => (fightType === 0 ? SKIP_ROUND : this.of(fightType, 'skip_round', 0));
  getSkipWave = (fightType: number): number => (fightType === FightType_FlyTrail ? 3 : 1);
  /** VIP level and role level that may skip, 0 for no such rule. */
  getSkipVip = (fightType: number): number => this.of(fightType, 'skip_vip', 0);
  getSkipLv = (fightType: number): number => this.of(fightType, 'skip_lv', 0);

  /** Formulas that the caller evaluates. */
  getInvokeRate = (id: number): string => this.col('fight_revise', id, 'invoke_rate_formula', '');
  getPassiveSkillRevise = (id: number): string => this.col('fight_revise', id, 'passive_skill_revise_formula', '');
  getPercentEffect = (id: number): string => this.col('fight_revise', id, 'buff_percent_effect_formula', '');

  private of<T>(fightType: number, column: string, none: T): T {
    return this.col<T>(TABLE, fightType, column) ?? this.col(TABLE, BattleCalculator.calcFightType(fightType), column, none);
  }
}
