import { SN } from '../../boot/SN';

/** A fight of which both sides keep a record. */
interface Fight {
  /** 1: the player attacked, 2: another one did. */
  logType: number;
  status: number;
}
export const Kind_Attacked = 2;
/** How the fight ended for the attacker. */
const Status_Success = 1;
const Status_Failure = 2;
const STATUS_COLOR = { plundered: 0xe26c03, failed: 0xe20505, canRevenge: 0x00a708, revenged: 0x4f4d4d };
/** By kind and status. */
const words: Readonly<Record<string, string | undefined>> = { '1_1': 'success', '2_1': 'revenge', '2_3': 'had_revenge' };

export const canRevenge = ({ logType, status }: Fight): boolean => logType === Kind_Attacked && status === Status_Success;
export function statusColor({ logType, status }: Fight): number {
  if (status === Status_Success) return logType === Kind_Attacked ? STATUS_COLOR.canRevenge : STATUS_COLOR.plundered;
  return logType === Kind_Attacked && status !== Status_Failure ? STATUS_COLOR.revenged : STATUS_COLOR.failed;
}
export function statusWord({ logType, status }: Fight): string {
  const key = status === Status_Failure ? 'fail' : words[`${logType}_${status}`];
  return key ? SN.GS(key) : '';
}
