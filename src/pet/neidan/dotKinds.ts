// What badges call the neidans of one pet: all of them, the ordinary ones, and the exclusive one.
export const Dot_Neidan = 1;
export const Dot_NeidanWear = 2;
export const Dot_NeidanStage = 3;
export const Dot_NeidanLevel = 4;
export const Dot_ExcNeidan = 5;
export const Dot_ExcNeidanWear = 6;
export const Dot_ExcNeidanStage = 7;
export const Dot_ExcNeidanLevel = 8;
