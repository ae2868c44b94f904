/** What is done on a star: its parts are drawn, its level rises, its suit is looked at. */
export const Tab_Stars = 41;
export const Tab_StarUp = 42;
export const Tab_StarSuit = 43;
/** The star maps stand among the stars, under an id that no star has. */
export const XINGTU_ID = 100;
