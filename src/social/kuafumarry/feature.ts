/*
 * Registers the wedding's message handler, without panels or badge rules.
 */
import type { Feature } from '../../app/Feature';
import { KuafuMarryMsgHdlr } from './KuafuMarryMsgHdlr';

export const kuafuMarry = { handlers: [KuafuMarryMsgHdlr] } satisfies Feature;
