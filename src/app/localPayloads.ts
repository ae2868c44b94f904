import type { BattleRecorder_Result } from '../battle/battleRecord';
import type { Erased } from '../platform/untyped';
import type { EntityRef } from '../world/actor/records';

/** What travels with a local message, by its id; one that is not listed takes anything. */
export interface LocalPayloads {
  /** LocalMsg_OpenScreenUI: the panel's id */
  3: number;
  /** LocalMsg_OpenFullScreenUI */
  5: number;
  /** LocalMsg_DotTypesChanged, ascending */
  8: { dot_types: readonly number[] };
  /** LocalMsg_SDKLoginResult: 0 good, 2 the player changed his mind */
  10001: { code: number };
  /** LocalMsg_PlayerDie: seconds until the revival */
  10: { revive_tick: number };
  /** LocalMsg_MainUI_Switch: `Main_Field` or `Main_Town` */
  22: { id: number };
  /** LocalMsg_MainTopUI_OpenSubUILayer and LocalMsg_MainTopUI_CloseSubUILayer */
  27: { id: number };
  28: { id: number };
  /** LocalMsg_SelActor: who was tapped on the map */
  9: EntityRef;
  /** LocalMsg_CreateAoiPlayer: a role's id */
  16: number;
  /** LocalMsg_ActorTopInfoUI_Challenge_Confirm, LocalMsg_ActorTopInfoUI_Challenge_Cancel */
  33: EntityRef;
  34: EntityRef;
  /** LocalMsg_MainTopUI_BlackBgFadeIn and LocalMsg_MainTopUI_BlackBgFadeOut: milliseconds */
  29: { timeInMS?: number } | void;
  30: { timeInMS?: number } | void;
  /** LocalMsg_BEditor_SkillActChange: the motion to edit, -1 for none */
  35: { id: number };
  /** LocalMsg_BEditor_ShowGrid and LocalMsg_BEditor_ChangeMap */
  37: { visible: boolean };
  38: { map_id: number };
  /** LocalMsg_Battle_Start */
  39: BattleRecorder_Result;
  /** LocalMsg_Battle_End */
  40: { fight_type: number };
  /** LocalMsg_Battle_StartRound: the round from 1, its limit (0 for none), the wave */
  41: { curRound: number; maxRound: number; curWave: number };
  /** LocalMsg_Battle_ShowDlg: a line of dialogue over a fighter, and how far above its feet */
  44: { id: number; dialog_id: number; offset_y: number };
  /** LocalMsg_Battle_HideDlg */
  45: { id: number };
  /** LocalMsg_FUYIN_MoveUpSkill */
  51: { skillId: number };
  /** LocalMsg_GUAJI_refreshGuajiCnt: waves fought, and needed before the stage fight */
  54: { guaji_cnt: number; max_guaji_cnt: number };
  /** LocalMsg_CHAT_selFace: a face for the input that asked for it, 1 being the HUD's */
  58: { key: string | number; attach_type: number };
  /** LocalMsg_CHAT_selBriefMsg and LocalMsg_CHAT_autoEditChat: a line for the HUD's input */
  59: { msg: string };
  61: { msg: string };
  /** LocalMsg_CHAT_refreshPrivateChatState: 0 hides the button, 1 shows it, 2 lets it beat */
  64: { state: number };
  /** LocalMsg_COLLECT_Start (the time in seconds) and LocalMsg_COLLECT_Complete */
  82: { entity_id: number; collect_time: number };
  83: { entity_id: number };
  /** LocalMsg_PLAYACTIVITY_Open */
  87: { activity_id: number };
  /** LocalMsg_MainBattleUI_CloseFiveTimesRchgTips and LocalMsg_MainBattleUI_CloseRankTopThree */
  91: { id: number };
  150: { id: number };
  /** LocalMsg_EQUIP_RonglianSelConfirm: what goes into the furnace */
  80: { ids: readonly number[] };
  /** LocalMsg_SKINSUIT_Skip */
  98: { tabType: number; skinId: number; auxType: number };
  /** LocalMsg_ALTERNATIVEGIFT_SelItem: one of a gift's contents was ticked */
  99: { itemId: number };
  /** Overlays of special maps send the role to something: LocalMsg_GUILDWAR_GotoMonster, LocalMsg_KUAFUFIGHT_OccupyTown, LocalMsg_JINDIBOSS_ChallengeOwner, LocalMsg_BLCX_GotoTown */
  100: { entity_id: number };
  109: { entity_id: number };
  138: { entity_id: number };
  191: { entity_id: number };
  /** LocalMsg_QUICKUSE_OPEN: something that the player may want to use at once */
  123: { itemId: number; firstType: number };
}
export type Payload<Id> = Id extends keyof LocalPayloads ? LocalPayloads[Id] : Erased;
export type PayloadArgs<Id> = Id extends keyof LocalPayloads ? [data: LocalPayloads[Id]] : [data?: Erased];
