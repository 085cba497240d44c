/*
 * Draws six symbols, from a carpet to a pair of figs, each from a figure and a phase alone, so
 * nothing carries over from one frame to the next. Parts go in from back to front, and later ones
 * hide the roots and joints of earlier ones, so the order of the calls is part of the picture. The
 * phase moves shapes through swing, pulse and moment before they are added. An outline closes each
 * drawing once its last part is in.
 */
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Cloth.h"
#include "media/parts/Scales.h"
#include "media/parts/Coins.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

void carpet(Figure& figure, double phase) {
    // Maps the flat cloth onto the slanted, waving one. The corner (0, 0) lands on 44,30 and the
    // middle (.5, .5) near 73,73. The ripple is multiplied by `along`, so the top edge stays still
    // and the lower edge moves by up to 5.
    const auto at = [&](double across, double along) {  // `across` and `along` run from 0 to 1
        return Point{44 + across * 88 - along * 30, 30 + across * 16 + along * 70 + 5 * along * std::sin(across * 6 + along * 4 - phase * 2 * fullTurn)};
    };
    // The outline of the cloth, moved inward by `in` at the sides and the bottom. The bottom takes
    // seven points to follow the ripple, and i % 6 == 0 makes its first and last ones corners. The
    // top stays at 0 for any `in`, since the rolled part covers it.
    const auto field = [&](double in) {
        Line edge;
        for (int i = 0; i <= 6; i++) edge.push_back({at(lerp(in, 1 - in, i / 6.), 1 - in), i % 6 == 0});
        edge.insert(edge.end(), {at(1 - in, .5), {at(1 - in, 0), corner}, {at(in, 0), corner}, at(in, .5)});
        return blob(edge);
    };
    const auto lozenge = [&](double size) { return facet({at(.5 - size, .5), at(.5, .5 - size), at(.5 + size, .5), at(.5, .5 + size)}); };
    // The fringe starts at .98, inside the cloth, and goes in first, so that the field covers its
    // roots.
    for (double across = .03; across < 1; across += .078) figure.add(matter::cloth, strand({at(across, .98), at(across, 1.13)}, 3, 4), 0xffd050);
    figure.add(matter::cloth, field(0), 0x2838b0, all({drawn(field(.06), 0xffd050, 2), painted(field(.13), 0xd81838), drawn(field(.13), 0xfff0d0, 1.6),
                                                       painted(lozenge(.3), 0xffc030), painted(lozenge(.22), 0x10a8b8), painted(lozenge(.1), 0xfff4e0)}));
    figure.add(matter::cloth, wire("48,25 126,39", 32), 0xd81838, [](cairo_t* c) {
        // The roll falls by 14 over a width of 78, about .18 per unit, so x * .18 keeps the
        // stripes level with it.
        for (const double x : {54., 66., 104., 116.})
            drawn(curve({{x + 5, x * .18 - 4}, {x - 3, x * .18 + 16}, {x - 1, x * .18 + 36}}), x == 54 || x == 116 ? 0x2838b0 : 0xffd050, 6)(c);
        painted(star({85, 32}, 4, 10, 5), 0xffd050)(c);
    });
    Line spiral;
    // The last turn has a near 14.7, which gives radii of about 11 and 14.4. That stays inside the
    // 12.5 by 16 end of the roll.
    for (double a = 0; a < 15; a += .7) spiral.push_back({128 + std::cos(a) * a * .75, 39.5 + std::sin(a) * a * .98});
    figure.add(matter::cloth, oval({128, 39.5}, 12.5, 16), 0x601030, drawn(curve(spiral), 0xffc860, 2.4));
    figure.outline({0x280818, .95});
}

void sword(Figure& figure, double phase) {
    // Turns a part about the grip. Blade, guard and handle must all go through this, or they come
    // apart as the sword swings.
    const auto swung = [&](const Shape& shape) { return turned(shape, {44, 98}, .1 * swing(phase, 2)); };
    figure.add(matter::chased(metal::silver, 9), swung(blob("42,88 | 74,66 98,42 106,24 | 116,24 | 132,6 | 134,38 112,72 82,92 54,102 |")), white,
               drawn(swung(curve("56,90 88,72 114,42")), 0x5868a0, 1.4));
    // The tassel is not swung with the sword. Its first point is fixed and its middle sways three
    // times as the phase goes round.
    figure.add(matter::silk, strand({{20, 116}, {34 + 3 * swing(phase, 3), 126}, {56, 124}}, 2, 9), 0xf02040);
    figure.add(matter::lacquered, swung(strand("46,96 32,106 20,114", 13, 11)), 0x10a0b8, drawn(swung(rungs("46,96 32,106 20,114", 14, 12, 5)), 0xffd860, 1.6));
    figure.add(matter::cast(metal::gold),
               swung(together({strand("30,74 38,76 46,94 58,112 67,112", 7, 7), disc({29, 75}, 5), disc({67, 111}, 5), disc({17, 115}, 8)})));
    // The stone is left unturned: it lies about 4 units from the pivot, so a turn of .1 would move
    // it by less than half a unit.
    cabochon(figure, {47, 95}, 6.4, 6.4, 0xf02040, metal::gold);
    figure.mark(star(between({128, 30}, {80, 88}, pulse(phase)), 4, 12, 2), white);
    figure.outline({0x101430, .95});
}

void purse(Figure& figure, double phase) {
    // Widens the bag about x = 75 and leaves its height alone, so it seems to breathe without
    // leaving the ground. At x = 121, a swing of 1 adds 46 * .04, about 1.8 units.
    const double squeeze = 1 + .04 * swing(phase, 3);
    const Paint velvet = around({62, 70}, 70, {0x58e878, 0x14a048, 0x085430});
    figure.stamp([&](cairo_t* c) {
        // The count lives inside the lambda, so each run starts from the first coin again. The
        // coins get the starts .25, .5 and .75 and hop in turn.
        int number = 0;
        for (const Point at : Line("60,22 90,22 75,17"))
            starCoin(c, at - Point{0, 5 * moment(phase, .25 + .25 * number, .4)}, 12, {.4, number * 1.1}), number++;
    });
    figure.add(matter::cloth, blob("58,50 | 42,28 | 54,30 64,26 75,32 88,26 98,30 108,28 | 92,50 |"), velvet,
               folds({75, 60}, -1.4, -40, 7, {0x043018, .5}, {0xb8ffc8, .3}));
    figure.add(matter::silk, scaled(blob("60,48 | 90,48 | 112,72 121,102 104,124 46,124 29,102 38,72"), {75, 124}, squeeze, 1), velvet, [](cairo_t* c) {
        folds({75, 40}, 1.2, 44, 7, {0x043018, .45}, {0xb8ffc8, .3})(c);
        drawn(together({star({75, 93}, 8, 21, 16), disc({75, 93}, 10)}), 0xffd858, 2.4)(c);
        painted(disc({75, 93}, 5), 0xffd858)(c);
    });
    figure.add(matter::cast(metal::gold), together({wire("56,49 75,53 94,49", 6), wire("90,52 106,58 112,72", 3), leaf({111, 68}, {116, 86}, 4.6)}));
    figure.stamp([](cairo_t* c) {
        for (const Point at : Line("120,120 124,113 28,119")) starCoin(c, at, 14, {1, pi / 2});
    });
    figure.outline({0x082410, .95});
}

void rubyRing(Figure& figure, double phase) {
    figure.add(matter::cast(metal::gold), scaled(ring({75, 90}, 39, 27), {75, 90}, 1.06, 1));
    figure.addPair(matter::chased(metal::gold, 4), leaf({62, 60}, {33, 76}, 9, 3));
    for (const Point at : Line("48,67 102,67")) cabochon(figure, at, 4.4, 4.4, 0x18c8d8, metal::gold);
    // The points reach 35 and the notches 30, while the corners of the gem lie about 27 from the
    // same centre, so gold shows all round the stone.
    figure.add(matter::forged(metal::gold, 4), star({75, 40}, 12, 35, 30));
    cutGem(figure, "64,15 86,15 101,30 101,50 86,65 64,65 49,50 49,30", 0xf01040);
    figure.shine({70, 34}, 26, {0xffc0c8, .6 * pulse(phase, 2)});
    // The sparkle grows with the same pulse as the shine. It makes half a turn per phase, and as a
    // star with four points looks the same after each quarter turn, the loop closes without a
    // jump.
    figure.mark(turned(star({58, 22}, 4, 11 + 7 * pulse(phase, 2), 2), {58, 22}, phase * pi), white);
    figure.outline({0x381004, .95});
}

void copperPot(Figure& figure, double phase) {
    const Matter copper = matter::cast(metal::copper);
    // The lift of the lid. Dome and knob both subtract it, as y grows downward, and must keep
    // sharing it to stay together.
    const double lid = 4 * pulse(phase, 4);
    smoke(figure, {{19, 38}, {15 + 3 * swing(phase, 2), 26}, {24, 13}}, 13, 0xe0dcf8);
    figure.add(matter::cast(metal::gold), wire("96,48 118,42 130,58 120,84 106,102", 7));
    figure.add(copper, blob("60,84 | 44,74 38,54 30,46 14,42 | 30,36 46,42 54,58 66,62 |"));
    figure.add(copper, blob("60,40 | 98,40 | 92,62 96,78 112,100 106,122 | 52,122 | 46,100 62,78 66,62"), white,
               spots(90, {46, 84}, {112, 122}, 1.4, 2.4, {0x803018, .25}));
    figure.add(matter::enamel, strand("48,99 79,104 110,99", 11, 11), 0x10a0b8, [](cairo_t* c) {
        // The height follows the curve of the band: 104 at x = 79, and about 101 at x = 55.
        for (double x = 55; x < 108; x += 12) painted(star({x, 104 - std::pow((x - 79) / 14, 2)}, 4, 4.6, 2), 0xfff0c0)(c);
    });
    figure.add(matter::cast(metal::gold), together({plate(48, 120, 62, 8, 3), plate(64, 64, 30, 5, 2), plate(57, 37, 44, 6, 3)}));
    figure.add(copper, moved(onionDome({79, 37}, 15), {0, -lid}));
    figure.add(matter::cast(metal::gold), disc({79, 10 - lid}, 3.6));
    figure.outline({0x301008, .95});
}

void figs(Figure& figure, double phase) {
    // Builds a fig with its foot near the origin, then scales, turns and moves it. The turn comes
    // after the scaling, so its pivot is 25 units above the foot at any size.
    const auto fig = [](Point foot, double size, double turn) {
        return moved(turned(scaled(blob("-4,-76 | 4,-76 | 10,-58 30,-38 31,-12 0,2 -31,-12 -30,-38 -10,-58"), {0, 0}, size, size), {0, -25}, turn), foot);
    };
    const double rock = .1 * swing(phase, 2);
    const auto swayed = [&](const Shape& shape) { return turned(shape, {80, 72}, .35 + rock / 2); };
    figure.add(matter::leaf, swayed(blob("80,76 56,74 38,60 40,42 54,40 66,48 | 62,26 68,10 80,7 92,10 98,26 94,48 | 106,40 120,42 122,60 104,74")), down(6, 76, {0x88e050, 0x208838}),
               drawn(swayed(together({curve("80,74 80,14"), curve("80,68 45,50"), curve("80,68 115,50")})), 0xd0f8a0, 1.6));
    figure.add(matter::wax, fig({48, 120}, 1.1, -.2 + rock), down(36, 122, {0x98c848, 0x9048b8, 0x481870}), [&](cairo_t* c) {
        // Squeezes the same outline toward x = 46 to get streaks that follow the skin. The
        // arguments must match those of the fig itself.
        for (const double width : {.3, .65}) drawn(scaled(fig({48, 120}, 1.1, -.2 + rock), {46, 0}, width, 1), {0xe0b0ff, .3}, 1.2)(c);
    });
    const double turn = .25 - rock;
    // Skin, pale rim and flesh share one turn. Smaller sizes would leave them all standing on the
    // same foot, so the feet rise from 126 to 122 and 117 to show a rim below too.
    figure.add(matter::lacquer(3), fig({100, 126}, 1.05, turn), 0x702898, all({painted(fig({100, 122}, .9, turn), 0xfff4c8)}));
    figure.add(matter::wax, fig({100, 117}, .7, turn), around({100, 98}, 26, {0x900c28, 0xe83050, 0xff8888}), [](cairo_t* c) {
        // Steps of 2.4 radians, close to the golden angle, spread the seeds evenly without visible
        // rows. The radius grows from 5 to about 18.9.
        for (int i = 0; i < 34; i++) painted(oval(polar({100, 98}, i * 2.4, 5 + i * .42), 2, .9, i * 2.4), 0xffe8a0)(c);
    });
    figure.outline({0x1c0828, .95});
}

}  // namespace art::slot_elmaquin
