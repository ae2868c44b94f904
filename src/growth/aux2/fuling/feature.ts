import type { Feature } from '../../../app/Feature';
import { XingjunShenbingFulingMsgHdlr } from './XingjunShenbingFulingMsgHdlr';

export const fuling = {
  handlers: [XingjunShenbingFulingMsgHdlr],
} satisfies Feature;
