import { medians, scriptBytes, timeTo } from '../measure';
import { type Bench, kilobytes, ms, newPage, type Suite, times } from '../suite';

/** The splash stays at least this long, however fast the app loads. */
const splashDelay = 1000;

/** When each selector first matches on a first visit, then the bytes of script loaded by then. */
async function firstVisit(bench: Bench, url: string, ...selectors: string[]) {
  const visits: number[][] = [];
  for (let run = 0; run < 5; run++) {
    const page = await newPage(bench);
    await page.goto(url, { waitUntil: 'commit' });
    const timings: number[] = [];
    for (const selector of selectors) timings.push(await timeTo(page, selector));
    visits.push([...timings, await scriptBytes(page)]);
    await page.context().close();
  }
  return medians(visits);
}

export default (async bench => {
  const [empty, emptyBytes] = await firstVisit(bench, await bench.baselineUrl('empty'), '#root div');
  const [splash, login, bytes] = await firstVisit(
    bench,
    bench.appUrl,
    '[aria-label="Orvanta"]',
    '[aria-label="Mobile Number"]',
  );
  return [
    ['An empty app is rendered', `${ms(empty)}, ${kilobytes(emptyBytes)} of script`],
    ['Splash is rendered', `${ms(splash)}, ${times(splash, empty)} the empty app`, '1.4 times'],
    ['Sign-in is usable, after the splash', ms(login - splash), ms(splashDelay + 300)],
    ['Script of the first visit', `${kilobytes(bytes)}, ${times(bytes, emptyBytes)} the empty app`],
  ];
}) satisfies Suite;
