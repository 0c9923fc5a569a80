/**
 * The row of the maker's links that every screen carries. Which of them show, and with which pictures, the maker's link
 * service says; without its address nothing is asked, and only the maker's logo shows. None of them opens anything.
 */
import { type Clip, type Node, Picture, pictures, type Stage } from '../display';
import { settings } from './settings';

/** The service's answer. Its flags are the words "true" and "false". */
export type LinkStatus = { [key: string]: unknown };

const is = (status: LinkStatus, key: string, word: string) => status[key] === word;
const address = (status: LinkStatus, key: string) => (typeof status[key] === 'string' ? (status[key] as string) : '');

/** The addresses of the pictures on the two icon buttons; empty where there is none. */
export const iconsOf = (status: LinkStatus) =>
  (
    [
      ['fb_Link', 'facebook_icon_link', 'ios_logo', 'ios_icon_link'],
      ['youtube_Link', 'youtube_icon_link', 'amazon_logo', 'amazon_icon_link'],
    ] as const
  ).map(([first, firstIcon, second, secondIcon]) => {
    if (is(status, first, 'true')) return address(status, firstIcon);
    if (is(status, second, 'true')) return address(status, secondIcon);
    if (is(status, second, 'false') && is(status, 'playstore_logo', 'true'))
      return address(status, 'playstore_icon_link');
    return '';
  }) as [string, string];

/** The host for which the service is asked: that of the page around the game, if there is one. */
export function domainOf(own: string, around: string | undefined): string {
  const page = (around ?? own) || settings.portal;
  if (page.includes('cdn')) return (/[?&]ref=([^&#]*)/i.exec(page)?.[1] ?? '').slice(6);
  const host = page.replace('http://', '').replace('https://', '').split(/[/?#]/)[0]!;
  return settings.partner.host && host === settings.partner.host ? settings.partner.name : host;
}

type Row = Partial<Record<'BtnFacebook' | 'BtnYouTube' | 'BtnVKG' | 'moreBtn' | 'fullScreenBtn' | 'orvoURL', Clip>>;

export class Links {
  /** Whether the links take presses. The service may switch that off. */
  showLink = true;
  private readonly icons = [new Picture('icon1'), new Picture('icon2')] as const;

  constructor(stage: Stage) {
    this.icons[0].place({ x: -30.5, y: -29.7, scale: 0.4 });
    this.icons[1].place({ x: -31.1, y: -30.3, scale: 0.41 });
    let over: Node | undefined;
    const look = (frame: number) => (node: Node | undefined) => {
      if (over && over !== node) (over as Clip).stopAt(0);
      over = node?.name === 'BtnVKG' ? node : undefined;
      (over as Clip | undefined)?.stopAt(frame);
    };
    stage.on('move', ({ target }) => look(1)(target));
    stage.on('press', ({ target }) => look(2)(target));
    stage.on('release', ({ target }) => look(0)(target)); // a finger is gone then, a mouse soon moves on
    if (settings.linkService) this.ask().catch(() => {}); // without an answer all stays as it is
  }

  private async ask() {
    const { linkService } = settings;
    const domain = domainOf(location.href, window === window.parent ? undefined : document.referrer);
    const status: LinkStatus = await answer(
      fetch(`${linkService}/check_access/check_link.php?domain_name=${encodeURIComponent(domain)}`),
    );
    iconsOf(status).forEach((url, i) => {
      if (url.startsWith('https://')) this.fetchIcon(`icon${i + 1}`, url);
    });
    const body = new URLSearchParams({ url: address(status, 'web_url') });
    const { adcode } = await answer(fetch(`${linkService}/check_access/check_adstext.php`, { method: 'POST', body }));
    if (`${adcode}` === '0') this.showLink = true;
    if (`${adcode}` === '1') this.showLink = false;
  }

  /** Only a picture that its host lends to other pages can be pressed exactly; others are left out. */
  private fetchIcon(id: string, url: string) {
    const image = new Image();
    image.crossOrigin = 'anonymous';
    image.onload = () => pictures.add(id, image, image.naturalWidth, image.naturalHeight);
    image.src = url;
  }

  /** Readies the row of a screen. */
  dress(screen: Clip) {
    const row = screen as Row;
    const { showLink, icons } = this;
    const { BtnFacebook, BtnYouTube, BtnVKG, moreBtn, fullScreenBtn, orvoURL } = row;
    if (pictures.entries.has(icons[0].id)) BtnFacebook?.add(icons[0]);
    if (pictures.entries.has(icons[1].id)) BtnYouTube?.add(icons[1]);
    for (const hidden of [BtnFacebook, fullScreenBtn, ...(showLink ? [BtnYouTube, moreBtn] : [])])
      if (hidden) hidden.visible = false;
    for (const link of [BtnVKG, orvoURL]) if (link) link.pressable = showLink;
  }
}

async function answer(request: Promise<Response>): Promise<LinkStatus> {
  const response = await request;
  if (!response.ok) throw new Error(`The link service answered ${response.status}`);
  return response.json();
}
