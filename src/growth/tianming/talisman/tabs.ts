/** Tabs of the hub. */
export const Tab_Wear = 123;
export const Tab_Make = 125;
export const Tab_Xilian = 130;
export const Tab_Tunshi = 131;
/** Tabs of the album. */
export const Tab_Legend = 127;
export const Tab_Perfect = 128;
export const Tab_Other = 129;

/** What a list or a page of talismans is for. */
export const Kind_Wear = 1;
export const Kind_Xilian = 2;
export const Kind_Tunshi = 3;
export const Kind_Make = 4;

/** The only quality that devours. */
export const Quality_Legend = 6;
export const Quality_Perfect = 5;
