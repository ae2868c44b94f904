import { role } from '../role/feature';
import { GuideMgr } from '../task/GuideMgr';
import { up } from './up';

/** In the order in which they start. */
export const features = [role] as const;
Object.assign(up, { GuideMgr });
