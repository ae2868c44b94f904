// What badges call the parts of one xingjun; those of the tabs are `Xingjun_Level` and so on.
export const Dot_XingjunLevel = 5;
export const Dot_XingjunActive = 6;
export const Dot_XingjunArmour = 7;
/** The spirits of its shenbing. */
export const Dot_Fuling = 8;
export const Dot_FulingActive = 9;
export const Dot_FulingReroll = 10;
