/*
 * Paints a theatre stage: a pleated curtain under gold-trimmed swags, a row of shell footlights on
 * the lip, and boxes at both sides with guests in them. operaStage sends scenes for which
 * beforeLobby holds to operaFoyer and otherwise works from back to front. The curtain and swags
 * are dimmed before the boards and boxes go on, which keeps these out of that step. boardsAt and
 * lip are shared by the curtain, floor and footlights, so their edges move together.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace opera {

constexpr double boardsAt = 486, lip = 550;

// The stage's curtain, lit from below by the footlights.
void backdrop(Layer& picture) {
    painted(plate(0, 0, 960, boardsAt), down(40, boardsAt, {{0, 0x5a0a20}, {.45, 0xa01830}, {.84, 0xe03a40}, {1, 0xff9a58}}))(picture);
    Layer pleats = picture.blank();
    for (int i = 0; i < 29; ++i) {
        // The sine of the index bends the pleats by up to 7 to either side, so the row looks
        // irregular yet comes out the same on each run.
        const double x = 84 + i * 28.6, sway = 7 * std::sin(i * 1.7);
        painted(strand({{x, -10}, {x + sway, 240}, {x - sway * .4, boardsAt}}, 13, 20), {0x3a0410, .55})(pleats);
        painted(strand({{x + 14, -10}, {x + 14 + sway, 240}, {x + 15 - sway * .4, boardsAt}}, 4, 8), {0xff8a5a, .2})(pleats);
    }
    blur(pleats, 2.6);
    pleats.put(picture);
}

void swags(Figure& p) {
    for (int i = 0; i < 5; ++i) {
        const double x = 100 + i * 152;
        p.add(matter::silk, blob({{x, 60, corner}, {x + 152, 60, corner}, {x + 148, 100}, {x + 112, 140}, {x + 76, 152}, {x + 40, 140}, {x + 4, 100}}),
              down(70, 152, {0x8a1028, 0xd0203c, 0x5a0818}), folds({x + 76, -90}, .9, 260, 11, {0x3a0410, .6}, {0xff8a8a, .35}));
        p.add(matter::cast(metal::gold), strand({{x + 2, 98}, {x + 40, 141}, {x + 76, 154}, {x + 112, 141}, {x + 150, 98}}, 7, 7));
    }
    // One cord more than there are swags: the sixth, at 860, closes the right end of the fifth
    // swag, which spans 708 to 860.
    for (int i = 0; i < 6; ++i) p.add(matter::cast(metal::gold), strand({{100 + i * 152., 70}, {100 + i * 152., 142}}, 8, 18));
}

// The beam and glow go straight onto the picture, while the shell goes into p, which the caller
// places after the last lamp. So no lamp's light washes over a neighbour's shell.
void footlight(Layer& picture, Figure& p, double x) {
    // The beam leans away from the middle by 12% of the lamp's distance from it: the lamp at 130
    // aims at 130 - 42 = 88.
    beam(picture, {x, lip - 16}, 26, {x + (x - 480) * .12, 300}, 120, {0xffb858, .2}, 9);
    glowSpot(picture, {x, lip - 18}, 62, {0xffc870, .8});
    painted(oval({x, lip - 26}, 26, 7), fading({x, lip - 26}, 26, {0xfff4d0, .9}))(picture);
    Line shell{{x - 22, lip + 6, corner}};
    for (int i = -3; i <= 3; ++i) shell.push_back(Point{x, lip + 8} + dial(i * .42, 31 - std::abs(i) * 1.2));
    shell.push_back({x + 22, lip + 6, corner});
    p.add(matter::cast(metal::gold), blob(shell), white, [x](cairo_t* c) {
        for (int i = -2; i <= 2; ++i) drawn(curve({{x, lip + 8}, Point{x, lip + 8} + dial(i * .42, 32)}), {0x6a3408, .7}, 2)(c);
    });
}

void boards(Layer& picture) {
    painted(plate(0, boardsAt, 960, 160), down(boardsAt, 590, {{0, 0x7a3418}, {.4, 0xd88040}, {.7, 0xffc070}, {1, 0x6a3014}}))(picture);
    // Seams 46 apart at the back and 66 apart at the lip give the floor its depth.
    for (int i = -15; i <= 15; ++i) drawn(curve({{480 + i * 46., boardsAt}, {480 + i * 66., lip}}), {0x2a0c06, .6}, 1.8)(picture);
    painted(plate(0, lip, 960, 100), down(lip, 600, {0x8a4a1c, 0x2a0c08}))(picture);
    Figure p(picture, {0, 470, 960, 130});
    p.add(matter::forged(metal::gold, 4), plate(-10, lip, 980, 12, 3));
    for (int i = 0; i < 11; ++i) footlight(picture, p, 130 + i * 70.);
    place(picture, p.canvas, 3);
}

// One box of a side's stack. rail is the height of its cushion and top that of its arch, so top is
// the smaller number. guest may be null, which leaves the box empty.
struct Storey {
    double rail, top;
    greeter::DrawHero* guest;
    bool lit;  // false: the box's curtain is drawn
};

// The front of a theatre box: a bowed balustrade under a velvet cushion.
void balustrade(Figure& p, Point rail, bool lit) {
    constexpr double half = 53, high = 40;
    const auto bow = [&](double y) { return Line{{rail.x - half, rail.y + y}, {rail.x, rail.y + y + 11}, {rail.x + half, rail.y + y}}; };
    p.add(matter::lacquer(3), blob({{rail.x - half, rail.y, corner}, {rail.x + half, rail.y, corner}, {rail.x + half * .94, rail.y + high, corner},
                                    {rail.x, rail.y + high + 10}, {rail.x - half * .94, rail.y + high, corner}}),
          down(rail.y, rail.y + high, lit ? Tones{0xffe8b8, 0xc87c34} : Tones{0x9a6a50, 0x4a2418}));
    // The i * i term raises the outer balusters to follow the bowed rail: the middle one starts 13
    // below the rail, the outermost 13 - 5.4 = 7.6 below it.
    for (int i = -3; i <= 3; ++i)
        p.add(matter::cast(metal::gold), strand({{rail.x + i * 14., rail.y + 13 - i * i * .6}, {rail.x + i * 14., rail.y + 26 - i * i * .6},
                                                 {rail.x + i * 13.6, rail.y + 38 - i * i * .6}}, 6, 10), lit ? 0xffffffu : 0x8a7070u);
    p.add(matter::cast(metal::gold), strand(bow(high - 2), 7, 7), lit ? 0xffffffu : 0x907878u);
    p.add(matter::silk, strand(bow(2), 15, 15), lit ? 0xe0203cu : 0x6a1020u);
}

void boxes(Layer& picture, double x, greeter::DrawHero& host, greeter::DrawHero& above) {
    painted(plate(x - 56, 0, 112, 600), down(80, 600, {0x24060f, 0x4a1018, 0x5a1c1c}))(picture);
    // The middle boxes are dark, since the arrows of a list lie on them.
    for (const Storey& storey : {Storey{196, 92, &above, true}, {392, 236, nullptr, false}, {548, 412, &host, true}}) {
        const auto& [rail, top, who, lit] = storey;
        // The opening reaches 10 below the rail, so that the balustrade painted later overlaps it
        // and leaves no gap.
        painted(blob({{x - 42, rail + 10, corner}, {x - 42, top + 36, corner}, {x - 34, top + 14}, {x, top}, {x + 34, top + 14}, {x + 42, top + 36, corner}, {x + 42, rail + 10, corner}}),
                around({x, top + 44}, 120, lit ? Tones{0xffd890, 0xd8703a, 0x6a1420} : Tones{0x5a2818, 0x2a0a10, 0x120308}))(picture);
        glowSpot(picture, {x, top + 24}, lit ? 70 : 30, {0xffb050, lit ? .6 : .35});
        if (!lit)
            clipped(plate(x - 42, top, 84, rail - top), [&](cairo_t* c) {
                for (int i = -4; i <= 4; ++i) {
                    const Line fold{{x + i * 10.5, top}, {x + i * 9.6 + 2, rail - 40}, {x + i * 10.8, rail + 10}};
                    painted(strand(fold, 12, 13), along({x + i * 10.5 - 6, 0}, {x + i * 10.5 + 6, 0}, {0xc82840, 0x6a1020}))(c);
                }
                painted(plate(x - 42, top, 84, rail - top), down(top, rail, {{0, {0x0c0206, .7}}, {.4, {0x0c0206, 0}}, {1, {0x0c0206, .3}}}))(c);
            })(picture);
        if (who)  // a guest in the upper box is visible down to the waist
            clipped(plate(0, 0, 960, rail + 20), [&](cairo_t*) {
                // The upper guest is told apart by address, so host and above must be two
                // different heroes, or both would be put 56 below their rail. The balustrade has
                // to follow, as it covers the guest's lower part.
                putHero(picture, *who, {x, rail + (who == &above ? 56 : 12)}, who == &greeter::singingBear ? .31 : .38, 0x1c0410, {0xffc880, .8});
            })(picture);
        Figure p(picture, Area{x - 70, rail - 30, 140, 110});
        balustrade(p, {x, rail}, lit);
        place(picture, p.canvas, 5);
    }
}

}  // namespace opera

void operaStage(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return operaFoyer(picture, scene);
    opera::backdrop(picture);
    Figure p(picture, {0, 0, 960, 200});
    opera::swags(p);
    place(picture, p.canvas, 9);
    // A dark patch behind the title of the open page, which the client writes here.
    placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, {0x1c0208, .8}}, {.6, {0x1c0208, .7}}, {1, {0x1c0208, 0}}})),
           {487, 116}, 190, 52)(picture);
    dimmed(placed(filled(around({0, 0}, 1, {{0, 0xffffff}, {.4, 0xe8c0c8}, {1, 0x70405a}})), {480, 320}, 560, 400))(picture);
    jackpotLight(picture, 0x12020a, .35);
    opera::boards(picture);
    opera::boxes(picture, 46, greeter::operaLady, greeter::maskedFox);
    opera::boxes(picture, 914, greeter::singingBear, greeter::maskedLady);
    Figure seams(picture, {80, 40, 800, 540});
    // The boxes' walls end at 46 + 56 = 102 and 914 - 56 = 858. These columns stand on the two
    // seams and must come after the boxes to cover them.
    for (const double x : {103., 857.}) column(seams, {{x, 562}, 500, 17, 0xffd88a, 0x8a4a14, &metal::gold});
    place(picture, seams.canvas, 5);
    grade(picture, .1, 1.08, .1);
}

}  // namespace art::hall
