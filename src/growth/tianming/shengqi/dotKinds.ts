/** The badges of one artifact: all together, and what each is about. */
export const Dot_Shengqi = 1;
export const Dot_ShengqiActive = 2;
export const Dot_ShengqiUp = 3;
export const Dot_Shenghe = 4;
/** The badge of one spirit pearl. */
export const Dot_Lingzhu = 5;
/** The badges for the engraving of one artifact: both together, and each. */
export const Dot_Keyin = 6;
export const Dot_KeyinUp = 7;
export const Dot_KeyinXilian = 8;
