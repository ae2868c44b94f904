/*
 * Open data for the reconnect dialog and two description panels. The dialog's own toConfirmData
 * builds its data, while the descriptions are only named by key.
 */
import { ReconnectDialog } from '../../src/boot/ui/ReconnectDialog';
import { Panel_ReconnectUI, Panel_SysDescScrollerUI, Panel_SysDescUI } from '../../src/ids/panels';
import type { Sample } from '../samples';

export const samples: Record<number, Sample> = {
  [Panel_ReconnectUI]: { data: ReconnectDialog.toConfirmData('与服务器的连接<font color="#ffd86b">已断开</font>') },
  [Panel_SysDescUI]: { data: { key: 'guildwar_desc' } },
  [Panel_SysDescScrollerUI]: { data: { key: 'xingtu_baozang_desc' } },
};
