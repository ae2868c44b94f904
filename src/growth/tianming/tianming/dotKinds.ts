/** The badges of one true body: all together, and what each is about. */
export const Dot_Zhenshen = 1;
export const Dot_ZhenshenActive = 2;
export const Dot_ZhenshenUp = 3;
/** The same of one beast. */
export const Dot_Qishou = 4;
export const Dot_QishouActive = 5;
export const Dot_QishouUp = 6;
export const Dot_QishouStage = 7;
export const Dot_Shouling = 8;
