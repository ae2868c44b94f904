import type { Erased } from '../platform/untyped';

/** What travels with a local message, by its id; one that is not listed takes anything. A feature adds its own in its `feature.ts`. */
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
  /** LocalMsg_MainTopUI_BlackBgFadeIn and LocalMsg_MainTopUI_BlackBgFadeOut: milliseconds */
  29: { timeInMS?: number } | void;
  30: { timeInMS?: number } | void;
}
export type Payload<Id> = Id extends keyof LocalPayloads ? LocalPayloads[Id] : Erased;
export type PayloadArgs<Id> = Id extends keyof LocalPayloads ? [data: LocalPayloads[Id]] : [data?: Erased];
