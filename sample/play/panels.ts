/*
 * Gives the notice panel one activity id to open with; no preparation is needed.
 */
import { Activity_KuafuBoss } from '../../src/ids/activities';
import { Panel_PlayActivityOpenNoticeUI } from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';

export const samples: Record<number, Sample> = { [Panel_PlayActivityOpenNoticeUI]: { data: { activity_id: Activity_KuafuBoss } } };
