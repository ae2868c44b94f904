import { createServer } from 'vite';
import { launchBrowser } from './launch.mjs';
import { openTab } from './look.mjs';

/** Opens one of the project's pages, which can import every source file by its path; `close` ends server and browser. */
export async function openPage(page, size = [640, 1136]) {
  const server = await createServer({ appType: 'mpa', server: { host: '127.0.0.1', port: 0, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  const browser = await launchBrowser();
  const tab = await openTab(browser, `http://127.0.0.1:${server.httpServer.address().port}/${page}`, size);
  const close = async () => {
    await browser.close();
    await server.close();
  };
  return { tab, close };
}
