/** Of the passive skills of all kun. */
export const SKILL_GRADE = 4;
