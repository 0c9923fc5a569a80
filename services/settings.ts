/** What whoever publishes the game fills in. Left empty, the game shows no advertisement and sends nothing anywhere. */
export const settings = {
  /** The advertising network's names for the places of the game. Without one for the video, no padlock stays shut. */
  adUnits: { banner: '', interstitial: '', rewardvideo: '' },
  /** For a build that runs inside an instant-games host, with that host's names for the places of the game. */
  isInstantGames: false,
  fb_INTERSTITIAL_PLACEMENT_ID: '',
  fb_REWARDAD_PLACEMENT_ID: '',
  /** Where the maker's link service lives, with https:// and without a slash at the end. */
  linkService: '',
  /** The host that is told to the link service for a page that has no address of its own. */
  portal: '',
  /** One partner's host that goes by another name at the link service. */
  partner: { host: '', name: '' },
};
