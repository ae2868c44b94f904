/**
 * Gives the wording for the picture whose name is 19200.
 */
export const words = { 19200: '苍穹至尊' };
