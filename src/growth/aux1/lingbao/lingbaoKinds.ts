/** Lingbao and fragments have ids of their own. */
export const Lingbao_Whole = 1;
export const Lingbao_Fragment = 2;
