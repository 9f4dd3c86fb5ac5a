/*
 * Starts the sandbox with settings from the environment and prints its address and the accounts to
 * sign in with.
 */
import { accounts, password } from './data/accounts';
import { startSandbox } from './server';

const { PORT, APP_FOLDER, BUNDLER_PORT } = process.env;

const run = async () => {
  // The folder and bundler port are left out altogether when unset, instead of being passed as
  // undefined.
  const { origin } = await startSandbox({
    port: Number(PORT ?? 8080),
    ...(APP_FOLDER ? { folder: APP_FOLDER } : {}),
    ...(BUNDLER_PORT ? { bundlerPort: Number(BUNDLER_PORT) } : {}),
  });
  const width = Math.max(...accounts.map(({ userName }) => userName.length));
  console.log(`
Lumora Mobile runs at ${origin}

Sign in with one of these usernames and the password ${password}:
${accounts.map(({ userName, about }) => `  ${userName.padEnd(width)}  ${about}`).join('\n')}

Stop it with Ctrl+C.`);
};

void run();
