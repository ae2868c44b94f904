import { panelOf } from '../../app/PanelRow';
import type { AnyPanel } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { Panel_ConfirmUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import type { SceneNode } from '../../platform/SceneNode';
import { forThisLogin, singlePerLogin, singlePerRole } from '../../platform/single';
import { openPanel } from '../openPanel';
import { type ConfirmData, ConfirmUI } from './ConfirmUI';
import type { Answers } from './QuestionPanel';

export type Question = Pick<ConfirmData, 'msg'> & Partial<Omit<ConfirmData, 'thisObject' | 'now'>>;
/** The questions that the player has ticked away with "don't ask again in this log-in"; a lost line doesn't bring them back. */
const spared = singlePerRole(() => new Set<string>());

const toData = (question: Question): ConfirmData => ({ ...ConfirmUI.toConfirmData(question.msg), ...question });
function dataOf(question: () => Question | void, more?: Partial<Question>): ConfirmData | void {
  const now = question();
  if (now) return toData({ ...now, ...more });
}
const box = (): AnyPanel | undefined => UILayerMgr.ins().getUILayer(Panel_ConfirmUI);
const open = (data: ConfirmData): void => openPanel(Panel_ConfirmUI, data);

/** Opens the question box; what the record leaves out is an ordinary question with two buttons. For facts that can't change while the player thinks. */
export const confirm = (question: Question): void => open(toData(question));

/**
 * Asks about what may change while the player thinks: a price, an offer that ends or is used up.
 * `question` tells what would be asked now, or nothing once that has no point any more; then it may tell the player why.
 * The box is redrawn with it and closes with it, and with the panel in which `asker` stands. The answer runs the functions of that moment, after the player has read what they do.
 * With a key in `once` the player can tick the question away.
 */
export function askWhile(asker: SceneNode | undefined, question: () => Question | void, once?: string): void {
  if (once && spared().has(once)) return question()?.confirmFunc?.();
  const noTipFunc = (ticked: boolean): void => {
    if (ticked && once) spared().add(once);
  };
  const data = following(asker, () => dataOf(question, once ? { noTipFunc } : {}));
  if (data) open(data);
}
/** The same for what stays as it is. */
export const askOnce = (key: string, question: Question): void => askWhile(undefined, () => question, key);

/** The record for another question box than the common one, so that it follows what it asks about in the same way. */
export function following<Data extends Answers>(asker: SceneNode | undefined, question: () => Data | void): Data | undefined {
  const panel = asker && panelOf(asker);
  const now = (): Data | undefined => (panel?.closed ? undefined : question()) || undefined;
  const data = now();
  return data && { ...data, now };
}

/** Milliseconds after which a question that waits for another one tries again. */
const NEXT_TRY = 200;
/** The subjects of messages that are asked about, or wait for that. */
const inTurn = singlePerLogin(() => new Set<string>());

/** For what a message asks: it comes after a question that stands, and only once for each subject, which it follows by itself. */
export function askInTurn(subject: string, question: () => Question | void): void {
  const subjects = inTurn();
  if (subjects.has(subject)) return;
  subjects.add(subject);
  const forget = (): void => void subjects.delete(subject);
  const wait = (): void => void Clock.ins().after(NEXT_TRY, ask);
  const ask = forThisLogin(() => {
    if (box()) return wait();
    const data = following(undefined, () => dataOf(question));
    if (!data) return forget();
    open(data);
    const opened = box();
    if (opened) opened.onClose(forget);
    else wait(); // between two scenes
  });
  ask();
}
