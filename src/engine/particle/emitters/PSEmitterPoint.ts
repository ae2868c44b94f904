/*
 * Adds only a type name; particles begin at the emitter's place.
 */
import { PSEmitter } from './PSEmitter';

export class PSEmitterPoint extends PSEmitter {
  getEmitterType(): string {
    return 'Point';
  }
}
