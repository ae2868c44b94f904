/** The tabs of the partner panel ... */
export const Tab_PartnerUp = 16;
export const Tab_PartnerSkill = 17;
export const Tab_Fazhen = 18;
export const Tab_Xianwei = 19;
/** ... and the partners in the hub of bonds. */
export const Tab_JibanPartner = 625;
