/*
 * Draws the submarine, the periscope and the parrot in his helmet, along with the porthole that
 * other drawings of the game share. The submarine and the helmet come without nameplate or
 * outline, so they can be set into larger pictures; the functions for finished symbols call them
 * and add what is missing, the outline last. Motion follows from the phase or from the call and
 * closed values passed in, and no state is kept between calls.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

void porthole(Figure& figure, Point centre, double radius) {
    figure.add(matter::cast(metal::brass), ring(centre, radius, radius * .66));
    // The glass is slightly wider than the ring's opening, .68 against .66 of the radius, so that
    // no gap shows between them. The glow is centred below the middle.
    figure.add(matter::glass, disc(centre, radius * .68), around(centre + Point{0, radius * .3}, radius, {0xfff6b0, 0xffb030, 0xc85010}));
}

// The flag is laid out with the top of its pole at the origin and then moved to the given point.
static void pirateFlag(Figure& figure, Point top, double wave) {
    const auto placed = [&](const Shape& shape) { return moved(shape, top); };
    figure.add(matter::cast(metal::brass), placed(together({wire("0,0 0,30", 2.6), disc({0, 0}, 2.6)})));
    // The points at x -1 stay fixed to the pole. The middle ones move with the wave and the
    // corners at the free end against it, which makes a ripple instead of a plain shift.
    figure.add(matter::silk, placed(blob({{-1, 2, corner}, {-16, 1 + wave}, {-34, 3 - wave, corner}, {-29, 12, corner},
                                          {-35, 22 - wave, corner}, {-16, 21 + wave}, {-1, 22, corner}})), 0x2c2838);
    figure.mark(drawn(placed(together({curve("-22,13 -9,20"), curve("-22,20 -9,13")})), white, 1.8));
    figure.mark(placed(together({disc({-15.5, 9}, 4.8), plate(-18, 11, 5, 4.5)})), white);
    figure.mark(placed(together({disc({-17.4, 9}, 1.3), disc({-13.6, 9}, 1.3)})), 0x14101c);
}

void submarine(Figure& figure, double phase) {
    const Matter brass = matter::cast(metal::brass);
    // The screw is seen from the side, so its blades shorten and lengthen as it turns. The
    // absolute cosine is 1 at phase 0, falls to 0 at one sixth and is back at 1 at phase 1 after
    // three such rounds, so the loop closes smoothly.
    const double screw = std::abs(std::cos(fullTurn * 1.5 * phase));
    pirateFlag(figure, {64, 5}, 2 * swing(phase, 2));
    figure.add(brass, together({wire("88,40 88,18 92,13 101,13", 6), oval({103, 13}, 3.4, 6)}));
    figure.add(matter::forged(metal::copper, 5), blob("58,50 | 61,31 | 94,31 | 99,50 |"));
    figure.add(brass, plate(57, 28, 41, 6, 3));
    figure.add(matter::lacquer(3), blob("42,66 | 20,44 | 13,48 | 21,76 | 13,102 | 20,106 | 42,86 |"), 0x14a090);
    // At full spread the two blades lie 10 above and below the shaft and are 11 in half height;
    // edge on they shrink to 2 and meet at y 76. The hull is painted later and covers the inner
    // end of the shaft.
    figure.add(brass, together({wire("7,76 24,76", 4), oval({8, 76 - 10 * screw}, 4.4, 2 + 9 * screw), oval({8, 76 + 10 * screw}, 4.4, 2 + 9 * screw)}));
    const Shape hull = blob("20,76 40,54 82,42 122,50 142,76 122,102 82,109 40,98");
    // The green belly reaches beyond the hull at both ends so that no orange is left at the tips.
    // The gold line runs through the same three points as the belly's upper edge and hides the
    // seam, so the two must be changed together.
    figure.add(matter::lacquered, hull, down(42, 109, {0xffc090, 0xe8702c, 0x8a2c10}),
               all({painted(blob("10,88 | 80,94 150,86 | 150,120 | 10,120 |"), 0x0e7c74), drawn(curve("10,88 80,94 150,86"), 0xffd870, 2.4),
                    drawn(together({curve("46,46 41,76 46,106"), curve("116,44 122,76 116,108")}), {0x5a1c08, .7}, 1.6)}));
    for (Point at : Line("50,57 47,68 47,80 113,54 117,66 117,79")) rivet(figure, at, 1.8, metal::brass);
    porthole(figure, {65, 72}, 13);
    porthole(figure, {96, 72}, 13);
    figure.add(matter::glass, oval({136, 74}, 7, 12), around({137, 74}, 12, {0xffffff, 0x8cf0ff, 0x1c8cb8}));
    // The light is centred between the two portholes, at x 65 and 96, so that both seem to
    // brighten together.
    figure.shine({80, 72}, 40, {0xffe890, .4 * pulse(phase, 2)});
}

void wildSubmarine(Figure& figure, double phase) {
    submarine(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::copper, {75, 119});
    figure.outline({0x240c06, .95});
}

void periscope(Figure& figure, double phase) {
    const Matter brass = matter::cast(metal::brass);
    figure.add(brass, wire("52,104 52,52 58,38 80,36", 30));
    for (double y : {66., 86.}) figure.add(matter::cast(metal::copper), plate(33, y, 38, 9, 4));
    figure.add(matter::cast(metal::copper), disc({92, 42}, 38));
    figure.add(brass, ring({94, 42}, 33, 26));
    // The rivets sit at 29.6, about the middle of a ring that runs from 26 to 33.
    for (int i = 0; i < 8; i++) rivet(figure, polar({94, 42}, i * pi / 4 + .4, 29.6), 2, metal::copper);
    const Point look{94 + 7 * swing(phase), 42};
    // The eye is confined to a disc of 26, the ring's inner radius, so it looks out from behind
    // the brass. With a swing of 1 it moves 7 aside, and its own 15 brings its edge to 22, still
    // inside the opening.
    eyeIn(figure, {.centre = look, .radius = 15, .bright = 0x7cf0ff, .dark = 0x0c58b0, .lid = 0xe89868, .closed = moment(phase, .5, .22)}, disc({94, 42}, 26));
    // The two waves are painted over the tube and hide its lower end at y 104, so that it seems to
    // rise from the water. Their inner points roll in opposite directions while the ends stay
    // level. The nearer row lies 9 lower, and the foam belongs to the one behind.
    for (int row = 0; row < 2; row++) {
        const double roll = 3 * swing(phase, 2) * (row ? -1 : 1), y = 100. + row * 9;
        const Line crest{{16, y + 3}, {40, y - 2 + roll}, {72, y + 2 - roll}, {104, y - 2 + roll}, {134, y + 3}};
        figure.add(matter::glass, wire(crest, 14), row ? 0x0c88b0 : 0x58e8e0);
        if (!row) foam(figure, crest, 4.4);
    }
    nameplate(figure, "SCATTER", scatterViolet, metal::copper, {75, 119});
    figure.outline({0x1c1004, .95});
}

// The layers go from the shell through the dark opening and the bird to the copper ring. The ring
// comes last and starts at 34, just inside the opening's 35, so it covers that edge and whatever
// plumage reaches it.
void divingHelmet(Figure& figure, double call, double closed) {
    const Matter brass = matter::cast(metal::brass);
    const double squawk = 4 * call;
    figure.addPair(brass, plate(22, 40, 14, 24, 5));
    figure.add(brass, together({plate(67, 2, 16, 12, 3), disc({75, 53}, 45)}));
    figure.mark(disc({75, 54}, 35), around({75, 50}, 40, {0x7ce8e0, 0x0c5868}));
    for (int i = 0; i < 3; i++) feather(figure, {{68, 40}, Point{68, 40} + dial(-.9 + i * .5, 19), 4.4, 0xff5020, 0xffd838});
    figure.add(matter::feather, blob("54,80 50,54 62,34 84,34 94,54 90,82 72,88"), down(32, 88, {0xff5c40, 0xd01420}));
    figure.add(matter::skin, oval({73, 53}, 12, 13), 0xfffaf0);
    // The lower beak drops by up to 4 while its two points at x 82 stay put, so it opens as if on
    // a hinge. The upper beak is painted afterwards and overlaps the joint.
    figure.add(matter::horn, blob({{82, 64, corner}, {97, 66 + squawk, corner}, {91, 75 + squawk}, {82, 74}}), 0x38303c);
    figure.add(matter::lacquered, blob("83,44 | 99,46 106,58 100,73 | 95,63 82,64 |"), down(44, 72, {0xfff0a0, 0xffa818}));
    roundEye(figure, {.centre = {73, 52}, .radius = 7.4, .bright = 0xfff8a0, .dark = 0xe0a818, .lid = 0xf0e8e0, .closed = closed});
    // The white arc lies over the bird, which makes him appear to be behind glass.
    figure.mark(drawn(arc({75, 54}, 29, 3.4, 4.3), {0xffffff, .7}, 3));
    figure.add(matter::cast(metal::copper), ring({75, 54}, 39, 34));
}

void divingParrot(Figure& figure, double phase) {
    const double flap = .45 * pulse(phase, 2);
    for (double side : {-1., 1.})
        for (int i = 0; i < 5; i++) {
            const Point shoulder{75 + side * 24, 104};
            // The feathers of a wing are .24 radians apart, from 1.95 down to .99 at rest. The
            // flap takes the same amount from all of them, so the fan lifts without spreading, and
            // side mirrors it for the other wing.
            feather(figure, {shoulder, shoulder + dial(side * (1.95 - i * .24 - flap), 46), 8, 0xe81c24, i < 2 ? 0x2c8cff : 0xffd030, side * -2});
        }
    // The body and then the breastplate cover the roots of the wing feathers, which start 24 to
    // either side of the middle.
    figure.add(matter::feather, oval({75, 112}, 30, 20), down(92, 132, {0xff4c38, 0xb01018}));
    figure.add(matter::forged(metal::copper, 4), blob("44,88 | 106,88 | 112,104 75,114 38,104"));
    for (Point at : Line("48,102 65,107 85,107 102,102")) rivet(figure, at, 2.6, metal::brass);
    // The helmet gets the same pulse as the wings, so the beak opens as they beat, while the blink
    // has its own moment in the loop.
    divingHelmet(figure, pulse(phase, 2), moment(phase, .5, .2));
    bubble(figure, {124, 22 - 6 * pulse(phase)}, 7);
    bubble(figure, {135, 42 - 10 * pulse(phase)}, 4.4);
    figure.outline({0x200c08, .95});
}

}  // namespace art::slot_abrentil
