export const Tab_Zhuling = 600;
export const Tab_Lingqiao = 601;
export const Tab_Juexue = 602;
export const Tab_Hunyu = 603;
export const Tab_Build = 604;
export const Tab_Resolve = 605;

/** What badges of one thing are about: `DotUtil.genFmSystemDotType(id, kind)`. */
export const Dot_Qishu = 1;
export const Dot_Juexue = 2;
export const Dot_SlotDress = 3;
export const Dot_SlotUp = 4;
