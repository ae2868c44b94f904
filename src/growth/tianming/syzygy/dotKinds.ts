/** What badges call the parts of a fusion beast: whether it can be activated or a site be filled, and so on. */
export const Dot_Beast = 1;
export const Dot_Hufu = 2;
export const Dot_Fabao = 3;
/** With the number of the skin behind it. */
export const Dot_Skin = 4;
