/** The pages of `XiuchanUI`. */
export const Tab_Xiuchan = 626;
export const Tab_Foqi = 627;
export const Tab_Lingneng = 628;
export const Tab_Fuzhou = 629;
export const Tab_Chuzheng = 630;
