// What badges call one partner, and what can be done for it.
export const Dot_Partner = 0;
export const Dot_PartnerSkillStar = 1;
export const Dot_PartnerLevel = 2;
export const Dot_PartnerActive = 3;
