/** Seconds from a tap to the next step, and between two looks for a control that is not there yet. */
export const STEP_DELAY = 0.1;
/** Seconds between two looks whether the finger's control can be tapped. */
export const LOOK_INTERVAL = 0.2;
/** Seconds for which the control of a step may be out of reach; then the guide looks for a step that the player can do. */
export const PATIENCE = 3;
/** Seconds for which the finger outlives its guide. */
export const LAYER_STAYS = 0.2;

/** The condition that leads to a guide, together with a task: the player has it to do, or its reward waits. */
export const Cond_TaskRuns = 1;
export const Cond_TaskDone = 2;

/** A special type of a step: it begins when the reward of this task waits. */
export const Sp_TaskDone = 1;

/** Events beside taps that can jump to another step: a task of the main line was finished. */
export const Goto_TaskDone = 1;
