// The two who lead the carnival.
#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Wings.h"
#include "media/parts/Wool.h"

namespace art::greeter {

// Her layers run from back to front: plumes, legs, feather skirt, body and costume, arms, collar,
// head. Nearly every place comes from who.at(x, y), which counts from one side of her body (-1) to
// the other (1) and from the neckline (0) to the hips (1). A change of pose therefore carries the
// costume along.
void sambaDancer(Figure& p) {
    constexpr Hue gold{0xfff4b0, 0xffb828, 0x9a4a0c}, costume{0xff8ad0, 0xe0188c, 0x6a0850};
    constexpr Colour skin = 0xa8683c;
    Actor who{.face = {.centre = {-10, -340}, .size = 22, .skin = skin, .blush = 0xd05a3c, .lips = 0xc81c40, .iris = 0x6a3a14, .lidColour = 0x1498a8,
                       .eyeSize = .86, .skull = Skull::slender, .nose = Nose::broad, .chin = .14,
                       .mouth = 1.1, .mood = Mood::laughing, .turn = .2, .nod = -.1, .wing = 1.4},
              .hair = {hairHue::black, Cut::bun, .1}, .tilt = .22, .hips = {1.6, 4.9}, .shoulders = .6, .belly = -.7, .build = 1.36};
    // A fan of plumes behind her, longest above.
    constexpr std::uint32_t plumes[][2] = {{0x8a0c6a, 0xff5ac0}, {0x0c6a9a, 0x4af0ff}, {0xa84a0c, 0xffd84a}};
    for (int i = 0; i < 15; ++i) {
        // The fifteen plumes turn from -1.62 to 1.74, a little past level on either side. Their
        // tips follow an oval 104 wide and 158 high: the middle one, at .06, stands almost upright
        // at nearly full length, while the first points sideways with only 104.
        const double way = (i - 7) * .24 + .06;
        feather(p, {who.at(0, .2), who.at(0, .2) + Point{std::sin(way) * 104, -std::cos(way) * 158}, 16, plumes[i % 3][0], plumes[i % 3][1], (i - 7) * 2.});
    }
    // She steps from one hip to the other: that knee is up, its toes point down.
    const Point hip = who.at(0, 1);
    // The standing leg comes first and the lifted one overlaps it. The sign of the knee's x tells
    // which side of the hip a leg belongs to, so a knee moved across the middle would also change
    // its hip.
    for (const auto& [knee, ankle, way] : {std::tuple{Point{50, -96}, Point{34, -18}, .25}, {{-52, -134}, {-60, -58}, 2.4}}) {
        p.add(matter::silk, leg(hip + Point{knee.x < 0 ? -12. : 14., 6}, knee, ankle, 52), across(knee - Point{20, 0}, knee + Point{24, 0}, costume));
        // Cuff feathers and band hang from a point 62% down the shin, about (40,-48) on the
        // standing leg. The feathers fan round straight down, and the gold band follows to hide
        // their roots.
        const Point shin = between(knee, ankle, .62);
        for (const double lean : {-.9, -.45, 0., .45, .9}) feather(p, {shin - Point{0, 12}, shin + dial(pi - lean, 26), 9, plumes[1][0], plumes[1][1]});
        p.add(matter::cast(metal::gold), strand({shin - Point{15, 13}, shin - Point{0, 9}, shin - Point{-15, 13}}, 8, 8));
        shoe(p, ankle, way, 32, gold);
    }
    // The lowest tier is laid first so that the ones above overlap it like tiles. Roots are 14
    // apart in row 2 and 8 apart in row 0, which widens the skirt downwards.
    for (int row = 2; row >= 0; --row)
        for (int i = -4; i <= 4; ++i) {  // her skirt swings after her
            // Adding 6 keeps the index from going negative: row 0 with i = -4 gives 2. Without it,
            // % would return a negative remainder and read before the array. A multiple of 3
            // leaves the colours as they were.
            const auto& [deep, light] = plumes[(row + i + 6) % 3];
            const Point root = hip + Point{i * (8. + row * 3) - row * 5, -12. + row * 17 + i * 2.5};
            // The fixed -12 pushes every tip to the left, and that is the swing; i * 6 only
            // spreads them.
            feather(p, {root, root + Point{i * 6. - 12, 44. - std::abs(i)}, 12, deep, light, i * 1.});
        }
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.08, 1.06),
          across(who.at(-1, .2), who.at(1, .5), costume), folds(who.at(0, -.2), .8, 190, 7, alpha(costume.deep, .45), {0xffffff, .35}));
    p.add(matter::cast(metal::gold), strand({who.at(-1, .92), who.at(0, 1), who.at(1, .92)}, 13, 13));
    const Reach low{.side = -1, .hand = {-4.6, .9}, .turn = .3, .sleeve = .88, .cloth = costume, .cuff = gold.body, .thumb = 1, .bones = 1.2};
    const Reach high{.side = 1, .hand = {4, -2.3}, .turn = .2, .sleeve = .88, .cloth = costume, .cuff = gold.body, .thumb = -1, .bones = 1.22};
    // The shoulder feathers follow each arm so that they lie over the top of the sleeve. They turn
    // from .7 to 2.38, from up and outwards to down and outwards, and way.side mirrors them. The
    // gold collar comes after both arms and covers the roots.
    for (const Reach& way : {low, high}) {
        reach(p, who, way);
        const Point root = who.at(way.side * .7, .1);
        for (int i = 0; i < 5; ++i) feather(p, {root, root + dial(way.side * (.7 + i * .42), 34), 10, plumes[i % 3][0], plumes[i % 3][1]});
    }
    p.add(matter::cast(metal::gold), blob({{who.at(-1.1, -.05), corner}, who.at(0, -.05), {who.at(1.1, -.05), corner}, who.at(.66, .06), who.at(.8, .16),
                                           who.at(.46, .28), {who.at(0, .36), corner}, who.at(-.46, .28), who.at(-.8, .16), who.at(-.66, .06)}));
    // The stones sink towards the middle along the curve of the collar: .22 at the centre, about
    // .196 at .28 and .126 at .56.
    for (const double x : {-.56, -.28, 0., .28, .56}) p.add(matter::gem, disc(who.at(x, .22 - x * x * .3), 4.4), 0x14d0e0);
    head(p, who, [&](cairo_t*) {
        // Places on the head are turned into Node so that they can stand in one list with the
        // sharp corners of the crown.
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        // Roots sit .14 apart and tips .56, so the headdress opens fourfold. The crown is added
        // afterwards and hides where the feathers start.
        for (int i = -4; i <= 4; ++i)
            feather(p, {at(i * .14, -.9), at(i * .56, -3.2 + std::abs(i) * .22), 10, plumes[(i + 6) % 3][0], plumes[(i + 6) % 3][1], i * 1.5});
        p.add(matter::cast(metal::gold), blob({{at(-1.1, -.5), corner}, at(-.5, -.84), {at(0, -.6), corner}, at(.5, -.84), {at(1.1, -.5), corner},
                                               at(.9, -1.1), {at(0, -1.6), corner}, at(-.9, -1.1)}));
        p.add(matter::gem, leaf(at(0, -.72), at(0, -1.4), 6), 0xff2a8a);
        for (const double side : {-1., 1.}) {
            p.add(matter::gem, disc(at(side * .56, -.98), 4.4), 0x14d0e0);
            p.add(matter::cast(metal::gold), ring(at(side * 1.1, .6), 8, 5));
        }
    });
}

// He is built like the dancer, from the legs up to the head, with his clothes placed by who.at().
// The drum hangs in front of shirt and vest but behind both hands, so it has to stand between body
// and arms.
void sambaDrummer(Figure& p) {
    constexpr Hue vest{0x6affe8, 0x10a8a0, 0x064a5a}, trousers{0xffffff, 0xf4f0fa, 0xa09cc8};
    constexpr Colour skin = 0x8a5430;
    Actor who{.face = {.centre = {26, -334}, .size = 23.5, .skin = skin, .blush = 0xc8482c, .iris = 0x4a2810, .eyeSize = .88, .man = true,
                       .skull = Skull::square, .nose = Nose::broad, .mood = Mood::laughing,
                       .turn = -.2, .nod = -.2},
              .hair = {hairHue::black, Cut::cropped, .2}, .tilt = .26, .hips = {-1.7, 4.9}, .shoulders = -.6, .belly = .7, .build = 1.34};
    for (const auto& [x, knee, ankle, way] : {std::tuple{16., Point{36, -96}, Point{22, -18}, .1}, {-16., {-72, -118}, {-98, -58}, pi + .5}}) {
        p.add(matter::cloth, leg(who.at(0, 1) + Point{x, 0}, knee, ankle, 56), across({-60, 0}, {70, 0}, trousers));
        p.add(matter::silk, strand({between(knee, ankle, .84), ankle}, 28, 30), 0xff5ac0);
        shoe(p, ankle, way, 40, {0xff8a6a, 0xe0283c, 0x6a0820});
    }
    body(p, who);
    p.add(matter::cloth, who.covering({{-.6, .01, corner}, {0, .1, corner}, {.6, .01, corner}, {1.03, .14}}, 1.02, 1.04),
          across(who.at(-1, 0), who.at(1, .8), trousers));
    // Each half of the vest stops about .4 short of the middle, leaving a strip of shirt open
    // between them.
    for (const double side : {-1., 1.})
        p.add(matter::silk, blob({{who.at(side * .3, -.01), corner}, who.at(side * .7, .02), {who.at(side * .78, .1), corner}, who.at(side * .84, .3),
                                  who.at(side * 1.04, .5), {who.at(side * 1.1, 1.06), corner},
                                  {who.at(side * .4, 1), corner}, who.at(side * .4, .5)}), across(who.at(-1, 0), who.at(1, .8), vest),
              drawn(curve({who.at(side * .4, .02), who.at(side * .5, .5), who.at(side * .48, 1)}), 0xffd84a, 5));
    // The drum hangs on a sash, hooked into its rim.
    const Point drum = who.at(-.34, .98), hook = drum + Point{44, -30};
    // The sash ends beneath the drum, and the ring added later covers the spot where it meets the
    // rim. The drum's parts are all offsets from one point, so changing that point moves the whole
    // instrument.
    ribbon(p, {who.at(-.8, .04), who.at(-.1, .42), hook}, 13, 0xff5ac0);
    p.add(matter::lacquer(8), moved(blob("-58,-24 | 0,-10 58,-24 | 53,42 | 0,58 -53,42 |"), drum), across(drum - Point{60, 0}, drum + Point{70, 0},
            {0xffe06a, 0xff9a1c, 0x9a380c}), [&](cairo_t* c) {
        // Eight V-shaped cords, each 14 wide, run from -56 to 56. Each begins where the last one
        // ended, so they read as a single zigzag. The drum skin and its rim, laid on later, cover
        // the upper ends.
        for (int i = -4; i < 4; ++i)
            drawn(curve({drum + Point{i * 14., -20}, {drum + Point{i * 14 + 7., 48}, corner}, drum + Point{i * 14 + 14., -20}}), white, 2.8)(c);
    });
    p.add(matter::cast(metal::gold), strand({drum + Point{-55, 41}, drum + Point{0, 56}, drum + Point{55, 41}}, 8, 8));
    p.add(matter::paper, oval(drum + Point{0, -24}, 58, 16), 0xfff8e8);
    p.add(matter::cast(metal::gold), drawn(oval(drum + Point{0, -24}, 58, 16), white, 6));
    p.add(matter::cast(metal::gold), ring(hook, 8, 4));
    const Reach strike{.side = -1, .hand = {-4.5, .3}, .grasp = Grasp::closed, .sleeve = .44, .cloth = vest, .cuff = 0xffd84a, .bones = 1.12};
    const Reach rest{.side = 1, .hand = {1.5, 3.2}, .grasp = Grasp::closed, .sleeve = .44, .cloth = vest, .cuff = 0xffd84a, .bones = 1.1};
    for (const Reach& way : {strike, rest}) {
        const Hand hand = handOf(who, way);
        // The stick passes through a point 42% along the hand. It reaches back beyond that by .3
        // of its forward length: with the tip 22 across and 54 up, the butt lies 6.6 the other way
        // and 16.2 down. The left tip moves with the hand, while the right one is tied to the drum
        // and rests on its skin.
        const Point grip = polar(hand.wrist, hand.angle, hand.length * .42);
        const Point end = way.side < 0 ? grip + Point{22, -54} : drum + Point{10, -32};
        p.add(matter::wood, wire({grip - (end - grip) * .3, end}, 6), 0xe0a860);
        p.add(matter::felt, disc(end, 11), 0xffffff);
        // The hand goes over the stick so that the fingers close round it.
        reach(p, who, way);
    }
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        trimmedMoustache(p, who.face, hairHue::black);
        p.add(matter::cloth, blob({at(-1.14, -.5), at(-.5, -.76), at(.5, -.76), {at(1.14, -.5), corner}, at(1.1, -1.1), at(.6, -1.6), at(-.6, -1.6),
                                   at(-1.1, -1.1)}), across(at(-1, -1.6), at(1, -.6), {0xff9ad8, 0xf0288a, 0x7a0c50}));
        p.add(matter::cloth, blob({at(-1.2, -.44), at(-.5, -.72), at(.5, -.72), at(1.2, -.44), at(.6, -.56), at(-.6, -.56)}), 0xffd84a);
    });
}

}  // namespace art::greeter
