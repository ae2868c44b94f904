import type * as Local from '../ids/localMessages';
import type { Erased } from '../platform/untyped';

/** What travels with a local message, by its id; one that is not listed takes anything. A feature adds its own in its `feature.ts`. */
export interface LocalPayloads {
  /** The panel's id. */
  [Local.LocalMsg_OpenScreenUI]: number;
  [Local.LocalMsg_OpenFullScreenUI]: number;
  /** Ascending. */
  [Local.LocalMsg_DotTypesChanged]: { dot_types: readonly number[] };
  /** Seconds until the revival. */
  [Local.LocalMsg_PlayerDie]: { revive_tick: number };
  /** `Main_Field` or `Main_Town`. */
  [Local.LocalMsg_MainUI_Switch]: { id: number };
  /** One of the `SubLayer_...` of the HUD. */
  [Local.LocalMsg_MainTopUI_OpenSubUILayer]: { id: number };
  [Local.LocalMsg_MainTopUI_CloseSubUILayer]: { id: number };
  [Local.LocalMsg_MainTopUI_BlackBgFadeIn]: { timeInMS?: number } | void;
  [Local.LocalMsg_MainTopUI_BlackBgFadeOut]: { timeInMS?: number } | void;
  /** 0 is good, 2: the player has changed his mind. */
  [Local.LocalMsg_SDKLoginResult]: { code: number };
}

export type Payload<Id> = Id extends keyof LocalPayloads ? LocalPayloads[Id] : Erased;
export type PayloadArgs<Id> = Id extends keyof LocalPayloads ? [data: LocalPayloads[Id]] : [data?: Erased];
