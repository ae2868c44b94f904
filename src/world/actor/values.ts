/** Map pixels a second. */
export const DEF_SPEED = 200;
/** Followers slow down within the first distance of who leads them, and set off again beyond the second. */
export const DEF_MIN_FOLLOW_RANGE = 110;
export const DEF_MAX_FOLLOW_RANGE = 130;
/** A partner keeps this much further away than a pet. */
export const PARTNER_DISTANCE = 95;
/** Companions come to rest at this share of the first distance. */
export const REST_AT = 0.8;
/** Seconds that a companion is given to step out of its owner's place. */
export const STEP_ASIDE_TIME = 1;
/** Seconds between two looks at the one who leads. */
export const DEF_FOLLOW_TICK = 0.15;

export const NAME_LABEL_COL_GREEN = 0x7ff26a;
export const NAME_LABEL_COL_RED = 0xff6a55;
/** The edge of a name, and that of one who has ascended. */
export const NAME_STROKE = 0x1c1410;
export const NAME_STROKE_FLY = 0x7a3d9c;

/** Heights over the feet: of a title, and of marks over the head. */
export const DEF_TITLE_Y = 138;
export const TOP_INFO_Y = 176;
/** Of the tip of the bubble that asks for a fight. */
export const BUBBLE_Y = 110;
/** Of a pet's beast soul, and of what lies on a thing. */
export const PET_SHOUHUN_Y = 70;
export const COLLECTION_Y = 46;
/** Behind a house or a tree. */
export const HIDDEN_ALPHA = 0.55;

/** What is in front of what, inside an actor. */
export const Z = {
  fazhen: 0,
  magicBack: 1,
  sprite: 3,
  title: 7,
  magic: 14,
  shouhun: 15,
  huakun: 16,
  topInfo: 21,
};

/** Frames a second of a figure that runs, and of one that does anything else. */
export const RUN_FRAME_RATE = 16;
export const FRAME_RATE = 12;
/** Seconds from one footprint of a walk to the next. */
export const FOOTPRINT_INTERVAL = 0.35;
/** Seconds that the main player stands where it was sent before it strolls on. */
export const MANUAL_MOVE_BLOCK = 12;
/** The same when the way that it chose was not free. */
export const AUTO_MOVE_RETRY = 1;
/** Seconds that a robot player rests between two walks. */
export const ROBOT_REST = [1, 2] as const;
