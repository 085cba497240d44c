// They sit in their boxes: seen from the hips up.
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"
#include "media/parts/Treasure.h"

namespace art::greeter {

void operaLady(Figure& p) {
    constexpr Hue gown{0x8affe0, 0x0ca890, 0x064a50};
    Actor who{.face = {.centre = {0, -226}, .size = 32, .skin = 0xffccaa, .lips = 0xd81c3c, .iris = 0x3a7a3a, .lidColour = 0x2a8a80, .eyeSize = .9,
                       .skull = Skull::round, .nose = Nose::straight,
                       .mood = Mood::laughing, .turn = .2, .wing = 1.6},
              .hair = {hairHue::auburn, Cut::bun, .4}, .tilt = .2, .hips = {-.9, 4.8}, .shoulders = .3, .belly = .3, .build = 1.24};
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.2, 1.05),
          across(who.at(-1, .2), who.at(1, 1), gown),
          folds(who.at(0, -.2), 1.2, 220, 11, alpha(gown.deep, .6), alpha(gown.light, .5)));
    for (const double x : {-.6, -.3, 0., .3, .6}) rose(p, who.at(x, .24 + (1 - std::abs(x)) * .06), 8, 0xff5a8a, x);
    for (int row = 0; row < 2; ++row)
        for (const Point at : placesAlong({who.at(-.4, -.03 + row * .03), who.at(0, .1 + row * .06), who.at(.4, -.03 + row * .03)}, 9)) pearl(p, at, 4);
    constexpr Colour glove = 0xf4f0ff;
    const Reach glasses{.side = -1, .hand = {-2.5, -.2}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove, .bones = .95};
    const Point lens = handOf(who, glasses).wrist + Point{2, -76};  // they have a handle
    p.add(matter::cast(metal::gold), wire({lens + Point{14, 4}, lens + Point{2, 84}}, 6));
    for (const double x : {-15., 15.}) {
        p.add(matter::forged(metal::gold, 3), moved(blob("-13,-11 13,-11 15,12 -15,12"), lens + Point{x, 0}));
        p.add(matter::gem, oval(lens + Point{x, -11}, 11, 5), 0x6ad0ff);
    }
    reach(p, who, glasses);
    // A rose flies to the stage.
    reach(p, who, {.side = 1, .hand = {2.7, -1.3}, .turn = .3, .sleeve = .4, .cloth = gown, .glove = glove, .bones = 1});
    const Point thrown = who.neck() + Point{3, -5.4} * who.u();
    greenLeaf(p, thrown, thrown + Point{-30, 34}, 5);
    rose(p, thrown, 15, 0xff1c3a);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        p.add(matter::cast(metal::gold), strand({at(-.9, -1.05), at(0, -1.5), at(.9, -1.05)}, 6, 6));
        for (int i = -3; i <= 3; ++i) bead(p, at(i * .27, -1.62 + i * i * .045), 6.6 - std::abs(i), 0x14d0b0);
        for (const double side : {-1., 1.}) bead(p, at(side * 1.06, .72), 7, 0x14d0b0);
    });
}

constexpr Hue tails{0x8a8ad0, 0x282a5c, 0x0a0a24};

static void eveningDress(Figure& p, const Actor& who) {
    body(p, who);
    p.add(matter::silk, who.covering({{-.5, .0, corner}, {0, .1, corner}, {.5, .0, corner}, {.9, .06}}, 1.1, .96), across(who.at(-1, 0), who.at(1, 1),
            {white, 0xf4f0ff, 0x9a94b8}));
    for (const double y : {.3, .48}) p.add(matter::gem, disc(who.at(0, y), 4.4), 0x14a0ff);
    p.add(matter::silk, who.covering({{-.5, .5, corner}, {0, .68, corner}, {.5, .5, corner}, {.9, .6}}, 1.1, .97), across(who.at(-1, .5), who.at(1, 1),
            {0xffb0a0, 0xd0283c, 0x6a0a24}));
    for (const double side : {-1., 1.}) {
        p.add(matter::cloth, blob({{who.at(side * .3, -.02), corner}, who.at(side * .8, .03), who.at(side * 1.06, .14), who.at(side * 1.1, .4),
                                   {who.at(side * 1.1, 1.12), corner}, {who.at(side * .62, 1.12), corner},
                                   who.at(side * .5, .6), who.at(side * .46, .3)}), across(who.at(-1, 0), who.at(1.1, .8), tails));
        p.add(matter::silk, blob({{who.at(side * .3, 0), corner}, who.at(side * .66, .12), {who.at(side * .8, .3), corner}, {who.at(side * .54, .66), corner},
                                  who.at(side * .42, .3)}), 0x4a4c90);
    }
    bow(p, who.at(0, .03), 20, 0xffffff);
}

static void monocledHead(Figure& p, const Actor& who) {
    head(p, who, [&](cairo_t*) {
        const Point lip = onHead(who.face, 0, .5);
        for (const double side : {-1., 1.}) {  // as long on the side that turns away
            const auto at = [&](double x, double y) { return lip + Point{side * x, y} * who.u(); };
            art::tail(p, {at(.02, 0), at(.28, .06), at(.54, .02), at(.74, -.2)}, 13, 2, {white, 0xc8ccdc, 0x6a7090});
        }
        const Point eye = onHead(who.face, .42, -.06);
        p.add(matter::cast(metal::gold), ring(eye, 13, 10));
        p.mark(drawn(curve({eye + Point{12, 8}, eye + Point{20, 40}, eye + Point{10, 84}}), 0xffd060, 1.6));
    });
}

void operaGentleman(Figure& p) {
    Actor who{.face = {.centre = {-4, -228}, .size = 33, .skin = 0xffc8a0, .iris = 0x3a6ad0, .eyeSize = .95, .man = true, .skull = Skull::square,
                       .nose = Nose::hooked, .jaw = 1.05, .mood = Mood::laughing, .turn = -.2, .nod = -.2},
              .hair = {{0xffffff, 0xb8bcd0, 0x5a6080}, Cut::cropped, .3}, .tilt = -.16, .hips = {.2, 4.8}, .shoulders = -.3, .build = 1.26};
    eveningDress(p, who);
    reach(p, who, {.side = 1, .hand = {2.7, -1.4}, .turn = .2, .sleeve = .93, .cloth = tails, .cuff = white, .bones = .95});
    reach(p, who, {.side = -1, .hand = {-1.7, 3.9}, .sleeve = .93, .cloth = tails, .cuff = white});
    monocledHead(p, who);
}

// He swings in on the curtain's rope, which leaves the picture at 81,-455, with a rose for her at his left.
void swingingTenor(Figure& p) {
    constexpr Hue cape{0xff8a90, 0xd01838, 0x5a0418}, leather{0x8a86a8, 0x24203c, 0x0a0814};
    const Actor who{.face = {.centre = {8, -306}, .size = 27, .skin = 0xffc8a0, .iris = 0x3a6ad0, .eyeSize = .95, .man = true, .skull = Skull::square,
                             .nose = Nose::hooked, .jaw = 1.05, .mood = Mood::laughing, .turn = -.3},
                    .hair = {{0xffffff, 0xb8bcd0, 0x5a6080}, Cut::cropped, .3}, .tilt = -.12, .hips = {-1, 4.3}, .shoulders = -.5, .belly = .5, .build = 1.26};
    p.add(matter::silk, blob({who.at(-.8, .02), who.at(.8, .02), {78, -262}, {118, -250}, {146, -212, corner}, {122, -196}, {130, -158, corner}, {98, -160}, {86, -124, corner}, {40, -150},
                              who.at(-.4, .9)}), across({20, -270}, {120, -140}, cape), folds(who.at(0, -.1), 1.3, 240, 9, alpha(cape.deep, .7), alpha(cape.light, .5)));
    stride(p, who, {1, {1.3, 9}, .9, -1, 1.8}, tails, leather);
    stride(p, who, {-1, {-4.6, 7.6}, pi - .3, -1, 1.8}, tails, leather);
    eveningDress(p, who);
    const Reach holds{.side = 1, .hand = {1.9, -3.2}, .grasp = Grasp::closed, .sleeve = .93, .cloth = tails, .cuff = white, .bones = 1.12},
        courts{.side = -1, .hand = {-2.9, -2.4}, .grasp = Grasp::closed, .sleeve = .93, .cloth = tails, .cuff = white, .bones = 1.1};
    const Point grip = gripOf(who, holds), bud = gripOf(who, courts) + Point{-12, -38};
    p.add(matter::cast(metal::gold), wire({{84, -470}, grip, grip + Point{6, 44}}, 9));
    silkTassel(p, grip + Point{6, 40}, 34, 0xffc030, .2);
    p.add(matter::leaf, strand({bud, bud + Point{14, 58}}, 5, 4), 0x3c9a3c);
    greenLeaf(p, bud + Point{6, 24}, bud + Point{26, 8}, 6);
    rose(p, bud, 17, 0xff1c3a);
    reach(p, who, courts);
    monocledHead(p, who);
    reach(p, who, holds);
}

}  // namespace art::greeter
