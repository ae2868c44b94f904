/*
 * Lights the worship badge of the ranking until the player has worshipped, and lists it as the
 * window's single row.
 */
import { dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_RankWorship } from '../../ids/dotEvents';
import { RankMgr } from '../../social/rank/RankMgr';

export const Dot_rankUI_worshipBtn = rule(() => ({ events: [DotEvent_RankWorship], test: () => !RankMgr.ins().getIsWorship() }));
export const reg_rankUI = [dot('Dot_rankUI_worshipBtn', Badge.RankWorship)];
