/*
 * Draws a dancer in mid-step with a swinging skirt, flying hair and music notes. The far pieces
 * come first: hair, legs and arms are painted before the skirt and top, which hide where the limbs
 * begin. Head, hair, hands, shoes and notes are placed through poses, while the clothes and limbs
 * use canvas coordinates directly. A limb and its hand or shoe therefore have to be moved
 * together.
 */
import { arm, joined, leg, softHand, trainer } from '../body';
import { type Drawing, inked, inkLine, paint, type Shape } from '../drawing';
import { ear, profile } from '../heads';
import { coral, cream, ink, lime, pink, plum, violet, warmSkin } from '../palette';
import { area, dash, ellipse, sparkle, stroke, tube } from '../pen';
import { pose } from '../pose';

/**
 * Hair, face, ear and earring all go through this pose, so the whole head moves or tilts by
 * changing these four numbers.
 */
const head = pose(149, 69, 0.36, -20);
/**
 * Two notes under one beam. The second head sits at 20,-4 and its stem at 25.5,-5, the same offset
 * from its head as the first stem at 5.5,-1, so both stems meet their heads alike.
 */
const notes = pose(232, 92, 1, 12);
const note = pose(52, 78, 1, -14);

/**
 * Kept apart from the face because it is painted before the body, so that it streams behind the
 * shoulders. The violet strands follow the dark mass, or it would cover them.
 */
const hair: Shape[] = [
  head.flat(
    ink,
    '-30,-34! -52,-56 -84,-58 -112,-42 -140,-42 -160,-58! -158,-30 -140,-14! -172,-12! -152,10 -118,12 -100,4! -116,28! -84,24 -60,2 -40,-8!',
  ),
  head.line('-54,-38 -84,-38 -110,-24 -134,-24', 1.3, violet),
  head.line('-58,-20 -80,-8 -98,-6', 1.3, violet),
];

/**
 * Used twice: once filled, and once more as a bare outline after the pink folds, which run up to
 * the hem and would otherwise cover part of the edge.
 */
const skirt = area(
  '147,139! 172,135! 192,147 220,153 246,147 266,134! 271,154 258,172 250,193 226,201 206,217 180,214 152,226 126,216 98,219 80,203 56,196 44,178! 78,177 112,165 134,150',
);

/**
 * The leg that ends at 92,246 gets its shoe at 90,247, and the one that ends at 164,262 gets it at
 * 163,263. The arms meet their hands in the same way, at 197,51 and 80,114.5.
 */
export const drawing: Drawing = {
  nodes: [
    paint(ink, area('128,284! 160,281 204,283! 166,288')),
    ...inked(plum, area('60,192! 150,180 264,158! 262,190 238,212 196,228 140,234 92,226')),
    ...joined(warmSkin, leg([160, 176, 138, 230, 92, 246], 0.92)),
    ...trainer(pose(90, 247, 0.31, 76), lime, violet),
    ...joined(warmSkin, leg([168, 166, 178, 216, 164, 262], 0.92)),
    ...trainer(pose(163, 263, 0.31, 20), lime, violet),
    ...hair,
    ...joined(
      warmSkin,
      arm([168, 100, 196, 78, 197, 48], 0.9),
      pose(197, 51, 0.24, -14).outline(softHand),
      arm([138, 106, 107, 122, 78, 114], 0.9),
      pose(80, 114.5, -0.24, -78).outline(softHand),
      area('143,76! 156,80! 158,91 167,94! 172,112! 150,130! 136,100! 144,94'),
    ),
    ...inked(coral, skirt),
    paint(pink, area('170,146! 196,166 226,180 249,191! 238,198 226,200! 200,178')),
    paint(pink, area('158,148! 166,182 180,213! 167,221 153,225! 157,186')),
    paint(pink, area('146,148! 124,186 98,218! 87,212 81,203! 118,178')),
    paint(ink, stroke(skirt)),
    inkLine('226,201 206,183 186,163', 1.3),
    inkLine('180,214 170,192 164,170', 1.3),
    inkLine('126,216 135,196 142,176', 1.3),
    inkLine('80,203 98,193 114,181', 1.3),
    inkLine('258,172 234,169 212,162', 1.3),
    ...inked(
      coral,
      area(
        '139,98! 144,95! 150,106 158,109 162,103 161,92! 165,93! 170,103 177,113 174,124 171,138! 147,142! 144,128 138,116! 141,108',
      ),
    ),
    inkLine('150,128 155,131 161,131', 1.2),
    ...inked(lime, area('145,136! 159,136 172,131! 174,138! 160,143 145,143!'), 1.5),
    ...profile(head, { skin: warmSkin, eyes: 'shut', mouth: 'laugh' }),
    head.flat(
      ink,
      '33,-32! 20,-49 -8,-55 -36,-42 -47,-12 -40,16 -22,32! -12,12! -2,4! 2,-12 14,-26',
    ),
    ...head.inked(lime, tube('-34,-44 -45,-32 -49,-16', 11), 1.4),
    ...ear(head, warmSkin, -12),
    paint(lime, stroke(head.outline(ellipse(-14, 32, 10, 12)), 1.8)),
    ...notes.inked(violet, ellipse(0, 0, 6, 4.5, -20), 1.5),
    ...notes.inked(violet, ellipse(20, -4, 6, 4.5, -20), 1.5),
    notes.line('5.5,-1 5.5,-27', 1.9),
    notes.line('25.5,-5 25.5,-31', 1.9),
    notes.flat(ink, '4.7,-28! 26.3,-33! 26.3,-27! 4.7,-22!'),
    ...note.inked(lime, ellipse(0, 0, 6, 4.5, -20), 1.5),
    note.line('5.5,-1 5.5,-27', 1.9),
    note.flat(ink, '5,-28! 10,-23 16,-18 15,-9! 12,-16 5,-20!'),
    paint(ink, dash('274,184 264,210 240,228', 1.9)),
    paint(ink, dash('36,194 44,211 60,222', 1.9)),
    ...inked(cream, sparkle(226, 256, 8, 11), 1.4),
  ],
};
