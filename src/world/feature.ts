import type { Feature } from '../app/Feature';
import { Panel_MapConfirmUI, Panel_MapUI } from '../ids/panels';
import { MapConfirmUI } from './map/MapConfirmUI';
import { MapMsgHdlr } from './map/MapMsgHdlr';
import { MapUI } from './map/MapUI';

export const world = {
  panels: { [Panel_MapUI]: MapUI, [Panel_MapConfirmUI]: MapConfirmUI },
  handlers: [MapMsgHdlr],
} satisfies Feature;
