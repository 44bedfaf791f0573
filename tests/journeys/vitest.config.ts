import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    include: ['tests/journeys/*.journey.ts'],
    // `ONLY` leaves so little to share that one file does it: see tests/share.ts.
    exclude: process.env.ONLY ? ['tests/journeys/*.[2-9].journey.ts'] : [],
    testTimeout: 180_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 60_000 } },
    // The journeys play in real time against chance, so one miss on a busy machine proves nothing. A fault fails twice.
    retry: 1,
    // Each journey drives a browser of its own, which draws in software and plays in real time.
    maxWorkers: '50%',
    maxConcurrency: 3,
  },
});
