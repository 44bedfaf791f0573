import { vi } from 'vitest';

// A worker runs many test files and loads the libraries once. The project's own modules start anew for each file, so
// that none meets what another left in a singleton.
vi.resetModules();
