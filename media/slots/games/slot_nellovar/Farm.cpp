/*
 * Paints the farm's symbols for the reels, together with an ear of wheat, a barn and a bale that
 * take a position and so can be set into larger pictures too. The moving symbols work out each
 * frame from the phase alone and store nothing between frames. Shapes are added from back to
 * front, and a symbol's outline comes last, once all its shapes are there. The three placeable
 * parts add no outline, which leaves that to whoever calls them.
 */
#include "media/paint/Noise.h"
#include "media/parts/Busts.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

// Joins stalk and grains into one shape, so that a single gradient runs from foot to tip. The
// angle counts from the x axis with y pointing down, so -pi / 2 stands upright.
void wheatEar(Figure& figure, Point foot, double angle, double length) {
    std::vector<Shape> parts{wire({foot, polar(foot, angle, length * .9)}, length * .04)};
    // The loop stops at .86, which gives five pairs of grains. They are .22 of the length and lean
    // out by .55, so the last pair ends slightly beyond the stalk, at about 1.05 of the length.
    for (double far = .42; far < .9; far += .11)
        for (const double side : {-1., 1.})
            parts.push_back(leaf(polar(foot, angle, length * far), polar(polar(foot, angle, length * far), angle + side * .55, length * .22), length * .055));
    figure.add(matter::horn, together(parts), along(foot, polar(foot, angle, length), {0xd89828, 0xffe880}));
}

// A phase from 0 to 1 turns the wheel by a quarter. The hub star has 4 points and the tread 16, so
// both look the same after that quarter and the loop closes without a jump. Other numbers of
// points must stay multiples of 4.
static void tractorWheel(Figure& figure, Point axle, double radius, double phase) {
    figure.add(matter::hide, together({disc(axle, radius * .92), star(axle, 16, radius * 1.06, radius * .8, phase * pi / 2)}), 0x383840);
    figure.add(matter::lacquer(3), disc(axle, radius * .58), 0xf0e8d8,
               drawn(star(axle, 4, radius * .44, radius * .16, phase * pi / 2), 0xa02820, radius * .07));
    rivet(figure, axle, radius * .15, metal::steel);
}

void tractor(Figure& figure, double phase) {
    // The puffs grow and climb to the left, from radius 5 at x 112 to 8.2 at x 90. They are drawn
    // before the view is shifted, so the shaking of the body doesn't reach them.
    for (int i = 0; i < 3; i++) figure.add(matter::cloth, disc({112. - i * 11, 20 - i * 4 - 2 * swing(phase + i * .3, 2)}, 5. + i * 1.6), 0xf0f0f8);
    // From here until the plain view() below, everything rides on this small up and down movement.
    figure.view({0, 2 * swing(phase, 4)}, 150);
    figure.add(matter::cast(metal::chrome), wire("114,62 114,32", 7));
    figure.add(matter::lacquer(3), facet("22,18 72,18 82,64 82,100 20,100"), 0x38b040);
    figure.add(matter::glass, facet("29,25 66,25 74,60 28,60"), down(25, 60, {0xe0f8ff, 0x68b8f0}), drawn(curve("50,24 50,62"), 0x208030, 4));
    figure.add(matter::lacquer(2), plate(14, 11, 66, 9, 4), 0xfffaf0);
    figure.add(matter::lacquered, blob("78,58 | 128,60 141,72 141,100 | 78,100 |"), down(58, 100, {0x68d848, 0x188030}),
               all({drawn(rungs("108,82 136,82", 20, 20, 4, 0), 0x0c4018, 2.4), painted(plate(78, 66, 60, 3.4), white)}));
    bead(figure, {140, 68}, 5.4, 0xfff080);
    // With radius 38 and width 7 the inner edge of the mudguard is at 34.5, just outside the
    // tread, which reaches 32 * 1.06 = 33.9.
    figure.add(matter::lacquered, drawn(arc({44, 96}, 38, -2.9, -.2), 0x38b040, 7));
    // The view goes back before the wheels, so they stay on the ground while the body shakes above
    // them.
    figure.view();
    tractorWheel(figure, {44, 97}, 32, phase);
    tractorWheel(figure, {118, 110}, 19, phase);
    figure.outline({0x0c1c0c, .95});
}

// All shapes are laid out around the middle of the ground line, with y negative upwards, and moved
// to foot. The gradients aren't moved with them, which is why they add foot.y themselves.
void barnAt(Figure& figure, Point foot, double open) {
    const auto placed = [&](const Shape& shape) { return moved(shape, foot); };
    // The silo comes first: it starts at x 36 and the barn's wall, which reaches 42, covers its
    // edge.
    figure.add(matter::cast(metal::silver), placed(plate(36, -100, 32, 112, 16)), white, drawn(placed(rungs("52,-84 52,0", 34, 34, 5)), {0x303848, .5}, 1.2));
    figure.add(matter::wood, placed(facet("-58,0 -58,-58 -42,-92 -8,-110 26,-92 42,-58 42,0")),
               down(foot.y - 110, foot.y, {0xf84838, 0xb01c18}), drawn(placed(rungs("-58,-55 42,-55", 120, 120, 11, 0)), {0x600808, .4}, 1.2));
    figure.add(matter::lacquer(2), drawn(placed(curve("-65,-52 | -45,-95 | -8,-114 | 29,-95 | 49,-52")), 0xfffaf0, 7));
    figure.add(matter::paper, placed(plate(-20, -88, 24, 22)), 0xffd050, drawn(placed(plate(-20, -88, 24, 22)), white, 5));
    figure.mark(placed(plate(-34, -50, 52, 50)), down(foot.y - 50, foot.y, {0x301008, 0xffc840}));
    // Each half of the door is 26 wide. With open 0 they meet at -8 and close the 52 units of the
    // doorway; with 14 they leave a gap of 28, and the outer edges, at -48 and 32, still lie on
    // the wall.
    for (const double x : {-34 - open, -8 + open})
        figure.add(matter::paper, placed(plate(x, -50, 26, 50)), 0xc82420,
                   drawn(placed(moved(together({plate(0, -50, 26, 50), curve("0,-50 26,0"), curve("26,-50 0,0")}), {x, 0})), white, 3.6));
}

void redBarn(Figure& figure, double phase) {
    barnAt(figure, {76, 121}, 14 * pulse(phase));
    // The grass starts at 120, one unit above the barn's foot, and hides its lower edge.
    figure.add(matter::leaf, plate(8, 120, 138, 13, 6), 0x68b830);
    figure.outline({0x280808, .95});
}

void maizeCob(Figure& figure, double phase) {
    // Cob and kernels go through the same turn about (75, 70), so the rows can be laid out on an
    // upright cob.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 70}, .55); };
    const Shape cob = placed(blob("75,-2 90,12 98,60 94,116 56,116 52,60 60,12"));
    // Six columns of kernels follow the taper of the cob: their spacing grows from 5.4 at the tip
    // to 8.6 from y 50 on. The darker fill shows as joints between them. The colour depends on the
    // place and not on the phase, so kernels don't flicker.
    figure.add(matter::wax, cob, 0xc88008, [&](cairo_t* c) {
        for (double y = 0; y < 116; y += 8.4)
            for (double x = -2.5; x < 3; x++)
                painted(placed(plate(75 + x * (5.4 + 3.2 * smooth(0, 50, y)) - 3.8, y, 7.6, 7.4, 3)), mix(0xfff070, 0xffc018, noise(x * 3, y)))(c);
    });
    // -1.02 is the axis of the cob, -pi / 2 + .55. A change of the cob's tilt needs the same
    // change here, or the husks no longer open evenly about it.
    for (const double side : {-1., 1.})
        greenLeaf(figure, {44, 120}, polar({44, 120}, -1.02 + side * (.5 + .12 * pulse(phase, 2)), 94), 14, {0x287820, 0xb8f060}, side * 8);
    greenLeaf(figure, {44, 120}, {80, 76}, 13, {0x388828, 0xc8f878});
    figure.add(matter::leaf, wire("44,118 37,127", 9), 0x98c050);
    figure.outline({0x182008, .95});
}

// The cow chews a daisy.
void dairyCow(Figure& figure, double phase) {
    // The sideways grinding of the jaw and the bobbing of the daisy come from this one value.
    const double chew = 3 * swing(phase, 3);
    const Paint hide = down(10, 112, {0xffffff, 0xfff4ec, 0xd8b8b4});
    for (const double side : {-1., 1.}) {
        const auto at = [&](double x, double y) { return Point{75 + side * x, y}; };
        figure.add(matter::hide, leaf(at(26, 40), at(71, 46 + 5 * swing(phase, 2)), 13, side * 7), side < 0 ? 0x40303c : 0xfff0ec,
                   painted(leaf(at(34, 42), at(64, 47), 6, side * 5), 0xff9cac));
        figure.add(matter::horn, strand({at(18, 24), at(33, 17), at(34, 2)}, 12, 3), along(at(18, 24), at(34, 2), {0xc89858, 0xfff4d8}));
    }
    figure.add(matter::hide, blob("46,84 | 22,104 10,136 | 140,136 | 128,104 104,84 |"), hide, painted(oval({118, 126}, 24, 20), 0x40303c));
    figure.add(matter::hide, blob("75,13 100,20 107,42 101,70 104,96 75,112 46,96 49,70 43,42 50,20"), hide,
               painted(together({blob("38,10 | 62,10 66,34 62,62 44,70 34,50"), oval({103, 24}, 12, 16, .3)}), 0x40303c));
    // The left eye has a dark lid because it lies in the patch. Both close at the same moment.
    for (const double x : {56., 94.})
        roundEye(figure, {.centre = {x, 49}, .radius = 10.5, .bright = 0xa86430, .dark = 0x281008, .lid = x < 75 ? 0x604858 : 0xf8e0dc, .pupil = .6,
                          .closed = moment(phase, .5, .25)});
    for (const double lean : {-1., 0., 1.}) figure.add(matter::fur, leaf({75, 12}, {75 + lean * 16, 30 - std::abs(lean) * 5}, 7, lean * 3), 0xf0a048);
    // The muzzle, mouth and cheeks shift by the full chew and the nostrils by .6 of it, so the
    // movement fades towards the still upper face.
    figure.add(matter::wax, oval({75 + chew, 91}, 39, 22), down(70, 114, {0xffd0d0, 0xff98a8}));
    for (const double side : {-1., 1.}) figure.mark(oval({75 + side * 17 + chew * .6, 85}, 5, 6.4, side * .3), 0x8c2c48);
    figure.mark(drawn(curve({{46 + chew, 92}, {56 + chew, 101}, {75 + chew, 105}, {96 + chew, 100}, {105 + chew, 90}}), 0x9c3850, 3));
    for (const double side : {-1., 1.}) figure.smudge(oval({75 + side * 33 + chew, 88}, 7, 5), {0xff4868, .5}, 2);
    figure.add(matter::hide, wire("36,114 75,124 114,114", 8), 0xe02030);
    figure.add(matter::cast(metal::gold), blob("62,136 | 66,122 75,118 84,122 88,136 |"));
    // The stalk starts at the mouth and follows it sideways, while its other end rises and falls
    // with the blossom.
    figure.add(matter::leaf, wire({{92 + chew, 99}, {112, 104}, {126, 92 + chew}}, 3.6), 0x48b030);
    blossom(figure, {130, 88 + chew}, 17, 0xffffff, 9, .3 * swing(phase));
    endBelow(figure);
    figure.outline({0x241018, .95});
}

// Draws a round bale from the front, with its side running off to the right. Turn rotates only the
// coil on the face; straw and strings stay where they are.
void baleAt(Figure& figure, Point middle, double radius, double turn) {
    // The straws lie at right angles to the radius, so they run round the middle. Their number
    // grows with the radius, 368 for 46 and 144 for 18. The area reaches 2 radii to the right
    // because the side ends at 1.7.
    const Drawing straw = hairs(int(radius * 8), middle - Point{radius, radius}, middle + Point{radius * 2, radius},
                                {.colours = {0xfff4b0, 0x885010}, .length = radius * .24, .thickness = .6, .strength = .6,
                                 .direction = [=](Point at) { return angleOf(middle, at) + pi / 2; }});
    figure.add(matter::fur, plate(middle.x - radius * .8, middle.y - radius, radius * 2.5, radius * 2, radius * .8), 0xe0a030,
               all({straw, drawn(together({arc(middle + Point{radius * .15, 0}, radius * 1.02, -1.5, 1.5),
                                           arc(middle + Point{radius * .45, 0}, radius * 1.02, -1.5, 1.5)}), 0xc82820, radius * .06)}));
    Line coil;
    // The last angle is 25.8, a little over four turns, and its distance is 25.8 / 28 = .92 of the
    // radius, so the coil ends at the edge of the face.
    for (double angle = 0; angle < 26; angle += .6) coil.push_back(polar(middle, angle + turn, radius * angle / 28));
    figure.add(matter::fur, oval(middle, radius * .92, radius), 0xffd860, all({straw, drawn(curve(coil), {0x985810, .8}, radius * .05)}));
}

void hayBale(Figure& figure, double phase) {
    figure.add(matter::wood, wire("112,50 136,6", 6), 0xa86030);
    figure.add(matter::cast(metal::silver), drawn(together({curve("102,50 110,30 121,30 128,40 120,58"), curve("120,32 111,54")}), white, 3.4));
    // One full turn for each run of the phase brings the coil back to where it began.
    baleAt(figure, {54, 84}, 46, fullTurn * phase);
    wheatEar(figure, {128, 130}, -1.4 + .15 * swing(phase), 56);
    figure.outline({0x301804, .95});
}

}  // namespace art::slot_nellovar
