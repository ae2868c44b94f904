/*
 * Passes the id of a sound effect on to `SN`.
 */
import { SN } from '../boot/SN';

export class AudioUtil {
  static playEffect(soundId: number): void {
    SN.playEffect(soundId);
  }
}
