/** Frames a second of every clip of a figure. */
export const DEF_FRAME_RATE = 12;

/** What is in front of what. */
export const Z = {
  under: 0,
  mountBack: 1,
  wing: 2,
  magicBack: 3,
  weaponBehind: 4,
  figure: 5,
  mount: 6,
  weapon: 7,
  around: 8,
  magic: 9,
  title: 10,
};
/** Base professions that carry their weapon on the far side. */
export const WEAPON_BEHIND: readonly number[] = [2, 3, 4];

/** Heights over the feet, negative upwards. */
export const DEF_MAGIC_Y_NO_MOUNT = 0;
export const DEF_MAGIC_Y_ON_MOUNT = -20;
export const DEF_TITLE_Y_NO_ROLE = -60;
export const DEF_TITLE_Y_NO_MOUNT = -140;
export const DEF_TITLE_Y_ON_MOUNT = -170;
export const TITLE_IMG_Y = { partner: -120, riding: -170, standing: -140, alone: -60 };
export const PARTNER_TITLE_SCALE = 1.2;
/** The circle under a companion, as a share of its own size. */
export const FAZHEN_SCALE = 0.65;

/** Where a companion starts its way to the figure, and the milliseconds that it takes. */
export const JINGLING_ORI_X = -320;
export const JINGLING_ORI_Y = -420;
export const FLY_IN = 1500;
