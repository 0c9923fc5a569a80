/** `npm start` plays the game, `npm run viewer` shows its symbols. */
import { serve, VIEWER } from './bundle';

const viewer = process.argv.includes('--viewer');
const { url } = await serve(Number(process.env.PORT ?? 8080), viewer ? VIEWER : undefined);
console.log(viewer ? `The symbols are at ${url}/viewer.html` : `The game is at ${url}`);
