export const Sound_BtnTap = 1001;
export const Sound_DescBtn = 1002;
export const Sound_RewardPanel = 1003;
export const Sound_BattleFail = 1004;
export const Sound_TaskGo = 1007;
export const Sound_MainMusic = 12000;
export const Sound_BattleMusic = 12001;
