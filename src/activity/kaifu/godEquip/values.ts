/** The item in which the base rewards of the luxury lottery are counted. */
export const BASE_ITEM = 1001;
