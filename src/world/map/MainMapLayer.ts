import { MapLayerImpl } from './MapLayerImpl';

/** The world map: the role strolls about by itself, among others who do the same. */
export class MainMapLayer extends MapLayerImpl {}
