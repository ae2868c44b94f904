import type { Feature } from '../../app/Feature';
import { FuliMsgHdlr } from './FuliMsgHdlr';

export const fuli = {
  // pending: `rewards` of kind 7, the world level's
  handlers: [FuliMsgHdlr],
} satisfies Feature;
