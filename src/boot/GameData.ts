import type { Messages } from '../ids/messages';
import type { ListedRole } from './login/logic/roleList';
import type { ServerRecord } from './login/logic/servers';
import type { ServerGroup } from './login/logic/services';

/** The record that both modules share; its users add their fields. */
export class GameData {
  latest_server_data: ServerRecord | null = null;
  server_list_data: ServerRecord[] | null = null;
  server_grp_data: ServerGroup[] | null = null;
  gamerolelist_data: ListedRole[] | null = null;
  /** Device second at which the role list was fetched. */
  gamerolelist_time = 0;
  /** The talismans in the bag, while a role is in the world. */
  fuzhouBag: Messages['ItemRecord'][] | null = null;
  player: { roleId: number | string } | null = null;
}
