/*
 * Has the canvas globals and the font set up before each test file runs.
 */
import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['tests/**/*.test.ts'],
    globalSetup: ['tests/support/published.ts'],
    setupFiles: ['tools/canvas.ts', 'tests/support/breathe.ts'],
    testTimeout: 400_000,
    hookTimeout: 60_000,
  },
});
