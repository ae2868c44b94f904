import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/quanmin';
import { Panel_QuanminLuckGetRewardUI, Panel_QuanminLuckUI } from '../../../ids/panels';
import { QuanminLuckGetRewardUI } from './QuanminLuckGetRewardUI';
import { QuanminLuckMsgHdlr } from './QuanminLuckMsgHdlr';
import { QuanminLuckUI } from './QuanminLuckUI';

export const quanmin = {
  panels: { [Panel_QuanminLuckUI]: QuanminLuckUI, [Panel_QuanminLuckGetRewardUI]: QuanminLuckGetRewardUI },
  handlers: [QuanminLuckMsgHdlr],
  dots,
} satisfies Feature;
