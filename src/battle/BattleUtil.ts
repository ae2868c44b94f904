export * as BattleUtil from './rules';
