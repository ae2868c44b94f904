import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux1';
import { regAuxLines } from './lines';

export const aux1 = { dots, start: regAuxLines } satisfies Feature;
