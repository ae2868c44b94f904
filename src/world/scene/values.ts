/** Seconds that a chest takes where the event has no constant for it. */
export const COLLECT_TIME = 3;
/** Seconds from a fight to the next automatic one: five for its result, three in which the player can switch off or leave. */
export const AUTO_CHALLENGE_REST = 8;
/** What the tasks of the guild's map are about: their ids there, and their rows in the tables of things and monsters. */
export const GUILD_COLLECTION = { id: 1, look: 1001 };
export const GUILD_MONSTER = { id: 2, look: 101 };
