// What the server's rankings compare.
export const RankType_Fc = 1;
export const RankType_Lv = 2;
export const RankType_Guanqia = 8;
export const RankType_XiaoLeiYinSi = 9;
export const RankType_Mount = 11;
export const RankType_Jingling = 12;
export const RankType_Shenbing = 13;
export const RankType_Wing = 14;
export const RankType_Fazhen = 15;
export const RankType_Xianwei = 16;
export const RankType_Tongling = 17;
export const RankType_Shouhun = 18;
export const RankType_EightyOne = 19;
export const RankType_LongWang = 20;
export const RankType_Liudaolunhui = 21;
/** Places and names alone. */
export const RankType_Names = 22;
export const RankType_Demon = 31;
export const RankType_Shenqi = 32;
export const RankType_TSLX = 33;
export const RankType_TotalFc = 34;
export const RankType_Xiantong = 35;
export const RankType_Mingge = 36;
export const RankType_ChangePro = 38;
export const RankType_Xingjun = 39;
/** Damage to one boss, whose id goes with each request. */
export const RankType_FestivalBoss = 40;
export const RankType_FaxiangXunbao = 41;
export const RankType_Fly = 42;
export const RankType_Tianxian = 43;
export const RankType_GodEquip = 44;
export const RankType_QiXing = 45;
export const RankType_Faxiang = 46;
export const RankType_XiyouXunbao = 50;
export const RankType_Magic = 51;
export const RankType_MagicDevice = 52;
export const RankType_GodEquipUp = 53;
export const RankType_Lingjie = 54;
/** Yuan, and gold, while an activity runs. */
export const RankType_Recharge = 55;
export const RankType_Consume = 56;
export const RankType_StrangeFire = 57;
// What was gained while an activity runs.
export const RankType_FlyUp = 58;
export const RankType_TianxianUp = 59;
export const RankType_MinggeUp = 60;
export const RankType_FaxiangUp = 61;
export const RankType_ShenqiUp = 62;
