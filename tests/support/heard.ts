import { still, symbols } from '../../display';
import { at, connect, part } from '../../library/core';
import { shown } from './shown';

/** What a pose tells the game and sounds, with the tick since it came on display. */
export function heard(pose: string, ticks: number): string[] {
  const log: string[] = [];
  let now = 0;
  connect({
    cue: (name) => log.push(`${now} ${name}`),
    play: (id, how) => log.push(`${now} ${id}${how?.loop ? ', looping' : ''}`),
    stop: (...holders) => log.push(`${now} no ${holders.join(', ')}`),
  });
  const scene = still('', { pose: part(symbols.get(pose)!, at(0, 0)) }).create();
  symbols.delete('');
  const { tick } = shown(scene);
  for (now = 1; now < ticks; now++) tick();
  connect({});
  return log;
}
