/** `npm run build` writes dist/: the game as it is published. */
import { publish } from './publish';

const bytes = await publish('dist');
console.log(`The game is in dist/ (${(bytes / 1e6).toFixed(1)} MB).`);
