/** What whoever publishes the game fills in. Left empty, the game shows no advertisement and sends nothing anywhere. */
export const settings = {
  /** The advertising network's names for the places of the game. */
  adUnits: { banner: '', interstitial: '', rewardvideo: '' },
  /** Where the maker's link service lives, with https:// and without a slash at the end. */
  linkService: '',
  /** The host that is told to the link service for a page that has no address of its own. */
  portal: '',
  /** One partner's host that goes by another name at the link service. */
  partner: { host: '', name: '' },
};
