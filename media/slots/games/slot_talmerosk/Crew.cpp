// The cat in his suit, and the tug as it comes straight at the player.
#include "media/parts/BeastBody.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

static constexpr Colour ginger = 0xff9428, stripe = 0xc04c08, suit = 0xf0f4ff, pink = 0xff4ca0, cyan = 0x28dcff;

// Builds helmet and head around one joint. Offsets and radii are multiplied by size, so the
// proportions hold at 1 as well as at 1.24.
void catInHelmet(Sculpture& cat, const Joint& joint, double size, double closed, double laugh) {
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    Mass& shell = cat.mass(finish::lacquer, 2 * size).on(joint);
    // The hollow spans z from -16 to 76 while the ball ends at 44, so it breaks through the front
    // and leaves the back wall standing. At the sides, 46 against 39 leaves a wall about 7 thick.
    shell.ball({}, at(46, 45, 44), suit).hollow(at(0, 1, 30), at(39, 38, 46), 0x142470);
    cat.mass(finish::metal, size).on(joint).ring(at(0, 1, 22), 39 * size, 3.4 * size, 0xd8e4ff);
    for (const double side : {-1., 1.}) cat.mass(finish::lacquer, size).on(joint)
        .limb(at(side * 42, 2, 2), 11 * size, at(side * 50, 2, 2), 9 * size, pink);
    cat.mass(finish::metal).on(joint).chain({{at(-24, -36, 0), 1.6 * size}, {at(-32, -46, 0), 1.4 * size}}, 0xd8e4ff);
    cat.mass({.gloss = 1, .focus = 60, .glow = .4}).on(joint).ball(at(-33, -47, 0), 4.6 * size, 0xff3858);
    const double u = 31 * size;
    // The head hangs on a joint derived from the helmet's, so a turn or nod of the helmet carries
    // the face along.
    const Joint head = joint.at(at(0, 7, 14));
    // The eyelids get 1.2 * closed - .2: a closed of 0 becomes -.2, and 1 stays 1.
    Mass& fur = beastHead(cat, {.joint = head, .size = u, .coat = ginger, .mask = 0xfff2dc, .nose = 0xff6c88, .iris = 0x60d838, .muzzle = .2,
                                .broad = .95, .cheeks = .12, .ears = Ears::pointed, .ear = .5,
                                .eye = 1.3, .closed = 1.2 * closed - .2, .laugh = laugh});
    // Places are divided by u so that the stripes grow with the head, and abs makes both sides
    // alike. On the brow cos(x * 24) peaks at x = 0 and .26, and the limit of .34 cuts off the
    // next peak, which leaves three stripes: one in the middle and one on either side.
    fur.on(head).pattern([u](Vec place, Colour before) {
        const double x = std::abs(place.x) / u, y = place.y / u;
        return (y < -.4 && x < .34 && std::cos(x * 24) > .2) || (x > .74 && y > -.2 && std::sin(y * 14) > .4) ? mix(before, stripe, .85) : before;
    });
    cat.mass(finish::lacquer, 3 * size).on(joint).chain({{at(-32, 38, 8), 5 * size}, {at(0, 46, 24), 5.5 * size}, {at(32, 38, 8), 5 * size}}, cyan);
}

// These arcs are flat marks on the figure, so they have to follow the put of the sculpture or it
// would cover them. The middle must match the x and y of the helmet's joint, which this function
// does not know.
void glint(Figure& figure, Point middle, double size) {
    figure.mark(drawn(arc(middle, 33 * size, 3.5, 4.3), {0xffffff, .7}, 3.6 * size));
    figure.mark(drawn(arc(middle, 33 * size, 4.45, 4.6), {0xffffff, .7}, 3.6 * size));
}

void spacesuit(Sculpture& cat, Vec neck, Vec left, Vec right) {
    Mass& trunk = beastBody(cat, {.coat = suit, .belly = suit, .foot = pink, .stout = 1.16, .turn = .1, .neck = neck, .left = left, .right = right,
                                  .fur = finish::cloth});
    for (const double side : {-1., 1.}) trunk.dye({side * 28, 0, 30}, {4.5, 120, 40}, pink, .1);
    trunk.dye({0, 44, 0}, {90, 6, 90}, 0x6878d0, .1);
    // Panel, lamps and light bar share this joint, which hangs from the neck. Its turn of .1
    // repeats that of the body; change both or the panel will sit askew on the chest.
    const Joint chest(neck + Vec{4, 42, 36}, {.turn = .1, .nod = -.1});
    cat.mass(finish::lacquer, 1).on(chest).plate(plate(-23, -16, 46, 32, 7), 0, 8, 3, 0x2c3c9c);
    int lamp = 0;
    // The counter sets the lamps at x = -13, 0 and 13 in the order of the colours.
    for (const Colour colour : {0xff3c50, 0xffd830, 0x38f080}) cat.mass({.gloss = 1, .focus = 60, .glow = .4}).on(chest)
        .ball({13. * lamp++ - 13, -5, 5}, 4.4, colour);
    cat.mass({.glow = .4}, 1).on(chest).limb({-13, 7, 4}, 3, {13, 7, 4}, 3, cyan);
}

void catAstronaut(Figure& figure, double phase) {
    const double wave = .3 * swing(phase, 2);
    Sculpture cat;
    Mass& shoulders = cat.mass(finish::cloth, 10);
    shoulders.ball({73, 122, -8}, {44, 24, 24}, suit);
    // The same wave shifts the paw and tilts it, which keeps the two in step: at .3 the paw is 4.8
    // further right and its way leans by .6 instead of .3.
    paw(cat, {}, {.from = {106, 112, 0}, .elbow = {126, 116, 10}, .to = {128 + 16 * wave, 82, 20}, .width = 19, .coat = suit, .foot = pink,
                  .way = {.3 + wave, -1, 0}}, finish::cloth);
    catInHelmet(cat, Joint({68, 55, 14}, {.turn = .26 - .5 * pulse(phase), .nod = .02, .tilt = .04}), 1, moment(phase, .5, .22), .5);
    cat.put(figure);
    glint(figure, {68, 55}, 1);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x10082c, .95});
}

// Two round panes for eyes, a broad bow for a chin.
void wildTugAlone(Figure& figure, double phase, double laugh) {
    const double thrust = pulse(phase, 3);
    constexpr Colour red = 0xf43020, yellow = 0xffc420, white_ = 0xf0f4ff;
    // The flames go straight onto the figure before the sculpture is put there, so the engines
    // hide their lower ends. At thrust 1 a tip is 60 above its jet and 14 further out.
    for (const double side : {-1., 1.}) {
        const Point jet{75 + side * 58, 76};
        figure.mark(leaf(jet, jet + Point{side * (8 + 6 * thrust), -52 - 8 * thrust}, 13),
                    along(jet, jet - Point{0, 56}, {0xffffff, 0x3fe8ff, 0x8848ff}));
    }
    Sculpture tug;
    for (const double side : {-1., 1.}) tug.mass(finish::metal, 2).limb({75 + side * 58, 72, -10}, 11, {75 + side * 56, 96, -10}, 13, 0xc8d4f0);
    tug.mass(finish::lacquer, 1).limb({75, 4, -14}, 13, {75, 22, -14}, 14, yellow).dye({75, 8, 0}, {30, 5, 40}, 0x282440, .05);
    Mass& cabin = tug.mass(finish::lacquer, 5);
    cabin.ball({75, 54, 0}, {46, 40, 26}, white_);
    eyes(tug, cabin, Joint({75, 50, 12}), {.at = {21, 0, 8}, .radius = 20, .iris = 0x1c98ff, .lid = white_, .gaze = {.35 * swing(phase), .1},
                                           .lower = .78, .wide = 1.02, .size = .66});
    tug.mass(finish::lacquer, 3).chain({{{34, 24, 6}, 6}, {{55, 19, 22}, 7}, {{95, 19, 22}, 7}, {{116, 24, 6}, 6}}, red);
    Mass& hull = tug.mass(finish::lacquer, 3);
    // The hollow removes what lies between y = 10 and 78. As the ball's middle is at 78, its lower
    // half remains as the bow. The cut also has to pass the ball in depth: 80 to -60 against 48 to
    // -36.
    hull.ball({75, 78, 6}, {67, 47, 42}, red).hollow(plate(-10, 10, 170, 68), 80, -60, 0x8c1018).dye({75, 128, 20}, {80, 18, 90}, 0x382c78, .1);
    tug.mass(finish::metal, 1).chain({{{9, 76, 4}, 4.4}, {{30, 80, 34}, 4.8}, {{75, 83, 49}, 5}, {{120, 80, 34}, 4.8}, {{141, 76, 4}, 4.4}}, yellow);
    // A laugh above 0 cuts the same mouth whatever its size. The cut stops at z = 34, and the
    // hull's front is at 48, so it is at most 14 deep. The hull is used here after another mass
    // was added, so the reference must still hold.
    if (laugh > 0) hull.hollow(blob("48,93 | 62,98 75,99 88,98 102,93 | 92,108 75,113 58,108"), 90, 34, 0x500c20);
    tug.put(figure);
}

void wildTug(Figure& figure, double phase) {
    wildTugAlone(figure, phase);
    nameplate(figure, "WILD", {0xff7848, 0xc82030, 0x600c20}, metal::silver, {75, 118});
    figure.outline({0x10082c, .95});
}

}  // namespace art::slot_talmerosk
