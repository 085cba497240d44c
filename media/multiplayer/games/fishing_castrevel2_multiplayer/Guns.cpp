// The players' cannons, their shots and nets.
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Scene.h"
#include "media/parts/Coins.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Panels.h"
#include "records/multiplayer/Fishing.h"

namespace art::fishing_castrevel2_multiplayer {

// The barrel points to the right, from x = 16 to `reach`, and `y` is its axis. The parameter
// `metal` doesn't hide the namespace in `metal::bronze`, because a name before `::` is looked up
// without regard to variables.
static void tube(Figure& figure, double y, double radius, double reach, const Tones& metal) {
    figure.add(matter::cast(metal), blob({{16, y - radius * .8}, {30, y - radius * 1.1}, {56, y - radius}, {reach - 12, y - radius * .72},
                                          {reach, y - radius, corner}, {reach, y + radius, corner},
                                          {reach - 12, y + radius * .72}, {56, y + radius}, {30, y + radius * 1.1}, {16, y + radius * .8}}));
    for (const double share : {.34, .62}) figure.add(matter::cast(metal::bronze), plate(lerp(16, reach, share), y - radius, 6, radius * 2, 3));
    figure.add(matter::cast(metal), plate(reach - 6, y - radius * 1.16, 9, radius * 2.32, 4));
    // The dark bore comes after the muzzle ring, which spans `reach` - 6 to `reach` + 3, and so
    // lies on top of it.
    figure.mark(oval({reach + 1.5, y}, 2.4, radius * .8), 0x180a20);
}

// A cannon's barrel, seen from above. The more a shot costs, the larger the barrel is: copper, gold, gold with two
// small barrels beside it, and a dragon.
void cannonBarrel(Figure& figure, int size) {
    constexpr double middle = 45;
    // The side barrels go first, so that the main one covers their inner edges: at size 3 it
    // reaches 16.8 from the axis, while they begin at 12.
    if (size >= 3)
        for (const double side : {-1., 1.}) tube(figure, middle + side * 21, 9, 92, metal::bronze);
    tube(figure, middle, 12 + 1.6 * size, 84 + 7. * size, size == 1 ? metal::copper : metal::gold);
    // Sizes 1 to 3 end here with their jewel, whose radius grows from 10 to 12. What follows
    // belongs to the dragon, which sets its own jewel at the end.
    if (size < 4) return cabochon(figure, {45, middle}, 9. + size, 9. + size, size == 1 ? 0x38c860 : size == 2 ? 0x2cb8f0 : 0xb05aff, metal::gold);
    for (const double side : {-1., 1.}) {
        figure.add(matter::horn, strand({{92, middle + side * 14}, {76, middle + side * 27}, {54, middle + side * 31}}, 8, 2), 0xfff0c8);
        figure.add(matter::silk, leaf({70, middle + side * 12}, {26, middle + side * 30}, 8), 0xe8304c);
    }
    // The head covers the muzzle, which lies at 84 + 28 = 112 for size 4, as well as the roots of
    // the horns.
    figure.add(matter::cast(metal::gold), blob("78,45 82,30 98,26 114,33 127,32 | 131,45 | 127,58 114,57 98,64 82,60"));
    for (const double side : {-1., 1.}) {
        figure.add(matter::gem, oval({99, middle + side * 10}, 6, 4, side * .3), 0xf0283c);
        figure.mark(disc({123, middle + side * 6}, 1.8), 0x5a2c08);
    }
    cabochon(figure, {45, middle}, 13, 13, 0xf0304a, metal::gold);
}

// The carriage on which the barrel turns, seen from above. It is small enough to be seen whole at the screen's edge.
static void carriage(Figure& figure) {
    // The centre's x is half of the 112 units for which `addGuns` registers this picture.
    const Point middle{56, 50};
    figure.add(matter::lacquer(6), disc(middle, 36), around({48, 39}, 47, {0x6ab8ff, 0x1c5cc8, 0x0c2c78}));
    figure.add(matter::cast(metal::gold), ring(middle, 38, 32));
    for (int spoke = 0; spoke < 8; ++spoke) rivet(figure, polar(middle, spoke * pi / 4 + pi / 8, 26.5), 2.8, metal::gold);
}

void castNet(Figure& figure) {
    // The exponent .8 draws the outer rings closer together: the first lies at a radius of 16, the
    // second at about 28, the fifth at 58. Each ring is also turned .08 further, so the cords curl
    // slightly.
    const auto knot = [](int ring, int spoke) { return polar({64, 64}, spoke * pi / 6 + ring * .08, 58 * std::pow(ring / 5., .8)); };
    for (int spoke = 0; spoke < 12; ++spoke) {
        Line cord{{64, 64}};
        for (int ring = 1; ring <= 5; ++ring) cord.push_back(knot(ring, spoke));
        figure.mark(drawn(curve(cord), 0xfff0b0, 1.8));
        for (int ring = 1; ring <= 5; ++ring) {
            // For the last spoke this asks for spoke 12, a full turn and thus the same place as
            // spoke 0, so the ring closes without a special case.
            const Point from = knot(ring, spoke), to = knot(ring, spoke + 1);
            // The middle of each cord is pulled a tenth of the way to the centre, which makes it
            // sag between its knots.
            figure.mark(drawn(curve({from, between(between(from, to, .5), {64, 64}, .1), to}), 0xffe08a, ring == 5 ? 3 : 1.6));
        }
    }
    // A loop of its own, so that no cord is drawn across a bead.
    for (int spoke = 0; spoke < 12; ++spoke) bead(figure, knot(5, spoke), 3.4, 0xffc83a);
}

// Registers the painters under the keys of the game's records. They run later, when a picture is
// wanted, so what they need from here is captured by value.
void addGuns(Gallery& gallery) {
    using namespace multiplayer::fishing;
    // `width` is the width of the picture in units.
    const auto add = [&](std::string_view name, double width, std::function<void(Figure&)> draw) {
        gallery.add(name, [=](cairo_t* c, const Wanted& wanted) {
            Figure figure(c, wanted.size);
            figure.view({}, width);
            draw(figure);
            // Back to the picture's own units before the outline, so that its thickness doesn't
            // depend on `width`.
            figure.view();
            figure.outline({0x1a0c20, .9});
            figure.canvas.put(c);
        });
    };
    for (int size = 1; size <= barrels; ++size) add(numbered(barrelPicture.key, size), 150, [size](Figure& figure) { cannonBarrel(figure, size); });
    add(cannonPicture.key, 112, carriage);
    // The net, in front of the light of the shot that has burst.
    gallery.add(netPicture.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        filled(around(middle, middle.x, {{0, {0xffffff, .95}}, {.3, {0xffe880, .7}}, {.7, {0xff9a20, .3}}, {1, {0xff7010, 0}}}))(c);
        Figure net(c, wanted.size);
        // The net is drawn about 64,64; a view from -12 to 140 keeps that point in the centre and
        // leaves a margin round the outer beads.
        net.view({-12, -12}, 152);
        castNet(net);
        net.view();
        net.outline({0x5a2408, .8});
        net.canvas.put(c);
    });
    // Seats are numbered from 1, as the counter rises before its first use. The order of the
    // colours therefore decides which seat gets which.
    for (int seat = 0; const std::uint32_t colour : {0xffb81cu, 0x58e83cu, 0xff5ac0u, 0x3cc8ffu})
        gallery.add(numbered(shotPicture.key, ++seat), [colour](cairo_t* c, const Wanted&) {  // a comet
            // The shot flies to the right. Its tail thins and fades towards x = 1, and the head,
            // centred at 66,26, is painted over the broad end.
            painted(strand("66,26 36,26 1,26", 30, 1), along({0, 0}, {66, 0}, {{0, alpha(colour, 0)}, {1, alpha(colour, .9)}}))(c);
            painted(strand("66,26 40,26 14,26", 13, 1), along({14, 0}, {66, 0}, {{0, {0xffffff, 0}}, {1, white}}))(c);
            painted(disc({66, 26}, 26), around({66, 26}, 26, {{.2, mix(colour, white, .4)}, {.5, alpha(colour, .7)}, {1, alpha(colour, 0)}}))(c);
            painted(disc({66, 26}, 12), around({63, 22}, 16, {{0, white}, {.55, mix(colour, white, .6)}, {1, colour}}))(c);
        });
    gallery.add(flashPicture.key, [](cairo_t* c, const Wanted&) {
        painted(disc({72, 72}, 71), around({72, 72}, 71, {{0, white}, {.3, {0xffd860, .9}}, {1, {0xff7a10, 0}}}))(c);
        // The large star is tinted; the smaller white one is turned by .26, so that its points
        // fall between the nine of the first.
        for (const double turn : {0., .26}) painted(star({72, 72}, 9, turn > 0 ? 44 : 64, 13, turn), turn > 0 ? Colour(0xffffff) : Colour{0xffe890, .9})(c);
    });
    gallery.add(raysPicture.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        // The radius of a gold disc, which hides fish that swim behind the caught one.
        const double medal = middle.x * .76;
        // Rays .22 wide at steps of .35 overlap near the centre, but the medal covers that part.
        // They begin to fade at .8 of the radius, just outside the medal's .76.
        for (int ray = 0; ray < 18; ++ray)
            painted(facet({middle, polar(middle, ray * pi / 9 - .11, middle.x), polar(middle, ray * pi / 9 + .11, middle.x)}),
                    around(middle, middle.x, {{0, 0xffffe8}, {.8, 0xffe060}, {.98, {0xffa01c, 0}}}))(c);
        Figure gold(c, wanted.size);
        gold.add(matter::cast(metal::gold), ring(middle, medal, medal - 13));
        // The disc is one unit larger than the ring's opening, so no gap shows between them.
        gold.mark(painted(disc(middle, medal - 12), around(middle, medal, {0xfffbd8, 0xffe88a, 0xffb428, 0xc85c10}), [&](cairo_t* c) {
            for (int ray = 0; ray < 12; ++ray)
                painted(facet({middle, polar(middle, ray * pi / 6 - .13, medal), polar(middle, ray * pi / 6 + .13, medal)}), {0xffffff, .3})(c);
        }));
        // The pearls sit on the middle of the ring, which is 13 wide, hence 6.5. Every third is
        // blue, eight of the 24.
        for (int pearl = 0; pearl < 24; ++pearl) gold.add(matter::pearl, disc(polar(middle, pearl * pi / 12, medal - 6.5), 4.4), pearl % 3 ? 0xfffaf0u : 0x4ad8ffu);
        gold.outline({0x2a1004, .9}, 1.4);
        place(c, gold.canvas, 4);
    });
    for (const auto& [name, corner] : {std::pair{namePicture.key, 16.}, {pricePicture.key, 11.}})
        gallery.add(name, [corner = corner](cairo_t* c, const Wanted& wanted) {
            // The panel stops 5 units above the picture's lower edge but 2 below the upper one.
            panel(c, {3, 2, wanted.size.w - 6, wanted.size.h - 7}, corner, {0x7aa8f0, 0x14387c, 0x081a48}, {&metal::gold, 2}, .92);
        });
    // Both twelves must agree: one is the clip's number of frames, the other divides the coin's
    // turn.
    gallery.addClip(coinPicture.key, 12, [](cairo_t* c, const Wanted& wanted) { turningCoin(c, wanted.frame, 12, wanted.size); });
}

}  // namespace art::fishing_castrevel2_multiplayer
