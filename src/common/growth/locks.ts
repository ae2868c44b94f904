/** What a request does with a piece in the bag; a locked one is kept when others are taken apart. */
export const Lock_On = 1;
export const Lock_Off = 2;
