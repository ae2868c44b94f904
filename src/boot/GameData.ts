/** The record that both modules share; its users add their fields. */
export class GameData {
  latest_server_data: any = null;
  server_list_data: any = null;
  server_grp_data: any = null;
  gamerolelist_data: any = null;
  /** Device second at which the role list was fetched. */
  gamerolelist_time = 0;
  player: { roleId: number | string } | null = null;
}
