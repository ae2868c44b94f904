import { UILayerMgr } from '../../app/UILayerMgr';
import { Panel_ConfirmUI } from '../../ids/panels';
import { single, singlePerLogin } from '../../platform/single';
import { type ConfirmData, ConfirmUI } from './ConfirmUI';

export type Question = Pick<ConfirmData, 'msg'> & Partial<Omit<ConfirmData, 'thisObject'>>;

/** Opens the question box; what the record leaves out is an ordinary question with two buttons. */
export function confirm(question: Question): void {
  UILayerMgr.ins().loadUILayer(Panel_ConfirmUI, { ...ConfirmUI.toConfirmData(question.msg), ...question });
}

/** How long the player is spared a question: until the next log-in, or until the client starts again. */
const answered = { login: singlePerLogin(() => new Set<string>()), run: single(() => new Set<string>()) };

/** Asks with a check box "don't ask again"; once the player has ticked that for the key, `confirmFunc` runs at once. */
export function askOnce(key: string, question: Omit<Question, 'noTipFunc'> & { confirmFunc: () => void }, lasts: keyof typeof answered): void {
  const keys = answered[lasts]();
  const noTipFunc = (ticked: boolean): void => {
    if (ticked) keys.add(key);
  };
  if (keys.has(key)) question.confirmFunc();
  else confirm({ ...question, noTipFunc });
}
