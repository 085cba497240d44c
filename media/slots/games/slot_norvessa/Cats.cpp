// The cats of the lane, and the bird whom they watch.
#include "media/parts/BeastBody.h"
#include "media/parts/Eaves.h"
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

// Adds a cat's head to a sculpture: beastHead() forms it, and the cat's patches, stripes and
// whiskers are then set in units of `size` relative to the joint, so they turn with the head.
void catsHead(Sculpture& cat, const CatsHead& head) {
    const double u = head.size;
    // The lids are mapped so that `closed` 0 becomes -.2 and 1 becomes exactly 1.
    Mass& fur = beastHead(cat, {.joint = head.joint, .size = u, .coat = head.coat, .mask = white, .nose = 0xf86c88, .iris = head.iris, .muzzle = .18,
                                .broad = .95, .cheeks = .26, .ears = Ears::pointed, .ear = .78,
                                .eye = 1.2, .closed = 1.2 * head.closed - .2, .laugh = head.laugh});
    fur.on(head.joint);
    // An alpha of 0 means no patch, and the ear keeps the coat's colour. The same test decides on
    // the stripes.
    if (head.leftEar.a > 0) fur.dye(Vec{-.82, -1, -.1} * u, Vec{.5, .62, .6} * u, head.leftEar, .14);
    if (head.rightEar.a > 0) fur.dye(Vec{.74, -.86, .1} * u, Vec{.56, .6, .8} * u, head.rightEar, .14);
    if (head.stripes.a > 0)
        fur.pattern([u, stripes = head.stripes](Vec at, Colour before) {
            // Taking the absolute x mirrors the stripes. On the brow cos(x * 24) > .2 holds up to
            // about .06 and again from .20 to .32, which gives one stripe in the middle and one on
            // either side.
            const double x = std::abs(at.x) / u, y = at.y / u;
            const bool brow = y < -.42 && x < .34 && std::cos(x * 24) > .2, cheek = x > .74 && y > -.25 && std::sin(y * 15) > .4;
            // Leaves the back of the head plain and lets .15 of the coat show through a stripe.
            // Elsewhere the colour comes back unchanged.
            return at.z > -.2 * u && (brow || cheek) ? mix(before, stripes, .85) : before;
        });
    for (const double side : {-1., 1.})  // whiskers
        for (const double fall : {-.06, .08, .22})
            cat.mass(finish::horn).on(head.joint).limb(Vec{side * .34, .38 + fall * .5, .84} * u, .016 * u, Vec{side * 1.16, .3 + fall * 1.4, .6} * u,
                                                       .008 * u, white);
}

// The one that beckons luck, with a coin as large as her belly.
void whiteCat(Figure& figure, double phase) {
    constexpr Colour snow = 0xfff8f4;
    const double beckons = pulse(phase, 2);
    Sculpture cat;
    cat.mass(finish::fur, 10).ball({68, 116, -8}, {44, 34, 26}, snow);
    // One value moves the paw and tips it: as it sinks from 46 to 62, its direction swings towards
    // the viewer.
    paw(cat, {}, {.from = {98, 104, 0}, .elbow = {122, 92, 12}, .to = {125 - 4 * beckons, 46 + 16 * beckons, 20}, .width = 24, .coat = snow,
                  .foot = white, .way = {-.1 - .4 * beckons, -1, .2 + beckons}});
    for (const double x : {36., 96.}) cat.mass(finish::fur, 5).ball({x, 122, 20}, {15, 12, 13}, white);
    cat.mass(finish::silk).chain({{{34, 92, 0}, 6}, {{50, 102, 22}, 7}, {{84, 102, 22}, 7}, {{100, 92, 0}, 6}}, 0xf02038);
    catsHead(cat, {.joint = Joint({66, 57, 14}, {.turn = .26 - .5 * pulse(phase), .nod = .03, .tilt = .05}), .size = 38, .coat = snow,
                   .leftEar = 0x40344c, .rightEar = 0xff9428, .closed = moment(phase, .5, .24), .laugh = .8});
    // The sculpture has to be put down before the coin, which is flat and would otherwise vanish
    // behind the belly.
    cat.put(figure);
    figure.add(matter::forged(metal::gold, 3), oval({66, 117}, 20, 16));
    figure.add(matter::chased(metal::gold, 2), star({66, 117}, 5, 11, 5));
    figure.outline({0x381828, .95});
}

// Sculpts a still cat; `at` turns units of `size` into places relative to the seat, and radii are
// scaled separately. The joint turns the head one way for seats left of 480 and the other way from
// 480 on.
void roofCat(Figure& figure, Point seat, double size, Colour coat, Colour stripes) {
    const auto at = [&](double x, double y, double z) { return Vec{seat.x, seat.y, 0} + Vec{x, y, z} * size; };
    Sculpture cat;
    cat.mass(finish::fur).chain({{at(.6, -.2, -.2), .18 * size}, {at(1.1, .1, 0), .17 * size}, {at(1, .8, .1), .15 * size},
                                 {at(.6, 1, .1), .13 * size}}, coat);
    cat.mass(finish::fur, .3 * size).ball(at(0, -.5, 0), Vec{.8, .7, .6} * size, coat).dye(at(0, -.5, .6), Vec{.4, .6, .4} * size, white, .3);
    for (const double x : {-.34, .34}) cat.mass(finish::fur).ball(at(x, -.04, .5), Vec{.3, .2, .3} * size, white);
    catsHead(cat, {.joint = Joint(at(0, -1.6, .3), {.turn = seat.x < 480 ? .35 : -.35}), .size = size * .92, .coat = coat, .stripes = stripes});
    cat.put(figure);
}

void birdOnTwig(Figure& figure, double phase) {
    constexpr Colour green = 0x88d020, moss = 0x4c9810;
    // `hop` appears in tail, body, wing and head with the same 7, which keeps them together.
    const double hop = pulse(phase, 2), song = pulse(phase, 4);
    bloomingBough(figure, "12,116 60,108 104,108 134,88", 10, 12, 0xff90b8);
    Sculpture bird;
    for (const double low : {0., 1.}) bird.mass(finish::feather, 2)
        .limb({46, 72 - 7 * hop, -8}, 9, {10 + low * 4, 46 + low * 14 + 6 * swing(phase, 2), -10}, 4, low > 0 ? moss : green);
    for (const double x : {66., 82.})
        for (const double toe : {-4., 0., 4.}) bird.mass(finish::horn).limb({x + toe * .3, 98 - 4 * hop, 10}, 2.4, {x + toe, 108, 16}, 2.2, 0xf08030);
    Mass& body = bird.mass(finish::feather, 10).on(Joint({0, -7 * hop, 0}));
    body.ball({72, 74, 0}, {34, 29, 27}, green, .2).dye({86, 88, 20}, {30, 24, 34}, 0xfff4c0, .5);
    const Joint wing({56, 66 - 7 * hop, 22}, {.tilt = .9 - .5 * hop});
    // Runs from 3 down to 0. Feather 0 hangs lowest and lies furthest forward; each further one is
    // higher, deeper and tilted by another -.14, which fans the wing.
    for (int i = 3; i >= 0; i--) bird.mass(finish::feather, 2).on(wing)
        .ball({i * 2. - 2, 22. - i * 4, 3. - i * 2}, {8, 24, 5}, i % 2 ? moss : Colour(0x68b018), -.14 * i);
    Mass& head = fowlHead(bird, {.joint = Joint({96, 44 - 7 * hop, 16}, {.turn = .56 - .2 * pulse(phase), .nod = -.04, .tilt = .06}), .size = 28,
                                 .plumage = green, .beak = 0x484058, .length = 1.2, .deep = .24, .hook = .12, .open = song, .iris = 0x8a4c1c, .eye = 1.2});
    // These places are relative to the head's joint, so breast colour and eye rings follow when he
    // turns.
    head.dye({0, 26, 14}, {22, 12, 20}, 0xffe838, .4);
    for (const double side : {-1., 1.}) head.dye({side * 13, -4, 24}, {14, 14, 14}, white, .1);  // the rings around his eyes
    bird.put(figure);
    figure.outline({0x202008, .95});
}

}  // namespace art::slot_norvessa
