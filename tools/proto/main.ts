/*
 * Runs the generator; a fault is printed as its bare message and gives exit code 1.
 */
import { generateMessages } from './generate.ts';

try {
  generateMessages();
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
