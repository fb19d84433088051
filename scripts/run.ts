import { spawn } from 'node:child_process';

interface Outcome {
  ok: boolean;
  output: string;
  seconds: number;
}

/** Runs a shell command and captures its output. */
export function run(command: string, env: Record<string, string> = {}): Promise<Outcome> {
  const start = Date.now();
  return new Promise(resolve => {
    const child = spawn(command, { shell: true, env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text));
    child.on('close', code => resolve({ ok: code === 0, output, seconds: (Date.now() - start) / 1000 }));
  });
}

/** Runs a command and prints its status and duration, plus its output if it fails. */
export async function step(name: string, command: string, env?: Record<string, string>): Promise<boolean> {
  const { ok, output, seconds } = await run(command, env);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds.toFixed(0)} s)`);
  if (!ok) console.log(output.trim());
  return ok;
}
