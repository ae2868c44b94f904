/*
 * Drives the guild skill pages by taps and clock steps and compares labels, tips and sent
 * requests. Each test opens a page through open before it changes the contribution, and an upgrade
 * request stays unanswered until the test calls reply or refuse. Ordinary skills are bought by
 * count after a timed walk, advanced ones with a oneKey flag.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { playGuild } from '../../../sample/guild/panels';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { DotMgr } from '../../app/dot/DotMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import { AttrType_GuildContribute } from '../../ids/attrTypes';
import { Badge } from '../../ids/badges';
import { Panel_GuildUI, Panel_ItemSource } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import type { GuildUI } from '../GuildUI';
import { Tab_GuildAdvanceSkill, Tab_GuildSkill } from '../guildTabs';
import type { SubGuildAdvanceSkillUI } from './SubGuildAdvanceSkillUI';
import type { SubGuildSkillUI } from './SubGuildSkillUI';

/**
 * Sets the contribution to cv instead of adding to it: from the 280 at the start, earn(179) leaves
 * 179.
 */
const earn = (cv: number): void => server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_GuildContribute, cv }] });
/** A guild of level 2 allows skills of level 10 and advanced ones of level 4. */
function open<Page>(tabType: number, type = 3, lv = 5): Page {
  // The turn is pushed before the panel opens, so the page is first drawn with it. The cast to
  // Page is unchecked and must fit tabType.
  wearSampleSkins();
  enterTestScene();
  playGuild();
  server.push('GuildSkillNty', { type, lv });
  return openPanel<GuildUI>(Panel_GuildUI, { tabType })._subLayers.get(tabType) as Page;
}
const levels = (page: SubGuildSkillUI): string => {
  return page.skillCompList.map(({ lvLabel, selImg }) => lvLabel.text + (selImg.visible ? '!' : '')).join(' ');
};
/**
 * One entry for each request in sending order: [3, 2] means two requests for five levels.
 */
const upgrades = (): unknown[] => server.sent.filter(({ name }) => name === 'GuildSkillUpgradeReq').map(({ message }) => message.count);

// In round 5 skill 3 still has level 4 on its turn, hence 速度 20 at 5 a level. On the turn of skill
// 1 all have level 5, so 生命 is 5 × 60 = 300.
test.each([
  [1, 0, '+0! +0 +0 +0 +0 +0 +0 +0', '生命 0', '生命 60'],
  [3, 5, '+5 +5 +4! +4 +4 +4 +4 +4', '速度 20', '速度 25'],
  [1, 5, '+5! +5 +5 +5 +5 +5 +5 +5', '生命 300', '生命 360'],
])('the turn of skill %i in round %i', (type, lv, shown, now, next) => {
  const page = open<SubGuildSkillUI>(Tab_GuildSkill, type, lv);
  expect([levels(page), page.attrLabelList[0].text, page.nextAttrLabelList[0].text]).toEqual([shown, now, next]);
});

// Skills 6, 7 and 8 remain, for 150 of the 280. At 130 two steps are shown and nothing is sent; at
// 190 one request with count 3 is out, and the second tap has added none. With 100 only two steps
// are paid, so the walk stops at skill 8.
test('one tap walks to the end of the round and buys it at once; a refusal shows the true levels again', () => {
  const page = open<SubGuildSkillUI>(Tab_GuildSkill, 6, 5);
  tap(page.oneUpgradeBtn);
  tap(page.oneUpgradeBtn);
  Clock.ins().advance(130);
  expect([levels(page), upgrades()]).toEqual(['+5 +5 +5 +5 +5 +5 +5 +4!', []]);
  Clock.ins().advance(60);
  expect([levels(page), upgrades()]).toEqual(['+5! +5 +5 +5 +5 +5 +5 +5', [3]]);
  server.last('GuildSkillUpgradeReq').refuse();
  expect(levels(page)).toBe('+5 +5 +5 +5 +5 +4! +4 +4');
  earn(100); // of the 50 that each costs
  tap(page.oneUpgradeBtn);
  Clock.ins().advance(200);
  server.last('GuildSkillUpgradeReq').reply({ type: 8, lv: 5 });
  expect([levels(page), upgrades()]).toEqual(['+5 +5 +5 +5 +5 +5 +5 +4!', [3, 2]]);
});

// While the single step is unanswered, the tap for the round must not send anything. The refusal
// frees the button again.
test('a round waits for the answer to a single step', () => {
  const page = open<SubGuildSkillUI>(Tab_GuildSkill, 6, 5);
  for (const button of [page.upgradeBtn, page.oneUpgradeBtn]) tap(button);
  Clock.ins().advance(200);
  expect(upgrades()).toEqual([1]);
  server.last('GuildSkillUpgradeReq').refuse();
  tap(page.oneUpgradeBtn);
  Clock.ins().advance(200);
  expect(upgrades()).toEqual([1, 3]);
});

// Skill 1 begins the next round, so each step costs the 60 of level 6: 179 - 60 - 60 leaves 59,
// one short of a third.
test('at the first skill the whole round is paid at its new level', () => {
  const page = open<SubGuildSkillUI>(Tab_GuildSkill, 1, 5);
  earn(179); // three times 60 would be 180
  tap(page.oneUpgradeBtn);
  Clock.ins().advance(500);
  expect(upgrades()).toEqual([2]);
});

// Leaving at 70 interrupts the walk, yet the full count of 3 must go out. The further 600 would
// expose a timer that sends it again.
test.each([
  ['another tab is chosen', (hub: GuildUI) => hub.selTab(Tab_GuildAdvanceSkill)],
  ['the guild closes', (hub: GuildUI) => hub.close()],
])('skills that rise while %s are bought once', (_when, leave) => {
  const page = open<SubGuildSkillUI>(Tab_GuildSkill, 6, 5);
  tap(page.oneUpgradeBtn);
  Clock.ins().advance(70);
  leave(UILayerMgr.ins().getUILayer(Panel_GuildUI) as GuildUI);
  Clock.ins().advance(600);
  expect(upgrades()).toEqual([3]);
});

// With 280 the limit gives the tip; with 20 the source panel opens and no tip is added, so the
// contribution is checked before the limit.
test('who lacks contribution is led to where it comes from, also at the limit of the guild', () => {
  const page = open<SubGuildSkillUI>(Tab_GuildSkill, 1, 10);
  tap(page.upgradeBtn);
  expect([tips, DotMgr.ins().isDotActive(Badge.GuildSkillUpgrade)]).toEqual([['已达仙盟等级允许的上限'], false]);
  earn(20);
  tap(page.upgradeBtn);
  expect([tips.length, UILayerMgr.ins().hasUILayer(Panel_ItemSource), upgrades()]).toEqual([1, true, []]);
});

test('an advanced skill that the contribution does not cover is not asked for', () => {
  const page = open<SubGuildAdvanceSkillUI>(Tab_GuildAdvanceSkill);
  page.selectTab(1);
  earn(99); // of 100
  tap(page.upgradeBtn);
  expect([UILayerMgr.ins().hasUILayer(Panel_ItemSource), server.sent.some(({ name }) => name === 'GuildAdvanceSkillUpgradeReq')]).toEqual([
    true,
    false,
  ]);
});

// selectTab counts from 0 and the messages from 1, so tab 1 is type 2. At 4/4 the value of the
// next level is still shown.
test('an advanced skill is raised from its day on, as far as the guild allows', () => {
  const page = open<SubGuildAdvanceSkillUI>(Tab_GuildAdvanceSkill);
  for (const at of [8, 4]) {
    page.selectTab(at); // the first opens on day 7, the second has level 5
    tap(page.upgradeBtn);
  }
  expect(tips).toEqual(['此技能尚未开放', '已达仙盟等级允许的上限']);
  page.selectTab(1);
  expect([page.lvLabel.text, page.costLabel.text, page.attrLabel.text, page.nextAttrLabel.text]).toEqual(['2/4', '280/100', '攻击+60', '攻击+90']);
  tap(page.oneUpgradeBtn);
  expect(server.last('GuildAdvanceSkillUpgradeReq').message).toMatchObject({ type: 2, oneKey: 1 });
  server.last('GuildAdvanceSkillUpgradeReq').reply({ type: 2, lv: 4 });
  expect([page.lvLabel.text, page.skillCompList[0].lvLabel.text, page.nextAttrLabel.text]).toEqual(['4/4', '+1', '攻击+150']);
});
