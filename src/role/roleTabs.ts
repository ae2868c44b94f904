export const Tab_Equip = 2;
export const Tab_Skill = 3;
export const Tab_Mount = 4;
export const Tab_Wing = 5;
