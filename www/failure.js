/** Runs before all else. Whatever keeps the game from starting: the player is told, and can try again. */
const { classList } = document.documentElement;
classList.add('loading');

addEventListener(
  'error',
  ({ target }) => {
    if (!window.joyloop && !(target instanceof HTMLImageElement)) classList.remove('loading');
  },
  true,
);

addEventListener('click', (event) => {
  if (event.target.id !== 'again') return;
  event.preventDefault();
  location.reload(); // the link alone could bring back a page that the browser has kept
});
