/**
 * The row of the maker's links that every screen carries. Which of them show, and with which pictures, the maker's link
 * service says; without its address nothing is asked, and only the maker's logo shows. None of them opens anything.
 */
import { type Clip, Picture, type Pointer, pictures, type Stage } from '../display';
import { settings } from './settings';

/** The service's answer. Its flags are the words "true" and "false". */
export type LinkStatus = { [key: string]: unknown };

const is = (status: LinkStatus, key: string, word: string) => status[key] === word;
const address = (status: LinkStatus, key: string) => (typeof status[key] === 'string' ? status[key] : undefined);

/** The maker keeps these beside the folders of its games. Where they are not, a button shows its own art. */
const DEFAULT_ICONS = ['../TabImages/apple_img.png', '../TabImages/amazon_img.png'];

/** Addresses with https, and those relative to the page. */
const SAFE = /^(https:|(?!\s*\w+:))/i;

/** The addresses of the pictures on the two icon buttons. An empty one means the default, one that is left out none. */
export const iconsOf = (status: LinkStatus) =>
  (
    [
      ['fb_Link', 'facebook_icon_link', 'ios_logo', 'ios_icon_link'],
      ['youtube_Link', 'youtube_icon_link', 'amazon_logo', 'amazon_icon_link'],
    ] as const
  )
    .map(([first, firstIcon, second, secondIcon]) => {
      if (is(status, first, 'true')) return address(status, firstIcon);
      if (is(status, second, 'true')) return address(status, secondIcon);
      if (is(status, second, 'false') && is(status, 'playstore_logo', 'true'))
        return address(status, 'playstore_icon_link');
      return '';
    })
    .map((url, i) => (url === '' && !settings.isInstantGames ? DEFAULT_ICONS[i] : url));

const gameName = 'baby-velka-Joyloop';

/** A game's pages in the three stores, and its video. This game has none. */
const getURL = (game: string) => ({ [game]: { GP: '', APPS: '', AZS: '', UT: '' } });

/** The host for which the service is asked: that of the page around the game, if there is one. */
export function domainOf(own: string, around: string | undefined): string {
  const page = (around ?? own) || settings.portal;
  if (page.includes('cdn')) return (/[?&]ref=([^&#]*)/i.exec(page)?.[1] ?? '').slice(6);
  const host = page.replace('http://', '').replace('https://', '').split(/[/?#]/)[0]!;
  return settings.partner.host && host === settings.partner.host ? settings.partner.name : host;
}

type Row = Partial<Record<'BtnFacebook' | 'BtnYouTube' | 'BtnVKG' | 'moreBtn' | 'orvoURL', Clip>> & {
  fullScreenBtn?: Clip & Record<'fullScreen1' | 'fullScreen2', Clip>;
};

/** The frames of the logo. */
const [AT_REST, POINTED_AT, PRESSED] = [0, 1, 2];

export class Links {
  /** Whether the links take presses. The service may switch that off. */
  showLink = true;
  readonly gamesurls = getURL(gameName);
  private readonly icons = [new Picture('icon1'), new Picture('icon2')] as const;
  /** The row that was dressed last. */
  private row: Row = {};

  constructor(private readonly isMobile: boolean) {
    this.icons[0].place({ x: -30.5, y: -29.7, scale: 0.4 });
    this.icons[1].place({ x: -31.1, y: -30.3, scale: 0.41 });
  }

  /** Lets the row answer the pointer. */
  listen(stage: Stage) {
    const look =
      (frame: number) =>
      ({ target }: Pointer) => {
        const { BtnVKG } = this.row;
        const isOver = target !== undefined && target === BtnVKG;
        BtnVKG?.stopAt(isOver ? frame : AT_REST);
        stage.canvas.classList.toggle('link', isOver);
      };
    stage.on('move', look(POINTED_AT));
    stage.on('press', look(PRESSED));
    stage.on('release', look(AT_REST)); // a finger is gone then, a mouse soon moves on
    stage.on('release', ({ target }) => target && this.allBtnLinks(target.name));
  }

  /** What a press on a button of the row does. Only the full-screen button does anything, and no screen shows it. */
  allBtnLinks(btnName: string) {
    if (btnName !== 'fullScreenBtn' || !document.fullscreenEnabled) return;
    const fullScreenMode = Boolean(document.fullscreenElement);
    const leaves = fullScreenMode && !this.isMobile;
    const change = leaves ? document.exitFullscreen() : document.documentElement.requestFullscreen();
    change.catch(() => {}); // the page tells the player
    const { fullScreenBtn } = this.row;
    if (this.isMobile || !fullScreenBtn) return;
    fullScreenBtn.fullScreen1.visible = leaves;
    fullScreenBtn.fullScreen2.visible = !leaves;
  }

  /** Asks the service, if there is one. Without an answer all stays as it is. */
  async checkLinkStatus() {
    if (settings.linkService) await this.ask().catch(() => {});
  }

  private async ask() {
    const { linkService } = settings;
    const domain = domainOf(location.href, window === window.parent ? undefined : document.referrer);
    const status: LinkStatus = await answer(
      fetch(`${linkService}/check_access/check_link.php?domain_name=${encodeURIComponent(domain)}`),
    );
    iconsOf(status).forEach((url, i) => {
      if (url && SAFE.test(url)) this.fetchIcon(`icon${i + 1}`, url);
    });
    const body = new URLSearchParams({ url: address(status, 'web_url') ?? '' });
    const { adcode } = await answer(fetch(`${linkService}/check_access/check_adstext.php`, { method: 'POST', body }));
    if (`${adcode}` === '0') this.showLink = true;
    if (`${adcode}` === '1') this.showLink = false;
  }

  private fetchIcon(id: string, url: string) {
    const image = new Image();
    image.onload = () => pictures.add(id, image, image.naturalWidth, image.naturalHeight);
    image.src = url;
  }

  /** Readies the row of a screen. */
  dress(screen: Clip) {
    if (!('BtnVKG' in screen)) return;
    this.row = screen as Row;
    const { showLink, icons, row } = this;
    const { isInstantGames } = settings;
    const { BtnFacebook, BtnYouTube, BtnVKG, moreBtn, fullScreenBtn, orvoURL } = row;
    if (pictures.entries.has(icons[0].id)) BtnFacebook?.add(icons[0]);
    if (pictures.entries.has(icons[1].id)) BtnYouTube?.add(icons[1]);
    for (const hidden of [BtnFacebook, fullScreenBtn, ...(showLink || isInstantGames ? [BtnYouTube, moreBtn] : [])])
      if (hidden) hidden.visible = false;
    for (const link of [BtnVKG, orvoURL]) if (link) link.pressable = showLink && !isInstantGames;
  }
}

async function answer(request: Promise<Response>): Promise<LinkStatus> {
  const response = await request;
  if (!response.ok) throw new Error(`The link service answered ${response.status}`);
  return response.json();
}
