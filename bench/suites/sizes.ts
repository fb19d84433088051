/*
 * Builds the release and reports its script sizes; a failed build ends the whole process with exit
 * code 1.
 */
import { buildRelease, releaseSizes } from '../../scripts/release';
import type { Suite } from '../suite';

export default (async () => {
  if (!(await buildRelease())) process.exit(1);
  const { firstPage, android } = releaseSizes();
  return [
    ["First page's script, gzipped", `${firstPage} KB`, '430 KB'],
    ['Android bytecode', `${android} KB`, '5500 KB'],
  ];
}) satisfies Suite;
