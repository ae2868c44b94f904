import { features } from './features';
import { registerFeatures } from './startFeatures';

/** The login module has loaded the main one. pending: its proxy, schema and badge tree */
export function startMainMod(): void {
  registerFeatures(features);
}
