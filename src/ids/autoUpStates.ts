export const AutoUpState_Off = 0;
export const AutoUpState_Waiting = 1;
export const AutoUpState_Ready = 2;
