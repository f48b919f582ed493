import type { ViteDevServer } from 'vite';

/** Makes one of our virtual modules anew, and has the open pages fetch it. */
export function remake(server: ViteDevServer, id: string): void {
  const module = server.moduleGraph.getModuleById(id);
  if (module) server.moduleGraph.invalidateModule(module);
  server.ws.send({ type: 'full-reload' });
}
