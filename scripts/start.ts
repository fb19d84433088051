import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';

import { demoAccounts, demoCode } from '../marketplace/data/accounts';
import { paymentSettings } from '../marketplace/data/paymentKeys';
import { startMarketplace } from '../marketplace/server';

const { PORT = '8081', MARKETPLACE_PORT = '4100' } = process.env;
const forPhone = process.argv.includes('--phone');

/** This machine's LAN address, for a phone on the same network. */
const lanAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(address => address?.family === 'IPv4' && !address.internal)?.address ?? 'localhost';

const accounts = demoAccounts.map(({ mobile, who }) => `  ${mobile}  ${who}`).join('\n');

const welcome = `
Orvanta runs on http://localhost:${PORT}

Sign in with any of these numbers and the code ${demoCode}; a new number registers.
${accounts}

On a phone: connect it, then "npm start -- --phone" here and "npx expo run:android" (or run:ios) in another terminal.
Ctrl+C ends everything.
`;

async function main() {
  const marketplace = await startMarketplace({
    port: Number(MARKETPLACE_PORT),
    host: forPhone ? '0.0.0.0' : '127.0.0.1',
  });
  const host = forPhone ? lanAddress() : 'localhost';
  const target = forPhone ? ['--dev-client'] : ['--web', '--localhost'];
  const app = spawn(process.execPath, [require.resolve('expo/bin/cli'), 'start', ...target, '--port', PORT], {
    stdio: 'inherit',
    env: {
      EXPO_PUBLIC_API_HOST: `http://${host}:${marketplace.port}/`,
      ...paymentSettings,
      EXPO_OFFLINE: '1',
      ...process.env,
    },
  });
  console.log(welcome);

  const end = () => app.kill('SIGINT');
  process.on('SIGINT', end).on('SIGTERM', end);
  app.on('exit', code => process.exit(code ?? 0));
}

main().catch(error => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${MARKETPLACE_PORT} is taken: set MARKETPLACE_PORT` : error);
  process.exit(1);
});
