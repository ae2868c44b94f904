import { PbUtil, type SchemaFile } from '../boot/PbUtil';
import { runStep, type Step } from '../boot/steps';
import { StrUtil } from '../boot/StrUtil';
import { IntfcProxy } from '../engine/IntfcProxy';
import { tableRows } from '../engine/tableRows';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import { MapTile } from '../world/map/MapTile';
import { featureSteps } from './featureSteps';
import { GameApp } from './GameApp';
import { MainGAProxy } from './MainGAProxy';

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

/** What the world needs and the tables give, in small steps: done while the player logs in, or else when the world is entered. */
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
    () => {
      const steps = featureSteps();
      if (steps.length) runStep(steps);
      return !steps.length;
    },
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
