// What badges call the parts of one xiantong.
export const Dot_Upgrade = 0;
export const Dot_Upstar = 1;
export const Dot_Yuhun = 2;
export const Dot_Miji = 3;
/** Its level alone. */
export const Dot_Level = 4;
export const Dot_Active = 5;
export const Dot_Xilian = 8;
/** Of the books that it wears: a better one, or what raises them. */
export const Dot_SkillBook = [13, 12] as const;
export const Dot_AttrBook = [15, 14] as const;
export const Dot_Armour = 16;
