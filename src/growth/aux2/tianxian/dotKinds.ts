// What badges call the parts of one tianxian; those of the tabs are `Tianxian_Level` and so on.
export const Dot_TianxianActive = 5;
export const Dot_TianxianLevel = 6;
export const Dot_Huahun = 7;
export const Dot_HuahunLevel = 8;
export const Dot_TianxianArmour = 9;
export const Dot_HuahunStage = 10;
