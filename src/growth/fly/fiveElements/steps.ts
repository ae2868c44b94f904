/** What the checks of an element and its link answer. */
export const Ele_Ready = 1;
export const Ele_CoinShort = 2;
export const Ele_ItemShort = 3;
export const Ele_Top = 4;
/** Some element is below the level that the link needs. */
export const Ele_LvShort = 5;

/** What the check of a diagram answers. */
export const Dia_Ready = 11;
export const Dia_CoinShort = 12;
export const Dia_ItemShort = 13;
export const Dia_Top = 14;
/** The diagram waits for the next break. */
export const Dia_Blocked = 15;

/** What the check of the diagrams' common break answers. */
export const Break_Ready = 21;
export const Break_ItemShort = 22;
export const Break_NotDue = 23;

/** What the check of a resonance chain answers. */
export const Chain_Ready = 0;
export const Chain_PowerShort = 1;
export const Chain_Top = 2;

/** What the check of one power of a chain answers. */
export const Power_Ready = 0;
export const Power_ChainTop = 1;
export const Power_None = 2;
export const Power_Filled = 3;
