import { SN } from '../../boot/SN';
import type { MCAdv } from '../../engine/mc/MCAdv';

/** A clip that loops one of its standing actions. */
export function standing(key: string, label = 'standfront'): MCAdv {
  const clip = SN.MCC(key);
  clip.playAnimation(label, -1);
  return clip;
}
