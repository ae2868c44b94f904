import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/kun';

export const kun = { dots } satisfies Feature;
