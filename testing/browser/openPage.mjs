import { createServer } from 'vite';
import { sharedBrowser } from './launch.mjs';
import { openTab } from './look.mjs';
import { PATIENCE } from './patience.mjs';

/** Opens one of the project's pages, which can import every source file by its path; `close` ends the server and the page. */
export async function openPage(page, size = [640, 1136]) {
  const server = await createServer({ appType: 'mpa', server: { host: '127.0.0.1', port: 0, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  const tab = await openTab(await sharedBrowser(), `http://127.0.0.1:${server.httpServer.address().port}/${page}`, size);
  tab.setDefaultTimeout(PATIENCE);
  const close = async () => {
    await tab.context().close();
    await server.close();
  };
  return { tab, close };
}
