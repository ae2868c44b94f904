import { afterEach, expect, test } from 'vitest';
import { afterFight } from '../../sample/mapBoss/server/events';
import { FightType_GuildBoss } from '../../src/ids/fightTypes';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const BEGINNERS = 'kindGrp1';

const becomes = (part: string, text: string | RegExp, within?: string | number): Promise<void> =>
  expect.poll(async () => (await game.find(part, within)).text).toMatch(text);

test('a player founds a guild, admits an applicant, donates, draws the benefit, learns a skill, walks on the guild’s map and fights its boss', async () => {
  game = await Game.enterWorld();
  await game.tap('townBtn');
  await game.tap('guildBtn');
  await game.tap('confirmBtn');
  await becomes('nameLabel', '青云盟', 'guildListUISkin');
  await game.tap('createBtn', 'guildListUISkin');
  await game.tap('nameInput', 'guildCreateUISkin');
  await game.page.keyboard.type('听雪楼');
  await game.tap(BEGINNERS);
  await game.tap('createBtn', 'guildCreateUISkin');
  await becomes('nameLabel', '听雪楼', 'subGuildHallUISkin');
  await becomes('memberLabel', '1/20', 'subGuildHallUISkin');

  await game.tap('viewApplyBtn');
  await game.tap('agreeBtn');
  await game.tap('closeBtn', 'guildApplicantUISkin');
  await becomes('memberLabel', '2/20');

  await game.tap('donateBtn', 'subGuildHallUISkin');
  await game.tap('donateBtn', 'guildDonateUISkin');
  await game.tap('closeBtn', 'guildDonateUISkin');
  await becomes('fundLabel', '110/200');

  await game.tap('guildWarImg');
  await game.tap('drawBtn', 'guildBenefitUISkin');
  await becomes('logLabel', /兰若.*领取了今日仙盟福利/, 'guildBenefitUISkin');
  await game.tap('closeBtn', 'guildBenefitUISkin');

  await game.tap('skillBtn', 'guildUISkin');
  await becomes('totalLabel1', '+0');
  await game.tap('upgradeBtn', 'subGuildSkillUISkin');
  await becomes('totalLabel1', /^\+[1-9]/);
  await game.tap('hallBtn');

  await game.tap('guildSceneImg');
  await game.find('collectNameLabel');
  await game.tap('returnBtn');

  await game.tap('guildBossBtn');
  await becomes('bossHpLabel', '100.00%');
  const player = [...game.sandbox.state.players].find(({ line }) => line === 'game')!;
  const strike = (): void => afterFight(player, FightType_GuildBoss, true);
  strike();
  await becomes('bossHpLabel', '80.00%');
  for (let i = 0; i < 4; i++) strike();
  await game.tap('returnBtn', 'mainGuildBossUISkin');
  await becomes('guildLabel', '听雪楼', 'guildBossRewardUISkin');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
