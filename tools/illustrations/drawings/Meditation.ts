/*
 * Draws a person sitting cross-legged with a bird perched on the hair bun. The figure is built
 * around the vertical line x = 156: the arm points and the dashed arcs are written as mirrored
 * pairs, while one hand is drawn once and flipped. Head and bird each have a pose, and their
 * shapes are given in coordinates local to it. The body is layered from arms and torso through
 * legs and top to hands and head.
 */
import { arm, joined } from '../body';
import { type Drawing, inked, inkLine, paint, place, type Shape } from '../drawing';
import { ear, halfProfile } from '../heads';
import { scale } from '../outline';
import { coral, cream, ink, lilac, lime, plum, violet, warmSkin } from '../palette';
import { arc, area, dash, ellipse, sparkle } from '../pen';
import { pose } from '../pose';

const head = pose(156, 84, 0.44, -3);
const bird = pose(152, 40, 1);
/**
 * Flips shapes about x = 156, so x becomes 312 - x: a fingertip at 52 lands at 260. The arms'
 * ends, 82 and 230, add up to 312 as well, so the flipped hand meets its arm.
 */
const mirrored = (shapes: Shape[]) => place(shapes, scale(-1, 1, 156, 0));

const hand =
  '86,185 78,185 73,179 69,177/2 67,180/2 71,187! 66,188 63,184 66,178/2 62,177/2 58,185 60,190! 52,186/2 50,189/2 60,197 74,200 88,192';
/**
 * The fill closes the string with a corner at the wrist, while the ink leaves it open. No line
 * therefore separates the hand from the arm, which has the same skin colour.
 */
const restingHand: Shape[] = [paint(warmSkin, area(`${hand}!`)), inkLine(hand, 1.4)];

/**
 * Hands follow the legs in order to rest on the knees. The bun is painted before the face, the
 * fringe after it, and the ear over the fringe.
 */
export const drawing: Drawing = {
  nodes: [
    paint(ink, area('100,277! 156,272 212,277! 156,282')),
    ...joined(
      warmSkin,
      arm([131, 127, 114, 169, 82, 192], 1.04),
      arm([181, 127, 198, 169, 230, 192], 1.04),
      area('147,98! 164,100! 165,112 183,119.5! 176,160! 136,160! 129,119.5! 146,112'),
    ),
    ...inked(
      violet,
      area(
        '134,186! 178,186! 196,194 228,198 243,210 236,226 204,236 156,236 108,236 76,226 69,210 84,198 116,194',
      ),
    ),
    paint(plum, area('112,213! 156,215 200,213! 178,226 156,232! 134,226')),
    ...inked(
      warmSkin,
      area('138,229! 124,232 110,238 101,243/3 104,248/3 122,247 136,246 146,239!'),
      1.5,
    ),
    inkLine('200,213 178,218 156,226', 1.5),
    ...inked(
      warmSkin,
      area('176,229! 188,231 202,237 212,242/3 209,247/3 190,247 177,247 168,241!'),
      1.5,
    ),
    paint(violet, area('100,211! 136,218 178,229! 173,243! 134,240 96,232!')),
    inkLine('100,211 136,218 178,229! 173,243! 134,240 100,234'),
    inkLine('171,227 167,242', 1.2),
    ...inked(
      coral,
      area(
        '135,118! 142,115! 147,129 156,133 165,129 170,115! 177,118! 177,132 182,144! 177,168 181,194! 156,200 131,194! 135,168 130,144! 135,132',
      ),
    ),
    inkLine('143,184 154,187 166,185', 1.2),
    ...restingHand,
    ...mirrored(restingHand),
    head.flat(ink, ellipse(-6, -66, 21, 18)),
    ...halfProfile(head, { skin: warmSkin, eyes: 'shut', mouth: 'smile' }),
    head.flat(
      ink,
      '-38,10! -45,-18 -33,-46 -2,-57 28,-48 41,-26 39,-4! 31,-24 14,-37! -6,-24 -28,-12! -30,8!',
    ),
    head.line('6,-44 -12,-35 -30,-28', 1.2, violet),
    head.line('-22,-54 -6,-58 10,-56', 3.4, lime),
    ...ear(head, warmSkin, -36),
    bird.line('-2,4 -2,8', 1.1),
    bird.line('2,4 2,8', 1.1),
    ...bird.inked(lime, '-14,-7! -4,-4! -1,-12 6,-13 9,-7 8,1 0,5 -9,2', 1.4),
    ...bird.inked(coral, '9,-10! 14,-8! 9,-6!', 1),
    bird.line('2,-8 4,-7 6,-8', 1),
    paint(ink, dash(arc([156, 124, 78, 78], -172, -128), 1.7)),
    paint(ink, dash(arc([156, 124, 78, 78], -52, -8), 1.7)),
    paint(ink, dash('132,260 156,262 180,260', 1.7)),
    ...inked(cream, sparkle(250, 70, 9, 13), 1.4),
    ...inked(lime, sparkle(56, 138, 7, 10), 1.4),
    ...inked(lilac, ellipse(258, 146, 3.5, 3.5), 1.3),
  ],
};
