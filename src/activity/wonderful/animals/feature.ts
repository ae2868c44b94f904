import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/animals';

export const animals = { dots } satisfies Feature;
