/** Look slots that are no growth type. */
export const Look_Lingjie = 46;
export const Look_Fly = 59;
export const Look_ExcNeidan = 78;
/** A monster's look during a festival. */
export const Look_Festival = 1002;
export const Look_Huashen = 10008;
export const Look_Kun = 10017;
export const Look_Shengqi = 10018;
