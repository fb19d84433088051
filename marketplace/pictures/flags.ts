/*
 * Draws small country flags as SVG from a compact text table. At load the table is split into a
 * map from country code to parts; flag then looks up a code, paints the stripes and lays the
 * emblems over them in the order written. Each emblem letter picks a drawing function from
 * charges. Codes that share another country's flag are redirected first, and an unknown code gives
 * a plain grey field.
 */
import { circle, rect, svg } from './draw';

// Flags on 36 × 24: horizontal ("h") or vertical ("v") stripes, wider ones marked "*2", then the emblems on top:
// C disc, S star, M crescent, T triangle, B band at the hoist, K canton, N Nordic cross, P cross, X saltire,
// D rhombus, I diagonal band, s star in the canton, U the Union Jack in it, J over the whole, L maple leaf.
const table = `
af v 000 d32011 007a36 Cfff|al h e41e20 S000|dz v 006233 fff Md21034|as h 002868 Tfff|ad v 10069f fedd00 d50032 Cc7b37f
ao h cc092f 000 Sf9d616|ai h 012169 U Cfff|aq h 3a7dce Cfff|ag h 000 0072c6 fff Sfcd116|ar h 74acdf fff 74acdf Cf6b40e
am h d90012 0033a0 f2a800|aw h 418fde*8 ffd100 418fde ffd100 418fde sc8102e|au h 012169 U Sfff|at h ef3340 fff ef3340
az h 0092bc e4002b 00af66 Mfff|bs h 00778b ffc72c 00778b T000|bh v fff ce1126*2|bd h 006a4e Cf42a41
bb v 00267f ffc726 00267f S000|by h c8313e*2 4aa657|be v 000 fae042 ed2939|bz h ce1126 003f87*8 ce1126 Cfff
bj h fcd116 e8112d B008751|bm h cf142b U Cfff|bt h ffd520 ff4e12 Cfff|bo h d52b1e f9e300 007934|ba h 002395 Tfecb00
bw h 75aadb*4 fff 000*2 fff 75aadb*4|br h 009c3b Dffdf00 C002776|io h fff 012169 fff 012169 fff 012169 U
bn h f7e017 Ifff Ccf1126|bg h fff 00966e d62612|bf h ef2b2d 009e49 Sfcd116|bi h ce1126 1eb53a ce1126 Xfff Cfff
kh h 032ea1 e00025*2 032ea1 Cfff|cm v 007a5e ce1126 fcd116 Sfcd116|ca v f00 fff*2 f00 Lf00
cv h 003893*6 fff cf2027 fff 003893*3 Cf7d116|ky h 012169 U Cfff|cf h 003082 fff 289728 ffce00 Vd21034
td v 002664 fecb00 c60c30|cl h fff d52b1e K0039a6 sfff|cn h de2910 sffde00|cx h 0021ad 1c8a42 Cffc639|cc h 009739 Cffe000
co h fcd116*2 003893 ce1126|km h ffc61e fff ce1126 3a75c4 T3d8e33|cg h 009543 dc241f Ifbde4a|cd h 007fff Ice1021 sf7d618
ck h 012169 U Sfff|cr h 002b7f fff ce1126*2 fff 002b7f|ci v f77f00 fff 009e60|hr h f00 fff 171796 Cf00
cu h 002a8f fff 002a8f fff 002a8f Tcf142b|cy h fff Cd57800|cz h fff d7141a T11457e|dk h c60c30 Nfff|dj h 6ab2e7 12ad2b Tfff
dm h 006b3f Pfcd116 Cd41c30|do h 002d62 ce1126 Pfff|tp h dc241f Tffc726|ec h ffdd00*2 034ea2 ed1c24 C8b5a2b
eg h ce1126 fff 000 Cc09300|sv h 0f47af fff 0f47af C2e8b57|gq h 3e9a00 fff e32118 T0073ce|er h 12ad2b 4189dd Tea0437
ee h 0072ce 000 fff|et h 078930 fcdd09 da121a C0f47af|fk h 012169 U Cfff|fo h fff N0065bd/ed2939|fj h 68bfe5 U Cfff
fi h fff N003580|ga h 009e60 fcd116 3a75c4|gm h ce1126*6 fff 0c1c8c*4 fff 3a7728*6|ge h fff Pf00|de h 000 d00 ffce00
gh h ce1126 fcd116 006b3f S000|gi h fff*2 da000c Cda000c|gr h 0d5eaf fff 0d5eaf fff 0d5eaf fff 0d5eaf fff 0d5eaf K0d5eaf sfff
gl h fff d00c33 Cd00c33|gd h ce1126 fcd116 007a5e Cce1126|gu h 00297b Cc62139|gt v 4997d0 fff 4997d0 C6aa84f|xu h fff Pe8112d
gn v ce1126 fcd116 009460|gw h fcd116 009e49 Bce1126|gy h 009e49 Tfcd116|ht h 00209f d21034 Cfff|hn h 0073cf fff 0073cf S0073cf
hk h de2910 Cfff|hu h ce2939 fff 477050|is h 02529c Nfff/dc1e35|in h f93 fff 138808 O1a3b8f|id h ce1126 fff
ir h 239f40 fff da0000 Cda0000|iq h ce1126 fff 000 C007a3d|ie v 169b62 fff ff883e|il h fff 0038b8 fff*4 0038b8 fff S0038b8
it v 009246 fff ce2b37|jm h 009b3a 000*2 009b3a Xfed100|jp h fff Cbc002d|xj h fff Xdf112d|jo h 000 fff 007a3d Tce1126
kz h 00afca Cfec50c|ke h 000*5 fff b00*5 fff 060*5 Cb00|ki h ce1126 003f87 Cfcd116|kp h 024fa2 fff ed1c27*4 fff 024fa2 Cfff
kr h fff C0047a0 Hcd2e3a|kw h 007a3d fff ce1126 T000|kg h e8112d Cffef00|la h ce1126 002868*2 ce1126 Cfff|lv h 9e3039*2 fff 9e3039*2
lb h ed1c24 fff*2 ed1c24 C00a651|ls h 00209f fff 009543 C000|lr h bf0a30 fff bf0a30 fff bf0a30 fff bf0a30 K002868 sfff
ly h e70013 000*2 239e46 Mfff|li h 002b7f ce1126 sffd83d|lt h fdb913 006a44 c1272d|lu h ed2939 fff 00a1de|mo h 00785e Cfff
mk h d20000 Xffe600 Cffe600|mg h fc3d32 007e3a Bfff|mw h 000 ce1126 339e35|my h c00 fff c00 fff c00 fff c00 fff K010066 sfc0
mv h d21034 007e3a*3 d21034 Mfff|ml v 14b53a fcd116 ce1126|mt v fff cf142b|xm h cf142b Cfff|mh h 003893 Idd7500 sfff
mr h d01c1f 00a95c*4 d01c1f Mffc400|mu h ea2839 1a206d ffd500 00a551|mx v 006847 fff ce1126 C8c6239|fm h 75b2dd Sfff
md v 0046ae ffd200 cc092f C8c6239|mc h ce1126 fff|mn v c4272f 015197 c4272f|ms h 012169 U Cfff|ma h c1272d S006233
mz h 009a44 000 ffd100 Te4002b|mm h fecb00 34b233 ea2839 Sfff|na h 003580 009543 Id21034|nr h 002b7f*5 ffc61e 002b7f*5
np h dc143c Cfff|an h fff 012a87 fff Pdc171d|nl h ae1c28 fff 21468b|nz h 012169 U Scc142b|ni h 0067c6 fff 0067c6 C2e8b57
ne h e05206 fff 0db02b Ce05206|ng v 008751 fff 008751|nu h fedd00 U|nf v 007934 fff 007934 C007934|mp h 0071bc Sfff
no h ef2b2d Nfff/002868|om h fff db161b 008000 Bdb161b|pw h 4aadd6 Cffde00|ps h 000 fff 009736 Tee2a35|pa v fff d21034 S005293
pg h ce1126 000 Sfcd116|py h d52b1e fff 0038a8 C009b3a|pe v d91023 fff d91023|ph h 0038a8 ce1126 Tfff|pn h 012169 U Cfff
pl h fff dc143c|pt v 060*2 f00*3 Cff0|pr h ed0000 fff ed0000 fff ed0000 T0050f0|qa v fff 8d1b3d*2|ro v 002b7f fcd116 ce1126
ru h fff 0039a6 d52b1e|rw h 00a1de*2 fad201 20603d|sh h 012169 U Cfff|kn h 009e49 ce1126 I000|lc h 6cf Sfcd116
vc v 0072c6 fcd116*2 009e60 C009e60|ws h ce1126 K002b7f sfff|sm h fff 5eb6e4 Cc9a227|st h 12ad2b ffce00 12ad2b Td21034
sa h 006c35 Wfff|sn v 00853f fdef42 e31b23 S00853f|rs h c6363c 0c4076 fff|sc v 003f87 fcd856 d62828 fff 007a3d
sl h 1eb53a fff 0072c6|sg h ed2939 fff sfff|sk h fff 0b4ea2 ee1c25 Cee1c25|si h fff 005da4 ed1c24|sb h 0051ba 215b33 Ifcd116
so h 4189dd Sfff|za h e03c31*3 fff 007749*2 fff 001489*3 T000|gs h 012169 U Cfff|ss h 000*3 fff da121a*3 fff 078930*3 T0f47af
es h aa151b f1bf00*2 aa151b|lk h 8d153a Bffbe29 Cffbe29|sd h d21034 fff 000 T007229|sr h 377e3f*2 fff b40a2d*4 fff 377e3f*2 Secc81d
sz h 3e5eb9*3 ffd900 b10c0c*6 ffd900 3e5eb9*3 Cfff|se h 006aa7 Nfecc00|ch h f00 Pfff|sy h 007a3d fff 000 Sce1126
tw h fe0000 K000095 sfff|tj h c00 fff*1.5 060 Cf8c300|tz h 1eb53a 00a3dd I000|th h a51931 f4f5f8 2d2a4a*2 f4f5f8 a51931
tg h 006a4e ffce00 006a4e ffce00 006a4e Kd21034 sfff|tk h 00247d sfff Ifed100|to h c10000 Kfff|tt h ce1126 I000
tn h e70013 Cfff|tm h 28ae66 Bca3745|tc h 012169 U Cfff|tv h 5b97b1 U Sfce300|ug h 000 fcdc04 d90000 000 fcdc04 d90000 Cfff
ua h 0057b7 ffd700|ae h 00732f fff 000 Bf00|gb J|us h b22234 fff b22234 fff b22234 fff b22234 fff b22234 K3c3b6e sfff
uy h fff 0038a8 fff 0038a8 fff 0038a8 fff Kfff sfcd116|uz h 0099b5 fff 1eb53a|vu h d21034 009543 T000|va v ffe000 fff
ve h fc0 00247d cf142b|vn h da251d Sff0|vg h 012169 U Cfff|vi h fff Cffd100|eh h 000 fff 007a3d Tc4111b|ye h ce1126 fff 000
yu h 0c4076 fff c6363c|zm h 198a00 Cef7d00|zw h 319208 ffd200 de2010 000 de2010 ffd200 319208 Tfff|tr h e30a17 Mfff
fr v 002395 fff ed2939
`;

/**
 * Aliases are followed once only, so each target must be a code with its own row in the table.
 */
const sameAs: Record<string, string> = {
  ...Object.fromEntries(['gf', 'pf', 'tf', 'gp', 'mq', 'yt', 'nc', 're', 'pm', 'wf'].map(code => [code, 'fr'])),
  bv: 'no',
  sj: 'no',
  hm: 'au',
  xa: 'au',
  xg: 'gb',
  um: 'us',
};

const star = (x: number, y: number, radius: number, fill: string) => {
  // Ten points, 36 degrees apart, alternate between the full radius and 0.4 of it. Starting at -90
  // degrees puts the first tip straight up: for radius 5 it lies 5 above the centre, and the next
  // point is only 2 away from it.
  const points = Array.from({ length: 10 }, (_, index) => {
    const [length, angle] = [index % 2 ? radius * 0.4 : radius, ((index * 36 - 90) * Math.PI) / 180];
    return `${(x + length * Math.cos(angle)).toFixed(2)} ${(y + length * Math.sin(angle)).toFixed(2)}`;
  });
  return `<path d="M${points.join('L')}z" fill="${fill}"/>`;
};

const path = (d: string, fill: string, stroke = '') => `<path d="${d}" fill="${fill}" ${stroke}/>`;
/**
 * Strokes without a fill; otherwise the open paths would be filled as areas.
 */
const lines = (d: string, colour: string, width: number) =>
  path(d, 'none', `stroke="${colour}" stroke-width="${width}"`);

/**
 * Order matters: each red line is painted over a wider white one, which leaves a white edge. The
 * diagonals keep (4.8 - 1.8) / 2 = 1.5 on each side and the upright cross (8 - 4.8) / 2 = 1.6. The
 * upright cross comes last so that it covers the diagonals where they meet.
 */
const jack =
  rect(0, 0, 36, 24, 0, '#012169') +
  lines('M0 0l36 24M36 0l-36 24', '#fff', 4.8) +
  lines('M0 0l36 24M36 0l-36 24', '#c8102e', 1.8) +
  lines('M18 0v24M0 12h36', '#fff', 8) +
  lines('M18 0v24M0 12h36', '#c8102e', 4.8);

/**
 * Coordinates are those of the 36 × 24 flag, with the hoist at x = 0. A letter used in the table
 * must have an entry here, or the call in flag throws.
 */
const charges: Record<string, (fill: string, second?: string) => string> = {
  C: fill => circle(18, 12, 5, fill),
  // The upper half of the disc that C draws, so it has to follow C in a row to show as a second
  // colour.
  H: fill => path('M13 12a5 5 0 0 1 10 0z', fill),
  // A thin ring with a dot at its centre.
  O: fill => circle(18, 12, 2.9, 'none', `stroke="${fill}" stroke-width=".7"`) + circle(18, 12, 0.8, fill),
  // Centred at 12.5 rather than 12 because a star reaches further up than down: its tips run from
  // 6.9 to about 17.0, which puts the middle near 12.
  S: fill => star(18, 12.5, 5.6, fill),
  // Sits near the middle of the canton that K paints, so K must come before it in a row.
  s: fill => star(7, 6, 3.8, fill),
  // The crescent is the area between an arc of radius 5.4 and one of 4.4, open to the right, with
  // a small star in the opening.
  M: fill => path('M20 7.400a5.4 5.4 0 1 0 0 9.200a4.4 4.4 0 1 1 0 -9.2z', fill) + star(21.5, 12, 2.2, fill),
  T: fill => path('M0 0l15 12l-15 12z', fill),
  B: fill => rect(0, 0, 10, 24, 0, fill),
  K: fill => rect(0, 0, 15, 12, 0, fill),
  // An upright band in the middle, for crossing horizontal stripes: 15.5 plus half of 5 is 18.
  V: fill => rect(15.5, 0, 5, 24, 0, fill),
  N: (fill, inner) =>
    lines('M13 0v24M0 12h36', fill, inner ? 6 : 4.4) + (inner ? lines('M13 0v24M0 12h36', inner, 3) : ''),
  // Unlike N, the arms stop short of the edges, from 4 to 20 down and 10 to 26 across.
  P: fill => lines('M18 4v16M10 12h16', fill, 5),
  X: fill => lines('M0 0l36 24M36 0l-36 24', fill, 4),
  D: fill => path('M18 2.5l14 9.5l-14 9.5l-14 -9.5z', fill),
  // Runs from the lower left corner to the upper right.
  I: fill => lines('M0 24l36 -24', fill, 6),
  W: fill => lines('M9 10h18M11 16h14', fill, 2),
  L: fill =>
    path(
      'M18 5l1.7 3.2l1.9 -.9l-.8 4.2l2.7 -1.4l-.5 2l1.6 1l-4.3 3.5l.4 1.3l-2.3 -.4v2.5h-.8v-2.5l-2.3 .4l.4 -1.3l-4.3 -3.5l1.6 -1l-.5 -2l2.7 1.4l-.8 -4.2l1.9 .9z',
      fill,
    ),
  // Shrinks the whole drawing to about 16.6 × 11 in the upper left corner. The colour argument is
  // not needed, so the letter stands alone in a row.
  U: () => `<g transform="scale(.46)">${jack}</g>`,
  J: () => jack,
};

/**
 * Rows are parted by a bar or a line break, and trimming first avoids empty rows at both ends. The
 * first two characters are the key, the third is a space, and the rest becomes a list such as h,
 * fff, dc143c.
 */
const rows = new Map(
  table
    .trim()
    .split(/[|\n]/)
    .map(row => [row.slice(0, 2), row.slice(3).split(' ')]),
);

function stripes(upright: boolean, colours: string[]) {
  // The number after the asterisk is a relative width, 1 if absent, and may be a fraction such as
  // 1.5.
  const parts = colours.map(colour => colour.split('*')).map(([colour, share = '1']) => ({ colour, share: +share }));
  // Shares the flag's width or height out by weight. Stripes of 2, 1 and 2 on a height of 24 give
  // a unit of 4.8, hence 9.6, 4.8 and 9.6. An empty list is harmless, as the unit is then never
  // used.
  const unit = (upright ? 36 : 24) / parts.reduce((sum, { share }) => sum + share, 0);
  let at = 0;
  return parts
    .map(({ colour, share }) => {
      // The start must be read before the running position moves on, and the stripes must be
      // handled in table order.
      const [start, length] = [at, share * unit];
      at += length;
      // A little overlap closes the seams.
      return upright
        ? rect(start, 0, length + 0.2, 24, 0, `#${colour}`)
        : rect(0, start, 36, length + 0.2, 0, `#${colour}`);
    })
    .join('');
}

/** The flag for a two-letter country code. */
export function flag(code: string) {
  // Codes are matched as written, and the table's are in lower case.
  const row = rows.get(sameAs[code] ?? code);
  if (!row) return svg(36, 24, rect(0, 0, 36, 24, 0, '#d9e0e8'));
  // Colours and emblems are told apart by their first characters: three lower-case hex digits mean
  // a stripe, a capital or an s means an emblem. The leading h or v fits neither pattern, so it
  // drops out of both lists.
  const colours = row.filter(part => /^[0-9a-f]{3}/.test(part));
  const marks = row.filter(part => /^[A-Zs]/.test(part));
  // A row without v gets horizontal stripes. The faint outline comes last so that nothing covers
  // it, and its inset of 0.25, half the stroke width, keeps it wholly inside the picture.
  return svg(
    36,
    24,
    stripes(row[0] === 'v', colours),
    ...marks.map(([kind, ...rest]) => {
      // Destructuring a string yields single characters, hence the join. Nfff/dc1e35 gives the
      // kind N, the fill fff and the second colour dc1e35; without a slash the second stays
      // undefined, which N takes as a plain cross.
      const [fill, second] = rest.join('').split('/');
      return charges[kind](`#${fill}`, second && `#${second}`);
    }),
    rect(0.25, 0.25, 35.5, 23.5, 0, 'none', 'stroke="#2d3840" stroke-opacity=".18" stroke-width=".5"'),
  );
}
