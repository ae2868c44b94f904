/** What one step of a magic ring raises. */
export const RingUp_Level = 1;
export const RingUp_Light = 2;
export const RingUp_Break = 3;
