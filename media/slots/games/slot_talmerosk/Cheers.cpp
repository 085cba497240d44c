// The figures that cheer beside the amount won: a cat who has caught a fish, and a space tug with a net full of coins.
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Fittings.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

// A fish that floats in a drop of water.
static void fishInItsDrop(Figure& figure, Point middle, double radius) {
    // The paint's centre lies up and to the left of the drop's, which puts the bright spot
    // off-centre. With radius 27 the paint ends at 35.1 while the far rim is 37 away, so the
    // darkest blue is reached just inside the lower right edge.
    figure.add(matter::glass, disc(middle, radius), around(middle - Point{6, 8}, radius * 1.3, {0xe8ffff, 0x70d8ff, 0x2880e0}));
    const Point fish = middle + Point{-1, 2};
    figure.add(matter::wax, together({leaf(fish + Point{9, 0}, fish + Point{20, -10}, 5), leaf(fish + Point{9, 0}, fish + Point{20, 9}, 5)}), 0xff7020);
    // The body has to follow the tail fins to cover their roots, which begin 9 right of the fish's
    // middle while the body reaches 13.
    figure.add(matter::wax, oval(fish, 13, 9), 0xffa030, drawn(together({curve({fish + Point{2, -9}, fish + Point{4, 9}})}), white, 4));
    figure.mark(disc(fish + Point{-7, -2}, 3.4), white);
    figure.mark(disc(fish + Point{-7.6, -2}, 1.8), 0x141028);
    figure.mark(drawn(arc(middle, radius * .8, 3.4, 4.5), white, 3.4));
}

void catCheers(Figure& figure) {
    constexpr double zoom = 1.2;
    const Point head{84, 116};
    figure.add(matter::fur, strand("96,282 150,300 182,268 168,236", 20, 15), 0xff9c38,
               drawn(rungs("96,282 150,300 182,268 168,236", 20, 15, 6, .1), 0xb84c0c, 4));
    Cheerer him{.face = {.centre = head, .size = 34, .skin = 0xf0f4ff, .man = true, .turn = .2}, .cloth = {0xffffff, 0xe4ecff, 0x8898d0},
                .cuff = 0x3fe8ff, .dress = [](cairo_t* c) {
                    drawn(together({curve("56,190 62,250 48,340"), curve("122,190 118,250 138,340")}), 0xff58a8, 7)(c);
                    painted(plate(62, 206, 46, 34, 7), 0x283878)(c);
                    for (int i = 0; i < 3; i++) painted(disc({72. + i * 13, 217}, 4), i == 0 ? 0xff4858 : i == 1 ? 0xffe048 : 0x48f088)(c);
                    painted(plate(69, 226, 32, 7, 3), 0x3fe8ff)(c);
                    painted(plate(16, 262, 150, 9), 0x8898d0)(c);
                }};
    const auto paw = [&](Point at) {
        figure.add(matter::lacquered, together({disc(at, 17), disc(at + Point{-13, -8}, 7), disc(at + Point{-4, -15}, 7), disc(at + Point{7, -14}, 7),
                                                disc(at + Point{14, -6}, 7)}), 0xff58a8);
        figure.mark(oval(at + Point{0, 3}, 8, 6.4), 0xffd0e8);
    };
    // This arm and its paw come before the trunk and so lie behind it; the other arm follows the
    // helmet and lies in front. The paws stand at fixed points that are not taken from raisedArm,
    // so arm and paw have to be changed together.
    raisedArm(figure, him, -1, {-2.25, 1.9}, {-1.9, .1}, Palm::none);
    paw({18, 106});
    trunk(figure, him, 340, him.dress);
    zoomed(figure, {71, 54}, head, zoom, [](Figure& it) { catHead(it, 0); }, .1);
    raisedArm(figure, him, 1, {2.35, 3.5}, {2.1, 2.4}, Palm::none);
    paw({156, 190});
    // The drop reaches down to y = 175 and the toes up to 168, so the drop, drawn last, covers
    // their tips.
    fishInItsDrop(figure, {156, 148}, 27);
}

void tugCheers(Figure& figure) {
    figure.add(matter::cast(metal::steel), together({wire("286,230 284,60", 9), wire("286,62 222,34", 7), wire("284,110 244,46", 4)}));
    figure.mark(drawn(curve("222,34 222,54"), 0xc8d4f8, 3));
    figure.stamp([](cairo_t* c) {
        for (const Point at : Line("196,92 222,84 246,94 208,74 234,72 206,108 232,108 220,98")) starCoin(c, at, 15, {.3, at.x, at.y});
    });
    const Shape net = blob("222,50 | 250,76 258,100 240,124 222,128 204,124 186,100 194,76");
    figure.mark(clipped(net, [](cairo_t* c) {
        // The strings slant by 60 to both sides over a height of 100, so x starts and ends well
        // outside the net, which lies between 186 and 258. Otherwise its edges would have no mesh.
        for (double x = 120; x < 330; x += 15) drawn(together({curve({{x, 40}, {x + 60, 140}}), curve({{x, 40}, {x - 60, 140}})}), 0x3fe8ff, 2.2)(c);
    }));
    figure.mark(drawn(net, 0x3fe8ff, 3));
    zoomed(figure, {75, 76}, {214, 204}, 1.14, [](Figure& it) { wildTugAlone(it, .3); }, -.08);
    // The smile is given in the figure's coordinates, not inside zoomed, so it has to be moved
    // along with the tug.
    const Shape smile = blob("184,226 | 213,236 243,224 | 234,248 214,254 194,249");
    figure.mark(painted(smile, 0x500c20, painted(plate(180, 220, 70, 19), white)));
}

}  // namespace art::slot_talmerosk
