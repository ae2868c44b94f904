import type { Feature } from '../../app/Feature';

export const quiz = {
  // pending: `shops`: the `progress` of `Shop_Quiz`, the answers given
} satisfies Feature;
