import { ReconnectDialog } from '../../src/boot/ui/ReconnectDialog';
import { Panel_ReconnectUI } from '../../src/ids/panels';
import type { Sample } from '../samples';

export const samples: Record<number, Sample> = {
  [Panel_ReconnectUI]: { data: ReconnectDialog.toConfirmData('与服务器的连接<font color="#ffd86b">已断开</font>') },
};
