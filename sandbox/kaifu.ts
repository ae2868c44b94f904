import type { Player } from './server/Player';

export const entered = (player: Player): void => player.push('KaifuTimeNty', { openServerDays: 1 });
