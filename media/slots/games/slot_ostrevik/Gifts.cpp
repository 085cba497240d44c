/*
 * Draws the gift boxes and the reel pictures of things, each built in code from shapes, materials
 * and paints. Parts go into the figure from back to front, so the order of the calls decides what
 * covers what. The animated pictures take all their movement from `phase` and keep no state
 * between calls, while `giftBox` is posed by its `rattle` and `open` arguments. Parts that move
 * together pass through one shared placing function. The pictures driven by `phase` finish with
 * their outline, but `giftBox` adds none.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Shades.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

// Pattern of the wrapping paper: waves, blossoms, clouds or dots on any colour.
static Drawing wrapping(Colour paper, int kind) {
    // Captures by value, because the drawing is used after this function has returned and its
    // arguments are gone.
    return [=](cairo_t* c) {
        const Colour light = mix(paper, 0xfff0b0, .7);
        for (int row = 0; row < 7; row++)
            for (int i = 0; i < 7; i++) {
                // Rows are 14 apart and odd rows are shifted by 10, half the distance between
                // columns. For row 3 and i 2 the point is {68, 86}. The grid belongs to the
                // picture and not to a box, so one grid serves boxes of every width.
                const Point at{18. + i * 20 + row % 2 * 10, 44. + row * 14};
                switch (kind % 4) {
                    case 0: drawn(together({arc(at, 8, pi, 2 * pi), arc(at, 4, pi, 2 * pi)}), alpha(light, .7), 1.4)(c); break;
                    // The turn depends on column and row, so that neighbouring blossoms don't look
                    // stamped.
                    case 1: painted(star(at, 5, 6, 3.4, i + row), alpha(light, .8))(c); break;
                    case 2: drawn(curve({at + Point{-7, 2}, at + Point{-3, -4}, at + Point{3, -3}, at + Point{7, 2}, at + Point{0, 1}}), alpha(light, .7),
                                  1.6)(c); break;
                    default: painted(disc(at, 3), alpha(light, .8))(c);
                }
            }
    };
}

// Two loops and two ends of satin, and the knot over them.
static void satinBow(Figure& figure, Point knot, double size, const std::function<Shape(const Shape&)>& placed) {
    // The bow is described in units of `size` around the knot, with x to one side and y downwards.
    // `placed` receives finished shapes in picture coordinates, which lets the caller move the bow
    // together with whatever it is tied to.
    constexpr Hue satin{0xfff4a8, 0xffc428, 0xb86808};
    // With the knot at {75, 50} and size 30, the point {.5, .74} becomes {90, 72.2}.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(knot + Point{x, y} * size, sharp); };
    for (const double side : {-1., 1.}) {
        const auto ribbon = [&](const Line& line) {
            // Mirrors the outline by the sign of x and keeps each node's corner flag, since losing
            // it would round off the pointed ends. With the numbers above, the other side's point
            // is {60, 72.2}.
            Line sided;
            for (const LinePoint& node : line) sided.push_back(at(side * node.x, node.y, node.corner));
            return placed(blob(sided));
        };
        const Paint paint = across(at(0, -.6), at(side * .9, .5), satin);
        // The hanging end comes first, so that the loop above it covers its root.
        figure.add(matter::silk, ribbon({{0, 0, corner}, {.34, .3}, {.5, .74, corner}, {.72, .6, corner}, {.84, .42, corner}, {.5, .1}, {.1, -.1, corner}}), paint);
        figure.add(matter::silk, ribbon({{0, -.04, corner}, {.3, -.52}, {.78, -.74}, {1.04, -.4}, {.84, -.02}, {.36, .1}, {0, .08, corner}}), paint);
        figure.mark(ribbon({{.3, -.1, corner}, {.46, -.36}, {.76, -.48}, {.84, -.3}, {.68, -.12}}), satin.deep * .8);
    }
    // Added last, since it hides the place where both loops and both ends meet.
    figure.add(matter::silk, placed(plate(knot.x - size * .2, knot.y - size * .2, size * .4, size * .38, size * .13)), satin.body);
}

// `kind` picks the shape of the box by its remainder by 4, and the same number picks the paper's
// pattern, so the two go together. It must not be negative, as the remainder is used as an index.
// `open` runs from 0, closed, to 1; `rattle` may have either sign, and 0 is rest.
void giftBox(Figure& figure, Colour paper, double rattle, double open, int kind) {
    const Matter gold = matter::forged(metal::gold, 2), cloth = matter::lacquer(3);
    const struct {
        double left, right, top;
        bool round;
    } shapes[] = {{22, 128, 66, true}, {42, 108, 58, false}, {8, 142, 82, false}, {18, 132, 74, false}};
    // The measures below follow from this row. For kind 1, 42 to 108 wide, `whole` is 33 and
    // `depth` 11.88, so the front ends at `edge` 96.12 and its middle is 69.06. A round box has no
    // side wall: its front takes the full width, and its `foot` is higher because the curved
    // bottom hangs `mouth` lower, 112 + 13.78, which is about the 125 of the others.
    const auto& [left, right, top, round] = shapes[kind % 4];
    const bool chest = kind % 4 == 3;
    // The box is seen from the front, with its right side and a little of its top.
    const double whole = (right - left) / 2, depth = round ? 0 : whole * .36, rise = round ? 0 : 9, edge = right - depth, middle = (left + edge) / 2,
                 half = (edge - left) / 2, mouth = round ? half * .26 : 8, foot = round ? 112 : 125;
    constexpr Hue satin{0xfff0a0, 0xffc838, 0xb87010};
    const Colour light = mix(paper, white, .4), dark = paper * .5;
    // The lid's lower edge is `high + thick`, which is `top + 4`, so the closed lid overlaps the
    // wall by 4 and no gap shows. For kind 1 `high` is 45.
    const double thick = chest ? 22 : 17, high = top - thick + 4, over = 4;  // the lid
    // Adding half the depth moves the knot from the middle of the front to the middle of the whole
    // box, x 75 for all four shapes.
    const Point knot{middle + depth / 2, high - rise / 2 - (chest ? 5 : 2)};
    // `loop` estimates the height of the right loop's top with the lid tilted but not yet raised:
    // .78 of the bow above the knot, and higher still by the tilt times the distance from the
    // hinge at `left`. For kind 1 that is 38.5 - 16 - 7.9, about 14.6.
    const double bow = std::min(34., whole * .62), tilt = .16, loop = knot.y - .78 * bow - tilt * (knot.x + .8 * bow - left);
    // How far the lid rises; limited so that the bow's higher loop stays in the picture.
    const double lift = std::min(20., loop - 5);
    // The lid is shifted first and then turned about the wall's upper left corner, which stays
    // where it is. A rattle of either sign makes the lid hop by up to 3 per unit, hence the
    // absolute value, while the sign decides which way it tips.
    const auto lid = [&](const Shape& shape) { return turned(moved(shape, {4 * open, -lift * open - 3 * std::abs(rattle)}), {left, top},
                                                             .05 * rattle - tilt * open); };
    // The wall of a round box or lid. Its upper edge is straight, since another part covers it.
    const auto drum = [&](double from, double to, double radius, double sag) {
        // The lower edge follows half an ellipse: at .7 of the radius it has dropped by .71 of the
        // sag, since the root of 1 - .49 is about .71.
        return blob({{middle - radius, from, corner}, {middle - radius, to, corner}, {middle - radius * .7, to + sag * .71}, {middle, to + sag},
                     {middle + radius * .7, to + sag * .71}, {middle + radius, to, corner}, {middle + radius, from, corner}});
    };
    // Drawn before the box, so that the walls added later cover the lower part of the glow and it
    // seems to come from inside.
    if (open > .1) {  // light that shines out of the open box
        // The limit `top - up` keeps the glow inside the picture: its upper end is at `top * (1 -
        // open)` or lower, which is 0 at the full opening.
        for (const double up : {0., 14., 28.}) figure.lamp({middle, top - up * open}, std::min(half * .8, top - up) * open, {0xffe070, .9});
        for (int i = 0; i < 7; i++) {
            // Multiplying by 5 modulo 7 gives the heights 0, 5, 3, 1, 6, 4, 2, so the seven pieces
            // look scattered, yet no two are equally high. They lie 14 to about 36 above the edge
            // when the box is fully open.
            const Point at{middle + (i - 3) * half * .24, top - open * (14 + 26. * ((i * 5) % 7) / 7)};
            // Pieces 1 and 4 are gems, the first blue and the other pink; the remaining five are
            // blossoms.
            i % 3 == 1 ? cutGem(figure, {at + Point{-9, -4}, at + Point{0, -11}, at + Point{9, -4}, at + Point{0, 10}},
                                i == 1 ? 0x30d0ff : 0xff4880) : blossom(figure, at, 7, i % 2 ? 0xffc0d8 : 0xfff0a0, 5, i);
        }
    }
    // Uses the same threshold as the light, so the inside brightens at the moment the glow
    // appears.
    const Colour inside = open > .1 ? 0xfff0a0 : 0x50200c;
    figure.add(cloth, round ? oval({middle, top}, half, mouth) : facet({{left, top}, {left + depth, top - rise}, {right, top - rise}, {edge, top}}), inside);
    if (!round) {
        figure.add(cloth, facet({{edge, top}, {right, top - rise}, {right, foot - rise}, {edge, foot}}), along({edge, top}, {right, top}, {{0, paper * .72}, {1, dark * .8}}),
                   wrapping(paper * .6, kind));
        // The ribbon on the side wall. Its corners are raised by the same fraction of `rise` as
        // they lie along `depth`, which keeps its ends on the slanting edges. For kind 1 it runs
        // from x 100.4, raised 3.24, to 103.96, raised 5.94.
        const double from = edge + depth * .36, to = edge + depth * .66;
        figure.add(matter::silk, facet({{from, top - rise * .36}, {to, top - rise * .66}, {to, foot - rise * .66}, {from, foot - rise * .36}}), satin.deep);
    }
    figure.add(cloth, round ? drum(top, foot, half, mouth) : plate(left, top, edge - left, foot - top, 1.5),
               along({left, 0}, {edge, 0}, round ? Tones{{0, paper * .8}, {.3, light}, {.65, paper}, {1, dark}} : Tones{{0, light}, {.5, paper}, {1, paper * .85}}), wrapping(paper, kind));
    if (chest) {
        // Both bands are 9 wide and lie 8 in from the front's edges, hence the 17 on the right.
        for (const double x : {left + 8, edge - 17}) figure.add(gold, plate(x, top, 9, foot - top, 1));
        figure.add(gold, plate(middle - 12, top + 6, 24, 24, 4));
        figure.mark(together({disc({middle, top + 16}, 3.4), plate(middle - 1.4, top + 16, 2.8, 8)}), 0x50200c);
    } else {
        // On a round box the ribbon goes on down to the curved bottom; the .6 keeps its straight
        // end from sticking out below the curve.
        figure.add(matter::silk, plate(middle - 9, top, 18, foot - top + (round ? mouth - .6 : 0), 1), across({middle - 9, 0}, {middle + 9, 0}, satin));
    }
    // The lid's rim, and the part of the lid's top that can be seen.
    const Tones bright{{0, mix(paper, white, .55)}, {1, paper}};
    if (round) {
        // Radius and sag are larger than the box's own, by 4 and 1, so that the rim stands out
        // around the wall.
        figure.add(cloth, lid(drum(high, top + 3, half + over, mouth + 1)), along({left, 0}, {edge, 0}, {{0, paper}, {.3, mix(paper, white, .5)}, {.65, paper}, {1, dark}}));
        // Ends at `high + thick + mouth`, exactly where the rim is lowest. Its upper end is
        // straight and is covered by the oval added next.
        figure.add(matter::silk, lid(plate(middle - 9, high, 18, thick + mouth, 1)), across({middle - 9, 0}, {middle + 9, 0}, satin));
        figure.add(cloth, lid(oval({middle, high}, half + over, mouth + 1)), mix(paper, white, .45), drawn(lid(oval({middle, high}, half * .78, mouth * .7)), alpha(white, .6), 2));
    } else {
        // Lifts the middle of the lid's back edge, which gives the chest its domed top. With 0 the
        // point lies on the straight back edge and the same outline is a flat lid.
        const double bulge = chest ? 13 : 0;
        figure.add(cloth, lid(facet({{edge + over, high}, {right + over, high - rise}, {right + over, top + 4 - rise}, {edge + over, top + 4}})), paper * .62);
        figure.add(cloth, lid(blob({{left - over, high, corner}, {left + depth - over, high - rise, corner}, {middle + depth, high - rise - bulge},
                                    {right + over, high - rise, corner}, {edge + over, high, corner}})), mix(paper, white, .6));
        figure.add(cloth, lid(plate(left - over, high, edge - left + 2 * over, thick, 2)), down(high, top + 4, bright));
        // Runs over the top with the same shift by `depth` and `rise` as the lid's edges, so it
        // meets the ribbon on the front.
        figure.add(matter::silk, lid(facet({{middle - 9, high}, {middle - 9 + depth, high - rise}, {middle + 9 + depth, high - rise}, {middle + 9, high}})), satin.light);
        figure.add(matter::silk, lid(plate(middle - 9, high, 18, thick, 1)), across({middle - 9, 0}, {middle + 9, 0}, satin));
    }
    // The bow is given the lid's own placing function, so that it rises and tips with the lid.
    satinBow(figure, knot, bow, lid);
}

// A cat in a gift box, which looks out with the lid and its bow on its head.
void wildGift(Figure& figure, double phase) {
    // `up` carries the whole head, and the lid on it as well. The chin is at 92 - `up` and the
    // box's rim starts at 80, so a rise of 12 or more would lift the head clear of the box.
    const double up = 5 * pulse(phase, 2), tilt = .12 + .05 * swing(phase, 2);
    const auto twice = [&](const Shape& shape) { return together({shape, mirrored(shape)}); };
    // Ears, patch, nose, mouth and whiskers pass through this; the eyes and the paints take `up`
    // off their own coordinates instead. A new part of the face needs one or the other, or it
    // stays behind when the head moves.
    const auto at = [&](const Shape& shape) { return moved(shape, {0, -up}); };
    figure.addPair(matter::fur, at(blob("40,44 | 36,26 39,13 | 54,20 64,32 |")), 0xfff8f0, painted(at(facet("43,37 43,21 56,30")), 0xffa0b4));
    figure.add(matter::fur, at(blob("75,24 104,32 116,58 104,82 75,92 46,82 34,58 46,32")), around({62, 42 - up}, 62, {0xffffff, 0xfff0e4, 0xe0c0b8}),
               painted(at(blob("88,20 120,30 118,58 102,58 90,42")), 0xf8a850));
    for (const double x : {56., 94.})
        roundEye(figure, {.centre = {x, 58 - up}, .radius = 11, .bright = 0x78e8a0, .dark = 0x0c7858, .lid = 0xffe8dc, .pupil = .62,
                          .closed = moment(phase, .5, .25)});
    figure.mark(at(facet("70,68 80,68 75,74")), 0xf86888);
    figure.mark(drawn(at(twice(curve("75,74 70,80 62,78"))), 0x70303c, 2));
    figure.mark(drawn(at(twice(together({curve("48,70 26,66"), curve("48,75 28,78")}))), {0xffffff, .9}, 1.4));
    // The turning point moves with the head, so the lid rocks on top of it and doesn't slide off
    // as the cat rises.
    const auto lid = [&](const Shape& shape) { return turned(at(moved(shape, {0, 7})), {75, 24 - up}, tilt); };
    figure.add(matter::lacquer(3), lid(plate(40, 12, 70, 15, 3)), 0xb868ff);
    figure.add(matter::forged(metal::gold, 2), lid(plate(67, 12, 16, 15)));
    figure.add(matter::cast(metal::gold), lid(together({wire("75,11 60,-2 48,2 56,11 75,12", 5.4), wire("75,11 90,-2 102,2 94,11 75,12", 5.4),
                                                        disc({75, 11}, 6)})));
    // Added after the face, because the front of the box has to hide the chin.
    figure.add(matter::lacquer(3), blob("20,84 | 130,84 | 124,130 | 26,130 |"), down(84, 130, {0xa858ff, 0x6820c0}));
    figure.add(matter::lacquer(3), plate(15, 80, 120, 12, 3), 0xc080ff);
    // The paws don't use `up`: they hold on to the rim while the head bobs behind it.
    for (const double x : {46., 104.}) {  // paws over the edge
        figure.add(matter::fur, oval({x, 84}, 13, 10), 0xfffaf4);
        figure.mark(drawn(together({curve({{x - 4, 84}, {x - 4, 91}}), curve({{x + 4, 84}, {x + 4, 91}})}), 0xc89898, 1.6));
    }
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x1c0830, .95});
}

void redBow(Figure& figure, double phase) {
    // Moves the tips of the tails sideways and the tops of the loops up and down. The nodes near
    // the knot stay fixed, so they can't slip out from under it.
    const double flutter = 4 * swing(phase, 2);
    const Paint silk = around({75, 52}, 76, {0xb80818, 0xff4040, 0xe01428});
    const Shape tail = blob({{68, 56, corner}, {52, 84}, {22 + flutter, 116, corner}, {42, 113, corner}, {50 + flutter, 130, corner},
                             {68, 96}, {77, 60, corner}});
    const Shape loop = blob({{70, 46, corner}, {42, 18 - flutter}, {14, 18 - flutter}, {9, 48}, {20, 78}, {46, 72}, {70, 60, corner}});
    // The gold edge is drawn along the same shape as the silk, so it follows the flutter.
    figure.addPair(matter::silk, tail, silk, drawn(tail, 0xffd060, 3));
    figure.addPair(matter::silk, loop, silk,
                   all({drawn(loop, 0xffd060, 3), painted(together({leaf({70, 52}, {28, 40}, 6), leaf({70, 56}, {34, 62}, 3.4)}), {0x600410, .7})}));
    // Covers x 62 to 88, and with it the inner ends of the tails and loops on both sides.
    figure.add(matter::silk, plate(62, 38, 26, 30, 10), 0xf82838);
    cabochon(figure, {75, 53}, 7, 7, 0xfff4f0, metal::gold);
    figure.outline({0x30040c, .95});
}

void inkScroll(Figure& figure, double phase) {
    // Half the width of the sheet. Paper and rollers are both placed by it, so the scroll rolls
    // open and shut evenly about x 75, while the painting keeps its place.
    const double wide = 52 + 4 * pulse(phase);
    figure.add(matter::paper, plate(75 - wide, 22, 2 * wide, 90), 0x3888b8);
    // The sheet is 8 shorter than the blue mount at top and bottom, which leaves a strip of the
    // mount showing there.
    figure.add(matter::paper, plate(75 - wide, 30, 2 * wide, 74), down(30, 104, {0xfffcec, 0xf0dcb0}), [=](cairo_t* c) {
        painted(disc({102, 48 - 4 * pulse(phase)}, 9), 0xf03828)(c);
        // The far mountains come before the near ones, and both fade towards their feet, so that
        // they seem to stand in mist.
        painted(blob("56,100 | 80,58 90,62 100,76 112,68 134,100 |"), down(56, 98, {{0, 0x788898}, {1, {0x788898, 0}}}))(c);
        painted(blob("16,104 | 34,62 44,66 54,38 64,44 72,74 92,104 |"), down(38, 104, {{0, 0x181c28}, {1, {0x384858, .1}}}))(c);
        painted(together({blob("92,93 | 114,93 | 103,98"), facet("103,92 103,80 111,90")}), 0x282830)(c);
    });
    // The rollers lie 4 outside the paper's edges: at a half width of 52 their x is 19 and 131.
    for (double x : {75 - wide - 4, 75 + wide + 4}) {
        figure.add(matter::lacquered, wire({{x, 10}, {x, 124}}, 10), 0xa03818);
        figure.add(matter::silk, plate(x - 8, 20, 16, 94, 4), 0x58a8d8);
    }
    figure.outline({0x14141c, .95});
}

void spinningWheel(Figure& figure, double phase) {
    const Point hub{58, 54};
    const Paint oak = down(4, 130, {0xffc878, 0xc07030});
    std::vector<Shape> wheel{ring(hub, 48, 40)};
    // The ten spokes are 36 degrees apart, and a phase of 1 turns the wheel by three of these
    // steps. It then looks as it did at 0, so the animation repeats without a jump; a factor that
    // isn't whole would break this. The spokes end at 42, inside the rim that begins at 40.
    for (int i = 0; i < 10; i++) wheel.push_back(strand({hub, polar(hub, (i + 3 * phase) * pi / 5, 42)}, 3, 5.4));
    figure.add(matter::wood, together(wheel), oak);
    // The thread leaves the rim at the top and returns to it at the bottom. Both points are 48
    // from the hub, so it touches the wheel's edge.
    figure.mark(drawn(curve("72,8 | 126,62 | 74,100"), 0xfff0f4, 1.6));
    figure.add(matter::lacquered, together({wire("58,54 44,108", 7), wire("58,54 72,108", 7), wire("126,52 126,108", 6),
                                            wire("28,110 20,127", 7), wire("122,110 130,127", 7)}), 0xa04820);
    figure.add(matter::lacquer(3), plate(14, 104, 124, 11, 4), oak);
    figure.add(matter::silk, oval({126, 66}, 13, 21), 0xff5890, drawn(rungs("126,46 126,86", 28, 28, 7), {0xffd8e8, .8}, 1.2));
    // Hides the point where the spokes run together.
    figure.add(matter::cast(metal::gold), disc(hub, 8));
    figure.outline({0x241004, .95});
}

void silkFan(Figure& figure, double phase) {
    const Point pin{75, 106};
    // Half the angle of the open fan, in radians. The folds divide the range from `-spread` to
    // `spread` into ten, so the fan opens and closes about its upright middle.
    const double spread = 1.12 - .2 * pulse(phase, 2);
    for (int i = 0; i < 10; i++) {
        const double from = spread * (i / 5. - 1), to = from + spread / 5;
        // Each stick runs along the middle of its fold, from 10 below the pin to 44 above it. The
        // paper begins at 38 and covers the upper end.
        figure.add(matter::wood, wire({pin + dial(from + spread / 10, -10), pin + dial(from + spread / 10, 44)}, 4), 0xd89850);
        // Narrows the paper so that the wide fan fits. At 1.12 radians and reach 98 the edge comes
        // to about x 147, where it would be 163 without the factor.
        const auto at = [&](double angle, double reach) { const Point spoke = dial(angle, reach); return pin + Point{spoke.x * .82, spoke.y}; };
        // The middle of the outer edge reaches 98 and its ends 94, which makes the zigzag of
        // folded paper; the alternating pink separates the folds.
        figure.add(matter::paper, facet({at(from, 38), at(from, 94), at((from + to) / 2, 98), at(to, 94), at(to, 38)}),
                   around(pin, 98, {{.3, 0xfff8f0}, {.8, i % 2 ? 0xffb0c8u : 0xffd0dcu}, {.9, 0xff6898}, {1, 0xffc850}}));
    }
    figure.mark(drawn(curve("36,66 60,52 84,50 110,38"), 0x6a3020, 2.2));
    for (Point at : Line("52,52 78,42 102,46")) blossom(figure, at, 9, 0xf02858);
    silkTassel(figure, pin + Point{0, 2}, 22, 0x28c098, swing(phase, 2));
    bead(figure, pin, 4, 0xffd060);
    figure.outline({0x2c0c18, .95});
}

void latticeWindow(Figure& figure, double phase) {
    const Point centre{75, 67};
    // A four-pointed star whose inner and outer radii are equal has eight even corners. The turn
    // by pi / 8 lays it on a flat side.
    const auto octagon = [&](double radius) { return star(centre, 4, radius, radius, pi / 8); };
    figure.mark(octagon(60), around(centre, 60, {{0, 0xfffce0}, {1, mix(0xffb040, 0xfff0a0, pulse(phase, 2))}}));
    figure.add(matter::lacquered, [&](cairo_t* c) {
        drawn(together({octagon(25), octagon(43)}), 0xd83020, 4)(c);
        for (int i = 0; i < 8; i++) {
            // The inner bars join the middles of the sides, which lie nearer than the corners: 25
            // and 43 times the cosine of pi / 8 are about 23 and 40. The outer bars, half a step
            // on, start from the corners and so use the full radii.
            drawn(curve({polar(centre, i * pi / 4, 23), polar(centre, i * pi / 4, 40)}), 0xd83020, 4)(c);
            drawn(curve({polar(centre, (i + .5) * pi / 4, 43), polar(centre, (i + .5) * pi / 4, 60)}), 0xd83020, 4)(c);
        }
        // The frame is drawn after the bars and is wide enough to cover their outer ends and the
        // edge of the lit pane.
        drawn(octagon(61), 0xb82018, 11)(c);
    });
    figure.mark(drawn(octagon(62), 0xffd060, 1.6));
    blossom(figure, centre, 16, 0xff88b0, 5, .3 * swing(phase));
    figure.outline({0x2c0808, .95});
}

void jadeComb(Figure& figure, double phase) {
    // The turn is worked out once and kept in the lambda, so teeth, back and gold band swing as
    // one piece about the same point.
    const auto placed = [turn = -.2 + .1 * swing(phase, 2)](const Shape& shape) { return turned(shape, {75, 67}, turn); };
    const Paint jade = down(14, 120, {0xe0ffe8, 0x78e0b0, 0x30a880});
    std::vector<Shape> teeth;
    // The teeth end at 109 on the outside and 114 in the middle, a slight arch. They start at 62,
    // above the lower edge of the back at 68, so no gap opens between them.
    for (int i = 0; i < 11; i++) teeth.push_back(strand({{25. + i * 10, 62}, {25. + i * 10, 114 - std::abs(i - 5.)}}, 8, 4));
    figure.add(matter::glass, placed(together(teeth)), jade);
    figure.add(matter::glass, placed(blob("16,68 | 26,36 52,20 75,16 98,20 124,36 134,68 |")), jade,
               drawn(placed(together({arc({44, 48}, 8, 1, 6), arc({106, 48}, 8, 3.4, 8.4), curve("30,38 54,26 75,23 96,26 120,38")})), 0x188868, 2));
    figure.add(matter::cast(metal::gold), placed(wire("18,67 132,67", 7)));
    blossom(figure, {71, 44}, 15, 0xfff4f8);
    figure.outline({0x08281c, .95});
}

void greenCup(Figure& figure, double phase) {
    for (int i = 0; i < 3; i++) {
        // Each wisp is one radian ahead of the one before, so they don't sway in step. The cosine
        // completes one turn per phase, so the movement repeats smoothly. The foot of a wisp stays
        // at its x, hidden behind the cup's rim.
        const double x = 53. + i * 22, curl = 5 * std::cos(fullTurn * phase + i);
        figure.add(matter::glass, strand({{x, 44}, {x + curl, 32}, {x - curl, 19}, {x + curl, 6}}, 7, 2), 0xfff8f0);
    }
    figure.add(matter::porcelain, oval({75, 116}, 62, 13), 0x38a048, drawn(oval({75, 115}, 59, 11), 0xffd870, 2));
    figure.add(matter::porcelain, together({plate(55, 104, 40, 13, 4), blob("24,54 | 126,54 | 116,88 94,108 56,108 34,88")}),
               down(54, 112, {0x88e058, 0x148038}), [](cairo_t* c) {
        for (double angle : {-1.1, -.55, 0., .55, 1.1}) drawn(leaf({75, 104}, Point{75, 104} + dial(angle, 32), 7), 0xfff0a8, 1.8)(c);
    });
    figure.add(matter::cast(metal::gold), oval({75, 54}, 52, 13));
    // Smaller than the gold oval by 4 sideways and 3 in height, so what remains of the gold is the
    // rim.
    figure.mark(oval({75, 54}, 48, 10), 0xf0f8e0);
    figure.mark(oval({75, 57}, 42, 7), down(50, 64, {0xb86818, 0xf0b040}));
    figure.outline({0x08240c, .95});
}

void bronzeMirror(Figure& figure, double phase) {
    const Point centre{75, 54};
    const Matter bronze = matter::cast(metal::bronze);
    figure.add(matter::lacquered, blob("30,130 | 40,116 66,110 66,98 | 84,98 | 84,110 110,116 120,130 | 75,125"), 0xb83020);
    std::vector<Shape> lobes;
    // The discs reach 52 from the centre and form the scalloped edge. They leave a hole in the
    // middle, which the mirror's face covers.
    for (int i = 0; i < 8; i++) lobes.push_back(disc(polar(centre, i * pi / 4, 34), 18));
    figure.add(bronze, together(lobes));
    for (int i = 0; i < 8; i++) bead(figure, polar(centre, i * pi / 4, 45), 3.2, 0x28d0c0);
    figure.add(matter::cast(metal::gold), ring(centre, 40, 35));
    // Added to the x of both streaks, so that they sweep over the glass at a fixed distance from
    // each other.
    const double gleam = 24 * swing(phase);
    // The radius is half a unit more than the inside of the gold ring, so no bronze shows between
    // them.
    figure.add(matter::paper, disc(centre, 35.5), along({45, 24}, {105, 84}, {0xfff8e0, 0xffd898, 0xc88848}),
               all({drawn(curve({{40 + gleam, 76}, {84 + gleam, 14}}), {0xffffff, .8}, 10),
                    drawn(curve({{54 + gleam, 82}, {98 + gleam, 20}}), {0xffffff, .6}, 3.4)}));
    for (double x : {24., 126.}) silkTassel(figure, {x, 66}, 40, 0xf02848, swing(phase, 2));
    figure.outline({0x241004, .95});
}

}  // namespace art::slot_ostrevik
