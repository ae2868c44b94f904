import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/shenqi';

export const shenqi = { dots } satisfies Feature;
