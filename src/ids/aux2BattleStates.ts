/** Where a companion stands in its line-up. Two pets that fight at once have the last two. */
export const Aux2BattleState_Rest = 1;
export const Aux2BattleState_Prepare = 2;
export const Aux2BattleState_Battle = 3;
export const Aux2BattleState_Battle1 = 4;
export const Aux2BattleState_Battle2 = 5;
