/** Opacity of what lies over the map in a battle, and of the battlefield's picture. */
export const DEF_BG_ALPHA1 = 0.65;
export const DEF_BG_ALPHA2 = 1;
/** Milliseconds in which both appear. */
export const DEF_FADE_TIME = 300;
/** Seconds in which a battle fades in and out. */
export const BATTLE_FADE = 0.3;
/** Seconds between the last action and that, so that the last fall is seen. */
export const LAST_LOOK = 0.9;
/** How far aside these numbers appear, so that they don't cover others. */
export const DEF_XIAN_X = 30;
export const DEF_XIXUE_X = -30;
/** Seconds after which some changes by passive skills show their number. */
export const NUM_DELAY = 1.1;

/** Seconds for which the playback waits for one action at the most. */
export const MAX_ROUND_TICK = 5;
/** Seconds that an action costs which can't be played. */
export const FAILED_TICK = 0.5;
/** Seconds for which the end of a battle is awaited when all its rounds are played. */
export const END_TICK = 10;
/** Seconds for which a capture waits for the player. */
export const PAUSE_TICK = 60;

/** Copies of a fighter are seen through a little. */
export const COPY_ALPHA = 0.8;

/** Seconds of the parts of an attack. */
export const READY_TIME = 0.1;
export const PREPARE_TIME = 0.2;
export const BEATKED_TIME = 0.5;
export const END_TIME = 0.1;
export const BOMB_END_TIME = 1.5;
export const CAPTURE_HIT_TIME = 0.5;
export const FADE_TIME = 0.3;
/** Units before its target at which a close attacker stops. */
export const CLOSE_DIST = 70;
/** A fighter that is nearer to its place than this does not run home. */
export const HOME_DIST = 10;
