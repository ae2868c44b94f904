/** What stands on a map. */
export const EntityType_Player = 1;
export const EntityType_Pet = 2;
export const EntityType_Partner = 3;
export const EntityType_Monster = 4;
export const EntityType_Collection = 5;
export const EntityType_Npc = 6;
export const EntityType_StoryActor = 7;
