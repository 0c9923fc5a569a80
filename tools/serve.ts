/** `npm start` plays the game, `npm run viewer` shows its symbols. HOST=0.0.0.0 opens them to the network. */
import { serve, VIEWER } from './bundle';

const viewer = process.argv.includes('--viewer');
const port = Number(process.env.PORT ?? 8080);
const host = process.env.HOST || undefined;
const { urls } = await serve(port, viewer ? VIEWER : undefined, host).catch((error: Error) => {
  console.error(`Port ${port} can't be used, PORT=8081 would choose another (${error.message})`);
  process.exit(1);
});
for (const url of urls) console.log(viewer ? `The symbols are at ${url}/viewer.html` : `The game is at ${url}`);
