/*
 * Turns a product name into an SVG, either a 400 by 400 photo or a 144 by 200 tile. The table is
 * parsed once, at load, into keyword patterns. goodsIn weighs them against the name and returns an
 * illustration name, which ware draws from wares or, failing that, as an emoji. The name's hash
 * picks the backdrop and, in a photo, the layout, so nothing needs to be stored for a name to keep
 * its look. An unmatched name is drawn as a package, but goodsIn itself returns undefined, so
 * other callers can tell that nothing matched.
 */
import { circle, emoji, gradient, rect, shadow, svg } from './draw';
import { wares } from './wares';

// Illustration name, then the keywords that select it.
const table = `
  steel-pipes       pipe, tube, tubing, gi pipe, scaffolding
  black-pipes       black pipe, erw, seamless
  copper-pipes      copper pipe, copper tube, brass rod
  plastic-pipes     pvc pipe, cpvc, hdpe, upvc, plastic pipe, conduit
  square-pipes      square pipe, rectangular, section
  steel-bars        tmt, bar, rod, rebar
  steel-sheets      sheet, plate, roofing, aluminium
  steel-coil        coil, strip
  wire              wire, welding, tube coil
  cable             cable
  hose              hose, irrigation, drip
  rope              rope, twine, jute
  plywood           plywood, laminate, mdf, veneer, door
  glass             glass, acrylic
  mirror            mirror
  tiles             tile, marble, granite, flooring
  cement-sack       cement, putty, gypsum
  rice-sack         rice, flour, atta, wheat, pulses, dal
  sugar-sack        sugar, salt, starch
  seed-sack         seed, fertilizer, fertiliser, feed, manure, urea
  spice-pouch       spice, cardamom, masala, turmeric, cumin, coriander, chilli powder
  tea-pouch         tea, coffee
  food-pouch        namkeen, snack, makhana, noodles, pasta, pouch, dry fruit
  fabric            fabric, silk, velvet, chiffon, loom
  blue-fabric       denim, canvas, polyester
  film              film, bubble, stretch, foil
  tape              tape, kraft
  towels            towel, napkin, mat, rug
  bed-linen         bed sheet, pillow, linen, quilt, blanket, textile, furnishing
  curtain           curtain, blind
  bearing           bearing, bush
  motor             motor, generator, gearbox, compressor, alternator
  pump              pump, submersible
  valve             valve, fitting, tap, flange, coupling
  solar-panel       solar
  light-panel       panel light, flood light, led
  water-tank        tank, drum liner
  chemicals         chemical, acid, solvent, sanitizer, phenyl, cleaner, pesticide, detergent
  oil-can           oil, lubricant, grease, ghee
  paint             paint, primer, adhesive, ink
  nut-and-bolt      bolt, nut, screw, washer, stud, fastener
  machine           machine, machinery
  gear              gear, sprocket, spare, component, industrial
  chains            chain, shackle
  hook              hook, crane, hoist
  hammer-and-wrench tool, spanner, hardware
  wrench            wrench, plier
  screwdriver       screwdriver
  carpentry-saw     saw, cutter, blade
  toolbox           toolbox, kit
  ladder            ladder
  brick             brick, block, construction, building
  wood              timber, wood, log
  window            window, upvc window
  mechanical-arm    robot, automation, cnc, lathe
  factory           plant, boiler, furnace
  tractor           tractor, harvester, agriculture, farm, rotavator, tiller, plough, drill
  potted-plant      plant, sapling, nursery
  sheaf-of-rice     grain, millet, cereal
  ear-of-corn       corn, maize
  hot-pepper        chilli, pepper
  onion             onion
  potato            potato
  tomato            tomato
  garlic            garlic
  ginger-root       ginger
  peanuts           groundnut, peanut
  chestnut          cashew, almond, nut mix
  coconut           coconut, coir
  mango             mango, pulp
  banana            banana
  red-apple         fruit, apple
  carrot            vegetable
  honey-pot         honey, jaggery
  cookie            biscuit, cookie
  cheese-wedge      paneer, cheese, butter
  glass-of-milk     milk, dairy
  canned-food       pickle, canned, sauce
  beverage-box      juice, beverage, drink, syrup
  chocolate-bar     chocolate, confectionery
  t-shirt           shirt, t shirt, apparel, garment, uniform, fashion
  jeans             jeans, trouser, pant
  sari              saree, sari, kurti, lehenga
  dress             dress, gown, frock
  socks             sock, hosiery
  scarf             scarf, shawl, stole, dupatta
  necktie           tie
  coat              jacket, coat, blazer, sweater
  thread            thread, yarn, button, lace
  running-shoe      shoe, sport, footwear
  hiking-boot       boot, safety shoe
  thong-sandal      sandal, slipper, summer footwear
  handbag           handbag, hand bag, purse, accessories
  backpack          bag, backpack
  luggage           luggage, trolley
  sunglasses        sunglasses, spectacle
  watch             watch
  nine-oclock       clock
  gem-stone         gem, diamond, jewellery
  ring              ring, bangle
  umbrella-on-ground umbrella, parasol, sun shades
  rescue-workers-helmet helmet, safety
  safety-vest       vest, jacket safety
  gloves            glove
  goggles           goggles
  fire-extinguisher extinguisher, fire
  package           box, carton, packaging, corrugated, package
  shopping-bags     paper bag, carry bag, gift bag
  bucket            bucket, crate, bin, container
  roll-of-paper     paper, tissue
  label             label, tag, sticker
  wrapped-gift      gift, hamper
  lotion-bottle     lotion, shampoo, cosmetic, skincare, cream, body wash
  soap              soap, bath, deos
  lipstick          lipstick, beauty
  herb              herbal, ayurvedic, leaf, extract
  pill              tablet, capsule, medicine, pharma
  syringe           syringe, injection, surgical
  stethoscope       stethoscope, medical, hospital, health
  thermometer       thermometer
  microscope        microscope, laboratory, lab
  test-tube         reagent, test
  face-mask         mask
  adhesive-bandage  bandage, dressing
  motorized-wheelchair wheelchair
  light-bulb        bulb, lamp, light, lighting
  electric-plug     plug, switch, socket, electrical, appliance
  battery           battery, inverter
  television        television, monitor, display
  laptop            laptop, computer, electronics
  mobile-phone      phone, mobile, charger
  printer           printer, scanner
  video-camera      cctv, camera, security
  speaker-high-volume speaker, amplifier
  satellite-antenna antenna, router
  chair             chair, stool
  couch-and-lamp    sofa, furniture, couch
  bed               bed, mattress
  file-cabinet      cabinet, almirah, locker, rack, desk
  notebook          notebook, diary, stationery
  pen               pencil, pen
  books             book
  cooking           cookware, pan, utensil, kitchen
  pot-of-food       cooker, pot
  fork-and-knife    cutlery, spoon
  teapot            teapot, crockery, ceramic
  mug               mug
  dish              saucer, side plate, dinner plate, platter
  bowl              bowl
  jug               jug, creamer
  cup-with-straw    cup, tumbler, bottle
  broom             broom, mop, cleaning
  teddy-bear        toy, doll
  soccer-ball       ball, football
  cricket-game      cricket, bat
  delivery-truck    truck, transport, logistics, packers
  auto-rickshaw     rickshaw
  motor-scooter     scooter, motorcycle
  bicycle           bicycle, cycle
  automobile        car, automobile, vehicle
  wheel             wheel, tyre, castor
  fuel-pump         fuel
  money-bag         pay, credit, loan, lead
  oil-drum          drum, barrel, bitumen
`;

/**
 * Table order is kept, because goodsIn relies on it to settle ties. Each phrase becomes an entry
 * of its own, so steel-pipes yields five.
 */
const words = table
  .trim()
  .split('\n')
  .flatMap(row => {
    // The first run of non-space characters is the name, so a name can't contain a space. The `!`
    // assumes a match: a blank row inside the table would throw while the module loads.
    const [, name, list] = row.match(/(\S+) +(.*)/)!;
    // The spaces around the phrase make it match whole words, so "car" is not found in "carton",
    // and the optional ending lets "box" find "boxes". Phrases must be in lower case with single
    // spaces, the form goodsIn gives its text.
    return list.split(', ').map(phrase => ({ name, phrase, pattern: new RegExp(` ${phrase}(s|es)? `) }));
  });

/**
 * Picks the illustration for a name. Later keywords win ("paper bag"), then longer ones ("square pipe" over "pipe").
 */
export function goodsIn(text: string) {
  // Runs of other characters become one space, so "T-Shirt" turns into " t shirt " and meets the
  // phrase "t shirt". The outer spaces let the first and last words match patterns that demand a
  // space on both sides.
  const plain = ` ${text.toLowerCase().replace(/[^a-z0-9]+/g, ' ')} `;
  let [best, weight] = [undefined as string | undefined, 0];
  for (const { name, phrase, pattern } of words) {
    const found = plain.match(pattern);
    // The end of the match counts in hundreds, so the phrase length only breaks ties as long as
    // phrases stay under 100 characters. In " paper bag ", "paper" ends at 7 and scores 705, "bag"
    // ends at 11 and scores 1103, and "paper bag" also ends at 11 but scores 1109, so
    // shopping-bags wins.
    const worth = found ? (found.index! + found[0].length) * 100 + phrase.length : 0;
    // On equal worth the earlier row stays: "plant" is listed for both factory and potted-plant,
    // and the name "Plant" gives factory.
    if (worth > weight) [best, weight] = [name, worth];
  }
  return best;
}

/**
 * Side of the square that illustrations are drawn in. ware divides by it to get the scale, 112 /
 * 32 = 3.5 on a tile, and rotates about 16 16, the centre of that square, so the two have to
 * change together.
 */
const viewBox = 32;

/** One illustration, `size` wide and high. */
export const ware = (name: string, x: number, y: number, size: number, rotation = 0) =>
  name in wares
    ? `<g transform="translate(${x} ${y}) scale(${size / viewBox}) rotate(${rotation} 16 16)">${wares[name]()}</g>`
    : emoji(name, { x, y, size }, rotation);

// Wall and floor colours.
const backdrops = [
  ['#d9e6f2', '#eff5fa'],
  ['#f7e2cc', '#fdf3e8'],
  ['#d5eadc', '#eef7f1'],
  ['#e5dcf0', '#f5f1fa'],
  ['#dfe4ea', '#f2f4f7'],
  ['#f8dcdb', '#fdf0ef'],
  ['#d0e9ed', '#edf7f9'],
  ['#efe6cb', '#faf6ea'],
];

/** A stable hash of the name. */
export const hashOf = (name: string) => [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);

// Layouts for one, two or three items: bottom centre and size, back to front.
const arrangements = [
  [[200, 316, 236]],
  [
    [282, 282, 160],
    [150, 314, 204],
  ],
  [
    [104, 280, 136],
    [296, 280, 136],
    [200, 318, 192],
  ],
];

/** A studio-style product photo. */
export function photo(name: string) {
  const goods = goodsIn(name) ?? 'package';
  // A colour word may select a drawing of its own: "Black Fabric" asks for black-fabric. The plain
  // goods are used where wares lacks that key.
  const coloured = `${name.match(/black|blue|terracotta/i)?.[0].toLowerCase()}-${goods}`;
  const what = coloured in wares ? coloured : goods;
  // One hash feeds two choices. The name "A" gives 7 * 31 + 65 = 282: 282 % 8 = 2 takes the third
  // backdrop, and 282 >> 3 = 35, 35 % 3 = 2 takes the layout with three items. The shift drops the
  // bits that chose the backdrop, so a colour isn't tied to one layout.
  const number = hashOf(name);
  const [wall, floor] = backdrops[number % backdrops.length];
  const light = gradient('#ffffff', wall, 90);
  // These goods get at most two items, as a modulus of 2 leaves out the last layout. arrangements
  // must therefore stay ordered by item count.
  const wide = /pipes|bars|machine|motor|pump|valve|curtain|tiles|panel|sheets|plywood|tractor|camera/.test(what);
  const places = arrangements[(number >> 3) % (wide ? 2 : 3)];
  // Later shapes cover earlier ones, so the goods come last, from back to front. They are defined
  // once and repeated with `use`. x is an item's centre and y its bottom, hence the shift: a
  // single item at 200, 316 with size 236 starts at 82, 82 with scale 7.375.
  return svg(
    400,
    400,
    `<defs>${light.defs}<g id="ware">${ware(what, 0, 0, viewBox)}</g></defs>`,
    rect(0, 0, 400, 400, 0, light.fill),
    `<path d="M0 262h400v138h-400z" fill="${floor}"/>`,
    circle(200, 182, 146, '#ffffff', 'opacity=".5"'),
    ...places.map(
      ([x, y, size]) =>
        shadow(x, y, size) +
        `<use href="#ware" transform="translate(${x - size / 2} ${y - size + 2}) scale(${size / viewBox})"/>`,
    ),
  );
}

/** An upright tile with a single item. */
export const tile = (name: string) =>
  svg(
    144,
    200,
    rect(0, 0, 144, 200, 0, backdrops[hashOf(name) % backdrops.length][1]),
    shadow(72, 156, 112),
    ware(goodsIn(name) ?? 'package', 16, 46, 112),
  );
