// The figures that cheer beside the amount won: a heron with an umbrella, and a cat.
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"

namespace art::slot_yarrowen {

// The order of the calls gives the depth: the raised wing and the umbrella come before the body,
// the folded wing after it. The figure takes no phase, so it is a still picture.
void heronCheers(Figure& figure) {
    // Wings, one raised behind the body and one folded along its side.
    const auto wing = [&](Point shoulder, double from, double to, double length) {
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 7; i++) {
                // Seven feathers fan out evenly from the first angle to the last. The third is the
                // longest and the seventh has .8 of its length: 118 and 94.4 in the raised wing.
                // The second row repeats the fan at .6 of that, in pale colours over the dark
                // ones.
                const double angle = lerp(from, to, i / 6.);
                feather(figure, {shoulder, shoulder + dial(angle, length * (row ? .6 : 1) * (1 - .05 * std::abs(i - 2))), row ? 11. : 12.,
                                 row ? 0xa8b8d8u : 0x506498u,
                                 row ? 0xffffffu : 0x1c2850u});
            }
    };
    wing({64, 214}, -1.1, -.2, 118);
    zoomed(figure, {75, 16}, {88, 10}, .84, [](Figure& it) { sideUmbrella(it, 0xe82c28, 1, 0); }, .05);
    // The heron from the head down the bent neck to the breast, whose long plumes hang loose.
    figure.add(matter::feather, blob("80,92 104,94 106,118 88,142 86,164 112,188 138,226 146,274 138,344 | 30,344 | 28,270 34,222 40,194 38,166 46,138 70,116"),
               along({30, 180}, {146, 330}, {0xffffff, 0xe8eefc, 0x98a8d0}), drawn(curve("84,122 62,146 62,168 84,196"), 0x38466c, 4));
    for (const Point root : Line("128,238 104,222 118,214 94,200 108,196"))
        figure.add(matter::feather, leaf(root, root + Point{6, 66}, 6, 3), along(root, root + Point{0, 66}, {0xffffff, 0xa8b8e0}));
    // Both plumes of the crest start at one point, which the head covers afterwards, and are 16
    // apart at their tips.
    for (const double side : {0., 1.}) figure.add(matter::feather, strand({{88, 82}, {54, 62 + side * 6}, {14, 74 + side * 16}}, 11, 2), 0x1c2850);
    figure.add(matter::feather, oval({94, 88}, 28, 20, .1), around({84, 76}, 38, {0xffffff, 0xf0f4ff, 0xa8b8e0}),
               painted(leaf({116, 78}, {60, 74}, 7, 4), 0x1c2850));
    roundEye(figure, {.centre = {102, 88}, .radius = 9, .bright = 0xfff060, .dark = 0xf09010, .lid = 0xe0e8f8, .pupil = .5});
    wing({52, 214}, 2.5, 3.2, 124);
    figure.add(matter::horn, facet("116,80 176,110 116,90"), along({116, 80}, {176, 110}, {0xffd040, 0xff8c18}));
    // The lower half of the beak starts below the upper one and slants away from it, so the beak
    // is open. Both take their colours along the same line and therefore match.
    figure.add(matter::horn, facet("114,92 168,124 114,104"), along({116, 80}, {176, 110}, {0xf0a828, 0xd86810}));
}

void catCheers(Figure& figure) {
    const Hue ginger{0xffd890, 0xf89838, 0xa84c10};
    const Coat hair{.colours = {ginger.light.r > 0 ? 0xffe0a0u : 0, 0xb85818}, .length = 9, .direction = awayFrom({212, 80})};
    // Tail, body, legs and head share this gradient, which is fixed in the figure and not in each
    // part, so the shading runs on from one to the next.
    const Paint coat = along({160, 120}, {290, 330}, {0xffc878, 0xf89838, 0xb85818});
    // Needs the same spine as the limb it marks. The rungs keep their full width to the end
    // although the limb tapers, so they still reach both edges there.
    const auto striped = [&](const Line& spine, double width, int count) { return drawn(rungs(spine, width, width, count, .2), {0xb04c0c, .8}, 6); };
    const Line tail = "252,316 292,270 270,226 294,184";
    figure.add(matter::fur, strand(tail, 26, 20), coat, striped(tail, 26, 8));
    figure.add(matter::fur, blob("178,188 214,168 250,190 266,250 260,344 | 166,344 | 164,250"), coat,
               all({hairs(700, {160, 160}, {270, 344}, hair), painted(oval({212, 262}, 30, 60), 0xfff4e4),
                    drawn(together({curve("164,236 184,242"), curve("162,260 182,264"), curve("264,236 244,242"), curve("266,260 246,264")}), 0xb04c0c, 8)}));
    const auto leg = [&](Point shoulder, Point paw) {
        // The middle joint is pushed down and outwards, to the side on which the paw lies. For the
        // raised leg the halfway point (261, 167) becomes (269, 175).
        const Line bones{shoulder, between(shoulder, paw, .5) + Point{paw.x < shoulder.x ? -6. : 8., 8}, paw};
        figure.add(matter::fur, strand(bones, 36, 27), coat, striped(bones, 36, 5));
        figure.add(matter::fur, oval(paw, 18, 17), 0xfff4e4);
        figure.mark(oval(paw + Point{0, 3}, 7, 5.4), 0xff8898);
        // The outer toes sit 2.7 lower than the middle one, which bends the row around the pad.
        for (const double x : {-9., 0., 9.}) figure.mark(oval(paw + Point{x, -8 + std::abs(x) * .3}, 3.4, 3.8), 0xff8898);
    };
    leg({244, 206}, {278, 128});
    // The head, tilted with joy.
    const Point head{212, 134};
    for (const double side : {-1., 1.}) {
        // Serves for the ear and, at .82, for its pink lining. Only the tip depends on the size;
        // the two base points stay and are later hidden by the head.
        const auto ear = [&](double size) { return blob({{head.x + side * (52 - 8 * (1 - size)), head.y - 62 * size, corner},
                {head.x + side * 52, head.y - 14}, {head.x + side * 12, head.y - 40, corner}}); };
        figure.add(matter::fur, ear(1), 0xf89838, painted(ear(.82), 0xffb0a8));
    }
    figure.add(matter::fur, blob("212,88 246,94 268,122 266,152 242,174 212,180 182,174 158,152 156,122 178,94"), coat,
               all({hairs(700, {150, 84}, {274, 184}, hair, 3), drawn(together({curve("212,88 212,108"), curve("194,92 198,108"), curve("230,92 226,108"),
                    curve("158,138 174,140"), curve("266,138 250,140")}), 0xb04c0c, 7),
                    painted(together({oval({198, 158}, 19, 15), oval({226, 158}, 19, 15), oval({212, 170}, 16, 11)}), 0xfff8ec)}));
    // The openings lie evenly at 25 on either side of the head's middle, but both eyeballs are
    // shifted 3 to the left, which gives a sidelong glance.
    for (const double side : {-1., 1.})
        eyeIn(figure, {.centre = {head.x - 3 + side * 25, head.y}, .radius = 13, .bright = 0xc8ff60, .dark = 0x289048, .lid = 0xf89838, .slit = .7,
                       .rimWidth = 2},
              oval({head.x + side * 25, head.y}, 14, 15, side * .2));
    figure.add(matter::skin, blob("203,148 | 221,148 | 212,157 |"), 0xff6888);
    figure.mark(painted(blob("194,162 | 212,166 230,162 | 224,180 212,186 200,180"), 0x80182c, painted(oval({212, 181}, 9, 6), 0xff8898)));
    whiskers(figure, {212, 150}, 66);
    figure.add(matter::silk, strand("172,184 212,198 252,184", 10, 10), 0xe82c28);
    figure.add(matter::cast(metal::gold), disc({212, 202}, 11), white, drawn(curve("212,202 212,214"), 0x5c3008, 3));
    // This leg waits until the end because it passes in front of the body and the scarf.
    leg({178, 208}, {148, 160});
}

}  // namespace art::slot_yarrowen
