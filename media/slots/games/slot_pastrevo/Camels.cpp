// The ships of the desert, and the fox who robs them.
#include "media/parts/BeastBody.h"
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/LongFace.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

static constexpr Colour tawny = 0xf0aa50, cream = 0xffe4b0, madder = 0xe0203c, teal = 0x10b498, gold = 0xffc838;

// Proud lips and long lashes under a tuft.
static void camelsHead(Sculpture& camel, const Joint& joint, double size, Colour coat, Colour straps, double closed, double laugh) {
    // The same description goes to the face and to the halter, so the straps follow each turn and
    // nod of the head.
    const LongFace head{.joint = joint, .size = size, .coat = coat, .muzzle = mix(coat, cream, .7), .iris = 0x7a4418, .face = 1.06, .broad = .98,
                          .ear = .5, .fall = 1, .eye = 1.12, .closed = closed, .laugh = laugh};
    Mass& fur = longFace(camel, head);
    // Three strands make the tuft. The middle one reaches highest, 1.2 sizes above the joint, and
    // the outer two end at 1.1, because the term with abs(lean) lowers them by .1.
    for (const double lean : {-.5, 0., .5}) fur.blend(.1 * size)
        .limb(Vec{lean * .5, -.8, .1} * size, .2 * size, Vec{lean * 1.1, -1.2 + std::abs(lean) * .2, .24} * size, .05 * size, coat * .8);
    halter(camel, head, straps);
}

// Stars and a golden hem on a carpet that falls to `hem`.
static void woven(Mass& cloth, double hem, Colour stars) {
    // The pattern keeps copies of `hem` and `stars`, so it does not lean on this call's variables.
    cloth.pattern([=](Vec at, Colour before) {
        // The hem is a band five units high: with `hem` at 126 it runs from y 117 to 122.
        if (at.y > hem - 9 && at.y < hem - 4) return stars;
        // Distance to the nearest star, measured as a diamond on a grid of 15 by 13 units. The
        // half shifts the rows, so their centres lie at hem - 6.5, hem - 19.5 and so on.
        const double x = at.x / 15, y = (at.y - hem) / 13, cell = std::abs(x - std::round(x)) + std::abs(y + .5 - std::round(y + .5));
        // The limit of hem - 12 drops the star row that would fall into the golden band. With
        // `hem` at 126 the first row left is centred on y 106.5.
        return at.y < hem - 12 && cell < .26 ? stars : before;
    });
}

void camel(Figure& figure, double phase) {
    // One value lowers the head, tips it and deepens the laugh, so the three stay in step.
    const double nod = pulse(phase, 2);
    Sculpture camel;
    Mass& body = camel.mass(finish::fur, 14);
    // The chain is the neck. Its last link at {50, 60} must stay close to the head's joint, which
    // moves around {48, 40}.
    body.ball({106, 108, -16}, {42, 36, 30}, tawny).ball({108, 66, -18}, {25, 27, 22}, tawny)
        .chain({{{84, 118, 0}, 23}, {{54, 112, 10}, 19}, {{46, 84, 10}, 16}, {{50, 60, 6}, 15}}, tawny);
    Mass& cloth = camel.mass(finish::cloth, 8);
    // The second ball repeats the hump's centre with radii one to three units larger, so the cloth
    // lies over the fur. Move the hump and this ball must move with it.
    cloth.ball({112, 104, -14}, {38, 34, 33}, madder).ball({108, 66, -18}, {27, 28, 25}, madder);
    woven(cloth, 126, gold);
    // Only the lower ends swing; the upper ones stay sewn to the cloth.
    for (int i = 0; i < 5; i++) camel.mass(finish::silk)
        .limb({88. + i * 12, 124, 18 - std::abs(i - 2) * 2.}, 3.4, {88. + i * 12 + 2 * swing(phase, 2), 134, 20}, 5, i % 2 ? teal : gold);
    camel.mass(finish::silk, 4).ball({108, 38, -18}, {19, 8, 16}, teal).ball({108, 27, -18}, {15, 8, 13}, 0x8c48d0);
    camelsHead(camel, Joint({48, 40 + 2 * nod, 24}, {.turn = .34 - .4 * pulse(phase), .nod = .06 * nod, .tilt = .06}), 29, tawny, teal,
               moment(phase, .5, .24), .5 * nod + .1);
    camel.put(figure);
    figure.outline({0x34180c, .95});
}

void laughingCamel(Figure& figure) {
    Sculpture camel;
    Mass& body = camel.mass(finish::fur, 22);
    body.ball({84, 340, -20}, {84, 74, 56}, tawny).chain({{{84, 290, 10}, 50}, {{60, 232, 12}, 34}, {{62, 180, 10}, 30}, {{76, 136, 6}, 28}}, tawny);
    Mass& cloth = camel.mass(finish::cloth, 8);
    cloth.ball({86, 348, -10}, {90, 62, 62}, madder);
    woven(cloth, 338, gold);
    camelsHead(camel, Joint({82, 100, 30}, {.turn = .34, .nod = -.1, .tilt = .1}), 54, tawny, madder, -.1, 1.1);
    for (int i = 0; i < 9; i++) {  // a necklace of heavy beads
        // The beads hang on an arc from -1.2 to 1.2. The fifth, at angle 0, lies lowest (y 236)
        // and furthest forward (z 48), while the two ends rise to about y 219.
        const double a = -1.2 + i * .3;
        camel.mass(finish::lacquer).ball({62 + std::sin(a) * 38, 210 + std::cos(a) * 26, 34 + std::cos(a) * 14}, 7.5,
                                         i % 3 == 0 ? gold : i % 3 == 1 ? teal : madder);
    }
    camel.put(figure);
    // The tassels are drawn flat, after the sculpture has been put down, so they lie over it. The
    // test for x 62 picks out the middle one and must follow if that point is moved.
    for (const Point at : Line("36,248 62,258 90,250")) silkTassel(figure, at, 44, at.x == 62 ? 0x18b898 : 0xe83048, 5);
}

void restingCamel(Figure& figure, const Load& load, double phase, double open) {
    // `rest` decides two things: how far awake the camel is before the chest opens, and which load
    // it carries.
    const auto& [cloth, hide, rest] = load;
    // Opening wakes the camel fully at open = .625, since .625 * 1.6 = 1. A camel with rest .75
    // shows no change until about .47, where the second term overtakes the first.
    const double awake = std::max(rest, std::min(1., open * 1.6)), lift = 7 * open - 2.5 * pulse(phase);
    Sculpture camel;
    Mass& body = camel.mass(finish::fur, 12);
    // The last link of the neck takes the whole lift and the one before it .4 of it, so the neck
    // stretches after the head, whose joint rises by the same `lift`.
    body.ball({96, 104, -8}, {45, 24, 28}, hide.body).ball({94, 78, -8}, {25, 22, 20}, hide.body)
        .chain({{{62, 110, 0}, 16}, {{42, 108, 8}, 14}, {{32, 86 - lift * .4, 8}, 12}, {{35, 58 - lift, 6}, 11}}, hide.body);
    body.limb({54, 122, 20}, 8, {84, 124, 24}, 7, hide.deep).limb({112, 121, 20}, 8, {138, 124, 20}, 7, hide.deep);
    Mass& saddle = camel.mass(finish::cloth, 6);
    saddle.ball({96, 96, -6}, {36, 26, 32}, mix(cloth, white, .1)).ball({94, 76, -8}, {27, 23, 23}, mix(cloth, white, .1));
    woven(saddle, 116, gold);
    for (int i = 0; i < 6; i++) camel.mass(finish::silk)
        .limb({66. + i * 12, 114, 22 - std::abs(i - 2.5) * 2}, 3, {66. + i * 12 + swing(phase, 2), 124, 24}, 4.4, gold);
    // The comparison with zero is exact, so a load must be given a plain 0 to get the carpets. A
    // value above 0 and up to .6, such as .45, brings neither carpets nor jars.
    if (rest == 0)  // this one carries carpets, too
        for (const auto& [x, colour] : {std::pair{58., 0xe04828u}, {134., 0x28a060u}}) camel.mass(finish::cloth, 2)
            .limb({x, 70, 14}, 10, {x, 94, 18}, 10, colour).dye({x, 82, 20}, {14, 2.5, 30}, gold, .1);
    else if (rest > .6)  // and this one water
        for (const double x : {58., 134.}) camel.mass(finish::stone, 3).limb({x, 62, 14}, 5, {x, 70, 14}, 5, 0xe07838)
            .ball({x, 86, 16}, {12, 15, 11}, 0xe07838).dye({x, 84, 20}, {16, 2, 30}, cream, .1);
    // `closed` falls from 1.1 for a camel with rest 0 to .1 once it is awake.
    camelsHead(camel, Joint({35, 42 - lift, 20}, {.turn = -.3 + .6 * open, .nod = .12 - .2 * open}), 21, hide.body, cloth, 1.1 - awake, .2 + .8 * open);
    camel.put(figure);
    // The lid turns about {121, 46}, the right end of the chest's upper edge. Its wood and its
    // golden straps both pass through here, so they stay together.
    const auto lid = [&](const Shape& shape) { return turned(shape, {121, 46}, .6 * open); };
    if (open > 0) {
        // The dark inside and the coins come before the chest's front and lid, which cover them.
        // The coins start 10 units low and rise as it opens: one listed at y 43 stands at 48 when
        // `open` is .5.
        figure.mark(plate(67, 38, 52, 12, 3), 0x30100c);
        for (const Point at : Line("76,46 110,46 85,43 101,43 93,39 80,40 106,39"))
            figure.add(matter::forged(metal::gold, 2), disc(at + Point{0, 10 * (1 - open)}, 7));
    }
    figure.add(matter::wood, plate(65, 46, 56, 27, 3), down(46, 73, {0xb8642c, 0x743814}), drawn(curve("65,60 121,60"), {0x40180c, .6}, 1.4));
    figure.add(matter::wood, lid(blob("65,47 | 68,34 80,29 106,29 118,34 121,47 |")), 0xc87434);
    figure.add(matter::cast(metal::gold), together({plate(73, 46, 6, 27), plate(107, 46, 6, 27), plate(65, 45, 56, 4)}));
    figure.add(matter::cast(metal::gold), lid(together({wire("76,46 78,31", 5), wire("110,46 108,31", 5)})));
    figure.add(matter::cast(metal::gold), disc({93, 54}, 6));
    figure.mark(together({disc({93, 53}, 1.8), plate(92.2, 53, 1.6, 5)}), 0x40180c);
    figure.outline({0x34180c, .95});
}

// A desert fox: his ears hear gold through a wall.
void thief(Figure& figure, double phase) {
    constexpr Colour fawn = 0xf8b858;
    // Drives the coin's height and its spin together: a toss of 12 lifts it from y 66 to 54 and
    // brings its middle angle from .2 to .8.
    const double toss = 12 * pulse(phase, 2);
    Sculpture fox;
    Mass& sack = fox.mass(finish::leather, 4);
    sack.ball({118, 96, -22}, {28, 34, 24}, 0x8848e0).limb({118, 66, -22}, 12, {118, 56, -22}, 15, 0x8848e0).ring({118, 64, -14}, 10, 2.4, gold);
    fox.mass(finish::fur, 10).ball({70, 126, -4}, {29, 30, 22}, fawn).dye({70, 126, 18}, {17, 30, 16}, 0xfff8ec, .3);
    fox.mass(finish::silk, 3).chain({{{42, 100, 4}, 6}, {{58, 108, 22}, 8}, {{82, 108, 22}, 8}, {{98, 100, 4}, 6}}, madder)
        .limb({70, 108, 26}, 7, {68, 122, 28}, 2, madder);
    const double u = 33;
    beastHead(fox, {.joint = Joint({72, 70, 12}, {.turn = .26 - .5 * pulse(phase), .nod = .04, .tilt = .05}), .size = u, .coat = fawn,
                    .mask = 0xfff8ec, .iris = 0x9a5418, .muzzle = .5, .broad = .74, .cheeks = .42, .ears = Ears::pointed,
                    .ear = 1.12, .eye = 1.14, .gaze = {.3 * swing(phase, 2), 0}, .closed = -.1, .stern = .16, .laugh = .6});
    // This paw ends at x 18, straight below the coin, so the two must be moved together.
    paw(fox, {}, {.from = {48, 112, 6}, .elbow = {24, 122, 16}, .to = {18, 94, 26}, .width = 15, .coat = fawn, .foot = fawn});
    paw(fox, {}, {.from = {94, 112, 6}, .elbow = {114, 116, 14}, .to = {120, 88, 12}, .width = 15, .coat = fawn, .foot = fawn});
    fox.put(figure);
    // The coin is stamped after the sculpture and before the outline, so it lies in front of the
    // fox and is there when the outline is made.
    figure.stamp([=](cairo_t* c) { starCoin(c, {18, 66 - toss}, 15, {.3, .2 + toss * .05, .2}); });
    figure.outline({0x34180c, .95});
}

}  // namespace art::slot_pastrevo
