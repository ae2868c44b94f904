import type { Feature } from '../../app/Feature';
import { regAuxLines } from './lines';

export const aux1 = { start: regAuxLines } satisfies Feature;
