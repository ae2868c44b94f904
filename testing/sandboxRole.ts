import { Player } from '../sandbox/server/Player';
import type { Messages } from '../src/ids/messages';
import { server } from './server';

/** A role of the sandbox whose messages reach the test's client directly. It enters the world in these features. */
export function playInSandbox(features: readonly { entered(player: Player): void }[], lv = 30): Player {
  // no connection stands behind it, so it has neither state nor server, and of its role only what the features read
  const player = new Player(null!, null!, 'game');
  player.wire = { send: (name: keyof Messages, fields: object) => server.push(name, fields) } as unknown as Player['wire'];
  player.enterWorld({ roleId: 1, roleName: '云中君', career: 1, lv } as Player['role']);
  for (const { entered } of features) entered(player);
  return player;
}
