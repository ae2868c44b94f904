/** What a task of the main line asks for. Its first parameter is always how often, or how far. */
export const TaskType_Stage = 1;
export const TaskType_Level = 2;
export const TaskType_Strengthen = 3;
export const TaskType_Chat = 8;
/** The task asks to let the role fight from stage to stage by itself. */
export const TaskType_AutoFight = 9;
export const TaskType_Mount = 10;
export const TaskType_DailyBoss = 11;
/** A stage of the dragon king's treasure. */
export const TaskType_Treasure = 12;
/** A box there that was opened with stars. */
export const TaskType_TreasureBox = 13;
export const TaskType_WorldBoss = 14;
export const TaskType_Arena = 15;
/** The task asks to be in a guild. */
export const TaskType_Guild = 16;
/** Better equipment put on, all at once. */
export const TaskType_Wear = 17;
