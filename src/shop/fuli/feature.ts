import type { Feature } from '../../app/Feature';
import { WelfareMsgHdlr } from './WelfareMsgHdlr';

export const fuli = {
  handlers: [WelfareMsgHdlr],
} satisfies Feature;
