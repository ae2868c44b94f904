/** Milliseconds between two showings of a companion to other players. */
export const DISPLAY_PAUSE = 10_000;
