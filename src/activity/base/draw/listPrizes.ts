import { UILayerMgr } from '../../../app/UILayerMgr';
import { openPanel } from '../../../common/openPanel';
import { Touches } from '../../../platform/Touches';

/** Opens a list of prizes in place of an older one, which the player has seen. */
export const listPrizes: typeof openPanel = (panel, ...args) => {
  UILayerMgr.ins().releaseUILayerById(panel);
  openPanel(panel, ...args);
  const list = UILayerMgr.ins().getUILayer(panel);
  list?.onClose(() => Touches.ins().uncover(list));
};
