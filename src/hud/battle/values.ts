/** Seconds that a role has to send the line of a chat task itself. */
export const AUTO_COMPLETE_TASK_CHAT_TIME = 60;
/** How much higher the open chat strip is. */
export const CHAT_EXPAND_Y = 120;
/** Seconds after a tap on a link during which the tap does not open the full chat. */
export const CHAT_LINK_PAUSE = 0.3;
/** Milliseconds until the chat is filled for the first time. */
export const CHAT_FIRST_FILL = 300;

/** Seconds until a pet is captured by itself. */
export const AUTO_PET_CAPTURE_TICK = 5;
/** Seconds after a challenge without tips about new functions. */
export const SYSFORE_NOTICE_TIP_PAUSE_INTERVAL = 5;

/** From one button of a tip row to the next, from one activity, and from one column of offers. */
export const TIP_STEP = 59;
export const ACTIVITY_STEP = 90;
export const OFFER_STEP = 66;
/** How high a column of offers may get. */
export const OFFERS_HEIGHT = 362;
/** From the third column of offers on, a row of tip buttons lies below them. */
export const TIPS_HEIGHT = 78;
/** How far what stands on the task gives way when the open chat strip covers the task. */
export const RAISE_ABOVE_TASK = 54;
/** Where the host shows no chat strip, the stage stands that much lower. */
export const STAGE_WITHOUT_CHAT = 100;
