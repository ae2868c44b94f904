import type { Feature } from '../../app/Feature';

export const lilian = {
  // pending: `rewards` of kinds 4 (a preview of idling) and 5 (the salary)
} satisfies Feature;
