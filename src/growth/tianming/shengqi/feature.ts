import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/shengqi';

export const shengqi = { dots } satisfies Feature;
