// The figures that cheer beside the amount won: a carousel's horse, and the man who runs the carousel. The sailor
// stands in the background of the bonus.
#include "media/paint/Noise.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

// A carousel's horse, which has leapt off with its pole.
void neighingHorse(Figure& figure) {
    // `placed` turns the horse's own coordinates into the figure's, and `poll` does the same for
    // the ornaments on its head. The scale 1.98 stands in both, so change it in both, or plumes
    // and bridle no longer fit the head.
    const Placement placed{{10, 70}, 1.98, -.03}, poll{placed(85, 16), 1.98 * .44, -.15};
    const Matter gold = matter::cast(metal::gold);
    // Only x is taken from the saddle's place, roughly 10 + 58 * 1.98 = 125, so the pole goes
    // along when the horse is moved but stays upright when it is tilted. The horse is added after
    // the pole and hides the part behind its body.
    const double pole = placed(58, 60).x;
    figure.add(gold, wire({{pole, 24}, {pole, 340}}, 12), white, [=](cairo_t* c) {
        for (double y = 26; y < 340; y += 16) drawn(curve({{pole - 8, y}, {pole + 8, y + 11}}), 0xa04010, 2.6)(c);
    });
    figure.add(gold, disc({pole, 16}, 11));
    rearingHorse(figure, {.coat = {0xffffff, 0xf8dcf4, 0xa880d0}, .mane = {0xffa8d4, 0xf03890, 0x98105c}, .muzzle = 0xf0a0b8, .gape = .8, .wind = 1}, placed);
    // Points go through `placed`, but line widths and the gems' radii are plain figure units. They
    // keep their size when the scale changes and have to be adjusted by hand.
    figure.add(matter::silk, placed(blob("64,42 | 78,52 80,70 70,84 54,86 | 42,76 40,66 |")), around(placed(56, 56), 90, {0x80fff0, 0x18b0c8, 0x0c5890}),
               drawn(placed(curve("64,42 78,52 80,70 70,84 54,86 42,76")), 0xffd850, 7));
    figure.add(matter::lacquer(4), placed(blob("67,33 | 73,46 66,60 50,68 | 36,66 | 46,58 58,48")), 0x8c30e0);
    for (const Point at : Line("72,62 66,74 54,77")) cabochon(figure, placed(at.x, at.y), 7, 7, 0xff2c78, metal::gold);
    figure.add(gold, drawn(placed(curve("76,50 86,60 100,56")), white, 7));
    bridle(figure, poll, 0xffc030, metal::gold);
    // The sign of the angle picks the colour, so two plumes are blue and the third is yellow. They
    // grow from one point, which the gem after them covers.
    for (const double angle : {-.7, -.1, .5}) figure.add(matter::feather, leaf(poll(6, -8), poll(6, -8) + dial(angle, 40), 8, 4), angle < 0 ? 0x28c8e0 : 0xffd040);
    cabochon(figure, poll(8, -6), 7, 7, 0xff2c78, metal::gold);
    figure.add(matter::silk, star(placed(96, 58), 10, 17, 12), 0xff4c94, painted(disc(placed(96, 58), 6), 0xffe060));
}

// Works in units of u: with u = 22 the stripes are 9.2 wide and 19.8 apart, so stripe and gap are
// nearly equal. They run from 5 u left of the middle to almost 5 u right of it, and the coat must
// stay narrower than that.
static void stripes(cairo_t* c, Point middle, double u) {
    for (double x = -5; x <= 5; x += .9) drawn(curve({middle + Point{x, -5} * u, middle + Point{x, 9} * u}), 0xe8285c, u * .42)(c);
}

// u, the size of the face, is the measure for the whole man, so clothes, hat and bow grow with it.
// The floss is the exception, with sizes in plain figure units.
void carouselKeeper(Figure& figure) {
    constexpr Hue coat{0xffffff, 0xf8ecf4, 0xa888c0}, red{0xff8cb0, 0xe8285c, 0x780c34}, trousers{0xfff8f0, 0xe0d0e0, 0x8c749c},
    shoes{0xb07848, 0x6c3c1c, 0x301808};
    constexpr double u = 22;
    const Actor he{.face = {.centre = {106, 112}, .size = u, .skin = 0xe8a87c, .blush = 0xff6048, .iris = 0x3880c0, .lashes = 0x5c2c10, .eyeSize = .84,
                            .smile = 1, .man = true,
                            .skull = Skull::square, .nose = Nose::straight, .jaw = 1.06, .mood = Mood::laughing, .turn = .3, .frown = -.2},
                   .hair = {hairHue::auburn, Haircut::cropped, .3}, .tilt = .14, .hips = {-1, 4.4}, .shoulderDrop = -.2, .spineBow = -.35, .build = 1.24};
    // Counts from the middle of the face in units of u and takes no account of the head's turn or
    // tilt. The slope of the hat is therefore written into its points and has to follow by hand if
    // the pose changes.
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(he.face.centre + Point{x, y} * u, sharp); };
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, he, pose, {.88, red, white}); };
    // The ankle at 11.2 against 12.4 lifts one foot by 1.2 * 22 = 26.4 units, which makes him
    // step. The legs come first so that the coat covers their tops.
    for (const double side : {-1., 1.}) stride(figure, he, {.side = side, .ankle = {side > 0 ? 2.6 : -2.2, side > 0 ? 11.2 : 12.4}, .toes = side > 0 ? .3 : 2.8, .width = 1.9},
                                               trousers, shoes);
    // The neck goes under the coat's collar, and the head later goes over both neck and bow.
    neck(figure, he.face, he.at(0, .1).y, u);
    figure.add(matter::cloth, he.covering(toTheThroat, 1.25, 1.05), across(he.at(-1.3, 0), he.at(1.5, 1.4), coat), [&](cairo_t* c) {
        stripes(c, he.at(0, .4), u);
        painted(facet({he.at(-.4, -.1), he.at(.4, -.1), he.at(0, .5)}), white)(c);
    });
    bow(figure, he.at(0, .06), u * .6, 0x18a8d8);
    head(figure, he);
    moustache(figure, he.face, hairHue::auburn);
    figure.add(matter::wood, oval(on(0, -.84), u * 1.5, u * .36, -.06), 0xf0c060);  // his straw hat
    figure.add(matter::wood, blob({on(-.96, -.9, true), on(-.9, -1.66), on(0, -1.8), on(.9, -1.72), on(.98, -1, true), on(0, -.8)}),
               across(on(-1, -1.8), on(1, -.8), {0xfff0b0, 0xe8b050, 0xa86820}), drawn(curve({on(-1, -1.02), on(0, -.92), on(1, -1.1)}), 0xe8285c, u * .34));
    arm({.side = -1, .hand = {-3.7, .4}, .turn = -.4});
    // The pose is kept in a variable because it is used twice, for the grip that places the stick
    // and for the arm itself. Two different poses would leave the stick beside the hand.
    const ArmPose offering{.side = 1, .hand = {3.1, -.5}, .grasp = Grasp::closed};
    const Point stick = gripOf(he, offering), cloud = stick - Point{-2, 50};
    figure.add(matter::porcelain, facet({stick + Point{-3, 26}, stick + Point{3, 26}, cloud + Point{7, 12}, cloud + Point{-7, 12}}), white);
    constexpr Matter floss{.depth = .4, .ambient = .86, .diffuse = .4, .gloss = 0, .rim = .8, .bump = .8, .soft = 2};
    // The weak contact keeps the 22 overlapping puffs soft. It is set to .55 again before the arm,
    // which is drawn last so that the closed hand covers the stick.
    figure.contact.strength = .15;
    SeededRandom random(4);
    for (int i = 0; i < 22; i++) {
        // The puffs lie up to 20 from a point 8 above the cloud's middle and are at most 15 in
        // radius, so the lowest can reach 27 below that middle. The cone ends at 12 below, which
        // lets them hide its rim.
        const Point at = cloud + dial(random.between(0, 2 * pi), random.between(0, 20)) + Point{0, -8};
        figure.add(floss, star(at, 11, random.between(12, 15), 11, i), around(cloud - Point{10, 24}, 50, {0xffeef8, 0xffa8d8, 0xe85cb8}));
    }
    figure.contact.strength = .55;
    arm(offering);
}

// Builds her from back to front: hair, gown, blouse, collar, bow, head, cap and arms. The hair is
// drawn in two steps, so that `hairBehind` lies behind the shoulders.
void sailor(Figure& figure) {
    constexpr Hue blouse{0xffffff, 0xf0f4ff, 0x90a0d0}, navy{0x78a0f0, 0x2858c8, 0x0c2470};
    constexpr double u = 24;
    const Hair hair{hairHue::blonde, Haircut::bob, .3};
    const Actor her{.face = {.centre = {96, 116}, .size = u, .skin = 0xf0b48c, .iris = 0x3078d0, .lidColour = 0xc87890, .eyeSize = .86, .smile = 1,
                             .skull = Skull::slender,
                             .nose = Nose::straight, .chin = .06, .mood = Mood::laughing, .turn = .3, .frown = -.2, .wing = 1.3},
                    .hair = hair, .tilt = .05, .hips = {-.1, 4.4}, .build = 1.14};
    // As with the keeper, these points ignore the head's tilt; only the cap uses them. Body parts
    // are placed with her.at instead, and the two can't be exchanged.
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(her.face.centre + Point{x, y} * u, sharp); };
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, her, pose, {.88, blouse, navy.body}); };
    hairBehind(figure, her.face, hair);
    gown(figure, her, navy, white);
    figure.add(matter::cloth, her.covering({{-.6, 0, corner}, {0, .18}, {.6, 0, corner}, {1, .1}}, .8), across(her.at(-1.2, 0), her.at(1.2, 1), blouse));
    // The collar comes to a point at {0, .42}, the same place where the bow is tied, so move both
    // together. The white braid keeps a little inside the edge, at .38 where the collar reaches
    // .42.
    figure.add(matter::cloth, blob({{her.at(-.6, -.01), corner}, {her.at(-.94, .16)}, {her.at(-.5, .24)}, {her.at(0, .42), corner}, {her.at(.5, .24)},
                                    {her.at(.94, .16)},
                                    {her.at(.6, -.01), corner}, {her.at(0, .2)}}),
               navy.body, drawn(curve({her.at(-.86, .17), her.at(-.46, .22), her.at(0, .38), her.at(.46, .22), her.at(.86, .17)}), white, u * .09));
    bow(figure, her.at(0, .42), u * .6, 0xe8285c);
    head(figure, her);
    figure.add(matter::cloth, blob({on(-1.1, -.74, true), on(-1.24, -1.4), on(0, -1.8), on(1.24, -1.5), on(1.1, -.8, true), on(0, -1.02)}), white,
               drawn(curve({on(-1.1, -.84), on(0, -1.12), on(1.1, -.9)}), navy.body, u * .2));
    arm({.side = -1, .hand = {-1.9, 3.3}, .grasp = Grasp::closed});
    // The saluting arm has to follow the cap, or the cap would cover the raised hand.
    arm({.side = 1, .hand = {2, -1.9}, .thumb = -1});  // she salutes
}

// The keeper is drawn with the floss on his positive side and mirrored only here, so in the
// finished picture he holds it out to the left. Positions in carouselKeeper are those before the
// mirroring.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(neighingHorse, 0x24083c);
    look.companion = mirrored(cheering(carouselKeeper, 0x2c0818), 150);
}

}  // namespace art::slot_rostavel
