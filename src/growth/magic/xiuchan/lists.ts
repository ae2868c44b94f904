/** The two lines of cultivation. */
export const Track_Xiuxing = 1;
export const Track_Huasheng = 2;
/** Metal, wood, water, fire, earth. */
export const FoqiTypeList = [1, 2, 3, 4, 5];
export const XianFaTypeList = [1, 2, 3, 4, 5, 6];

/** What `XiuchanInfoReq` asks for. */
export const Info_Daoheng = 1;
export const Info_Foqi = 2;

/** What `XiuchanUpgradeReq` raises; its id is that of the thing. */
export const Upgrade_Xiuxing = 1;
export const Upgrade_Huasheng = 2;
export const Upgrade_TizhiActive = 3;
export const Upgrade_Tizhi = 4;
export const Upgrade_Foqi = 5;
export const Upgrade_Xianzhen = 6;
export const Upgrade_Xianfa = 7;

/** What `XiuchanLingnengReq` does with an energy. */
export const Lingneng_Upgrade = 1;
export const Lingneng_Add = 2;
export const Lingneng_Del = 3;

/** What `XiuchanFuzhouReq` does with a kind of talisman. */
export const Fuzhou_Equip = 1;
export const Fuzhou_TakeOff = 2;
export const Fuzhou_Qiangzhou = 3;
export const Fuzhou_Zhouyin = 4;
export const Fuzhou_Make = 5;
export const Fuzhou_Fenjie = 6;

export const Task_New = 0;
export const Task_Running = 1;
export const Task_Finished = 2;
