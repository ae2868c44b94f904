import { UILayerMgr } from '../app/UILayerMgr';

/** Short for tables of panels; the id fixes the open data, as it does for the panel manager. */
export const openPanel: UILayerMgr['loadUILayer'] = (id, ...args) => UILayerMgr.ins().loadUILayer(id, ...args);
