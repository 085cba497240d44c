/*
 * Draws the people of the game, a lute and a pearl among clouds. `Sitter` joins a head drawn large
 * in its own coordinates to a body measured in units of that head, and the portraits alternate
 * between the two: back hair, robe, face, then arms and whatever the hands hold. This order is
 * what puts hair behind shoulders and fingers around things. The two pictures of the musician
 * share her face, hair and lute, so a change to one of those helpers shows in both.
 */
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

constexpr Hue inkBlack{0x706890, 0x241c34, 0x0c0814};
const Hue bonusRed{0xff6858, 0xc01c34, 0x600c20};

// A sitting person. The head is drawn large, and then scaled to the size that suits an adult's body.
struct Sitter {
    // A reference, so a `Sitter` must not outlive the figure it draws into.
    Figure& figure;
    Face head;  // the head as it is drawn, before it is scaled
    Actor body;

    // The body gets a copy of the face, moved to `at` and made smaller by `worn`, while `head`
    // keeps the original. Both are copies, so later changes to the caller's face have no effect
    // here.
    Sitter(Figure& figure, const Face& head, Point at, double worn = .88) : figure(figure), head(head), body{.face = head, .hips = {0, 4.4}, .build = 1.2} {
        body.face.centre = at, body.face.size *= worn;
    }
    // Maps the large head's centre and size onto the body's. Inside `draw`, coordinates are those
    // of the unscaled head, and parts must go into the figure that is passed in, not the outer
    // one.
    void onHead(const std::function<void(Figure&)>& draw) const { zoomed(figure, head.centre, body.face.centre, body.u() / head.size, draw); }
    // Converts a point of the picture into the units of `ArmPose::hand`.
    Point fromNeck(Point at) const { return (at - body.neck()) * (1 / body.u()); }

    // A robe with a crossed collar.
    void robe(const Hue& silk, Colour trim) const {
        const double u = body.u();
        neck(figure, body.face, body.at(0, .14).y, u * .84);
        figure.add(matter::silk, body.covering({{-.5, -.05, corner}, {0, .24, corner}, {.5, -.05, corner}, {.9, .05}}, 1, 1.08),
                   across(body.at(-1, 0), body.at(1.2, .6), silk));
        // The collar's second band crosses over the first, so the order of the sides decides which
        // one lies on top.
        for (const double side : {1., -1.})
            figure.add(matter::silk, strand({body.at(side * .5, -.05), body.at(side * .1, .2), body.at(-side * .5, .52)}, u * .44, u * .44), trim);
    }
};

void hobrenn(Figure& figure, double phase) {
    const Face he{.centre = {75, 60}, .size = 24, .skin = 0xf0bc8c, .blush = 0xf08868, .iris = 0x5c3818, .lashes = 0x20141c, .eyeSize = .86,
                  .closed = moment(phase, .5, .22), .smile = 1, .man = true, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                  .chin = .12, .turn = glance(.34, phase), .wry = .4};
    constexpr Hue silk{0x80b8ff, 0x2870d8, 0x103078};
    // The face is drawn around {75, 60}, and appears around {70, 54} at .8 of its size, which
    // leaves room for the raised brush on the right.
    const Sitter poet(figure, he, {70, 54}, .8);
    const double nod = 4 * swing(phase, 2);
    poet.onHead([&](Figure& figure) {
        // The hat's wings are added before robe and face, so they stand out from behind the head.
        // `side * nod` lets one rise while the other sinks.
        for (double side : {-1., 1.}) figure.add(matter::lacquered, leaf({75 + side * 20, 32}, {75 + side * 68, 26 + side * nod}, 8), 0x3848a0);
        looseHair(figure, oval({75, 54}, 27, 25), {48, 29, 54, 50}, inkBlack);
    });
    poet.robe(silk, 0xffc850);
    poet.onHead([&](Figure& figure) {
        face(figure, he);
        trimmedMoustache(figure, he, inkBlack);
        for (const double side : {-1., 1.}) lock(figure, {onHead(he, side * .86, -.8), onHead(he, side * 1.04, .2), 5, side * 2, 0x0c0814, 0x484068});
        figure.add(matter::lacquered, plate(58, 3, 34, 28, 12), 0x303c90);
        figure.add(matter::lacquered, blob("49,42 | 53,25 75,18 97,25 101,42 | 75,38"), 0x3848a0);
        figure.add(matter::cast(metal::gold), together({wire("50,41 75,36 100,41", 3), wire("54,27 75,20 96,27", 2)}));
        cabochon(figure, {75, 29}, 6, 5, 0x38e0a0, metal::gold);
    });
    // The poet lifts his brush to write.
    const ArmPose writes{.side = 1, .hand = poet.fromNeck({120, 86 - nod * .6}), .grasp = Grasp::closed, .sleeve = .88, .flare = 1.5, .cloth = silk, .cuff = 0xffc850};
    // The brush is placed from the grip of the posed arm and follows the hand without numbers of
    // its own.
    const Point hand = gripOf(poet.body, writes);
    // Shaft and tip come before the arm, so that the closed hand covers the shaft and seems to
    // hold it.
    figure.add(matter::lacquered, wire({hand + Point{-4, 16}, hand + Point{5, -30}}, 4.4), 0xc83020);
    figure.add(matter::fur, blob({{hand + Point{1, -28}}, {hand + Point{11, -30}}, {{hand + Point{9, -48}}, corner}}), 0x28203c);
    drawArm(figure, poet.body, writes);
    endBelow(figure);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x100c24, .95});
}

// The portrait without nameplate and outline, which the caller has to add; `undravel` does so.
void undravelAlone(Figure& figure, double phase) {
    const Face her{.centre = {75, 62}, .size = 23, .skin = 0xfff0e8, .blush = 0xf04070, .iris = 0x503020, .lidColour = 0xe83868,
                   .eyeSize = .86, .closed = moment(phase, .5, .24), .smile = .9, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                   .chin = .1, .slant = .06, .mouth = .9, .turn = glance(.32, phase), .wing = 1.4, .rouge = .35};
    const Sitter lady(figure, her, {75, 62}, .96);
    lady.onHead([&](Figure& figure) {
        // The long pins are added before the hair, so just their ends stick out at the sides.
        figure.add(matter::cast(metal::gold), together({wire("34,20 116,30", 3), wire("116,20 34,30", 3)}));
        looseHair(figure, blob("44,112 | 43,50 56,30 94,30 107,50 106,112 |"), {43, 30, 64, 80}, inkBlack);
        hairBun(figure, {75, 18}, 20, 15, inkBlack);
    });
    constexpr Hue silk{0x80f0c0, 0x18b080, 0x086048};
    lady.robe(silk, 0xe83858);
    // Both hands end close to the middle at the same height, so that the wide cuffs meet.
    for (const double side : {1., -1.})  // her hands lie in her sleeves
        drawArm(figure, lady.body, {.side = side, .hand = {side * .3, 2.1}, .grasp = Grasp::none, .sleeve = 1, .flare = 1.7, .cloth = silk, .cuff = 0xe83858});
    lady.onHead([&](Figure& figure) {
        face(figure, her);
        partedHair(figure, her, inkBlack);
        for (double x : {34., 116.}) silkTassel(figure, {x, 30}, 34, 0xf02848, swing(phase, 2));
        figure.add(matter::chased(metal::gold, 2), blob("58,32 | 56,20 | 67,24 | 75,10 | 83,24 | 94,20 | 92,32 | 75,29"));
        pearl(figure, {75, 24}, 4);
        blossom(figure, {99, 40}, 11, 0xff88b0);
    });
}

void undravel(Figure& figure, double phase) {
    undravelAlone(figure, phase);
    endBelow(figure);
    nameplate(figure, "BONUS", bonusRed, metal::silver, {75, 118});
    figure.outline({0x140c1c, .95});
}

// A lute, 126 units long at size 1. `belly` is the middle of its round body.
static void pearLute(Figure& figure, Point belly, double turn, double size, double shiver) {
    // Size and turn are applied about the origin, which is the middle of the belly, and the move
    // comes last. Moved first, the lute would swing around the corner of the picture.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), belly); };
    figure.add(matter::horn, placed(together({wire("-15,-82 15,-78", 4.4), wire("-15,-71 15,-75", 4.4)})), 0xc87838);
    figure.add(matter::lacquered, placed(together({plate(-6, -88, 12, 44, 3), disc({0, -90}, 8)})), 0x8a2c18);
    const Shape body = placed(blob("-6,-62 | 6,-62 | 14,-36 32,-4 28,24 0,35 -28,24 -32,-4 -14,-36"));
    // Scaling affects the shape but not a line's width, so the widths are multiplied by `size`
    // here.
    figure.add(matter::lacquer(4), body, around(belly, 56 * size, {0xffe8b0, 0xe8a048}),
               all({drawn(body, 0x8a2c18, 5 * size), drawn(placed(rungs("0,-62 0,-14", 13, 28, 8, 0)), 0x6a2810, 1.8 * size),
                    painted(placed(together({crescent({-17, 2}, 7, pi, .5), crescent({17, 2}, 7, 0, .5)})), 0x501808)}));
    figure.add(matter::lacquered, placed(plate(-13, 16, 26, 7, 3)), 0x8a2c18);
    // The strings spread from neck to bridge: the outermost goes from 3.15 to 7.2 off the middle.
    // `shiver` shifts just their middle point, so they tremble between fixed ends.
    for (double x : {-4.5, -1.5, 1.5, 4.5}) figure.mark(drawn(placed(curve({{x * .7, -70}, {x + shiver, -20}, {x * 1.6, 18}})), 0xfffcf0, .9));
}

void lute(Figure& figure, double phase) {
    pearLute(figure, {60, 91}, .62 + .05 * swing(phase, 2), 1.04, 1.6 * swing(phase, 3));
    butterfly(figure, {34, 30 - 4 * swing(phase)}, 22, pulse(phase, 3));
    figure.outline({0x240c04, .95});
}

constexpr Hue rosy{0xffb0d0, 0xe84888, 0x801848};

// These coordinates fit the head that `musician` describes, so this and `musiciansFace` have to be
// called through `onHead` of a sitter built from that face.
static void pinnedUpHair(Figure& figure) {
    looseHair(figure, oval({60, 54}, 27, 30), {33, 24, 54, 60}, inkBlack);
    figure.add(matter::cast(metal::gold), wire("32,6 88,24", 3));
    hairBun(figure, {60, 16}, 19, 15, inkBlack);
}

static void musiciansFace(Figure& figure, const Face& her) {
    face(figure, her);
    partedHair(figure, her, inkBlack, -.4);
    for (const Point at : Line("80,30 88,40")) blossom(figure, at, 8, 0xffe060);
}

static Face musician(double turn) {
    return {.centre = {60, 58}, .size = 23, .skin = 0xf8c8a0, .lips = 0xc02048, .iris = 0x4a2810, .lidColour = 0x9858d0, .eyeSize = .86, .smile = .9,
            .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .chin = .14, .turn = turn, .nod = .08, .wing = 1.4};
}

void lutePlayer(Figure& figure, double phase) {
    Face her = musician(glance(.34, phase));
    // Set before the sitter is built, since it takes a copy of the face.
    her.closed = moment(phase, .5, .6), her.gaze = {.4, .3};
    const Sitter player(figure, her, {52, 57});
    player.onHead(pinnedUpHair);
    player.robe(rosy, 0x9848d8);
    player.onHead([&](Figure& figure) { musiciansFace(figure, her); });
    // The plucking hand and the strings below use the same swing, so they move in time.
    const ArmPose frets{.side = 1, .hand = player.fromNeck({117, 76}), .grasp = Grasp::closed, .sleeve = .86, .flare = 1.4, .cloth = rosy, .cuff = 0x9848d8},
        plucks{.side = -1, .hand = player.fromNeck({76, 100 + 4 * swing(phase, 3)}), .sleeve = .86, .flare = 1.4, .cloth = rosy, .cuff = 0x9848d8, .thumb = -1};
    drawArm(figure, player.body, frets);
    // The lute goes between the two arms: over the arm that holds its neck and under the one that
    // plucks.
    pearLute(figure, {104, 92}, .3, .8, swing(phase, 3));
    // Drawn a second time, because the lute has just covered this hand; now the fingers close
    // around the neck.
    figure.add(matter::skin, fist(handOf(player.body, frets)));
    drawArm(figure, player.body, plucks);
    endBelow(figure);
    nameplate(figure, "BONUS", bonusRed, metal::silver, {75, 118});
    figure.outline({0x1c0c14, .95});
}

// The musician plays her lute beside the amount won.
void gladMusician(Figure& figure) {
    constexpr Hue skirt{0xd8a8ff, 0x8c48d8, 0x401478};
    Face her = musician(-.34);
    her.mood = Mood::laughing;
    const Sitter player(figure, her, {212, 108}, 1.08);
    const Actor& body = player.body;
    const double u = body.u();
    // Measures from the neck in units of the body, the reverse of `fromNeck`, so skirt and lute
    // keep their proportions if the size of the head changes.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(body.neck() + Point{x, y} * u, sharp); };
    player.onHead(pinnedUpHair);
    player.robe(rosy, 0x9848d8);
    figure.add(matter::silk, body.covering({{-1, .52}, {0, .56}, {1, .52}}, 1, 1.14, {at(2, 8), at(2.4, 12.6, true), at(0, 12.9), at(-2.4, 12.6, true), at(-2, 8)}),
               across(body.at(-1, .6), at(1.8, 9), skirt), folds(body.at(0, .2), .9, u * 11, 11, alpha(skirt.deep, .5), alpha(skirt.light, .5)));
    // The sash lies over the line where the skirt begins and hides its upper edge.
    figure.add(matter::silk, wire({body.at(-1.08, .54), body.at(0, .59), body.at(1.08, .54)}, u * .42), 0xffc850);
    player.onHead([&](Figure& figure) { musiciansFace(figure, her); });
    const Point belly = at(.3, 3.3);
    // Both hands are placed relative to `belly`, so they stay on the lute when it is moved. A
    // different turn or size of the lute needs new offsets.
    const ArmPose frets{.side = -1, .hand = player.fromNeck(belly + Point{-64, -60}), .grasp = Grasp::closed, .sleeve = .86, .flare = 1.5, .cloth = rosy, .cuff = 0x9848d8, .length = .85},
        plucks{.side = 1, .hand = player.fromNeck(belly + Point{22, -2}), .sleeve = .86, .flare = 1.5, .cloth = rosy, .cuff = 0x9848d8, .thumb = 1};
    drawArm(figure, body, frets);
    pearLute(figure, belly, -.8, 1.3, 0);
    figure.add(matter::skin, fist(handOf(body, frets)));
    drawArm(figure, body, plucks);
    for (const auto& [note, colour] : {std::pair{Point{128, 84}, 0xfff0a0u}, {{150, 52}, 0x90f0ffu}})
        figure.add(matter::lacquered, moved(together({oval({0, 0}, 8, 6, -.4), wire("7,-2 7,-30 17,-23", 3.6)}), note), colour);
}

void moonPearl(Figure& figure, double phase) {
    // The pearl alone rises and sinks; the crescent and the clouds keep their places.
    const Point centre{75, 50 - 4 * pulse(phase)};
    figure.add(matter::chased(metal::gold, 4), turned(crescent({75, 54}, 52, 0, .3), {75, 54}, pi / 2));
    // The paint's centre lies up and to the left of the pearl's, which puts the brightest spot
    // there and makes the disc look round.
    figure.add(matter::pearl, disc(centre, 36), around(centre - Point{10, 12}, 52, {0xffffff, 0xe0f0ff, 0xc0a8f0, 0xffb8d8}));
    for (double side : {-1., 1.})
        for (int i = 2; i >= 0; i--) {
            const Point puff{75 + side * (12 + i * 20), 96. - i * 5};
            figure.add(matter::porcelain, disc(puff, 15. - i * 2), 0x88d8f0, drawn(arc(puff, 7. - i, 0, 4.6), white, 2));
        }
    for (Point at : Line("22,18 128,22")) figure.mark(star(at, 4, 9 + 4 * pulse(phase, 2), 2.4), 0xfff8d0);
    nameplate(figure, "BONUS", bonusRed, metal::silver, {75, 118});
    figure.outline({0x1c1030, .95});
}

}  // namespace art::slot_ostrevik
