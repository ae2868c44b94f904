// node testing/browser/look.mjs PAGE OUT.png [WIDTHxHEIGHT]: a picture of a page, through Vite and Chromium.
// PAGE is a path from the project's folder, with a query if need be; it is ready when `document.title` is "ready".
import { createServer } from 'vite';
import { launchBrowser } from './launch.mjs';

/** The sample game's pictures, clips and data under /resource/. */
const sampleFiles = {
  name: 'sample-files',
  configureServer: (server) => {
    server.middlewares.use('/resource', async (request, response) => {
      const { findResource } = await server.ssrLoadModule('/sandbox/server/resources.ts');
      const answer = await findResource(request.url.slice(1)).catch((error) => console.error(request.url, error));
      response.writeHead(answer ? 200 : 404, { 'Content-Type': answer?.type ?? 'text/plain' }).end(answer?.body);
    });
  },
};

/** Serves the project on a free port and opens one of its pages; `close` ends both. */
export async function openPage(page, size = [640, 1136]) {
  const server = await createServer({
    plugins: [sampleFiles],
    appType: 'mpa',
    server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
    logLevel: 'error',
  });
  await server.listen();
  const browser = await launchBrowser();
  const tab = await browser.newPage({ viewport: { width: size[0], height: size[1] } });
  tab.on('console', (line) => line.type() === 'debug' || console.log(line.type() === 'log' ? line.text() : `${line.type()}: ${line.text()}`));
  tab.on('pageerror', (error) => console.log(`error: ${error.stack || error.message}`));
  await tab.goto(`http://127.0.0.1:${server.httpServer.address().port}/${page}`, { waitUntil: 'commit' });
  const close = async () => {
    await browser.close();
    await server.close();
  };
  return { tab, close };
}

async function look([page, out, size = '640x1136']) {
  const { tab, close } = await openPage(page, size.split('x').map(Number));
  await tab.waitForFunction(() => document.title === 'ready', null, { timeout: 60_000 }).catch(() => console.log('the page never said "ready"'));
  await tab.screenshot({ path: out });
  await close();
}

if (process.argv[1] === import.meta.filename) {
  if (process.argv.length < 4) console.log('node testing/browser/look.mjs PAGE OUT.png [WIDTHxHEIGHT]');
  else await look(process.argv.slice(2));
}
