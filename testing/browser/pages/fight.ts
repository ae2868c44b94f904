/** A fight as it looks after a while: `?at=2500`, in ms from its beginning; `&skill=1002` for all of the role's attacks, `&foes=6` with `&hp=400` each, `&speed=2`. */
import { BattlePlayer } from '../../../src/battle/BattlePlayer';
import type { BattleRecorder_Result } from '../../../src/battle/battleRecord';
import { BattleSimulator } from '../../../src/battle/sim/BattleSimulator';
import type { SimActorData } from '../../../src/battle/sim/SimActorData';
import { SimKind } from '../../../src/battle/unitKinds';
import { BattleDlgUI } from '../../../src/battle/stage/BattleDlgUI';
import { BattleLayer } from '../../../src/battle/stage/BattleLayer';
import { BaseParam } from '../../../src/boot/BaseParam';
import { LocalMsgDispatcher } from '../../../src/boot/LocalMsgDispatcher';
import { SN } from '../../../src/boot/SN';
import { LocalMsg_Battle_Start } from '../../../src/ids/localMessages';
import { Clock } from '../../../src/platform/Clock';
import { outside } from '../../../src/platform/outside';
import { Stage } from '../../../src/platform/Stage';
import { Image } from '../../../src/platform/ui/Image';
import { withProps } from '../../../src/platform/withProps';
import { seeded } from './seeded';
import { startPage } from './startPage';

const query = new URLSearchParams(location.search);
const number = (name: string, none: number): number => Number(query.get(name) ?? none);

function unit(id: number, type: SimKind, protoId: number, position: number, more: Partial<SimActorData> = {}): SimActorData {
  // Ids above 10 are the foes: they get group 2 and take their hp from the query, while the own
  // units keep 3000. Speed falls with the position, from 9 at position 1 to 7 at position 3.
  // `more` is spread last below, so a `skill_list` in it replaces the empty one.
  const base_val_data = { hp: id > 10 ? number('hp', 3000) : 3000, atk: 500, hit: 3000, crit: 3000, speed: 10 - position };
  return { id, type, group: id > 10 ? 2 : 1, position, protoId, name: '', base_val_data, skill_list: [], ...more };
}
function simulate(): BattleRecorder_Result {
  const skill_list = [{ skill_id: number('skill', 1001), skill_lv: 1 }];
  const own = [
    unit(1, SimKind.Player, number('role', 1), 1, { name: '云中君', skill_list, skin_data: JSON.parse(query.get('skins') ?? '{}') }),
    unit(2, SimKind.Pet, 1, 2, { name: '灵狐' }),
    unit(3, SimKind.Partner, 1, 3, { name: '素心' }),
  ];
  // Ids start at 11, which is what makes `unit` treat them as foes. The four kinds repeat, so a
  // fifth foe is a 201 again.
  const foes = Array.from({ length: number('foes', 4) }, (_, i) => unit(11 + i, SimKind.Monster, [201, 101, 102, 103][i % 4]!, i + 1));
  // The whole fight is worked out here in one go; what is seen later is this record being played.
  return BattleSimulator.ins().simulateBattle(number('fight', 2), 1, own, foes);
}

const screen = await startPage();
// Has to be in place before the message is sent below, or the record would reach nobody.
LocalMsgDispatcher.ins().addMsgListener(LocalMsg_Battle_Start, (record) => BattlePlayer.ins().enterBattle(record));
// Replaced before `simulate` is called, so that what draws from it there already gets the seeded
// numbers.
outside.random = seeded(number('seed', 7));
BaseParam.ENTER_MAIN_SCENE = true;
BattlePlayer.BATTLE_SPEED = number('speed', 1);
Stage.ins().addChild(withProps(new Image(), { source: 'resource/map/1/2X2.jpg', width: innerWidth, height: innerHeight }));
const stage = Stage.ins().addChild(new BattleLayer());
const speech = Stage.ins().addChild(new BattleDlgUI(stage));
SN.DLM(LocalMsg_Battle_Start, simulate());

/** Nothing moves on while pictures load. */
async function letLoad(ms: number): Promise<void> {
  // `ms` is real time here: 800 makes 40 waits of 20 ms, with the clock stepped by 0 in each.
  for (let i = 0; i < ms; i += 20) {
    await new Promise((done) => setTimeout(done, 20));
    Clock.ins().step(0);
    screen.render();
  }
}
await letLoad(800);
// One step is 20 ms for the clock and 0.02 s for the three updates, and these have to stay equal.
// The default of 2500 makes 125 steps.
for (let left = number('at', 2500); left > 0; left -= 20) {
  Clock.ins().step(20);
  stage.update(0.02);
  speech.update(0.02);
  BattlePlayer.ins().update(0.02);
  // True once in ten steps: from 2500 it is first met at 2400, then at 2200. Pictures that the
  // fight has asked for meanwhile get time to arrive, without the fight moving on.
  if (left % 200 < 20) await letLoad(60);
}
await letLoad(200);
document.title = 'ready';
