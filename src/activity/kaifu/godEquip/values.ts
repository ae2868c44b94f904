/** What the base rewards of the luxury lottery are counted in. */
export const BASE_ITEM = 1001;
