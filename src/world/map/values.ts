/** More players than this are not shown on one map, nor more footprints begun. */
export const MAX_PLAYER_CNT = 120;
export const MAX_FOOTPRINT = 60;
/** Map pixels by which places are scattered, so that nobody stands on somebody else. */
export const PLAYER_POS_RAND_RANGE = 40;
/** The same for companions, when their owner is put elsewhere. */
export const COMPANION_RANGE = 30;
/** The mark where the main player walks to: frames a second, and frames while its clip is still loading. */
export const TAR_MC_FRAMERATE = 12;
export const TAR_MC_FRAMES = 12;
/** Map pixels within which a target is reached, and seconds between two arrivals that count. */
export const CHECK_TAR_RANGE = 110;
export const CHECK_GOTO_TAR_ENTITY_TIME = 1;
/** Of the first who follows a team's leader, and what each further one keeps more. */
export const DEF_MIN_FOLLOW_RANGE = 160;
export const DEF_MAX_FOLLOW_RANGE = 180;
export const DEF_DELTA_FOLLOW_RANGE = 130;

/** Map pixels that an actor may be away from where the server says that its walk begins. */
export const MAX_DRIFT = 160;
/** So many waiting players become actors at a time, every so many seconds. */
export const NEW_MAP_OBJ_BATCH = 3;
export const NEW_MAP_OBJ_INTERVAL = 0.03;
/** Beyond the view, and below it for the heads of those who stand there: who is further away is taken off the stage. */
export const CULL_MARGIN = 140;
export const CULL_MARGIN_BELOW = 280;
/** Of the screen: what an event's HUD shows above covers the map, so that buttons on the map stay below. */
export const HUD_BOTTOM = 432;

/** Milliseconds in which all actors make room for a battle. */
export const FADE_TIME = 300;
/** Over a role that reaches a new level, and the seconds between two of them. */
export const UPGRADE_EFFECT = 'UI_109';
export const UPGRADE_EFFECT_INTERVAL = 3;
export const UPGRADE_EFFECT_Y = 60;
export const UPGRADE_EFFECT_ZORDER = 22;
