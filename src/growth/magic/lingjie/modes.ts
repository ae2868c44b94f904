/** Along which line the rings' page raises one. */
export const Mode_Stage = 1;
export const Mode_Reinforce = 2;
export const Mode_Cuilian = 3;
export const Mode_Fumo = 4;

/** The pages of `LingjieUI`. */
export const Tab_Lingjie = 1;
export const Tab_Compose = 2;
