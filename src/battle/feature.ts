import type { Feature } from '../app/Feature';
import type {
  LocalMsg_BEditor_ChangeMap,
  LocalMsg_BEditor_ShowGrid,
  LocalMsg_BEditor_SkillActChange,
  LocalMsg_Battle_End,
  LocalMsg_Battle_HideDlg,
  LocalMsg_Battle_ShowDlg,
  LocalMsg_Battle_Start,
  LocalMsg_Battle_StartRound,
  LocalMsg_GUAJI_refreshGuajiCnt,
} from '../ids/localMessages';
import * as Panel from '../ids/panels';
import { ActivityPskillCfg } from './ActivityPskillCfg';
import { BattleMsgHdlr } from './BattleMsgHdlr';
import type { BattleRecorder_Result } from './battleRecord';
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

declare module '../app/localPayloads' {
  interface LocalPayloads {
    /** The motion to edit, -1 for none. */
    [LocalMsg_BEditor_SkillActChange]: { id: number };
    [LocalMsg_BEditor_ShowGrid]: { visible: boolean };
    [LocalMsg_BEditor_ChangeMap]: { map_id: number };
    [LocalMsg_Battle_Start]: BattleRecorder_Result;
    [LocalMsg_Battle_End]: { fight_type: number };
    /** The round from 1, its limit (0 for none), the wave. */
    [LocalMsg_Battle_StartRound]: { curRound: number; maxRound: number; curWave: number };
    /** A line of dialogue over a fighter, and how far above its feet. */
    [LocalMsg_Battle_ShowDlg]: { id: number; dialog_id: number; offset_y: number };
    [LocalMsg_Battle_HideDlg]: { id: number };
    /** Waves fought, and needed before the stage fight. */
    [LocalMsg_GUAJI_refreshGuajiCnt]: { guaji_cnt: number; max_guaji_cnt: number };
  }
}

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
