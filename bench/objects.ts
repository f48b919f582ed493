import type { CDPSession } from 'playwright-core';

interface Snapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

/** What belongs to the browser or is compiled code, which goes on growing for as long as the browser makes it faster. */
const OTHERS = ['code', 'native', 'hidden', 'object shape'];

export async function collectGarbage(devtools: CDPSession): Promise<void> {
  // What one collection sets free may hold on to more.
  for (let i = 0; i < 4; i++) await devtools.send('HeapProfiler.collectGarbage');
}

/** Bytes of all objects, texts and functions that the page holds. */
export async function objectsIn(devtools: CDPSession): Promise<number> {
  await collectGarbage(devtools);
  const chunks: string[] = [];
  const keep = ({ chunk }: { chunk: string }) => chunks.push(chunk);
  devtools.on('HeapProfiler.addHeapSnapshotChunk', keep);
  await devtools.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  devtools.off('HeapProfiler.addHeapSnapshotChunk', keep);
  const { snapshot, nodes }: Snapshot = JSON.parse(chunks.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let sum = 0;
  for (let at = 0; at < nodes.length; at += fields.length) {
    if (!OTHERS.includes(types[0][nodes[at + type]!]!)) sum += nodes[at + size]!;
  }
  return sum;
}
