/** Marks over the head of an actor. */
export const TopInfo_Challenge = 1;
export const TopInfo_Fighting = 2;
export const TopInfo_UniversalKey = 4;
export const TopInfo_Collecting = 7;
