/** The pages of `SyzygyUI`. */
export const Tab_Beasts = 590;
export const Tab_Hufu = 591;
export const Tab_Fabao = 592;
