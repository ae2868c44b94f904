import type { Feature } from '../app/Feature';
import * as Panel from '../ids/panels';
import { ActivityPskillCfg } from './ActivityPskillCfg';
import { BattleMsgHdlr } from './BattleMsgHdlr';
import { BattleTestCfg } from './BattleTestCfg';
import { BattlePosUI } from './editor/BattlePosUI';
import { BEditorScene } from './editor/BEditorScene';
import { BEEffectUI } from './editor/BEEffectUI';
import { BESettingUI } from './editor/BESettingUI';
import { BESkillUI } from './editor/BESkillUI';
import { GuajiTrigger } from './GuajiTrigger';
import { MonsterSkillCfg } from './MonsterSkillCfg';
import type { PSkillTableCfg } from './PSkillTableCfg';
import * as Owner from './skillOwners';
import type { SkillSource } from './skillSources';
import { BattleFailUI, BattleWinCQZDUI } from './ui/BattleFailUI';
import { CaptureFailUI } from './ui/CaptureFailUI';
import { GuanqiaHelpUI } from './ui/GuanqiaHelpUI';
import { GuanqiaRewardUI } from './ui/GuanqiaRewardUI';
import { GuanqiaUI } from './ui/GuanqiaUI';
import { BattleFailRewardUI, BattleWinUI } from './ui/RewardResultUI';

const passiveOf = (cfg: () => PSkillTableCfg): SkillSource => ({
  passiveType: (id) => cfg().getPSkillPassiveType(id),
  passiveNameUrl: (id) => cfg().getPSkillBattleNameUrl(id),
});

/** The fight type of the editor's previews, whose end says nothing. */
const PREVIEW = 0;

export const battle = {
  panels: {
    [Panel.Panel_BEEffectUI]: BEEffectUI,
    [Panel.Panel_BESettingUI]: BESettingUI,
    [Panel.Panel_BESkillUI]: BESkillUI,
    [Panel.Panel_BattlePosUI]: BattlePosUI,
    [Panel.Panel_GuanqiaGo]: GuanqiaUI,
    [Panel.Panel_GuanqiaRewardUI]: GuanqiaRewardUI,
    [Panel.Panel_GuanqiaHelpUI]: GuanqiaHelpUI,
    [Panel.Panel_BattleFailUI]: BattleFailUI,
    [Panel.Panel_BattleFailRewardUI]: BattleFailRewardUI,
    [Panel.Panel_BattleWinCQZDUI]: BattleWinCQZDUI,
    [Panel.Panel_CaptureFailUI]: CaptureFailUI,
    [Panel.Panel_BattleWinUI]: BattleWinUI,
  },
  scenes: [BEditorScene],
  handlers: [BattleMsgHdlr],
  fights: { [PREVIEW]: { showResult: () => true } },
  skills: {
    [Owner.SkillOwner_Test]: { activeRow: (id) => BattleTestCfg.ins().getActSkillCnf(id) },
    [Owner.SkillOwner_Monster]: { activeRow: (id) => MonsterSkillCfg.ins().getActSkillCnf(id) },
    [Owner.PSkillOwner_Test]: passiveOf(BattleTestCfg.ins),
    [Owner.PSkillOwner_Activity]: passiveOf(ActivityPskillCfg.ins),
    [Owner.PSkillOwner_Monster]: passiveOf(MonsterSkillCfg.ins),
  },
  start: () => GuajiTrigger.ins().init(),
} satisfies Feature;
