/** What travels with a local message, by its id; one that is not listed takes anything. */
export interface LocalPayloads {
  /** LocalMsg_OpenScreenUI: the panel's id */
  3: number;
  /** LocalMsg_OpenFullScreenUI */
  5: number;
  /** LocalMsg_DotTypesChanged, ascending */
  8: { dot_types: readonly number[] };
  /** LocalMsg_SKINSUIT_Skip */
  98: { tabType: number; skinId: number; auxType: number };
  /** LocalMsg_QUICKUSE_OPEN: something that the player may want to use at once */
  123: { itemId: number; firstType: number };
}
export type Payload<Id> = Id extends keyof LocalPayloads ? LocalPayloads[Id] : any;
export type PayloadArgs<Id> = Id extends keyof LocalPayloads ? [data: LocalPayloads[Id]] : [data?: any];
