/*
 * Draws a portrait from a name alone: a hash picks one of the backgrounds, and a list of first
 * names picks the figure in front of it.
 */
import { gradient, rect, svg } from './draw';
import { hashOf, ware } from './goods';

/**
 * The closing word boundary keeps longer names that merely begin with a listed one from matching;
 * unlisted names get the man.
 */
const women =
  /^(anita|anjali|ayesha|deepa|divya|farida|fatima|harleen|kavita|komal|lakshmi|meena|meenal|nasreen|neha|nisha|padma|pooja|priya|rekha|ritu|shalini|shreya|sneha|sunita|swati|vidya|zainab)\b/i;

const backgrounds = [
  ['#d9e8f3', '#b4d0e4'],
  ['#fde9d0', '#f8cd9b'],
  ['#dcefe0', '#b2dbbb'],
  ['#ebe2f5', '#cfbce6'],
];

/** A portrait; the same for the same name. */
export function portrait(name: string) {
  const number = hashOf(name);
  const [from, to] = backgrounds[number % backgrounds.length];
  const { fill, defs } = gradient(from, to);
  const who = women.test(name) ? 'woman' : 'man';
  // The figure is wider than the picture: 176 from x -8 overhangs by 8 on both sides.
  return svg(
    160,
    160,
    `<defs>${defs}</defs>`,
    rect(0, 0, 160, 160, 0, fill),
    ware(`${who}-office-worker-medium`, -8, 14, 176),
  );
}
