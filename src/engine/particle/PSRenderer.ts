import { keepStatics } from '../../platform/single';

/** Draws the particles of one unit. pending: all but its setting */
export class PSRenderer {
  static USE_HASH = true;
}
keepStatics(PSRenderer);
