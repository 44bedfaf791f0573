import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    include: ['tests/journeys/*.journey.ts'],
    testTimeout: 180_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 60_000 } },
    // They play in real time against chance, so one miss on a busy machine proves nothing. A fault fails twice.
    retry: 1,
    // Each drives a browser that draws in software and plays in real time.
    maxWorkers: 2,
  },
});
