import { PbUtil, type SchemaFile } from '../boot/PbUtil';
import { Pd } from '../boot/Pd';
import type { Step } from '../boot/steps';
import { StrUtil } from '../boot/StrUtil';
import { IntfcProxy } from '../engine/IntfcProxy';
import { tableRows } from '../engine/tableRows';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import { MapTile } from '../world/map/MapTile';
import { DotMgr } from './dot/DotMgr';
import { features } from './features';
import { GameApp } from './GameApp';
import { MainGAProxy } from './MainGAProxy';
import { registerFeatures, startFeatures } from './startFeatures';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/** The main module is there: from now on it answers the login module, and drives the scenes. */
export function startMainMod(): void {
  outside.page.gaproxy = new MainGAProxy();
  const app = GameApp.ins();
  Clock.ins().onFrame((dt) => app.update(dt));
  tick(SECOND, (dt) => app.update_1s(dt));
  tick(MINUTE, (dt) => app.update_1min(dt));
}

/** What the world needs and the tables give, in small steps. They are done once, as far as may be while the player logs in. */
export function preparations(): Step[] {
  const schema = PbUtil.schema();
  return [
    ...tableRows<SchemaFile>(PbUtil.getProtoCfgs()).map(
      ({ file, text }) =>
        () =>
          schema.addFile(file, text),
    ),
    () => schema.resolve(),
    () => IntfcProxy.getCnfMgr().prepare('strcnf'),
    () => StrUtil.ins().init(),
    () => IntfcProxy.getCnfMgr().prepare('item'),
    () => MapTile.lazy_init(),
    () => Pd.addOpcodes(PbUtil.getProtoCfgs()),
    ...features.map((feature) => () => registerFeatures([feature])),
    ...features.map((feature) => () => startFeatures([feature])),
    () => DotMgr.ins().growDotTree(), // asks the managers what there is to have badges
  ];
}

/** With the seconds that have really passed: a page in the background sleeps. */
function tick(ms: number, run: (dt: number) => void): void {
  const clock = Clock.ins();
  let last = clock.now;
  clock.every(ms, () => {
    run((clock.now - last) / 1000);
    last = clock.now;
  });
}
