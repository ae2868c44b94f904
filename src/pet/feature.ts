import type { Feature } from '../app/Feature';
import * as dots from '../dot/rules/pet';

export const pet = { dots } satisfies Feature;
