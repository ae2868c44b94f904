/** What the page of the beasts shows of an active one: its levels, or its stages. */
export const Tab_Shouyuan = 588;
export const Tab_Stage = 589;
