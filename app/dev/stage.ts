import { addressesOf, applySettings } from '@game/client/settings';

/** Gives the stand-in server an order about its scenarios. A refusal is thrown. */
export async function order<Answer>(what: 'list' | 'open' | 'cue', fields?: Record<string, string>): Promise<Answer> {
  const response = await fetch(`/scenarios/${what}?${new URLSearchParams(fields)}`, { method: 'POST' });
  const answer = await response.json();
  if (answer.refusal) throw new Error(answer.refusal);
  return answer;
}

/** Points the client at a server that plays the scenario: that of an earlier stage while it lasts, else a fresh one. */
export async function enterStage(name: string, stage = ''): Promise<string> {
  const { path } = await order<{ path: string }>('open', { name, stage });
  applySettings(addressesOf(location.origin + path), 'the scenario');
  return path;
}
