import { ConfirmUI } from '../../src/common/tip/ConfirmUI';
import { Panel_BuffTipUI, Panel_ConfirmUI } from '../../src/ids/panels';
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
};
