/** The grade in which the passive skills of all kun are shown. */
export const SKILL_GRADE = 4;
