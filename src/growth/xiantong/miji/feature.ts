import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/miji';

export const miji = { dots } satisfies Feature;
