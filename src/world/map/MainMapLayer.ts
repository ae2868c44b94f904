import { MapLayerImpl } from './MapLayerImpl';

/** The world map. pending: its monsters, NPCs and taps */
export class MainMapLayer extends MapLayerImpl {}
