/** The pages of the guild's hub, by the numbers in its open data. */
export const Tab_GuildHall = 60;
export const Tab_GuildIncense = 61;
export const Tab_GuildSkill = 62;
export const Tab_GuildTeamFuben = 65;
export const Tab_GuildAdvanceSkill = 68;
