/*
 * Starts the marketplace from environment settings and prints how to sign in.
 */
import { demoAccounts, demoCode } from './data/accounts';
import { startMarketplace } from './server';

const { MARKETPLACE_PORT = 4100, MARKETPLACE_HOST } = process.env;

startMarketplace({ port: Number(MARKETPLACE_PORT), host: MARKETPLACE_HOST }).then(
  ({ port }) => {
    console.log(`Marketplace on http://localhost:${port}, sign-in code ${demoCode}`);
    for (const { mobile, who } of demoAccounts) console.log(`  ${mobile}  ${who}`);
  },
  (error: Error) => {
    console.error(`The marketplace can't start: ${error.message}`);
    // Setting the code instead of calling exit lets the process finish its output first.
    process.exitCode = 1;
  },
);
