// Seconds at normal speed and units of the stage, unless they say otherwise.

/** Outlasts every battle. */
export const MAX_STATE_TIME = 1e6;
/** Lifts a close attacker above those around its target. */
export const ATTACK_ZOFFSET = 300;
/** Units a second, of whoever runs to a target and home again. */
export const RUSH_SPEED = 1200;
/** How far behind its place somebody enters during a battle, and how fast. */
export const ENTERSTAGE_DIST = 100;
export const ENTERSTAGE_SPEED = 1000;
/** The motion of a capture. */
export const PET_CAPTURE_SKILL_ACT_ID = 3;

/** A knock-back: how far, and milliseconds to move and to stay there. */
export const BEATKEDBACK_DIST = 30;
export const BEATKEDBACK_TICK1 = 60;
export const BEATKEDBACK_TICK2 = 150;
/** From the last hit to the fall, and until somebody who revives gets up. */
export const DELAY_DIE_TICK = 0.45;
export const REVIVE_TICK = 0.5;
/** The dead lie there for a while and fade away. */
export const LIE_TIME = 0.4;
export const DISAPPEAR_TIME = 0.3;
/** The share of its hit points below which a fighter is in need, and the least that a bar shows. */
export const LOW_HP_FACTOR = 0.1;

export const SUMMON_MC_FRAME_RATE = 20;
export const SUMMON_MC_ANIM_TIME = 0.6;
export const HUASHEN_MC_FRAME_RATE = 20;
export const HUASHEN_MC_ANIM_TIME = 0.6;
/** Frames a second of whatever names no rate, and the animation of effects. */
export const DEF_MCEFF_FRMRATE = 12;
export const DEF_MCEFF_ANIM = 'standfront';
/** Clips that are not loaded yet are taken to have so many frames, and effects of unknown length last so long. */
export const FRAMES_UNLOADED = 8;
export const EFFECT_LIFE = 1;

/** What is in front of what on a fighter. */
export const Z = {
  fazhen: 0,
  magicBack: 1,
  sprite: 3,
  buff: 9,
  buffAtHead: 5,
  title: 7,
  hpBar: 8,
  magic: 14,
  top: 100,
};
/** The same within the figure. */
export const Z_WING_FRONT = 2;
export const Z_FIGURE = 6;
export const Z_WING_BACK = 9;

/** Of a figure whose height no table has: by its scale, and at the most. */
export const DEF_HEIGHT = 120;
export const MAX_HEIGHT = 130;
/** A role's own height, without a mount. */
export const PLAYER_HEIGHT = 112;
/** Over the head: the bars' upper edges, the middle of a title, the point of a bubble. */
export const HP_BAR_GAP = 14;
export const SHIELD_BAR_GAP = 24;
export const TITLE_GAP = 46;
export const PARTNER_TITLE_GAP = 15;
export const DIALOG_GAP = 18;
/** Over the feet. */
export const SHOUHUN_Y = 70;
/** Of the particles on whoever is hit, as a share of their own size. */
export const BLOW_SCALE = 0.5;

/** The marks of a player's grade, from the lowest on, and where they stand. */
export const DAN_IMG: readonly string[] = [
  '285_9cainiaorumen1',
  '285_8zhanduixinxiu1',
  '285_7shouwangxianfeng1',
  '285_6zhanchangyongshi1',
  '285_5zhixuzhanjiang1',
  '285_4yongyaojingy1',
  '285_3yonghengdashi1',
  '285_2aoshizongshi1',
  '285_1buxiuchuanshuo1',
];
export const DAN_SIZE = { width: 38, height: 36 };
export const DAN_PLACE = [-88, 2] as const;

/** The names of passive skills that come within this time stand over each other. */
export const PSKILL_TICK = 0.3;
/** A name that pops up: over the head, pixels of its way, and milliseconds of its parts at any speed. */
export const POP = { gap: 10, rise: 10, leave: 30, in: 100, stay: 500, out: 300, scale: 1.1, step: 30 };
/** Damage numbers of one burst: milliseconds from its first one on, and pixels between them. */
export const BURST_TIME = 500;
export const BURST_STEP = 30;
