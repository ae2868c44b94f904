/** The kinds of stages for which a preview shows what helping brings. */
export const Assist_Yaoshendian = 1;
export const Assist_Yaowangta = 2;
export const Assist_Liudaolunhui = 3;
export const Assist_FlyTrail = 4;
