/*
 * Draws the animated characters among the symbols: a bearded captain, a squid, a crab and a tuna.
 * A character is built back to front in fixed coordinates centred near x 75, so a later add or
 * mark covers an earlier one, and the dark outline closes the drawing. Motion comes from phase
 * alone, fed through swing, pulse and moment; no state is kept between calls. The squid is
 * assembled from two helpers, with tentacle called for the arms before squidHead hides their
 * roots.
 */
#include "media/paint/Clay.h"
#include "media/parts/Faces.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

// The coat goes on before the head, so that the beard falls over the collar. The inner block ends
// the life of the Leaning object before the nameplate and outline are drawn.
void captain(Figure& figure, double phase) {
    const Face him{.centre = {75, 54}, .size = 23, .skin = 0xf8b890, .iris = 0x38a8e8, .lashes = 0x686878, .closed = moment(phase, .5, .22),
                   .smile = .9, .man = true, .turn = .3, .frown = -.3, .wry = .6};
    const Paint oilskin = down(6, 116, {0xfff060, 0xffc010, 0xd88400});
    figure.add(matter::lacquered, blob("18,114 | 28,90 75,78 122,90 132,114 |"), oilskin);
    figure.add(matter::lacquered, blob("40,34 110,34 120,66 | 75,72 30,66 |"), 0xc88000);
    {
        // The cosine starts the lean at its extreme, -.08 at phase 0, and passes through upright
        // on the way to .08.
        const Leaning head(figure, him, -.08 * std::cos(fullTurn * phase));
        face(figure, him);
        figure.add(matter::fur, blob("51,56 | 58,70 75,76 92,70 99,56 | 104,80 92,101 75,110 | 58,101 46,80"), down(56, 110, {0xffffff, 0xc0c8dc}),
                   hairs(300, {44, 56}, {106, 110}, {.colours = {0xffffff, 0x8890b0}, .length = 8, .direction = awayFrom({75, 50})}));
        // The mouth must come after the beard, which would otherwise cover it, and before the
        // moustache, which overlaps its top edge.
        figure.mark(oval({75, 78}, 7, 3 + 2 * pulse(phase, 3)), 0x701820);
        figure.addPair(matter::fur, strand("75,70 64,73 54,70", 9, 2), white);
        figure.addPair(matter::fur, strand("70,45 62,42 54,45", 5, 3), white);
        figure.add(matter::skin, oval({75, 64}, 6, 5), 0xf89078);
        figure.add(matter::wood, together({wire("82,79 96,88 110,88", 3.6), plate(106, 72, 14, 19, 5)}), 0x904820);
        // Puffs grow as they climb: with no pulse they sit at (118, 64), (124, 53) and (130, 42)
        // with radii 4, 5.6 and 7.2. The pulse lifts them together by up to 4 for a pulse of 1.
        for (int i = 0; i < 3; i++) figure.add(matter::cloth, disc({118. + i * 6, 64 - i * 11 - 4 * pulse(phase, 2)}, 4 + i * 1.6), 0xe8f0ff);
        figure.add(matter::lacquered, blob("48,32 | 54,12 75,5 96,12 102,32 |"), oilskin,
                   drawn(together({curve("75,5 64,16 62,32"), curve("75,5 86,16 88,32")}), {0xa86000, .6}, 1.1));
        figure.add(matter::lacquered, blob("30,48 | 44,28 75,21 106,28 120,48 | 100,39 75,35 50,39"), oilskin);
    }
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x281804, .95});
}

// The line must yield at least one place, because places.front() anchors the shading. With fewer
// than three places the arm is drawn without suckers.
void tentacle(Figure& figure, const Line& line, double width) {
    // Suckers sit along one side, and shrink towards the tip.
    const Line places = placesAlong(line, width * .36);
    std::vector<Shape> rims, cups;
    // The loop skips both ends, and the last one because the angle needs a following place.
    // Writing i + 1 < size, not i < size - 1, avoids unsigned wrap on an empty list.
    for (std::size_t i = 1; i + 1 < places.size(); i++) {
        // For width 16 and ten places, sucker 5 has remaining .5, so its size is 16 * .125 = 2 and
        // it sits 1.92 off the centre line.
        const double remaining = 1 - double(i) / double(places.size()), size = width * (.05 + .15 * remaining), angle = angleOf(places[i], places[i + 1]);
        const Point at = polar(places[i], angle + pi / 2, width * .24 * remaining);
        rims.push_back(oval(at, size, size * .8, angle));
        cups.push_back(oval(at, size * .5, size * .4, angle));
    }
    const Shape arm = strand(line, width, width * .14);
    // Cups are half the size of the rims and painted after them, which leaves a pale ring around a
    // dark middle.
    Clay(figure).mass(arm, .9).swell(together(rims), width * .05).finish(matter::wax, all({
        filled(around(places.front() - Point{width, width}, width * 9, {0xd088ff, 0xa048f0, 0x6020b8})), painted(together(rims), 0xffc8f0),
            painted(together(cups), 0xb03890)}));
}

void squidHead(Figure& figure, Point eyes, double size, double closed, double frown) {
    // Shapes are written around the point between the eyes at size 1. Scaling must come before
    // moving, or the position of the eyes would be scaled as well.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), eyes); };
    // Paint does not pass through laid, so its limits are worked out in picture coordinates. For
    // eyes.y 73 and size 1.02 they run from about 5.7 to 93.4.
    const Paint skin = down(eyes.y - 66 * size, eyes.y + 20 * size, {0xf088ff, 0xa848f0, 0x7028c8});
    figure.add(matter::wax, laid(blob("0,-68 | 18,-56 36,-40 | 16,-32 -16,-32 -36,-40 | -18,-56")), skin);
    figure.add(matter::wax, laid(oval({0, 2}, 27, 18)), skin);
    figure.add(matter::wax, laid(blob("0,-66 | 15,-48 23,-26 24,-11 | 0,-15 -24,-11 | -23,-26 -15,-48")), skin,
               spots(20, eyes - Point{20, 58} * size, eyes + Point{20, -18} * size, 1.2 * size, 2.8 * size, {0xffd8ff, .7}));
    for (const double side : {-1., 1.}) {
        const Point at = eyes + Point{side * 14, 1} * size;
        eyeIn(figure, {.centre = at - Point{side, 0}, .radius = 7 * size, .bright = 0xffe040, .dark = 0xe06810, .lid = 0x9038e0,
                       .closed = closed}, oval(at, 10 * size, 10.5 * size));
        // A positive frown lowers the inner end of the brow and raises the outer one: at frown 1
        // they lie at -4 and -12, and y grows downwards.
        figure.add(matter::wax, laid(wire({{side * 4, -8 + 4 * frown}, {side * 24, -8 - 4 * frown}}, 5.4)), 0x6820b8);
    }
}

// Four paths, each used as it stands and mirrored about x 75, give eight arms.
void squid(Figure& figure, double phase) {
    int number = 0;
    for (const char* path : {"62,84 34,84 18,62 22,36 12,22", "62,86 40,98 16,94 8,78", "68,88 54,104 32,108", "72,88 68,110"})
        for (const double side : {-1., 1.}) {
            Line arm(path);
            // The root, point 0, stays put under the head, and the sway grows by 1.3 a point, so
            // point 4 moves 5.2 at full swing. Arms 0, 3 and 6 go against the others, which keeps
            // the two sides from moving as exact mirror images.
            for (std::size_t i = 1; i < arm.size(); i++) arm[i].y += double(i) * 1.3 * swing(phase, 2) * (number % 3 ? 1 : -1);
            tentacle(figure, side < 0 ? arm : mirrored(arm, 75), 16);
            number++;
        }
    squidHead(figure, {75, 73}, 1.02, moment(phase, .5, .25));
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x1c0638, .95});
}

void crab(Figure& figure, double phase) {
    const Paint shell = down(14, 120, {0xffb858, 0xff7018, 0xc83808});
    for (const char* leg : {"50,90 22,86 | 8,102", "50,96 26,102 | 18,122", "54,102 40,112 | 40,128"})
        figure.addPair(matter::lacquered, strand(leg, 10, 3), shell);
    figure.addPair(matter::lacquered, wire("46,80 26,70 24,54", 10), shell);
    // This half of the claw turns about (28, 40), while the half added next is still, so the claw
    // opens and shuts. The still half comes later and covers the hinge.
    figure.addPair(matter::lacquered, turned(blob("30,44 | 44,36 48,16 | 38,28 26,32 |"), {28, 40}, -.35 * pulse(phase, 3)), shell);
    figure.addPair(matter::lacquered, blob("24,60 8,44 10,22 30,7 | 26,26 36,40 35,54"), shell);
    figure.addPair(matter::lacquered, wire("64,70 62,52", 6), shell);
    figure.add(matter::lacquered, blob("75,62 104,68 120,84 | 108,104 75,115 42,104 30,84 | 46,68"), shell,
               spots(16, {44, 66}, {106, 82}, 1.2, 2.6, {0xfff0c0, .7}));
    for (const double x : {62., 88.})
        eyeIn(figure, {.centre = {x + (75 - x) * .1, 49}, .radius = 5, .bright = 0x3890d0, .dark = 0x081838, .lid = 0xff8020,
                       .closed = moment(phase, .5, .25)}, disc({x, 48}, 9));
    figure.mark(painted(blob("59,90 | 75,94 91,90 | 84,101 66,101"), 0x600c10, painted(oval({75, 103}, 9, 5), 0xff8090)));
    figure.outline({0x380c04, .95});
}

void tuna(Figure& figure, double phase) {
    figure.view({-2, -5}, 162);
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 67}, .36 + .12 * swing(phase, 2)); };
    // The tail first beats about its own joint in the level fish, then takes the tilt of the body.
    // The other order would leave the joint behind as the body rocks.
    const auto tail = [&](const Shape& shape) { return laid(turned(shape, {122, 66}, .25 * swing(phase, 4))); };
    figure.add(matter::horn, tail(blob("118,66 | 130,48 148,32 | 138,66 148,98 | 130,84")), 0x3868c0);
    figure.add(matter::horn, laid(together({blob("52,42 | 62,24 74,18 | 76,42 |"), blob("82,44 | 94,28 104,26 | 98,52 |"),
                                            blob("80,88 | 92,104 102,108 | 98,80 |")})), 0xffd028);
    for (const double x : {102., 109., 116.})
        for (const double side : {-1., 1.})
            figure.mark(laid(facet({{x - 3, 66 + side * (128 - x) * .5}, {x + 4, 66 + side * ((128 - x) * .5 + 8)}, {x + 4, 66}})), 0xffd028);
    figure.add(matter::pearl, laid(blob("2,68 | 22,46 58,36 96,48 126,63 | 126,69 | 96,84 58,96 22,88")), 0xe8f0ff, [&](cairo_t* c) {
        // Markings need laid too, as they are painted in picture coordinates and would otherwise
        // stay level while the body tilts.
        painted(laid(blob("0,62 30,58 70,62 130,66 130,20 0,20")), 0x2858c0)(c);
        drawn(laid(curve("30,60 70,64 126,66")), 0x58e0f0, 4)(c);
        drawn(laid(together({curve("36,50 42,68 34,88"), curve("3,69 14,73 22,72")})), 0x182858, 1.6)(c);
    });
    figure.add(matter::horn, laid(leaf({44, 72}, {80, 80}, 5, 2)), 0x3868c0);
    // The eye is not a Shape and cannot go through laid, so its place is turned by hand. The .12 *
    // swing(phase, 2) must match the one in laid, or the eye would slide over the head.
    roundEye(figure, {.centre = polar({75, 67}, pi + .47 + .12 * swing(phase, 2), 53), .radius = 5.4, .bright = 0xffe070, .dark = 0xb08020,
                      .lid = 0x2858c0, .pupil = .6});
    for (const Point at : Line("22,100 40,110 124,26")) bubble(figure, at, 5);
    figure.outline({0x081430, .95});
}

}  // namespace art::slot_delvarosk
