// Tessalin and Corbaxe, from their first look to the last blow.
#include "media/parts/Cloth.h"
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

// The axeman, as large as Tessalin and twice as broad.
void corbaxe(Figure& figure, const Stance& stance) {
    const auto& [phase, leap, blade, smile, guard] = stance;
    const Face him{.centre = {75, 62}, .size = 27, .skin = 0xd89468, .iris = 0x8c4818, .lashes = 0x180c08, .closed = moment(phase, .6, .2),
                   .smile = smile, .man = true, .turn = .42, .frown = 1};
    const double wind = 4 * swing(phase), lift = 30 * leap;
    const Hue hair{0x4c3c38, 0x241a18, 0x0c0808};
    const auto axe = [&](const Shape& shape) { return turned(shape, {130, 168}, blade + .36 + .04 * swing(phase)); };
    // A wolf's skin hangs from his shoulders.
    figure.add(matter::fur, blob({{20, 108, corner}, {130, 108, corner}, {146 - wind, 210}, {152 - wind * 2, 306 - lift, corner}, {128, 290},
                                  {100, 312 - lift, corner},
                                  {70, 292}, {36, 314 - lift, corner}, {16, 290}, {-8 - wind, 300 - lift, corner}, {2, 206}}),
               down(108, 310, {0x8c7c78, 0x4c4044, 0x241c24}), folds({75, 60}, 1, 260, 15, {0x100c10, .5}, {0xc8b8a8, .4}));
    const auto leg = [&](const Line& bones) {
        figure.add(matter::cloth, strand(bones, 48, 27), 0x40302c);
        figure.add(matter::hide, moved(blob("-16,-24 | 16,-24 | 16,10 32,16 34,26 | -16,26 |"), bones.back()), 0x24181c,
                   drawn(moved(curve("-17,-16 17,-16"), bones.back()), 0xa87840, 6));
    };
    leg({{52, 232}, {24 - lift * .4, 290 - lift * .5}, {12 - lift * .4, 346 - lift}});
    leg({{98, 232}, {130 + lift * .4, 284 - lift * .6}, {118 + lift * .5, 346 - lift * .8}});
    figure.add(matter::cloth, blob({{32, 176, corner}, {118, 176, corner}, {130, 236}, {134 + wind, 268 - lift * .5, corner},
        {75, 282 - lift * .5}, {16 + wind, 268 - lift * .5, corner}, {20, 236}}), down(170, 280, {0xa82420, 0x5c1014}),
        folds({75, 130}, .9, 160, 8, {0x300408, .4}, {0xff8070, .25}));
    neck(figure, him, 108, 24);
    figure.add(matter::cloth, blob("8,126 44,100 | 75,122 | 106,100 142,126 134,166 122,194 | 28,194 | 16,166"), down(100, 194, {0xb42c24, 0x681418}));
    figure.add(matter::forged(metal::iron, 4), blob("36,112 | 75,130 114,112 | 112,168 | 75,182 38,168 |"), white,
               drawn(together({curve("75,128 75,182"), curve("38,140 75,154 112,140")}), {0x000000, .4}, 2));
    figure.add(matter::hide, plate(27, 182, 96, 22, 5), 0x70401c);
    figure.add(matter::forged(metal::bronze, 4), disc({75, 193}, 15), white, painted(star({75, 193}, 8, 10, 5), 0x5c2010));
    ears(figure, him);
    face(figure, him);
    partedHair(figure, him, hair, .2);
    figure.add(matter::silk, together({disc({75, 14}, 12), strand({{75, 12}, {96, 2}, {112 + wind, 20}}, 12, 3)}), hair.body);
    figure.add(matter::fur, blob({{47, 66, corner}, {58, 80}, {75, 76}, {92, 80}, {103, 66, corner}, {106, 94}, {94, 118},
                                  {75 + wind * .5, 132, corner}, {56, 118}, {44, 94}}), hair.body, folds({75, 50}, 1, 84, 13, {0x000000, .5},
                                                                                                         {0x8c7468, .7}));
    figure.mark(oval({75, 85}, 9, 2 + 5 * smile), 0x781c1c);
    for (const double side : {-1., 1.}) figure.add(matter::fur, leaf({75, 76}, {75 + side * 28, 84}, 6, -side * 3), hair.body);
    figure.mark(drawn(curve("88,40 93,52 91,60"), 0xa85040, 2));
    const auto shoulder = [&](double side) {
        figure.add(matter::forged(metal::iron, 5), oval({75 + side * 57, 122}, 27, 21, side * .4), white,
                   drawn(oval({75 + side * 57, 122}, 17, 12, side * .4), {0x000000, .4}, 1.8));
        for (const double out : {-.5, .2, .9})
            figure.add(matter::horn, leaf(Point{75 + side * 57, 122} + dial(side * out, 15), Point{75 + side * 57, 122} + dial(side * out, 34), 5), 0xe8d0a0);
    };
    // Both fists hold the axe across his chest.
    figure.add(matter::skin, arm({{16, 134}, {2, 184}, {66, 206}}, 34, him.skin));
    figure.add(matter::hide, strand("20,194 52,203", 29, 25), 0x5c3018, drawn(rungs("20,194 52,203", 30, 26, 3), 0xd8a040, 2));
    shoulder(-1);
    figure.add(matter::wood, axe(wire("130,236 130,34", 9)), 0x7c4820);
    for (const double side : {-1., 1.})
        figure.add(matter::chased(metal::steel, 7), axe(scaled(blob("133,44 | 148,36 158,14 | 174,48 158,92 | 148,70 133,64 |"), {130, 54}, side, 1)));
    figure.add(matter::forged(metal::bronze, 3), axe(together({plate(121, 40, 18, 28, 4), disc({130, 32}, 7), disc({130, 238}, 6)})));
    const auto onShaft = [&](double along) {
        const double turn = blade + .36 + .04 * swing(phase);
        return Point{130, 168} + dial(turn, -along);
    };
    figure.add(matter::skin, fist({onShaft(44) - Point{18, 0}, .1, 30, him.skin, -1}));
    figure.add(matter::skin, arm({{134, 134}, {156, 176}, onShaft(-14) + Point{14, 6}}, 34, him.skin));
    figure.add(matter::skin, fist({onShaft(-14) + Point{17, 4}, pi + .2, 30, him.skin}));
    shoulder(1);
}

namespace {

struct Pose {
    Stance stance;
    double step = 0, lean = 0, sink = 0;  // towards the other; the same, turned around the feet; down
    double stars = 0;
};

Pose poseOf(Deed deed, double t) {
    const double strike = std::sin(pi * t);
    switch (deed) {
        case Deed::standsBy: return {.stance = {.phase = .2 * t, .blade = .5 * (1 - t), .guard = 1}, .lean = .03 * strike, .sink = 15};
        case Deed::isReady: return {.stance = {.phase = t, .leap = .06 * pulse(t, 2), .blade = .1 * swing(t), .guard = 1}, .lean = .02 * swing(t),
                                    .sink = 15};
        case Deed::fights: return {.stance = {.phase = t * .5, .leap = .5 * strike, .blade = -.6 + 1.3 * t, .guard = 1}, .step = 24 * strike,
                                   .lean = .16 * strike, .sink = 15 + 45 * t};  // out onto the sand
        case Deed::wins: return {.stance = {.phase = .3 * t, .leap = strike, .blade = -.3 * t, .smile = .3 + .7 * t}, .sink = 60};
        case Deed::laughs: return {.stance = {.phase = t * .5, .leap = .2 * pulse(t, 2), .blade = -.3, .smile = 1}, .lean = .05 * swing(t), .sink = 60};
        case Deed::loses: return {.stance = {.phase = .6, .blade = .9 * t, .smile = 0}, .step = -16 * t, .lean = -.26 * t, .sink = 60, .stars = t};
        case Deed::draws: return {.stance = {.phase = .3 * t, .blade = .8 * strike, .smile = 0}, .step = -26 * strike, .lean = -.1 * strike,
                                  .sink = 60 - 45 * t};
    }
    return {};
}

}  // namespace

void duelist(cairo_t* c, Size size, bool axeman, Deed deed, double t) {
    const Pose pose = poseOf(deed, t);
    constexpr double zoom = .86, tall = 372;  // he stands on the ground behind his name
    if (axeman) {
        cairo_translate(c, size.w, 0);
        cairo_scale(c, -1, 1);
    }
    cairo_translate(c, size.w / 2 - (axeman ? 22 : 0) + pose.step, size.h - 122 + pose.sink);
    cairo_rotate(c, pose.lean);
    cairo_scale(c, zoom, zoom);
    cairo_translate(c, -75, -tall);
    Figure figure(c, Area{-100, -50, 360, tall + 60});
    (axeman ? corbaxe : tessalin)(figure, pose.stance);
    figure.outline({0x140808, .95}, 1.4);
    for (int i = 0; i < 5 * pose.stars; i++) {
        const double angle = fullTurn * (i / 5. + .3 * t);
        figure.add(matter::forged(metal::gold, 2), star({75 + 42 * std::cos(angle), -6 + 11 * std::sin(angle)}, 5, 11, 4.8, t));
    }
    place(c, figure.canvas, 4);
}

void likeness(cairo_t* c, Size size, bool axeman) {
    const double zoom = size.h / (axeman ? 132 : 118);
    placed([=](cairo_t* c) {
        Figure figure(c, Area{0, -14, 150, 170});
        (axeman ? corbaxe : tessalin)(figure, {.blade = 1.2, .smile = .4});
        figure.outline({0x140808, .95}, 1.6);
        figure.canvas.put(c);
    }, {size.w / 2 - (axeman ? 78 : 71) * zoom, size.h * .1 + (axeman ? 0 : 2)}, zoom)(c);
}

void armsOf(cairo_t* c, Size size, bool axeman) {
    placed([=](cairo_t* c) {
        Figure figure(c, Area{0, 0, 100, 100});
        const auto held = [](const Shape& shape) { return turned(shape, {50, 50}, .6); };
        if (axeman) {
            figure.add(matter::wood, held(wire("50,4 50,98", 8)), 0x7c4820);
            for (const double side : {-1., 1.})
                figure.add(matter::chased(metal::steel, 8), held(scaled(blob("53,20 | 66,12 78,2 | 92,30 78,62 | 66,46 53,40 |"), {50, 30}, side, 1)));
            figure.add(matter::forged(metal::gold, 3), held(plate(42, 18, 16, 24, 4)));
        } else {
            figure.add(matter::chased(metal::silver, 5), held(blob("43,70 | 43,20 52,-6 | 58,18 57,70 |")));
            figure.add(matter::cloth, held(wire("50,74 50,98", 9)), 0xb02020);
            figure.add(matter::cast(metal::gold), held(oval({50, 72}, 18, 5.4)));
        }
        figure.outline({0x140808, .95}, 2);
        place(c, figure.canvas, 2);
    }, {(size.w - size.h * .84) / 2 - (axeman ? 5 : 0), size.h * .1}, size.h * .0084)(c);
}

// Both armies look on in three rows; those in front have faces, and shout.
static void onlookers(Figure& host, double side) {
    const Colour coat = side < 0 ? 0xc8c0d0 : 0xb02820;
    constexpr std::uint32_t skins[] = {0xe0a070, 0xffc89c, 0xb87848, 0xf0b080};
    for (int row = 0; row < 3; row++)
        for (int i = 0; i < 12; i++) {
            const double size = 8 + row * 2.4, x = 480 + side * (494 - i * (27 + row * 4) - row % 2 * 14), y = 318 + row * 27 + 5 * std::sin(i * 2.3 + row);
            const Colour worn = mix(coat, 0x401820, .62 - row * .26);
            const bool waves = (i * 7 + row * 3) % 5 < 2;
            if ((i + row) % 3 == 0) {
                host.add(matter::wood, wire({{x + 13, y + 20}, {x + 13 * side, y - 80}}, 3), 0x4c2818);
                host.add(matter::silk, facet({{x + 13 * side, y - 80}, {x + 44 * side, y - 70}, {x + 14 * side, y - 56}}), mix(coat, 0xffc040, i % 2 * .6));
            }
            const Face him{.centre = {x, y}, .size = size, .skin = skins[(i + row) % 4], .iris = 0x402818, .smile = .9, .man = true,
                           .jaw = .9 + .06 * (i % 4), .mood = waves ? Mood::shouting : Mood::plain, .turn = -side * .35, .frown = i % 3 - 1.};
            if (waves)
                host.add(matter::cloth, together({wire({{x + size * 1.6, y + size * 2.4}, {x + size * 2, y - size}}, size * .8),
                                                  disc({x + size * 2, y - size * 1.5}, size * .5)}), worn);
            host.add(matter::cloth, blob({{x - size * 2, y + 50, corner}, {x - size * 1.6, y + size * 1.9}, {x, y + size * 1.2}, {x + size * 1.6,
                                                                                                              y + size * 1.9}, {x + size * 2, y + 50,
                                                                                                              corner}}), worn);
            row == 2 ? face(host, him) : host.add(matter::skin, headShape(him), him.skin * .8);
            host.add(matter::forged(metal::bronze, 1.6),
                     blob({{x - size * 1.14, y, corner}, {x - size, y - size}, {x, y - size * 1.7}, {x + size, y - size}, {x + size * 1.14, y, corner},
                           {x, y - size * .62}}));
        }
}

// Stakes with ropes between them.
static void fence(Figure& ring) {
    Line way;
    for (int i = 0; i <= 16; i++) way.push_back(Point{480, 414} + Point{-476 * std::cos(i * pi / 16), -44 * std::sin(i * pi / 16)});
    for (const double high : {14., 28.}) ring.add(matter::cloth, moved(wire(way, 3.4), {0, -high}), 0xe8d0a0);
    for (std::size_t i = 0; i < way.size(); i += 2) ring.add(matter::wood, wire({way[i], way[i] - Point{0, 38}}, 8), 0x7c4420);
}

// An arena between the two camps.
void arena(cairo_t* under) {
    Layer ground(under, {0, 0, sceneWidth, sceneHeight});
    sky(ground, {0x3850c8, 0xc868c0, 0xffb868}, {{480, 210}, 0xffe0a0, .9}, {.colour = 0xffa8b0, .amount = .45, .lowest = 210});
    ridge(ground, {.y = 236, .height = 34, .width = 220, .crest = 0x7048a0, .foot = 0xe88878, .fade = 90, .seed = 6});
    painted(plate(0, 300, 960, 280), down(300, 520, {0xf0a860, 0xa05830}))(ground);
    Figure camp(ground);
    for (const double side : {0., 1.})
        for (int i = 0; i < 3; i++) tent(camp, {side > 0 ? 930. - i * 130 : 30. + i * 130, 308 - i * 4.}, 66 - i * 16, side > 0 ? 0x8c2820 : 0xd8d0c0);
    tint(camp.canvas, filled({0x803048, .12}));
    place(ground, camp.canvas, 3);
    Figure host(ground);
    for (const double side : {-1., 1.}) onlookers(host, side);
    tint(host.canvas, filled({0x803048, .08}));
    fade(host.canvas, filled(down(362, 392, {{0, white}, {1, alpha(white, 0)}})));  // into the dust of the ring
    place(ground, host.canvas, 3);
    mist(ground, 250, 420, 0xffc898, .22);
    painted(oval({480, 470}, 500, 96), around({480, 440}, 520, {{0, {0xffd890, .9}}, {.7, {0xe09850, .6}}, {1, {0xa05028, 0}}}))(ground);
    Figure ring(ground);
    fence(ring);
    place(ground, ring.canvas, 3);
    motes(ground, 50, {0, 60}, {960, 460}, {0xffc860, 0xff8030}, 4);
    grade(ground, .12, 1.06, .08);
    ground.put(under);
}

}  // namespace art::slot_brennark
