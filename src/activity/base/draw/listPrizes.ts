import { UILayerMgr } from '../../../app/UILayerMgr';
import { DOUBLE_TAP } from '../../../boot/touch';
import { openPanel } from '../../../common/openPanel';
import { Clock } from '../../../platform/Clock';
import { Touches } from '../../../platform/Touches';

/** Milliseconds from its first frame on: the list pops up, and a finger that taps four times a second sees it and stops. */
const UNSEEN = 600;

/**
 * Opens a list of prizes in place of an older one, which the player has seen. It comes under the finger that has drawn, with buttons that draw
 * again, and bares others when it closes. So no tap reaches them that was meant for what was there before.
 */
export const listPrizes: typeof openPanel = (panel, ...args) => {
  UILayerMgr.ins().releaseUILayerById(panel);
  openPanel(panel, ...args);
  const list = UILayerMgr.ins().getUILayer(panel);
  if (!list) return;
  const rest = (): void => Touches.ins().rest(UNSEEN);
  rest();
  Clock.ins().nextFrame(rest); // a slow device takes long to open it
  list.onClose(() => Touches.ins().restThere(DOUBLE_TAP));
};
