/*
 * Builds each coach mark as an SVG from a few templates: a round button, a tab, a tile or the top
 * of a menu. The exported hints map image names to functions, so a picture is drawn only when its
 * function is called. Its keys are in lower case because the lookup by file name lowers the name
 * first. Positions are fixed numbers within each template, and only tabs and menus take
 * measurements from the entry.
 */
import { circle, icon, palette, rect, svg } from './draw';
import { drawText } from './letters';

// Coach mark images: a highlighted control for a dimmed screen, with a line pointing to its caption.

const line = (x: number, from: number, to: number) =>
  `<path d="M${x} ${from}V${to}" stroke="#fff" stroke-width="2" stroke-dasharray="3 4" stroke-linecap="round"/>` +
  circle(x, to, 3, palette.yellow);

/**
 * The ring reaches 6 units beyond the disc, which must fit the image. A tab's ring has radius 38
 * in an image 100 wide, so its x can range from 38 to 62.
 */
const glow = (x: number, y: number, radius: number) =>
  circle(x, y, radius + 6, palette.yellow, 'opacity=".35"') + circle(x, y, radius, palette.white);

/** A round header button; the caption goes below. */
const button = (name: string) =>
  svg(50, 80, glow(25, 25, 18), icon(name, palette.orange, { x: 14, y: 14, size: 22 }), line(25, 52, 74));

/** For a header button that lies above the hint's image, so that a ring could not surround it. */
const callout = (name: string) =>
  svg(
    50,
    80,
    `<path d="M32 15L39 34H21Z" fill="${palette.white}"/>`,
    circle(28, 48, 19, palette.white),
    icon(name, palette.orange, { x: 17, y: 37, size: 22 }),
  );

/** A tab, offset by `x` to line up with the tab bar; the caption goes above. */
const tab = (name: string, label: string, x = 50) =>
  svg(
    100,
    100,
    line(x, 18, 4),
    glow(x, 60, 32),
    icon(name, palette.orange, { x: x - 12, y: 38, size: 24 }),
    drawText(label, { x, y: 76, size: 8.5, fill: palette.orange, anchor: 'middle' }),
  );

/** A home page tile. */
const tile = (name: string, label: string) =>
  svg(
    118,
    154,
    rect(3, 3, 112, 112, 20, palette.yellow, 'opacity=".35"') + rect(9, 9, 100, 100, 15, palette.white),
    circle(59, 48, 24, palette.orange, 'opacity=".13"'),
    icon(name, palette.orange, { x: 45, y: 34, size: 28 }),
    drawText(label, { x: 59, y: 94, size: 10.5, fill: palette.slate, anchor: 'middle' }),
    line(59, 122, 148),
  );

/** An account menu section, down to the highlighted entry. */
function menu(height: number, name: string, heading: string, entries: string) {
  const rows = entries.split(', ');
  // The rows share what is left after 42 units for the heading and 4 at the bottom. With height
  // 210 and four entries a step is 164 / 4 = 41, and the last row starts at 42 + 3 * 41 = 165.
  const step = (height - 46) / rows.length;
  return svg(
    340,
    height,
    rect(1, 1, 338, height - 2, 12, '#626262'),
    icon(name, palette.white, { x: 16, y: 13, size: 20 }),
    drawText(heading, { x: 46, y: 28, size: 14, fill: palette.white }),
    ...rows.map((row, index) => {
      const y = 42 + index * step;
      // The last entry is the highlighted one, so the caller picks the highlight by where it ends
      // the list.
      const last = index === rows.length - 1;
      return (
        (last ? rect(8, y, 324, step - 2, 9, palette.white) : '') +
        drawText(row, {
          x: 46,
          y: y + step / 2 + 4,
          size: 13,
          fill: last ? palette.orange : '#d5dbe1',
          face: last ? 'semibold' : 'medium',
        })
      );
    }),
  );
}

/**
 * The order of both lists matters: the menus show the first `count` entries and highlight the last
 * of those. Inserting an entry shifts the counts used below, where 3 products end at My
 * Collections and 5 leads at Contact Book.
 */
const products = 'Add New Product, My Products, My Collections, Wishlist';
const leads = 'Received Inquiries, My Requirements, Buy Trade Leads, Call Alerts, Contact Book, Call Log';
const upTo = (list: string, count: number) => list.split(', ').slice(0, count).join(', ');
/**
 * Returns a function rather than a picture, as the entries of hints must be callable.
 */
const productMenu = (height: number, count: number) => () =>
  menu(height, 'package', 'Manage Product', upTo(products, count));
const leadMenu = (height: number, count: number) => () =>
  menu(height, 'messages-square', 'Leads & Inquiries', upTo(leads, count));

export const hints: Record<string, () => string> = {
  learningsearch: () => button('search'),
  learnhomeaccount: () => button('user-round'),
  learningnotification: () => callout('bell'),
  learningthreedot: () => button('ellipsis-vertical'),
  learningcalllog: () => button('phone'),
  learning: () => button('lightbulb'),

  learnovservice: () => tab('layout-grid', 'OV Services'),
  // The values 38 and 62 put the ring against the left or right edge of the image.
  learningmessage: () => tab('messages-square', 'Message', 38),
  learninquiry: () => tab('messages-square', 'Inquiry', 62),
  learningcategory: () => tab('layout-list', 'Category', 42),
  learnbuylead: () => tab('hand-coins', 'Buy Leads', 42),
  learningaccount: () => tab('user-round', 'Account', 62),
  learnaddproduct: () => tab('package-plus', 'Add Product', 62),
  learningadd: () => tab('plus', 'Post'),

  learningmyproductnew: () => tile('package', 'My Products'),
  learninginquires: () => tile('messages-square', 'Inquiries'),
  learningbuylead: () => tile('hand-coins', 'Buy Leads'),
  learningrequirements: () => tile('clipboard-list', 'Requirements'),

  learningaccountprofile: () => menu(86, 'user-round', 'My Orvanta Profile', 'My Profile'),
  learningovassistancegrp: () => menu(86, 'headset', 'Ov Assistance', 'Service Request & Support'),
  learningaddproductaccount: productMenu(108, 1),
  learningmyproductaccount: productMenu(140, 2),
  learningcollectionaccount: productMenu(173, 3),
  learningwishlistaccount: productMenu(210, 4),
  // Calls menu directly because Buy Trade Leads is third in leads, and leadMenu would list the two
  // entries before it as well.
  learningbuyleadgrp: () => menu(106, 'messages-square', 'Leads & Inquiries', 'Buy Trade Leads'),
  learningmyrequirementaccount: leadMenu(180, 2),
  learningcontackbookgrp: leadMenu(250, 5),
  learningcallloggrp: leadMenu(285, 6),
};
