/** An automatic upgrade waits for the reply to its last step, or may take the next one. */
export const AutoUpState_Off = 0;
export const AutoUpState_Waiting = 1;
export const AutoUpState_Ready = 2;
