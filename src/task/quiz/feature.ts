/*
 * Lists what the quiz adds to the game: panels by their ids, a cell class, a message handler, the
 * progress for a shop and an activity to enter. Progress and openness are functions, so
 * AnswerTestMgr is asked when the value is needed and not while this module loads.
 */
import type { Feature } from '../../app/Feature';
import { openPanel } from '../../common/openPanel';
import { Activity_PlayAnswerTest } from '../../ids/activities';
import { Panel_AnswerTest, Panel_AnswerTestRankUI, Panel_AnswerTestRewardUI } from '../../ids/panels';
import { Shop_Quiz } from '../../ids/shops';
import { AnswerTestMgr } from './AnswerTestMgr';
import { AnswerTestMsgHdlr } from './AnswerTestMsgHdlr';
import { AnswerTestRankUI } from './AnswerTestRankUI';
import { AnswerTestRewardUI } from './AnswerTestRewardUI';
import { AnswerCell, AnswerTestUI } from './AnswerTestUI';

export const quiz = {
  panels: {
    [Panel_AnswerTest]: AnswerTestUI,
    [Panel_AnswerTestRankUI]: AnswerTestRankUI,
    [Panel_AnswerTestRewardUI]: AnswerTestRewardUI,
  },
  cells: { AnswerCell },
  handlers: [AnswerTestMsgHdlr],
  shops: { [Shop_Quiz]: { progress: () => AnswerTestMgr.ins().getAnswerCount() } },
  playActivities: { [Activity_PlayAnswerTest]: { isOpen: () => AnswerTestMgr.ins().getIsOpen(), enter: () => openPanel(Panel_AnswerTest) } },
} satisfies Feature;
