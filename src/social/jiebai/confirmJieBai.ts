import { openPanel } from '../../common/openPanel';
import { Panel_JieBaiConfirmUI } from '../../ids/panels';
import { type JieBaiConfirmData, JieBaiConfirmUI } from './JieBaiConfirmUI';

/** Opens the question box with three texts; what the record leaves out is an ordinary question with two buttons. */
export const confirmJieBai = (question: Pick<JieBaiConfirmData, 'msg'> & Partial<JieBaiConfirmData>): void =>
  openPanel(Panel_JieBaiConfirmUI, { ...JieBaiConfirmUI.toConfirmData(question.msg), ...question });
