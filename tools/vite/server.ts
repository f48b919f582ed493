import type { Plugin, ViteDevServer } from 'vite';
import type { GameServer } from '../../server/GameServer.ts';

/** Players and their world. */
const FOLDER = '.data';

/** Runs the game server inside the development server, on its port. A change of its sources starts it anew. */
export function gameServer(): Plugin {
  return {
    name: 'game-server',
    apply: 'serve',
    configureServer(vite) {
      if (!vite.httpServer) return;
      let running: Promise<Running> | null = null;
      const game = () => (running ??= start(vite));
      vite.middlewares.use((request, response, next) => {
        if (!request.url?.startsWith('/cgi/')) return next();
        game().then(({ cgi, server }) => cgi(server, request, response), next);
      });
      vite.httpServer.on('upgrade', (request, socket, head) => {
        const isVites = request.headers['sec-websocket-protocol']?.startsWith('vite-');
        if (!isVites) game().then(({ server }) => server.upgrade(request, socket, head));
      });
      vite.watcher.on('change', file => {
        if (!vite.environments.ssr.moduleGraph.getModulesByFile(file)?.size) return;
        running?.then(({ server }) => server.close());
        running = null;
      });
    },
  };
}

interface Running {
  server: GameServer;
  cgi: typeof import('../../server/cgi.ts').cgi;
}

async function start(vite: ViteDevServer): Promise<Running> {
  const { GameServer } = (await vite.ssrLoadModule(
    '/server/GameServer.ts',
  )) as typeof import('../../server/GameServer.ts');
  const { cgi } = (await vite.ssrLoadModule('/server/cgi.ts')) as typeof import('../../server/cgi.ts');
  return { cgi, server: new GameServer({ folder: FOLDER, socketPassword: vite.config.env.VITE_SOCKET_PASSWORD }) };
}
