/*
 * Open data for three shared panels, none of which needs prepared state. The confirm and unlock
 * panels get theirs from static helpers of their own classes.
 */
import { ConfirmUI } from '../../src/common/tip/ConfirmUI';
import { UnlockNewFormUI } from '../../src/common/UnlockNewFormUI';
import { Panel_BuffTipUI, Panel_ConfirmUI, Panel_UnlockNewFormUI } from '../../src/ids/panels';
import type { Sample } from '../samples';

export const samples: Record<number, Sample> = {
  [Panel_ConfirmUI]: {
    data: ConfirmUI.toConfirmData(
      '是否花费<font color="#ffd83d">100元宝</font>重置今日的挑战次数？',
      null,
      null,
      null,
      () => {},
      '',
      false,
      null,
      0,
      30,
    ),
  },
  [Panel_BuffTipUI]: { data: { buffId: 1 } },
  [Panel_UnlockNewFormUI]: {
    data: UnlockNewFormUI.genData(
      UnlockNewFormUI.COMMON,
      '坐骑<font color="#ffd83d">踏云兽</font>已激活，气血、攻击与防御得到提升',
      1,
      { 1: 1, 2: 200002, 3: 200001, 15: 200001, 18: 1002 },
      0,
      1,
    ),
  },
};
