import type { Kit } from '../feature';

/** Configures an event's signed link. The stand-in has no public site, so both address and key are throw-aways. */
export function shareLink({ when }: Kit, configKey: string, tips: string): void {
  when('configure', config => (config[configKey] = { key: '0'.repeat(16), url: 'https://example.com/share', tips }));
}
