import { NetTimer } from '../src/app/NetTimer';
import { Scene_KuafuBoss } from '../src/ids/scenes';
import { server } from './server';

const now = (): number => NetTimer.ins().getServerTime();

/** What the server has told about the event of a special map. */
const events: Readonly<Record<number, () => void>> = {
  [Scene_KuafuBoss]: () => {
    server.push('KFBossInfoNty', { isOpen: true, bossLv: 3, bossAppearTime: now() - 1, closeTime: now() + 900 });
    server.push('KFBossHpNty', { hp: 372_500, maxHp: 1_000_000, shieldHp: 64_000, maxShieldHp: 200_000 });
  },
};
export function tellEvent(scene: number): void {
  events[scene]?.();
}
