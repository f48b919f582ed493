/*
 * A build emits one chunk for each name in bridges, and its source exists only as the text that
 * load makes. The development server emits none: there the same resolveId and load serve the
 * address when a page asks for it.
 */
import type { Plugin } from 'vite';
import { type Bridge, bridges } from '../../pages/bridges.ts';

const ADDRESS = /^\/sdk\/(\w+)\.js$/;

/** Makes the scripts of the folder sdk, which channel pages run before the game's own. */
export function bridgeScripts(): Plugin {
  const scripts: Record<string, Bridge> = bridges;
  const bridgeOf = (id: string) => scripts[ADDRESS.exec(id)?.[1] ?? ''];
  return {
    name: 'bridges',
    buildStart() {
      if (this.environment.mode !== 'build') return;
      for (const name of Object.keys(bridges)) {
        this.emitFile({ type: 'chunk', id: `/sdk/${name}.js`, fileName: `sdk/${name}.js` });
      }
    },
    // Null leaves other ids, and names that bridges lacks, to the next resolver.
    resolveId: id => (bridgeOf(id) ? id : null),
    load(id) {
      const bridge = bridgeOf(id);
      if (!bridge) return null;
      const { transport, withType } = bridge;
      return [
        `import { ${transport} } from '/src/platform/bridge/${transport}.ts';`,
        `globalThis.GameSDKInterface = new ${transport}(${withType});`,
      ].join('\n');
    },
  };
}
