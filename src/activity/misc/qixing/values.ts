/** Pictures of stars: lit, not lit, and the socket from which one has gone. */
export const LIT = '333xing1';
export const UNLIT = '333xing2';
export const SOCKET = '333diyuan';
/** Pixels from the top of one reward in a box to the next. */
export const REWARD_PITCH = 64;
export const REWARD_LIGHT = { reward_effect_scale: 0.55, reward_effect_offset_x: 0, reward_effect_offset_y: 2 } as const;
/** The effect on a box that a star reaches. */
export const BURST = 'UI_114';
/** Degrees from star to star. */
export const STAR_ROTATION = 360 / 7;
/** Degrees a second, and those that the pointer turns before it goes to its star. */
export const TURN = 360;
export const AHEAD = 720;
/** Milliseconds of a star's flight, and of what follows in its box. */
export const FLIGHT = 1000;
export const ARRIVAL = 400;
