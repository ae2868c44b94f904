/*
 * Bundles the lingbao panel, its message handler and its badge rules into the one feature object
 * that is exported.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/lingbao';
import { Panel_LingbaoUI } from '../../../ids/panels';
import { Lingbao2MsgHdlr } from './Lingbao2MsgHdlr';
import { LingbaoUI } from './LingbaoUI';

export const lingbao = { panels: { [Panel_LingbaoUI]: LingbaoUI }, handlers: [Lingbao2MsgHdlr], dots } satisfies Feature;
