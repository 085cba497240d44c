// The background of the reels: a town square under roofs of sugar. In free games it is night, and chocolate fountains
// run.
#include "media/parts/Cheering.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Bulbs.h"
#include "media/slots/games/slot_nistrell/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_nistrell {

// Icing that has run down from an edge. Some drops hang lower than the others.
static Shape drips(double left, double right, double y, double reach) {
    std::vector<Shape> drops{plate(left, y - 5, right - left, 10, 5)};
    // Counting from left makes edges at different places start at different points of the pattern,
    // yet an edge looks the same in every drawing. With left = 3 and reach = 24, the remainders
    // are 3, 0, 2, 4 and the drops are about 20.1, 8.4, 16.2 and 24 long.
    int number = int(left);
    for (double x = left + 5; x < right - 3; x += 10) drops.push_back(wire({{x, y}, {x, y + reach * (.35 + .65 * (++number * 7 % 5) / 4.)}}, 9));
    return together(std::move(drops));
}

// foot is the middle of the base, and height goes up to the eaves; the gable adds another .6 *
// width. Windows and storeys are measured by width, so a taller house gets more rows and not
// bigger panes. With width 92 and height 300, panes are 36.8 high and storeys 82.8, which makes
// three rows.
void sugarHouse(Figure& figure, Point foot, double width, double height, Colour wall, Colour window, bool lit) {
    const double left = foot.x - width / 2, eaves = foot.y - height;
    const double paneHigh = width * .4, storey = width * .9;
    const Area front{left, eaves - width * .6, width, height + width * .6};
    const Paint rounded = along({left, 0}, {left + width, 0}, {{0, mix(wall, white, .35)}, {.45, wall}, {1, saturated(wall, 1.25) * .66}});
    figure.add(matter::paper, facet({{left, foot.y}, {left, eaves}, {foot.x, eaves - width * .6}, {left + width, eaves},
                                     {left + width, foot.y}}), rounded, [&](cairo_t* c) {
        plaster(front, width * .2, int(foot.x))(c);
        // The roof's shade on the wall.
        filled(down(eaves - 8, eaves + 46, {{0, alpha(wall * .25, .6)}, {1, alpha(wall * .25, 0)}}))(c);
        for (double y = eaves + width * .26; y < foot.y - paneHigh; y += storey)
            for (const double x : {.14, .58}) {
                const Area pane{left + width * x, y, width * .28, paneHigh};
                // The glow goes under the pane, so it shows only as light around the window.
                if (lit) glowSpot(c, pane.middle(), paneHigh, alpha(window, .7));
                painted(plate(pane, 10), around(pane.middle() + Point{0, paneHigh * .2}, paneHigh * .8, {{0, mix(window, white, .7)}, {.4, window}, {1, mix(window, 0xf06018, .6)}}))(c);
                drawn(curve({{pane.middle().x, y}, {pane.middle().x, y + paneHigh}}), {0xffffff, .8}, 2)(c);
                drawn(plate(pane, 10), white, 4)(c);
            }
    });
    // Repeats the steps of the window rows, 3 below the panes, and has to change along with them.
    // Icing less than 10 above the foot is left out: in a house 104 wide and 170 high, the second
    // row would be 165.2 below the eaves, past the limit of 160, so only the upper windows have
    // it.
    for (double y = eaves + width * .26 + paneHigh + 3; y < foot.y - 10; y += storey)
        for (const double x : {.1, .54}) figure.add(matter::wax, drips(left + width * x, left + width * (x + .36), y, 7), white);
    const Line roof{{left - 5, eaves + 3}, {foot.x, eaves - width * .6, corner}, {left + width + 5, eaves + 3}};
    // The chocolate goes on first and 7 lower, so it shows as a dark edge beneath the white icing.
    figure.add(matter::wax, moved(wire(roof, 16), {0, 7}), 0x7c3818);
    figure.add(matter::wax, together({wire(roof, 12), drips(left - 6, left + width * .2, eaves + 4, 17),
                                      drips(left + width * .8, left + width + 6, eaves + 4, 17)}), white);
    int number = 0;
    for (const Point at : placesAlong({roof[0], roof[1], roof[2]}, 17))
        figure.add(matter::gem, disc(at, 3.6), std::array<std::uint32_t, 4>{0xff4878, 0x38c8f0, 0xffd030, 0x58d878}[std::size_t(number++ % 4)]);
    peppermint(figure, {foot.x, eaves - width * .2}, width * .11);
}

// The clock tower, which melts a little where its lamps are warm.
static void clocktower(Figure& figure, double x, double top, bool lit) {
    // This local hides the function of the same name, which is why the calls below are written
    // art::dial.
    const Point dial{x, top + 78};
    const Matter gold = matter::cast(metal::gold);
    figure.add(matter::lacquer(7), plate(x - 34, top + 30, 68, 580, 4), along({x - 34, 0}, {x + 34, 0}, {0xd08850, 0x8c4820, 0x441808}), [=](cairo_t* c) {
        for (double y = top + 136; y < 600; y += 26)
            for (double left = x - 40 + (int(y / 26) % 2) * 12; left < x + 34; left += 24) drawn(plate(left, y, 22, 24, 3), {0xf0b078, .45}, 1.4)(c);
    });
    for (const double y : {top + 150., top + 236., top + 322.}) {
        figure.add(matter::porcelain, plate(x - 14, y, 28, 42, 14), white);
        figure.mark(plate(x - 10, y + 4, 20, 34, 10), down(y, y + 40, {0xfff8c0, 0xffb040}));
        figure.mark(drawn(together({curve({{x, y + 4}, {x, y + 38}}), curve({{x - 10, y + 20}, {x + 10, y + 20}})}), 0x8c4818, 2));
    }
    figure.add(matter::wax, drips(x - 37, x + 37, top + 124, 24), 0x5c2410);
    figure.add(gold, disc(dial, 31));
    figure.add(matter::enamel, disc(dial, 26), around(dial - Point{5, 6}, 36, {0xffffff, 0xfff0b0, 0xffc050}), [=](cairo_t* c) {
        for (int hour = 0; hour < 12; hour++) painted(disc(dial + art::dial(hour * pi / 6, 21), hour % 3 ? 1.4 : 2.6), 0xc02858)(c);
        drawn(together({curve({dial, dial + art::dial(.9, 17)}), curve({dial, dial + art::dial(-1, 12)})}), 0x401808, 3)(c);
    });
    figure.add(matter::wax, drips(x - 40, x + 40, top + 34, 13), white);
    // The roof is added after the icing and hides the top of its band, leaving the drops to hang
    // out from under the eaves.
    figure.add(matter::lacquered, blob({{x - 42, top + 32, corner}, {x - 18, top + 4}, {x, top - 34, corner}, {x + 18, top + 4}, {x + 42, top + 32, corner}}),
               along({x - 40, 0}, {x + 40, 0}, {0xff98b8, 0xf04080, 0x901848}),
               drawn(together({curve({{x, top - 34}, {x - 15, top + 34}}), curve({{x, top - 34}, {x + 15, top + 34}})}), 0xffd8e4, 2.6));
    figure.add(matter::lacquered, disc({x, top - 36}, 7), 0xe81838);
    if (lit) figure.shine(dial, 60, {0xffe090, .3});
}

// Sheets of chocolate fall from bowl to bowl.
static void fountain(Figure& figure, Point foot) {
    for (int tier = 0; tier < 4; tier++) {
        // Tiers are counted from the ground. The bowls have half widths of 62, 49, 36 and 23 and
        // stand 66 apart. next is the half width of the sheet at its top, narrow enough to start
        // within the bowl above.
        const double half = 62. - tier * 13, y = foot.y - tier * 66, next = half * .62;
        // The top bowl has nothing above it to pour from. A sheet is added before its own bowl and
        // the bowl above, so their gold covers both its ends.
        if (tier < 3) {
            Line edge{{foot.x - next, y - 66, corner}, {foot.x - half * .74, y - 44}, {foot.x - half * .8, y - 10, corner}};
            // The outline goes down the left side, along the bottom and up the right side, and
            // blob needs its points in that order. The bottom runs from -.6 to .6 of half, with y
            // going between -3 and -9 to make the ripples.
            for (int wave = 1; wave < 8; wave++) edge.push_back({foot.x - half * .8 + half * .2 * wave, y - 8 + (wave % 2 ? 5. : -1.)});
            edge.insert(edge.end(), {{foot.x + half * .8, y - 10, corner}, {foot.x + half * .74, y - 44}, {foot.x + next, y - 66, corner}});
            figure.add(matter::gem, blob(edge), along({foot.x - half, 0}, {foot.x + half, 0}, {0x381004, 0xa85c28, 0x5c2408, 0x7c3c14, 0x2c0c04}),
                       [&](cairo_t* c) {
                for (int i = 0; i < 7; i++) {
                    const double x = foot.x + (i - 3) * half * .22;
                    drawn(curve({{lerp(foot.x, x, .8), y - 64}, {x, y - 40}, {x * 1.0, y - 12}}), i % 3 ? Colour{0xffc890, .35} : Colour{0xffffff, .75},
                          i % 3 ? 2.4 : 3)(c);
                }
            });
        }
        figure.add(matter::cast(metal::gold),
                   blob({{foot.x - half, y - 14, corner}, {foot.x + half, y - 14, corner}, {foot.x + half * .6, y + 4}, {foot.x, y + 10},
                         {foot.x - half * .6, y + 4}}));
        figure.add(matter::gem, oval({foot.x, y - 14}, half * .94, 7), 0x6c2c0c, drawn(arc({foot.x, y - 14}, half * .5, 3.6, 5.4), {0xffd8a8, .6}, 2));
        // Only the lowest bowl carries strawberries.
        if (tier == 0)
            for (const double x : {-.7, -.2, .3, .75}) {
                const Point berry{foot.x + x * half, y - 18};
                figure.add(matter::wax, blob({{berry + Point{-8, -8}}, {berry + Point{8, -8}}, {berry + Point{0, 9}}}), 0xf02038,
                           spots(8, berry - Point{8, 9}, berry + Point{8, 8}, .7, 1, 0xffe080));
                figure.add(matter::leaf, star(berry - Point{0, 9}, 5, 7, 3), 0x30a040);
            }
    }
}

// Paints from back to front into a layer of its own: sky, far houses, mist, near houses with the
// paving, then the fountains or the clock tower, and finally motes and grading. The three figures
// have separate canvases and are put down one at a time, so an effect applied in between reaches
// only what is already there. By day the tower stands on the left and the gingerbread man on the
// right; at night there is a fountain on either side.
void scene(cairo_t* under, bool fountainNight) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, fountainNight ? Tones{0x140830, 0x582068, 0xc04880} : Tones{0x5840b0, 0xe878a8, 0xffc088},
        {{700, 40}, fountainNight ? 0xff9ab8u : 0xffe0a0u, .6},
        {.colour = fountainNight ? 0x683080u : 0xffc8e0u, .amount = .45, .lowest = 200});
    if (fountainNight) stars(scene, 120, 160);
    constexpr std::uint32_t walls[] = {0xff7ca4, 0xf8b048, 0x68d8a8, 0xc07438, 0xa888f0};
    const Colour window = 0xffd860;
    Figure far(scene);
    // Houses 92 wide at steps of 92 stand wall to wall. The heights repeat as 300, 354, 336, 318
    // and the colours after five, so the same pair returns only after 20 houses.
    for (int i = 0; i < 11; i++) sugarHouse(far, {20. + i * 92, 430}, 92, 300. + (i * 3 % 4) * 18, walls[i % 5], window, true);
    far.canvas.put(scene);
    // Comes after the far houses and before the near ones, so only the distance turns pale.
    mist(scene, 60, 440, fountainNight ? 0x8c3c90 : 0xffc0dc, .55);
    Figure town(scene);
    if (fountainNight)
        for (const double x : {36., 924.}) sugarHouse(town, {x, 450}, 104, 170, walls[x < 480 ? 4 : 2], window, true);
    else
        sugarHouse(town, {920, 470}, 92, 330, walls[2], window, true);
    // The paving starts at y = 440 and is added after the houses, whose feet at 450 or 470 it
    // covers.
    for (double y = 440; y < 570; y += 33)
        for (double x = -20; x < 960; x += 56) town.add(matter::chased(metal::copper, 6), plate(x, y, 55, 32, 3), 0xa07060);
    // Tinting the canvas before it is put down darkens the near houses and the paving but leaves
    // the sky and the fountains bright.
    if (fountainNight) tint(town.canvas, filled({0x281050, .5}));
    town.canvas.put(scene);
    Figure square(scene);
    for (const double x : {34., 926.}) {
        if (fountainNight) {
            // The glow goes straight into the scene, while the fountain waits in square until
            // after the loop. The light therefore lies behind it.
            glowSpot(scene, {x, 360}, 170, {0xffa060, .6});
            fountain(square, {x, 480});
            continue;
        }
        if (x > 480) continue;
        // By day only the left turn of the loop draws anything. The glow is centred on the tower's
        // clock, since 60 + 78 = 138.
        glowSpot(scene, {40, 138}, 130, {0xffd070, .8});
        clocktower(square, 40, 60, true);
    }
    if (fountainNight)
        for (const Line& cable : {Line("-10,90 60,130 160,110"), Line("800,110 900,130 970,90")})
            bulbString(square, cable, 24, 5, {0xff9ab8, 0xffe070, 0x90f0d0});
    place(scene, square.canvas, 2);
    motes(scene, 60, {0, 0}, {960, 480}, {0xffffff, 0xff9ab8}, 3);
    // Grading comes before the gingerbread man is placed, so he keeps his own colours and stands
    // out from the square.
    grade(scene, .12, 1.1, .05);
    // The gingerbread man dances on the square by day.
    if (!fountainNight) placed(cheering(dancingGingerbread, 0x381008), {874, 322}, .5)(scene);
    // The finished layer reaches the caller's drawing only here, so this has to stay last.
    scene.put(under);
}

}  // namespace art::slot_nistrell
