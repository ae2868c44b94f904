/*
 * Bundles the transmission panel, the bond cell, the message handler and the badge rules for
 * registration; satisfies checks the shape but keeps the exact type.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/teacher';
import { Panel_TeacherTransmitingUI } from '../../ids/panels';
import { BondCell } from './BondCell';
import { TeacherMsgHdlr } from './TeacherMsgHdlr';
import { TeacherTransmitingUI } from './TeacherTransmitingUI';

export const teacher = {
  panels: { [Panel_TeacherTransmitingUI]: TeacherTransmitingUI },
  cells: { BondCell },
  handlers: [TeacherMsgHdlr],
  dots,
} satisfies Feature;
