/** How far the contest is. */
export const State_Enroll = 11;
/** The contest's map is open, and everybody can cheer. */
export const State_Opening = 21;
export const State_Rounds = 22;
/** The members may change once more. */
export const State_Truce = 31;
export const State_Final = 41;
export const State_Ended = 51;

/** What a request asks about: the members of a guild, or the battles of the own guild. */
export const Look_Members = 1;
export const Look_Battles = 2;
