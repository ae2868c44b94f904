/** The tabs of the hub of the divine artifacts. */
export const Tab_Shenqi = 378;
export const Tab_TheKun = 383;
export const Tab_FiveLineBook = 384;
export const Tab_FiveElements = 385;

/** The tabs of an artifact's abyss. */
export const Tab_Shenyuan = 379;
export const Tab_Lianshen = 380;
