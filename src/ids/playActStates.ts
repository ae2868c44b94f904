/** How an event of the calendar stands today. */
export const PlayActState_Today = 1;
export const PlayActState_Running = 2;
export const PlayActState_Closed = 3;
export const PlayActState_Tomorrow = 4;
