// The two drummers, a young woman and a bearded man. They wear their masks at the side of the head, so that their
// laughing faces can be seen.
#include "media/parts/Brandeval.h"
#include "media/parts/Hair.h"
#include "media/parts/Limbs.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

// Everything that differs between the two figures; drummerOnStand holds the shared pose and reads
// the rest from here. drummer fills it with designated initialisers, which C++ accepts only in
// declaration order, so a field moved here must move there too.
struct DrummerLook {
    Face face;
    Hue mask, hair, coat;
    Haircut cut;
    Colour band, trousers;
    // Must be exactly 1 or -1: it is multiplied into the lean, the head's turn and the mask's
    // place, and strike compares a side with it to find the leading arm.
    double facing;  // 1: looks to the right; -1: to the left
    // This also settles the layering: below .5 the waiting arm is added after the head, otherwise
    // before the neck and coat.
    double waiting;  // how high the second stick is while the first one strikes, from 0 to 1
};

// The drum's emblem: three drops in a circle.
static Drawing threeDrops(Point middle, double radius) {
    std::vector<Shape> drops;
    for (int i = 0; i < 3; i++) {
        // Each drop starts a third of a turn after the last. Its round head sits at .46 of the
        // radius, and the tail runs 1.7 radians further round while moving out to .8, so the drops
        // chase each other round the circle.
        const double turn = i * fullTurn / 3;
        const Point head = middle + dial(turn, radius * .46);
        drops.push_back(together({disc(head, radius * .3), strand({head + dial(turn, radius * .12), middle + dial(turn + .8, radius * .78),
                                                                   middle + dial(turn + 1.7, radius * .8)}, radius * .36, 1)}));
    }
    return all({drawn(disc(middle, radius), 0xc02c1c, 3), painted(together(drops), 0xc02c1c)});
}

// A drum on its wooden rest, seen from the front.
static void greatDrum(Figure& figure, Point middle, double radius, const Hue& body) {
    // Places on the drum are given in radii from its centre, so the rest grows with the drum. For
    // radius 49 at (52, 314), a leg's foot at 1.66 comes to y = 314 + 81 = 395, close to the soles
    // of the boots at 399.
    const auto at = [&](double x, double y, bool sharp = true) { return LinePoint(middle + Point{x, y} * radius, sharp); };
    for (const double side : {-1., 1.})
        figure.add(matter::wood, facet({at(side * .24, .6), at(side * .52, .5), at(side * .62, 1.66), at(side * .36, 1.66)}), 0x9c5c2c);
    figure.add(matter::wood, plate(middle.x - radius * .6, middle.y + radius * 1.18, radius * 1.2, radius * .17, 2), 0xb8743c);
    figure.add(matter::lacquered, disc(middle + Point{0, radius * .06}, radius), around(middle - Point{radius * .4, radius * .5}, radius * 1.7,
        {{0, body.light}, {.45, body.body}, {1, body.deep}}));
    figure.add(matter::hide, disc(middle, radius * .84), around(middle - Point{radius * .3, radius * .4}, radius * 1.5, {0xfffaec, 0xffe6b4, 0xc08848}));
    // Eighteen studs, 20 degrees apart. At .9 of the radius and .055 in size they reach from .845
    // to .955, just clear of the hide's edge at .84.
    for (int i = 0; i < 18; i++) figure.add(matter::cast(metal::gold), disc(polar(middle, i * pi / 9, radius * .9), radius * .055));
    figure.mark(threeDrops(middle, radius * .5));
}

// A drummer on 104 x 400 units. Legs and drum stand still; the body leans into the beat, the arms rise and strike.
static void drummerOnStand(Figure& figure, const DrummerLook& look, double raised) {
    // At raised 0 the lean is 5 units towards the facing side, at raised 1 it is 4 units away from
    // it. The head moves by the whole amount and the chest by half, so the body bends.
    const double f = look.facing, middle = 52, lean = f * (5 - 9 * raised);
    const Point chest{middle + lean * .5, 196}, drum{middle, 314};
    // A copy, because the look is const and its face has no place yet: centre, turn and nod are
    // set here from the beat.
    Face head = look.face;
    head.centre = {middle + lean, 123 - 4 * raised};
    head.turn = f * (.42 - .3 * raised);
    head.nod = .16 - .26 * raised;
    const Colour skin = head.skin;

    for (const double side : {-1., 1.}) {
        // Mirrors x for the left leg. The inner edge at -2 goes past the middle, so the legs
        // overlap by 4 units and leave no gap.
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint{middle + side * x, y, sharp}; };
        figure.add(matter::cloth, blob({at(-2, 236, true), at(30, 240), at(47, 300), at(49, 352), at(48, 370, true), at(33, 370, true), at(14, 320), at(-2, 300)}),
                   along({middle - 46, 240}, {middle + 46, 360}, {{0, mix(look.trousers, white, .2)}, {.5, look.trousers}, {1, look.trousers * .5}}));
        figure.add(matter::cloth, blob({at(34, 366, true), at(47, 366, true), at(47, 383), at(51, 391), at(51, 399, true), at(32, 399, true)}),
                   down(362, 400, {0xffffff, 0xd0c8d8}), drawn(curve({at(31, 397), at(52, 397)}), look.band * .6, 4));
    }

    // An arm with its stick. While one stick strikes, the other waits; then both are raised.
    const auto strike = [&](double side) {
        // The leading arm follows raised directly, the other goes from its waiting height up to 1.
        // For the brother the lifts are 0 and .9 at raised 0, and both are 1 at raised 1.
        const double lift = side == f ? raised : lerp(look.waiting, 1, raised);
        const Point shoulder = chest + Point{side * 25, -18};
        // The square makes the elbow rise later than the wrist: at lift .5 it is still 15 units
        // below the shoulder, while the wrist is already halfway up at y = 165.
        const Point elbow = shoulder + Point{side * lerp(14, 19, lift), lerp(34, -42, lift * lift)};
        // Wrist and tip are measured from the fixed middle, not from the leaning chest, so the
        // stick meets the drum however the body leans. At lift 0 the tip is at y = 288, 26 above
        // the drum's centre and inside the hide's radius of 41.
        const Point wrist{middle + side * lerp(30, 40, lift), lerp(246, 84, lift)};
        const Point tip{middle + side * lerp(7, 4, lift), lerp(288, 42, lift)};
        const double angle = angleOf(elbow, wrist), palm = 18;
        const Point grip = polar(wrist, angle, palm * .45);
        figure.add(matter::wood, strand({between(tip, grip, 1.22), tip}, 7, 8), along(grip, tip, {0xc07830, 0xffd890}));
        figure.add(matter::skin, all({arm({shoulder, elbow, wrist}, 22, skin), fist({wrist, angle, palm * 1.2, skin, -side})}));
        const Point hem = between(elbow, wrist, .5);
        figure.add(matter::cloth, together({disc(shoulder, 12), strand({shoulder, elbow}, 24, 20), disc(elbow, 10), strand({elbow, hem}, 20, 19)}),
                   look.coat.body);
        figure.add(matter::cloth, wire({between(elbow, wrist, .72), between(elbow, wrist, .96)}, 12.5), look.band);
    };
    const bool before = look.waiting < .5;  // whether the waiting arm lies before the sash
    if (!before) strike(-f);
    // The neck goes in before coat and face, so that both its ends are covered.
    figure.add(matter::skin, strand({chest + Point{0, -8}, head.centre + Point{0, head.size * .7}}, 21, 17), mix(skin, 0x9c3c28, .3));
    // A coat over a shirt, tied with a broad sash.
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint{chest + Point{x, y}, sharp}; };
    const Shape trunk = blob({on(-11, -33, true), on(-31, -25), on(-33, -8, true), on(-24, 20), on(-27, 66, true), on(27, 66, true), on(24, 20),
                              on(33, -8, true), on(31, -25), on(11, -33, true), on(0, -28)});
    figure.add(matter::cloth, trunk, along(chest - Point{30, 30}, chest + Point{34, 50},
                                           {{0, look.coat.light}, {.45, look.coat.body}, {1, look.coat.deep}}), [&](cairo_t* c) {
        painted(blob({on(-11, -36, true), on(11, -36, true), on(3, 26, true)}), 0xfff4e4)(c);
        // A cloth wound around the waist.
        painted(blob({on(-13, 2, true), on(13, 2, true), on(10, 50, true), on(-10, 50, true)}), 0xfff4e4)(c);
        for (const double side : {-1., 1.}) drawn(curve({on(side * 13, -36), on(side * 11, 4), on(side * 5, 40)}), look.band, 7)(c);
    });
    figure.add(matter::silk, blob({on(-27, 31, true), on(0, 36), on(27, 31, true), on(28, 49, true), on(0, 54), on(-28, 49, true)}), look.band,
               drawn(curve({on(-27, 41), on(0, 46), on(27, 41)}), look.band * .6, 1.6));
    greatDrum(figure, drum, 49, {0xff8c68, 0xd0281c, 0x5c0814});

    {
        hairBehind(figure, head, {look.hair, look.cut});
        face(figure, head);
        hairBefore(figure, head, {look.hair, look.cut, f * .3});
        if (head.man) {  // a beard along the jaw, and a moustache
            const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(head, x, y), sharp); };
            figure.add(matter::fur, blob({on(-1, .3, true), on(-.72, .86), on(-.34, .98), on(0, 1.02), on(.34, .98), on(.72, .86), on(1, .3, true),
                on(.86, 1.1),
                    on(.4, 1.5), on(0, 1.6),
                                          on(-.4, 1.5), on(-.86, 1.1)}), down(head.centre.y, head.centre.y + head.size * 1.5, {0x685868, 0x2c2030}));
            for (const double side : {-1., 1.}) figure.add(matter::fur, leaf(on(0, .56), on(side * .6, .62), head.size * .1, side * 3), 0x584858);
        }
        // A twisted cloth around the forehead, with ends that blow in the wind, and the mask beside it.
        const auto brow = [&](double x, double y) { return onHead(head, x, y); };
        // Both ends start at the temple behind the gaze. As raised goes from 0 to 1 they grow from
        // 17 to 21 units sideways and their tips rise by 5.
        for (const double end : {-.35, .25})
            figure.add(matter::silk, leaf(brow(-f * 1, -.56), brow(-f * 1, -.56) + Point{-f * (17 + 4 * raised), end * 34 - 5 * raised}, 4, f * 5), look.band);
        figure.add(matter::cloth, strand({brow(-1.03, -.5), brow(-.4, -.7), brow(.4, -.7), brow(1.03, -.5)}, 8, 8), look.band,
                   drawn(together({curve({brow(-.7, -.76), brow(-.5, -.5)}), curve({brow(-.2, -.84), brow(0, -.54)}), curve({brow(.3, -.84), brow(.5, -.54)})}),
                         {0xffffff, .7}, 2));
        const Point hung = head.centre + Point{-f * head.size * .86, -head.size * 1.18};
        {
            // The inner block limits the life of this object to the drawing of the mask.
            const Leaning tilted(figure, {.centre = hung, .size = 1}, -f * .5);
            woodenMask(figure, hung, head.size * .5, look.mask, raised);
        }
    }
    if (before) strike(-f);
    strike(f);
    figure.outline({0x0c0814, .95});
}

// Draws one of the two on the same stand, with the drum's centre at (52, 314) for both. A raised
// of 0 is the strike and 1 has both sticks up; values between give the movement.
void drummer(Figure& figure, bool sister, double raised) {
    const DrummerLook tall{.face = {.centre = {}, .size = 23.5, .skin = 0xf4b88c, .lips = 0xd8283c, .iris = 0x7c4820, .lidColour = 0xd85060, .eyeSize = .88,
                                    .smile = .9,
                                    .slant = .05, .brows = 1.2, .frown = -.3, .rouge = .2},
                           .mask = {0xfff0a0, 0xf4b414, 0x7c4404}, .hair = hairHue::black, .coat = {0xff7cb0, 0xb82068, 0x500c40}, .cut = Haircut::bun,
                           .band = 0xffc830, .trousers = 0x38286c, .facing = 1, .waiting = .07};
    const DrummerLook small{.face = {.centre = {}, .size = 24, .skin = 0xd89060, .iris = 0x5c3418, .eyeSize = .86, .smile = 1, .man = true, .jaw = 1.12, .chin = .08,
                                     .brows = 1.5, .mouth = 1.25, .frown = -.2},
                            .mask = {0x8cd4ff, 0x2470dc, 0x0c2470}, .hair = hairHue::brown, .coat = {0x8cc0ff, 0x2458c8, 0x0c2064}, .cut = Haircut::cropped,
                            .band = 0xf04028, .trousers = 0x1c3050, .facing = -1, .waiting = .9};
    drummerOnStand(figure, sister ? tall : small, raised);
}

}  // namespace art::slot_tavrenic
