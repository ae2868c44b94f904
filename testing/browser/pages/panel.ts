/**
 * Any panel as the player sees it: `?panel=47`, with its open data in `&data={"tabType":2}`, else that of its sample.
 * What the login module shows goes by name, see `boot.ts`: `?boot=splash`. `&wait=3000` lets some time go by first.
 */
import { Clock } from '../../../src/platform/Clock';
import { enterTestScene, openPanel } from '../../client';
import { samples } from '../../samples';
import { bootScreens } from './boot';
import { runPage, startPage } from './startPage';

const query = new URLSearchParams(location.search);
const panel = Number(query.get('panel'));

function openSample(): void {
  const scene = enterTestScene();
  const { data, prepare } = samples[panel] ?? {};
  prepare?.();
  openPanel(panel, query.has('data') ? JSON.parse(query.get('data')!) : data);
  Clock.ins().onFrame((dt) => scene.update(dt));
}

const screen = await startPage();
if (panel) openSample();
else bootScreens[query.get('boot') ?? 'splash']();
runPage(screen, Number(query.get('wait') ?? 500));
