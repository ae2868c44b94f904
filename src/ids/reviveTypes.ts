/** Events in which the role can die, as the revive panel tells them apart. */
export const Revive_KuafuBoss = 1;
export const Revive_GuildBoss = 2;
export const Revive_GuildWar = 3;
export const Revive_JindiBoss = 4;
export const Revive_KuafuFight = 5;
export const Revive_XLSL = 6;
export const Revive_LingjieBoss = 7;
export const Revive_TTBZ = 8;
export const Revive_BLCX = 9;
