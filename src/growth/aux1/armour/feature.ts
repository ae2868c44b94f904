import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/armour';

export const armour = { dots } satisfies Feature;
