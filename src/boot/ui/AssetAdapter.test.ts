import { expect, test, vi } from 'vitest';
import { serveFiles, settle } from '../../../testing/files';
import { outside } from '../../platform/outside';
import { Resources } from '../../platform/res/Resources';
import { AssetAdapter } from './AssetAdapter';

test.each([
  ['resource/a.png', 'cdn/resource/a.png'],
  ['./resource/a.png', 'cdn/resource/a.png'],
  ['https://other/resource/a.png', 'https://other/resource/a.png'],
  ['closeBtn', 'closeBtn'],
])('%s is found at %s', (source, url) => {
  outside.page.SERVER_CNF = { RESOURCE_ROOT: 'cdn/' };
  expect(AssetAdapter.getAssetUrl(source)).toBe(url);
});

test('what is loaded comes at once, and particles load last', async () => {
  serveFiles({ 'resource/a.png': 'x', 'resource/particle/b.png': 'x' });
  const load = vi.spyOn(Resources.ins(), 'getResByUrl');
  const done = vi.fn();
  const adapter = new AssetAdapter();
  adapter.getAsset('resource/a.png', done);
  adapter.getAsset('resource/particle/b.png', done);
  expect(load.mock.calls.map(([, , , type, priority]) => [type, priority])).toEqual([
    ['image', -1],
    ['image', -Infinity],
  ]);
  await settle();
  expect(done).toHaveBeenCalledTimes(2);
  adapter.getAsset('resource/a.png', done);
  expect(done).toHaveBeenCalledTimes(3);
});
