/** `npm run play`: builds the game as for its players, and serves it with a game server. PORT=8080 names the port. */
import { build, loadEnv } from 'vite';
import { serve } from '../server/serve';

await build({ logLevel: 'warn' });
const { port } = await serve({
  dist: 'dist',
  folder: '.data',
  port: Number(process.env['PORT'] ?? 8080),
  socketPassword: loadEnv('production', '.')['VITE_SOCKET_PASSWORD'],
});
console.log(`Play at http://localhost:${port}`);
