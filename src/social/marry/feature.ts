import type { Feature } from '../../app/Feature';
import { MarryMgr } from './MarryMgr';

export const marry = {
  selfInfo: () => (MarryMgr.ins().hasMate() ? { mateName: MarryMgr.ins().getMateName() } : {}),
} satisfies Feature;
