/*
 * Gives the shell's panels sample data to open with, by panel id. The forenotice panel also needs
 * a role of a certain level, so its preparation pushes role information from the test server
 * first.
 */
import { ReconnectDialog } from '../../src/boot/ui/ReconnectDialog';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

const levelUp = (): void => server.push('RoleInfoNty', { lv: 31, career: 1 });

export const samples: Record<number, Sample> = {
  [Panel.Panel_ReconnectUI]: { data: ReconnectDialog.toConfirmData('与服务器的连接<font color="#ffd86b">已断开</font>') },
  [Panel.Panel_SysDescUI]: { data: { key: 'guildwar_desc' } },
  [Panel.Panel_SysDescScrollerUI]: { data: { key: 'xingtu_baozang_desc' } },
  [Panel.Panel_SysForenoticeUI]: { data: { sysforenotice_id: 413 }, prepare: levelUp },
  [Panel.Panel_SysForenoticeTipUI]: { data: { sysForenoticeId: 429 } },
};
