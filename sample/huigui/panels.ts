/*
 * Opens the panel of the returned player on a server sixty days old, with five activities running
 * and a message for each of the first four. Some gifts are taken and others not, so both states
 * can be seen.
 */
import type { Sample } from '../../testing/samples';
import { NetTimer } from '../../src/app/NetTimer';
import * as Act from '../../src/ids/activities';
import { Panel_HuiguiActivityUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function playReturned(): void {
  playRole();
  server.push('KaifuTimeNty', { openServerDays: 60 });
  runActivities(
    Act.Activity_HuiguiTotalLogin,
    Act.Activity_HuiguiFestivalRecharge,
    Act.Activity_HuiguiInvestment,
    Act.Activity_HuiguiNationalDouble,
    Act.Activity_HuiguiBuffActivity_10004,
  );
  server.push('HuiguiTotalLoginNty', { gifts: [1], loginDays: 2 });
  server.push('GenerateTotalRechargeNty', { actId: Act.Activity_HuiguiFestivalRecharge, rmb: 68, gifts: [1] });
  server.push('HuiguiInvestmentNty', { gifts: [], buyTime: NetTimer.ins().getServerTime() });
  // The list gives tasks 1, 2 and 3 the counts 1, 5 and 2, since ck is the place in the list plus
  // one.
  server.push('HuiguiKuanghuanNty', { taskDict: [1, 5, 2].map((cv, i) => ({ ck: i + 1, cv })), taskGifts: [1], scoreGifts: [1], score: 120 });
}
export const samples: Record<number, Sample> = { [Panel_HuiguiActivityUI]: { prepare: playReturned } };
