/*
 * Draws the larger pictures for empty screens and popups, and the user silhouettes, as SVG
 * strings. Rows of a text table and entries of a small record are turned into functions when the
 * module loads, then merged with the silhouettes into one map by file name. Each function draws
 * only when it is called. In the merge a later entry replaces an earlier one with the same key, so
 * a name belongs in one place.
 */
import { circle, icon, palette, rect, shadow, svg } from './draw';
import { ware } from './goods';

/**
 * Each pair is the colour of the large shape and that of the four dots. With none for both, bare
 * leaves just the shadow and the three illustrations.
 */
const tones = {
  blue: ['#e3eef7', '#c8ddee'],
  orange: ['#fdf0e1', '#fbdcbb'],
  green: ['#e4f5e8', '#c5e8cd'],
  red: ['#fdeaea', '#f8cdcd'],
  grey: ['#eef1f5', '#d9e0e8'],
  bare: ['none', 'none'],
};

// File, tone, then the large centre illustration and the smaller left and right ones.
const table = `
  errornewimage          grey   magnifying-glass-tilted-left package    shopping-cart
  nochatimage            blue   speech-balloon               bell       handshake
  nobuyleadimage         orange clipboard                    money-bag  magnifying-glass-tilted-right
  buyrequirementimage    orange memo                         package    shopping-cart
  calllogimage           green  telephone-receiver           alarm-clock mobile-phone
  contactbookimage       blue   notebook-with-decorative-cover telephone-receiver man-office-worker
  noenquieryreciveimage  blue   open-mailbox-with-lowered-flag envelope speech-balloon
  whislistdataimage      red    red-heart                    shopping-bags gem-stone
  nosellerimage          blue   convenience-store            round-pushpin magnifying-glass-tilted-right
  notificationimage      orange bell                         envelope   loudspeaker
  noproductimage         grey   package                      shopping-cart label
  nocollectionimage      orange file-folder                  receipt    package
  noappointmentimage     blue   spiral-calendar              alarm-clock telephone-receiver
  nointernetimage        blue   satellite-antenna            cloud      electric-plug
  workinprogress         orange building-construction        construction hammer-and-wrench
  onbordingfirstimage    blue   globe-showing-asia-australia factory    shopping-cart
  onbordingsecondimage   orange delivery-truck               memo       package
  onbordingthirdimage    green  handshake                    man-office-worker money-bag
  onbordingforthimage    blue   mobile-phone                 speech-balloon receipt
  firstimagelogin        blue   globe-showing-asia-australia factory    shopping-cart
  secondimagelogin       orange delivery-truck               memo       package
  thirdimagelogin        green  handshake                    man-office-worker money-bag
  forthimagelogin        blue   mobile-phone                 speech-balloon receipt
  freebuyerimage         red    spiral-calendar              telephone-receiver speech-balloon
  customersupportimage   blue   headphone                    speech-balloon telephone-receiver
  salesteamimage         orange briefcase                    chart-increasing handshake
  rewardsmainimage       orange wrapped-gift                 coin       party-popper
  rewardsmodalpopup      green  trophy                       party-popper coin
  lotterybag             bare   money-bag                    coin       coin
  pbrnewimage            orange memo                         shopping-cart package
  threebox               bare   package                      package    package
  aboutussurgedimage     green  chart-increasing             factory    coin
  aboutusvoicepayment    orange credit-card                  money-bag  coin
  aboutusvoicedefault    blue   shield                       locked     handshake
  electricalnewimage     bare   television                 electric-plug light-bulb
  apparelnewimage        bare   t-shirt                    jeans      sari
  hometextilesfurnishings bare  bed-linen                  towels     curtain
  skincarebathproducts   bare   lotion-bottle              soap       sponge
  summerfootwear         bare   thong-sandal               womans-sandal running-shoe
  deosbathproducts       bare   soap                       lotion-bottle bubbles
  accessoriesnewimage    bare   handbag                    sunglasses watch
  sunshadesumbrellas     bare   umbrella-on-ground         sunglasses beach-with-umbrella
  foodproductsflavoredsyrups bare cup-with-straw           honey-pot  cookie
  aboutusvoiceforthimage red    rocket                       globe-with-meridians package
`;

/**
 * Derived from the object above, so a new tone needs no second declaration. The table's rows are
 * plain text, though, and aren't checked against it.
 */
type Tone = keyof typeof tones;

/** A large illustration between two small ones on a soft background; 308 × 250. */
function scene(tone: Tone, middle: string, left: string, right: string) {
  // A tone that isn't in tones makes this line throw, and only when the scene is drawn, because
  // the cast in the map below hides it from the type check.
  const [pale, deep] = tones[tone];
  // The side pictures come before the middle one, which overlaps them: the left spans 34 to 112,
  // the middle 88 to 224 and the right 198 to 276. In another order their edges would lie on top
  // of it.
  return svg(
    308,
    250,
    `<path d="M52 72c34 -58 126 -64 178 -34s74 92 34 138s-150 58 -196 18s-50 -62 -16 -122z" fill="${pale}"/>`,
    circle(56, 56, 7, deep) + circle(262, 34, 5, deep) + circle(278, 150, 8, deep) + circle(34, 170, 5, deep),
    shadow(154, 216, 190),
    ware(left, 34, 124, 78, -8) + ware(right, 198, 128, 78, 8),
    ware(middle, 88, 50, 136),
  );
}

// Icons above a popup's text.
const signs: Record<string, [icon: string, colour: keyof typeof palette]> = {
  successimage: ['check', 'green'],
  newsuccessimage: ['check', 'green'],
  welldoneimage: ['thumbs-up', 'orange'],
  check: ['check', 'green'],
  infoimage: ['info', 'sky'],
  cancelimage: ['x', 'red'],
  deletebox: ['trash', 'red'],
  offimage: ['power', 'red'],
  activeimage: ['package-check', 'green'],
  activekeywordimage: ['search-check', 'green'],
  buyleadbuyerimage: ['hand-coins', 'orange'],
  lock: ['lock-keyhole', 'orange'],
};

function sign(name: string, colour: keyof typeof palette) {
  const hue = palette[colour];
  // Centre and radius of each spark. They alternate between the sign's own colour and yellow, so
  // indexes 1 and 3 are yellow.
  const sparks: [number, number, number][] = [
    [14, 26, 2.5],
    [88, 20, 3],
    [92, 72, 2],
    [10, 74, 3],
    [50, 4, 2],
  ];
  // Three circles on one centre make a halo around a solid disc. Where the two faint ones overlap,
  // their opacity adds up to 1 - 0.88 * 0.8, about 0.3. The icon, 30 wide from 35, shares their
  // centre at 50.
  return svg(
    100,
    100,
    sparks.map(([x, y, radius], index) => circle(x, y, radius, index % 2 ? palette.yellow : hue)).join(''),
    circle(50, 50, 40, hue, 'opacity=".12"') + circle(50, 50, 32, hue, 'opacity=".2"') + circle(50, 50, 25, hue),
    icon(name, palette.white, { x: 35, y: 35, size: 30 }, { weight: 2.4 }),
  );
}

/** A silhouette for users without a photo. */
const person = (background: string, body: string) =>
  `<defs><clipPath id="round"><circle cx="64" cy="64" r="64"/></clipPath></defs><g clip-path="url(#round)">${rect(0, 0, 128, 128, 0, background)}${circle(64, 50, 23, body)}<ellipse cx="64" cy="118" rx="43" ry="38" fill="${body}"/></g>`;

/**
 * Rows are split at runs of spaces, so the columns may be aligned freely but no name may contain a
 * space. The threebox row, for instance, calls scene with bare and with package three times.
 */
export const scenes: Record<string, () => string> = {
  ...Object.fromEntries(
    table
      .trim()
      .split('\n')
      .map(row => row.trim().split(/ +/))
      .map(([file, tone, ...things]) => [file, () => scene(tone as Tone, things[0], things[1], things[2])]),
  ),
  ...Object.fromEntries(Object.entries(signs).map(([file, [name, colour]]) => [file, () => sign(name, colour)])),
  // The silhouette's shoulders reach down to y 156, past the 128 box; the round clip cuts them off
  // and leaves the corners transparent.
  userblankcircle: () => svg(128, 128, person('#dfe6ee', '#9fb0c0')),
  chatprofile: () => svg(128, 128, person('#dbe9f4', '#7fa3bf')),
  profile: () => svg(128, 128, person('#fbe3c8', '#e1a05f')),
};
