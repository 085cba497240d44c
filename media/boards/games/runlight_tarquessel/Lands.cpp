// The cloud road past mountains, palaces and the sea, and the grounds on which the four foes wait.
#include "media/boards/games/runlight_tarquessel/Drawings.h"
#include "media/paint/Noise.h"
#include "media/parts/Eaves.h"
#include "media/parts/Flames.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art::runlight_tarquessel {

namespace {

// `haze` is the colour into which far rock fades, and `kind` decides what strip puts between sky
// and clouds.
struct Land {
    Tones  sky;
    Colour haze, rock, green, cloud;
    enum { mountains, palaces, sea } kind;
};
// The order counts: addLands pairs these rows with the journey's sceneries by index, so there must
// be a row for each scenery. cloudRoad uses the first.
const Land lands[] = {{{0x3a8ae0, 0x9fd8f8, 0xd0ecfa}, 0xb4d8f0, 0x2c6a78, 0x3ca858, 0xa8c0ec, Land::mountains},
                      {{0x5a2c94, 0xf07a6a, 0xffd880}, 0xf0a890, 0x6a3468, 0xff9ac0, 0xe088a0, Land::palaces},
                      {{0x0c2060, 0x2c6ab8, 0x9fe8e8}, 0x5a9cd0, 0x14345c, 0x1c8a78, 0x6a90d0, Land::sea}};

// A pillar of stone among clouds. Plants grow on its ledges.
void peak(Layer& scene, const Land& land, Point top, double width, double haze, SeededRandom& random) {
    // A haze of 0 leaves the colours pure and 1 would drown them in the land's haze. Far peaks are
    // paler through this alone, as their shape follows the same rules.
    const Colour rock = mix(land.rock, land.haze, haze), green = mix(land.green, land.haze, haze);
    const double w = width / 2, lean = random.between(-.2, .2) * w;
    // The stone gets a layer of its own, so that carving and tinting act on it and not on the
    // scene behind. The layer ends at y = 640, as the outline does, and its 1.5 * w to each side
    // leaves room for the foot's 1.25 * w.
    Layer stone(scene, Area{top.x - 1.5 * w, top.y - 20, 3 * w, 660 - top.y});
    painted(blob({{top.x - w * 1.25, 640, corner}, {top.x - w * .96, top.y + 190}, {top.x - w * .72, top.y + 100}, {top.x - w * .56 + lean, top.y + 24},
                  {top.x + lean, top.y}, {top.x + w * .5 + lean, top.y + 34}, {top.x + w * .84, top.y + 150}, {top.x + w * 1.25, 640, corner}}),
            along(top - Point{w, 0}, top + Point{w, 0}, {{0, mix(rock, white, .34)}, {.45, rock}, {1, rock * .62}}))(stone);
    // Carving is weaker on far peaks: .76 at a haze of .15, .46 at .65. The seed comes from the
    // place, so a peak keeps its texture from one drawing to the next.
    carve(stone, {.width = width * .34, .ledge = width * .7, .light = mix(rock, white, .6), .shade = rock * .35, .strength = .85 - .6 * haze, .seed = int(top.x)});
    tint(stone, filled(down(top.y + 110, 550, {{0, alpha(land.haze, 0)}, {1, land.haze}})));
    // Put down before anything grows, so the plants keep their own colour and aren't tinted with
    // the stone.
    stone.put(scene);
    const auto grow = [&](Point at, double rx, double ry) {
        foliage(scene, random, at, rx, ry, int(rx * ry * .5), 5, green * .5, mix(green, 0xf4ffb0, .4), at - Point{50, 80});
    };
    grow(top + Point{lean, 6}, w * .6, 15);
    // Walks down the flanks in uneven steps. `edge` follows the widening outline roughly: 100
    // below the top it is .78 * w, where the left side of the stone is at .72 * w. The factor
    // below 1 keeps the plants' middles on the rock.
    for (double y = 46; y < 210; y += random.between(26, 52)) {
        const double side = random.between(0, 1) < .5 ? -1 : 1, edge = w * (.62 + .0016 * y);
        grow(top + Point{side * edge * random.between(.55, .95), y}, w * random.between(.2, .36), random.between(8, 13));
    }
}

// `foot` is the middle of the ground line. It and `width` are copies which the loop uses up: each
// storey raises the one and narrows the other, so a width of 100 gives 100, 82, 67.
void pagoda(cairo_t* c, Point foot, double width, int floors) {
    Figure house(c, Area{foot.x - width, foot.y - width * (floors * .42 + .5), 2 * width, width * (floors * .42 + .6)});
    for (int floor = 0; floor < floors; ++floor, width *= .82) {
        const double w = width / 2, high = width * .44;
        house.add(matter::paper, plate(foot.x - w * .72, foot.y - high, w * 1.44, high), along({foot.x - w, 0}, {foot.x + w, 0}, {0xe84a34, 0xb81c1c, 0x7a1018}), [&](cairo_t* c) {
            for (const double x : {-.44, 0., .44}) painted(plate(foot.x + (x - .12) * w, foot.y - high * .6, w * .24, high * .5, 3), down(foot.y - high, foot.y, {0xfff6c0, 0xffb848}))(c);
            for (const double x : {-.7, -.23, .23, .7}) painted(plate(foot.x + x * w - w * .03, foot.y - high, w * .06, high), 0x6a1410)(c);
        });
        // Moves up to the top of this storey before the roof is set. The roof then hangs a little
        // below that line, over the wall, and the next storey is painted on top of it.
        foot.y -= high;
        tiledRoof(house, foot + Point{0, w * .16}, w * 1.22, w * .46, 0xe0a020);
    }
    // By now `foot` is the top of the last storey and `width` has shrunk once more, so the spire
    // fits the size that another storey would have had.
    house.add(matter::cast(metal::gold), strand({foot - Point{0, width * .1}, foot - Point{0, width * .7}}, 8, 1));
    place(c, house.canvas, 2);
}

// Banks of cloud from edge to edge. If a cloud reaches over one end of the picture, its other half is drawn at the
// other end, so that copies of the picture join.
void billows(Layer& scene, double width, double y, double size, Colour shade, int seed) {
    // A width of 960 and a size of 58 give 11 parts. The lower limit of 2 leaves at least one
    // cloud between the ends.
    const int count = std::max(2, int(width / size / 1.5));
    // A solid floor under the clouds, deep enough to hide the feet of pillars and towers that run
    // down behind them.
    painted(plate(-10, y + size * .5, width + 20, 700), down(y + size * .5, y + size * 2.4, {{0, mix(shade, white, .45)}, {1, shade}}))(scene);
    const auto bank = [&](double x, double lift, double wide, int number) {
        vapour(scene, {.middle = {x, y + size * (.7 - .6 * lift)}, .halfWidth = size * wide, .halfHeight = size * (.66 + .4 * lift),
                       .lit = white, .shaded = mix(shade, white, .35), .strength = 1, .seed = number});
    };
    // Odd places first, then even ones, so each cloud of the second pass lies over its neighbours
    // instead of all overlapping in one direction. Places 0 and `count` are left to the joint
    // below.
    for (int pass = 0; pass < 2; ++pass)
        for (int i = 1 + pass; i < count; i += 2) {
            const double lift = noise(i * 7.3, seed);
            bank(width * i / count, lift, 1.5 + .7 * lift, i + seed);
        }
    // The same cloud at both ends, drawn around its own middle so that the halves match.
    for (const double end : {0., width}) {
        cairo_save(scene);
        cairo_translate(scene, end, 0);
        // The number is a fixed 1 and not `seed`. Pictures with different seeds thus still end in
        // the same cloud and can be joined to each other, provided that y, size and shade agree.
        // The highest cloud comes first and the lower ones lie before it.
        for (const double lift : {.9, .6, .2}) bank(0, lift, 2.4, 1);
        cairo_restore(scene);
    }
}

void strip(cairo_t* c, const Land& land, double width, int seed) {
    Layer scene(c, Area{0, 0, width, 640});
    // Everything below draws from this one row of numbers, so the same seed gives the same
    // picture. An extra draw anywhere changes all that follows it.
    SeededRandom random(seed);
    filled(down(0, 480, land.sky))(scene);
    if (land.kind == Land::sea)
        for (int i = 0; i < width / 10; ++i) painted(disc({random.between(4, width - 4), random.between(0, 280)}, random.between(.8, 2)), {0xffffff, .8})(scene);
    // The margin of 190 keeps these clouds off the joints: the largest is 100 * 1.7 = 170 wide to
    // each side. Only the billows may cross the ends.
    for (double x = 190; x < width - 190; x += random.between(220, 380)) {
        const double size = random.between(50, 100);
        vapour(scene, {.middle = {x, random.between(110, 220)}, .halfWidth = size * 1.7, .halfHeight = size * .42, .lit = white, .shaded = land.haze, .strength = .75, .seed = int(x)});
    }
    if (land.kind == Land::sea) {
        painted(plate(-4, 380, width + 8, 260), down(380, 560, {0x58b8d8, 0x0c3c84}))(scene);
        for (int i = 0; i < width / 4; ++i) {
            // Glints grow towards the viewer, from about 6.7 half width at y = 386 to 25.2 at 540.
            // The margin of 30 therefore keeps them inside the picture.
            const Point at{random.between(30, width - 30), random.between(386, 540)};
            painted(oval(at, 6 + (at.y - 380) * .12, 1.4), {0xe8ffff, .5})(scene);
        }
    }
    // The far row is painted before the near one. Peaks keep 130 from the ends, and even the
    // widest foot reaches only 1.25 * 85, about 106. Near things stand further apart, so the far
    // row shows between them.
    for (const double haze : {.65, .15})
        for (double x = random.between(130, 200); x < width - 130; x += random.between(130, 240) * (haze > .5 ? .7 : land.kind == Land::mountains ? 1.3 : 2)) {
            const Point top{x, random.between(190, 300) + (land.kind == Land::mountains ? 0 : 90)};
            // The sea has no far row. The loop still draws its random numbers, and so influences
            // where the near peaks stand.
            if (land.kind == Land::sea && haze > .5) continue;
            if (land.kind == Land::palaces && haze < .5) {
                pagoda(scene, {x, 450}, random.between(130, 170), 3 + int(random.between(0, 2)));
                // A bank of cloud over the foot at y = 450, so that the palace seems to float.
                vapour(scene, {.middle = {x, 462}, .halfWidth = 140, .halfHeight = 40, .lit = white, .shaded = land.cloud, .strength = 1, .seed = int(x)});
                continue;
            }
            peak(scene, land, top, random.between(110, 170), haze, random);
            // The foot is set 10 below the summit and sinks into it, since the stone is rounded
            // there.
            if (haze < .5) pagoda(scene, top + Point{0, 10}, random.between(76, 100), 2 + int(random.between(0, 2)));
        }
    // The nearer bank follows the farther one and is lower, larger and lighter. Its seed differs
    // by 1 to keep the two from having the same pattern between the ends.
    billows(scene, width, 530, 58, land.cloud, seed);
    billows(scene, width, 606, 76, mix(land.cloud, white, .25), seed + 1);
    scene.put(c);
}

// ---------------------------------------------------------------- battle grounds

void seaPalace(Layer& scene) {
    filled(down(0, 640, {0x1ca0d0, 0x0c4c94, 0x061c48}))(scene);
    rays(scene, {480, -120}, 0xb4f4ff, .5, 760);
    // The middle palace comes last because it is the widest and stands before the other two.
    for (const auto& [x, width] : {std::pair{270., 150.}, {690., 150.}, {480., 230.}}) pagoda(scene, {x, 500}, width, 4);
    // A veil of water over all that has been painted so far. Rays and palaces sink into the
    // distance, while ridge and coral come later and stay clear.
    filled({0x0c4c94, .62})(scene);
    ridge(scene, {.y = 510, .height = 20, .crest = 0x3a84b0, .foot = 0x0a2450});
    Figure reef(scene);
    for (int i = 0; i < 7; ++i) coral(reef, {70. + i * 140, 560}, 120, i % 2 ? 0xff7a8a : 0xffb04a, i);
    place(scene, reef.canvas, 2);
    motes(scene, 70, {0, 0}, {960, 560}, {0xc8f4ff}, 6);
}

void webCave(Layer& scene) {
    filled(around({480, 300}, 620, {0x4a8a4c, 0x3a2064, 0x0e0620}))(scene);
    for (const auto& [centre, radius] : {std::pair{Point{480, 290}, 420.}, {{60, 70}, 240.}, {{900, 90}, 220.}})
        for (int i = 0; i < 14; ++i) {
            // Fourteen spokes, about 26 degrees apart.
            const double angle = 2 * pi * i / 14, step = 2 * pi / 14;
            drawn(curve({centre, polar(centre, angle, radius)}), {0xe8e0ff, .4}, 2)(scene);
            // Each thread bends inwards between its spokes. At r = 100 its middle lies at 92,
            // whereas a straight thread would pass at about 97.5, so the web seems to sag.
            for (double r = 40; r < radius; r += 44)
                drawn(curve({polar(centre, angle, r), polar(centre, angle + step / 2, r * .92), polar(centre, angle + step, r)}), {0xe8e0ff, .3}, 1.6)(scene);
        }
    SeededRandom random(5);
    // The spikes are 70 wide at the root but only 46 apart, so they run together into a ceiling.
    // Their roots start above the picture.
    for (double x = -30; x < 1000; x += 46) painted(strand({{x, -40}, {x + 4, random.between(60, 190)}}, 70, 3), down(0, 190, {0x140a28, 0x4a2c74}))(scene);
    ridge(scene, {.y = 500, .height = 30, .width = 80, .crest = 0x4a2c74, .foot = 0x0e0620, .roughness = .5});
    mist(scene, 420, 640, 0x7af03c, .35);
    motes(scene, 50, {0, 100}, {960, 560}, {0x9aff5a});
}

void flamingMountains(Layer& scene) {
    sky(scene, {0x3a0818, 0xc8301c, 0xffb040}, {{480, 330}, 0xffe090}, {0x4a1018, .45});
    ridge(scene, {.y = 360, .height = 110, .width = 130, .crest = 0x8a241c, .foot = 0xf07a24, .fade = 190, .roughness = .45});
    // The fires are gathered on a canvas of their own and put down together, so the .8 applies to
    // the whole row and not to each flame.
    Figure fires(scene);
    for (int i = 0; i < 8; ++i) bonfire(fires, {20. + i * 132, 500}, 130, 110 + 70 * noise(i * 3.1, 2), i % 3 - 1);
    fires.canvas.put(scene, .8);
    // Painted after the fires, whose feet at y = 500 it hides.
    ridge(scene, {.y = 495, .height = 22, .width = 110, .crest = 0x5a1414, .foot = 0x1c0608, .roughness = .5, .seed = 4});
    motes(scene, 110, {0, 40}, {960, 560}, {0xffd060, 0xff7a24});
}

void heavensGate(Layer& scene) {
    sky(scene, {0x14184c, 0x4a4cb0, 0xf0c890}, {{480, 260}, 0xfff0c0}, {0x9a90d8, .35});
    rays(scene, {480, 260}, 0xffe8a0, .4, 560);
    Figure gate(scene);
    for (const double x : {300., 400., 560., 660.}) gate.add(matter::porcelain, plate(x - 15, 220, 30, 320), 0xe8e0f8);
    for (const auto& [y, w] : {std::pair{230., 210.}, {170., 130.}}) {
        // `y` and `w` come from a structured binding, so they are captured through new names,
        // which also works before C++20.
        gate.add(matter::lacquer(3), plate(480 - w, y, 2 * w, 34), down(y, y + 34, {0x6a8cf0, 0x24389c}), [y = y, w = w](cairo_t* c) {
            for (double x = 480 - w + 15; x < 480 + w; x += 30) painted(star({x, y + 20}, 4, 10, 4), 0xffd860)(c);
        });
        tiledRoof(gate, {480, y + 6}, w * 1.24, 50, 0xd8981c);
    }
    gate.canvas.put(scene, .8);
    cairo_save(scene);
    // The billows are 64 wider than the picture and start 32 to the left of it. Their piled-up end
    // clouds are thus centred outside, at -32 and 992.
    cairo_translate(scene, -32, 0);
    billows(scene, 1024, 520, 56, 0x8a84c8, 3);
    billows(scene, 1024, 610, 70, 0x6a64b0, 4);
    cairo_restore(scene);
}

}  // namespace

void cloudRoad(Layer& scene) { strip(scene, lands[0], 960, 1); }

void mountainPalace(Layer& scene) {
    const Point sun{452, 132};
    // The sky stays empty because the next line paints it. Only peak and billows read this land,
    // and neither looks at its sky.
    const Land land{{}, 0xf8d0a0, 0x4a5a80, 0x3ca858, 0xf0b8a0, Land::mountains};
    sky(scene, {{0, 0x2c7ad0}, {.24, 0x9ad8f0}, {.4, 0xffe8a8}, {.47, 0xffb070}}, {sun, 0xfff6c8, 1}, {0xfff0d8, .3, 4, 200});
    painted(disc(sun, 40), around(sun, 40, {{0, white}, {.8, 0xfff0a0}, {1, 0xffd060}}))(scene);
    rays(scene, sun, 0xfff0b0, .5, 480, 5);
    SeededRandom random(7);
    // Listed so that the palest peaks are painted first and the clearest ones last. They share one
    // `random`, so a changed order also changes their plants.
    for (const auto& [x, y, width, haze] : {std::tuple{560., 128., 90., .7}, {330., 120., 100., .7}, {640., 150., 120., .4}, {70., 142., 170., .05},
        {232., 158., 130., .2}})
        peak(scene, land, {x, y}, width, haze, random);
    // A waterfall that widens from 12 to 24 as it drops. The billows come later and cover its
    // lower end.
    painted(strand("152,168 156,200 150,302", 12, 24), down(142, 302, {{0, white}, {1, 0xb8e8ff}}),
        drawn(curve("154,168 158,210 152,302"), {0x5ab0e0, .6}, 3))(scene);
    // Each foot lies a few units below the top of its peak, as 152 against 142 here, so that the
    // house stands in the plants.
    pagoda(scene, {66, 152}, 74, 2);
    pagoda(scene, {232, 166}, 56, 2);
    pagoda(scene, {560, 132}, 40, 2);
    cairo_save(scene);
    cairo_translate(scene, -32, 0);
    billows(scene, 1024, 236, 40, land.cloud, 4);
    cairo_restore(scene);
    Figure hero(scene, Area{660, 50, 300, 256});
    // The fighter draws around {140, 140}, hence the sketch of 280 by 280. Shown at 200, he is
    // scaled by about .71. The -1 makes him look left, towards the mountains.
    hero.stamp([](cairo_t* c) { putSketch(c, [](Figure& figure) { fighter(figure, costumeOf("WK"), "rest", -1); }, {850, 166}, 200, 0, {280, 280}); });
    place(scene, hero.canvas, 4);
}

void addLands(Gallery& gallery, const boards::JourneySpec& journey) {
    // Each scenery consists of two strips. The seeds are 1 and 4, then 11 and 14, and so on, so
    // they differ even though billows also uses seed + 1.
    for (std::size_t i = 0; i < journey.sceneries.size(); ++i)
        for (int half = 0; half < 2; ++half)
            gallery.add(journey.sceneries[i].strips[half].name, [=](cairo_t* c, const Wanted& wanted) {
                // Drawn at double size and halved, so the width is doubled to match. The height of
                // 640 becomes 320.
                cairo_scale(c, .5, .5);
                strip(c, lands[i], 2 * wanted.size.w, int(i) * 10 + half * 3 + 1);
            });
    // Paired with the journey's bosses by index, so the order counts and there must be a ground
    // for each boss. The lambda copies the pointer, as this array is gone when the picture is
    // drawn.
    constexpr void (*grounds[])(Layer&) = {seaPalace, webCave, flamingMountains, heavensGate};
    for (std::size_t i = 0; i < journey.bosses.size(); ++i)
        gallery.add(journey.bosses[i].ground, [draw = grounds[i]](cairo_t* c, const Wanted&) {
            cairo_scale(c, .5, .5);
            // Comes after the scaling, so the ground's corner is measured in the scene's own units
            // and lands on the picture's corner.
            cairo_translate(c, -boards::journey::ground.x, -boards::journey::ground.y);
            Layer scene(c);
            draw(scene);
            scene.put(c);
        });
}

}  // namespace art::runlight_tarquessel
