import { defineConfig } from 'vitest/config';
import { prefabs } from './tools/vite/prefabs';

export default defineConfig({
  plugins: [prefabs()],
  build: { target: 'es2023' },
  server: { port: 8080 },
  test: { include: ['{src,server,tools,assets}/**/*.test.{ts,tsx}'], env: { TZ: 'Asia/Shanghai' } },
});
