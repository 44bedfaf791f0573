import { defineConfig } from 'vitest/config';
import { protoPlugin } from './tools/proto/protoPlugin';

export default defineConfig({
  plugins: [protoPlugin()],
  resolve: { tsconfigPaths: true },
  test: { include: ['**/*.test.{ts,tsx}'], env: { TZ: 'Asia/Shanghai' } },
});
