import { generateMessages } from './generate';

try {
  generateMessages();
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
