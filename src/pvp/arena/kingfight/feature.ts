import type { Feature } from '../../../app/Feature';

export const kingFight = {
  // pending: `isRunning`, `showResult` with its own win panel and `followUp` of its fight
} satisfies Feature;
