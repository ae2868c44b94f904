import type { Feature } from '../app/Feature';
import { MapMsgHdlr } from './map/MapMsgHdlr';

export const world = { handlers: [MapMsgHdlr] } satisfies Feature;
