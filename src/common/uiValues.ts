/** The last place that the personal ranking lists. */
export const MAX_RANK = 100;

/** Seconds between two requests of an automatic upgrade. */
export const AUTO_UPGRADE_INTERVAL = 0.3;
export const AUTO_UPGRADE_INTERVAL_FAST = 0.15;
export const AUTO_UPGRADE_INTERVAL_FAST2 = 0.1;

/** A title skin at or below it is no title that is shown over actors. */
export const TITLE_MIN_ID = 0;
/** The action that clips of the user interface play. */
export const DEF_ANIM = 'standfront';
