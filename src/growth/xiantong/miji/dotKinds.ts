// What badges call the steps of one book that is made of fragments, on the way by the xiantong and by the arena.
// Each step has a badge that gathers it for the list of books, and one for the step itself.

/** All fragments are there. */
export const Dot_ComposeAny = { xiantong: 0, arena: 4 };
export const Dot_Compose = { xiantong: 1, arena: 5 };
/** One is missing that can be fought for. */
export const Dot_FightAny = { xiantong: 2, arena: 6 };
export const Dot_Fight = { xiantong: 3, arena: 7 };
