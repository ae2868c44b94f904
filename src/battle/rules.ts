// What the rest of the client asks about fights, as one: `BattleUtil`.
export * from './actStates';
export * from './battleRewards';
export * from './challenge';
export * from './skillOwners';
export * from './standGrid';
export { fightRules, type FightRules } from './fightRules';
