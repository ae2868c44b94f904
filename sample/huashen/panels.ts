/*
 * Shows the huashen panels over the state that playFly sets up, with two avatars raised on top of
 * it.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playFly } from '../fly/panels';

/** Two avatars are raised, the first wears some stars; the others wait. */
export function raiseHuashens(): void {
  // Here ck is the xianqi and cv its stars: the first has three, the second none yet.
  const xianqi = [
    { ck: 1, cv: 3 },
    { ck: 2, cv: 0 },
  ];
  // Type 3 is left out, so the active panel, opened with id 3, shows an avatar that is not raised.
  server.push('FlyHuashenInfoNty', {
    infos: [
      { type: 1, lv: 5, exp: 30, futi: true, xianqi },
      { type: 2, lv: 2, exp: 50, futi: true, xianqi: [] },
    ],
    dress: 2,
    pills: 3,
  });
}

function playHuashen(): void {
  playFly();
  raiseHuashens();
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_FlyFaqiUI]: { data: { id: 1 }, prepare: playHuashen },
  [Panel.Panel_FlyHuashenPillUI]: { prepare: playHuashen },
  [Panel.Panel_HuashenActiveUI]: { data: { id: 3 }, prepare: playHuashen },
  [Panel.Panel_HuashenComposeUI]: { prepare: playHuashen },
  [Panel.Panel_HuashenDetailUI]: { data: { id: 1 }, prepare: playHuashen },
  [Panel.Panel_HuashenSkillTipUI]: { data: { huashenId: 1 }, prepare: playHuashen },
};
