/** The input that asked for a face. */
export const Attach_Hud = 1;
export const Attach_PrivateChat = 2;
export const Attach_BigChat = 3;
export const Attach_Battle = 4;
