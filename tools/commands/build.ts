/*
 * Builds with the project's Vite configuration, printing only warnings and errors.
 */
import { build } from 'vite';

await build({ logLevel: 'warn' });
