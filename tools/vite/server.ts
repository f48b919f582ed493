import type { Plugin, ViteDevServer } from 'vite';
import type { GameServer } from '../../server/GameServer.ts';
import { onStop } from '../onStop.ts';

/** Players and their world. Nobody is served a file from here, and no page loads anew when one changes. */
const FOLDER = '.data';

/** Runs the game server inside the development server, on its port. A change of its sources starts it anew. */
export function gameServer(folder = FOLDER): Plugin {
  let running: Promise<Running> | null = null;
  let ended: Promise<unknown> = Promise.resolve();
  let stop: ReturnType<typeof onStop> | null = null;
  /** The next one waits until this one has kept its world, or it would go on with an older one. */
  const end = () => {
    const closed = running?.then(({ server }) => server.close()).catch(() => {});
    ended = Promise.all([ended, closed]);
    running = null;
    return ended;
  };
  return {
    name: 'game-server',
    apply: 'serve',
    config: () => ({
      server: {
        fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', `**/${FOLDER}/**`] },
        watch: { ignored: [`**/${FOLDER}/**`] },
      },
    }),
    configureServer(vite) {
      if (!vite.httpServer) return;
      let world: GameServer | null = null;
      /** What is wrong with the sources is said once for each try, and the next one may find it mended. */
      const game = () => {
        running ??= ended
          .then(() => start(vite, folder))
          .then(begun => {
            world = begun.server;
            return begun;
          })
          .catch(error => {
            running = null;
            vite.ssrFixStacktrace(error);
            vite.config.logger.error(`The game server does not start: ${error.stack}`);
            throw error;
          });
        return running;
      };
      stop = onStop(async () => {
        world?.announceStop();
        // Closed while it reads the server's sources, it would report them as broken.
        await running?.catch(() => {});
        return vite.close();
      });
      // Reading its sources takes a while: a page that asks first would be told that the line is weak.
      vite.httpServer.once('listening', () => game().catch(() => {}));
      // A pull changes several settings at once, each of which starts it anew: closed meanwhile, it reports a broken game.
      const { listen } = vite;
      vite.listen = async (port, isRestart) => {
        const listening = await listen(port, isRestart);
        if (isRestart) await running?.catch(() => {});
        return listening;
      };
      vite.middlewares.use((request, response, next) => {
        if (!request.url?.startsWith('/cgi/')) return next();
        game().then(({ cgi, server }) => cgi(server, request, response), next);
      });
      vite.httpServer.on('upgrade', (request, socket, head) => {
        const isVites = request.headers['sec-websocket-protocol']?.startsWith('vite-');
        if (isVites) return;
        game().then(
          ({ server }) => server.upgrade(request, socket, head),
          () => socket.destroy(),
        );
      });
      vite.watcher.on('change', file => {
        if (running && vite.environments.ssr.moduleGraph.getModulesByFile(file)?.size) end();
      });
    },
    /** Also when a changed setting starts the development server anew. */
    async closeServer() {
      stop?.forget();
      const kept = end();
      // Whoever still asks here is too late.
      ended = new Promise(() => {});
      await kept;
    },
  };
}

interface Running {
  server: GameServer;
  cgi: typeof import('../../server/web/cgi.ts').cgi;
}

async function start(vite: ViteDevServer, folder: string): Promise<Running> {
  const { GameServer } = (await vite.ssrLoadModule(
    '/server/GameServer.ts',
  )) as typeof import('../../server/GameServer.ts');
  const { cgi } = (await vite.ssrLoadModule('/server/web/cgi.ts')) as typeof import('../../server/web/cgi.ts');
  return { cgi, server: new GameServer({ folder, socketPassword: vite.config.env.VITE_SOCKET_PASSWORD }) };
}
