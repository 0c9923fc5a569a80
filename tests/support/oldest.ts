/** Makes Chromium as poor as the oldest browsers that the game is built for. */
import { createRequire } from 'node:module';
import type { CompatData, Identifier } from '@mdn/browser-compat-data';
import type { Page } from 'playwright-core';
import { OLDEST } from '../../tools/bundle';

const { javascript, api }: CompatData = createRequire(import.meta.url)('@mdn/browser-compat-data');

/** Whether one of those browsers lacks it, or has it only under another name or behind a switch. */
const isTooYoung = ({ __compat }: Identifier) =>
  __compat &&
  Object.entries(OLDEST).some(([browser, version]) =>
    [__compat.support[browser as keyof typeof OLDEST] ?? []]
      .flat()
      .filter((way) => !way.prefix && !way.alternative_name && !way.flags)
      .every((way) => !(Number.parseFloat(`${way.version_added}`.replace('≤', '')) <= version)),
  );

/** Each as `[name]` or `[name, member]`. */
const tooYoung = Object.entries<Identifier>({ ...javascript.builtins, ...api } as never).flatMap(([name, whole]) =>
  isTooYoung(whole)
    ? [[name]]
    : Object.keys(whole)
        .filter((member) => member !== name && isTooYoung(whole[member]!))
        .map((member) => [name, member.replace(/_static$/, '')]),
);

/** Takes the younger built-ins of the language and of the browser away before the page loads. */
export const inOldestBrowser = (page: Page) =>
  page.addInitScript((paths) => {
    for (const [name, member] of paths) {
      const owner = Reflect.get(window, name!);
      if (!member) Reflect.deleteProperty(window, name!);
      else for (const holder of [owner, owner?.prototype]) if (holder) Reflect.deleteProperty(holder, member);
    }
  }, tooYoung);
