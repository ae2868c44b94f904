/*
 * Fills the client with canned server notices so that the artifact panels have something to show.
 * Artifact 1 gets a value in each notice about artifacts, which is why the samples open their
 * panels on it. Panels that also draw on other features run the fixtures of those features in the
 * same prepare step.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playLines } from '../aux1/panels';
import { fillBag } from '../common/panels';
import { playElements } from '../fiveElements/panels';
import { playBooks } from '../fiveLineBook/panels';
import { playKun } from '../kun/panels';

/**
 * Object.entries hands the keys over as strings, hence the Number; whole-number keys come out
 * ascending, so { 3: 0, 1: 3 } also starts with ck 1.
 */
const pairs = (values: Record<number, number>): { ck: number; cv: number }[] => Object.entries(values).map(([ck, cv]) => ({ ck: Number(ck), cv }));

/** Two of four artifacts are active, one of them far on; a few pills have been eaten. */
export function playArtifacts(): void {
  fillBag();
  // Being listed is what makes an artifact active: artifact 3 counts although its stage is 0.
  server.push('ShenQiInfoNty', { infos: pairs({ 1: 3, 3: 0 }) });
  server.push('ShenQiYuanHunInfoNty', { infos: [{ shenQiId: 1, overlay: 2, lv: 4, skills: pairs({ 1: 3, 2: 5 }) }] });
  server.push('ShenQiShenYuanInfoNty', { infos: [{ shenQiId: 1, stage: 1, lv: 4, lianshen: pairs({ 1: 700, 2: 160, 3: 35 }) }] });
  server.push('ShenQiAwakeInfoNty', { infos: [{ shenQiId: 1, overlay: 1, lv: 6 }] });
  server.push('ShenQiJiLingInfoNty', { infos: pairs({ 1: 2 }) });
  server.push('GodInfoNty', { medicineRecords: pairs({ 12831: 12, 12832: 5, 12837: 3 }), stage: 2, lv: 5 });
}
const one = { data: { shenqiId: 1 }, prepare: playArtifacts };

export const samples: Record<number, Sample> = {
  [Panel.Panel_GodUI]: {
    prepare: () => {
      playArtifacts();
      playLines();
    },
  },
  [Panel.Panel_ShenqiAddUI]: one,
  [Panel.Panel_ShenqiAwakeUI]: one,
  [Panel.Panel_ShenqiDetailUI]: one,
  [Panel.Panel_ShenqiJilingUI]: one,
  [Panel.Panel_ShenqiQilingTipUI]: one,
  [Panel.Panel_ShenqiShenyuanUI]: one,
  [Panel.Panel_ShenqiUI]: {
    prepare: () => {
      playElements();
      playArtifacts();
      playBooks();
      playKun();
    },
  },
  [Panel.Panel_ShenqiYuanhunSkillUI]: { data: { shenqiId: 1, skillId: 1 }, prepare: playArtifacts },
  [Panel.Panel_ShenqiYuanhunUI]: one,
};
