// Who lives in the bay, and who comes down to it.
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Quillomar.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

void starryManta(Figure& figure, double phase) {
    figure.view({4, -8}, 142);
    quillomar(figure, phase);
    figure.view();
    figure.outline({0x04103c, .95});
    figure.halo({75, 74}, 72, {{0, {0xffd0e0, .75}}, {.6, {0xffd0e0, .25}}, {1, {0xffd0e0, 0}}});
}

void helmetDiver(Figure& figure, double phase) {
    const Face him{.centre = {75, 62}, .size = 24, .skin = 0xf8c090, .iris = 0x2a9ad0, .eyeSize = 1.1, .closed = moment(phase, .5, .2),
                   .smile = .6 + .4 * pulse(phase), .man = true};
    constexpr Point middle{75, 58};
    figure.add(matter::cloth, blob("18,134 | 26,108 48,98 102,98 124,108 132,134 |"), down(98, 134, {0xf0b060, 0xa8601c}));
    figure.add(matter::cast(metal::copper), wire("118,38 132,26 138,8 137,-8", 10));
    figure.add(matter::cast(metal::copper), disc(middle, 52));
    figure.mark(disc(middle, 34), around(middle, 34, {0x7cd8f8, 0x1c70b0}));
    figure.mark(clipped(disc(middle, 34), [&](cairo_t* c) {
        Figure inside(c, Area{20, 0, 110, 130});
        neck(inside, him, 108, 12);
        ears(inside, him);
        face(inside, him);
        partedHair(inside, him, {0xc87838, 0x8a4418, 0x40180a}, .3);
        place(c, inside.canvas);
    }));
    figure.mark(clipped(disc(middle, 34), [&](cairo_t* c) {
        painted(oval({60, 40}, 9, 17, .6), {0xffffff, .4})(c);
        painted(oval({92, 78}, 4, 9, .6), {0xffffff, .25})(c);
    }));
    ring(figure, middle, 37, 8, metal::gold);
    for (int i = 0; i < 8; ++i) rivet(figure, middle + dial(i * pi / 4 + pi / 8, 37), 3, metal::copper);
    for (const double side : {-1., 1.}) {
        const Point port{75 + side * 46, 58};
        figure.add(matter::forged(metal::gold, 3), oval(port, 8, 14));
        figure.mark(oval(port, 4.4, 9.6), 0x1c5a8c);
    }
    figure.add(matter::forged(metal::copper, 4), blob("28,100 | 50,93 75,91 100,93 122,100 | 117,114 75,118 33,114 |"));
    for (const double x : {40., 63., 87., 110.}) rivet(figure, {x, 104}, 4, metal::gold);
    if (phase > 0)
        for (int i = 0; i < 3; ++i) bubble(figure, {118. + 6 * i, 30 - 40 * std::fmod(phase * 2 + .3 * i, 1)}, (3. + i) * pulse(phase));
    figure.outline({0x28100a, .95});
}

void moray(Figure& figure, double phase) {
    const double gape = 6 + 10 * pulse(phase, 2), sway = 4 * swing(phase);
    figure.view({-4, 4}, 162);
    const Line spine{{22 - sway, 112}, {48, 124 + sway}, {86, 128}, {122, 114}, {130, 86}, {112, 64}, {76 + sway, 52}};
    const Drawing markings = spots(70, {30, 10}, {150, 140}, 1.8, 4.6, {0x1c5c1c, .8}, 8);
    // The fin along its whole back.
    const Line outside{{20 - sway, 118}, {48, 134 + sway}, {90, 136}, {136, 122}, {146, 84}, {126, 44}, {84 + sway, 26}};
    figure.add(matter::petal, strand(outside, 6, 14), 0xffc83c);
    figure.add(matter::hide, strand(spine, 10, 48), down(30, 140, {0xc8f05c, 0x58b02c, 0x1c641c}), markings);
    const auto nods = [&](const Shape& shape) { return moved(shape, {sway, 0}); };
    figure.mark(nods(blob("20,66 | 40,58 66,62 | 66,80 42,86 24,84 |")), 0x6c1430);
    figure.add(matter::hide, nods(blob({{20, 72 + gape, corner}, {42, 72 + gape * .7}, {72, 70}, {96, 76}, {84, 98}, {52, 96 + gape * .5},
                                        {26, 88 + gape}})), down(70, 104, {0xa4dc48, 0x348c24}), markings);
    figure.add(matter::hide, nods(blob("10,62 | 14,46 38,32 66,24 96,32 108,56 94,76 70,68 44,66 24,70 |")),
               down(22, 76, {0xd8fa74, 0x78c838, 0x389028}), markings);
    for (const double x : {22., 33., 44., 55.}) {
        figure.add(matter::porcelain, nods(facet({{x - 3.4, 66}, {x + 3.4, 65}, {x, 75}})), white);
        figure.add(matter::porcelain, nods(facet({{x, 73 + gape}, {x + 6.4, 73 + gape * .9}, {x + 3.4, 65 + gape}})), white);
    }
    roundEye(figure, {.centre = {58 + sway, 43}, .radius = 9.4, .bright = 0xffe05c, .dark = 0xe8700c, .lid = 0x58a02c, .closed = moment(phase, .75, .2)});
    figure.mark(nods(oval({20, 54}, 2.4, 1.8)), 0x14300c);
    figure.view();
    figure.outline({0x0c2410, .95});
}

void grinningShark(Figure& figure, double phase) {
    const double beat = swing(phase), jaw = 5 * pulse(phase, 2);
    const Paint back = down(40, 140, {0x8cd4ff, 0x2c80dc, 0x144c9c});
    figure.add(matter::hide, blob({{52, 92, corner}, {26, 60 - 10 * beat}, {4, 30 - 14 * beat, corner}, {16, 78 - 6 * beat},
                                   {2, 136 - 14 * beat, corner}, {34, 110 - 4 * beat}}), back);
    figure.add(matter::hide, blob("128,56 | 138,24 162,4 | 164,30 184,52 |"), back);
    figure.add(matter::hide, blob("40,96 | 90,62 150,46 216,46 276,62 312,88 | 292,104 | 240,126 170,136 100,118 |"), back);
    figure.add(matter::hide, blob("62,100 | 130,112 210,110 | 290,102 | 240,128 170,137 100,118 |"), down(100, 138, {0xffffff, 0xb4dcf4}));
    figure.add(matter::hide, blob("176,116 | 156,142 124,168 | 172,158 214,120 |"), back);
    for (const double x : {190., 199., 208.}) figure.mark(drawn(curve({{x, 72}, {x - 6, 86}, {x, 101}}), {0x0c3474, .8}, 3));
    // His grin goes from ear to ear.
    const Shape mouth = blob({{222, 96, corner}, {250, 102}, {296, 94, corner}, {282, 112 + jaw}, {252, 120 + jaw}, {232, 112}});
    figure.mark(mouth, 0x7c1434);
    figure.mark(clipped(mouth, [&](cairo_t* c) {
        for (int i = 0; i < 8; ++i) {
            const double x = 224 + 9.4 * i;
            painted(facet({{x, 92}, {x + 10, 92}, {x + 5, 108}}), white)(c);
            painted(facet({{x - 4, 126 + jaw}, {x + 6, 126 + jaw}, {x + 1, 111 + jaw}}), 0xe4f0ff)(c);
        }
    }));
    figure.add(matter::hide, drawn(curve({{220, 94}, {250, 101}, {298, 92}}), 0x1c58a8, 3.4));
    roundEye(figure, {.centre = {248, 76}, .radius = 10.5, .bright = 0xffe46c, .dark = 0xd8780c, .lid = 0x2c70c0, .closed = moment(phase, .5, .2)});
    figure.add(matter::hide, wire("234,64 248,60 264,68", 5), 0x1c58a8);
    figure.outline({0x06143c, .95});
}

}  // namespace art::slot_quillomar2
