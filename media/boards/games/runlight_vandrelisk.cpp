// A court of dark lacquer, round which a jade dragon carries the lamps.
#include "media/boards/lights/LightArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Architecture.h"
#include "media/parts/BeastHead.h"
#include "media/parts/Buttons.h"
#include "media/parts/Carps.h"
#include "media/parts/Creatures.h"
#include "media/parts/Eaves.h"
#include "media/parts/Fowl.h"
#include "media/parts/Gems.h"
#include "media/parts/RiverDragon.h"
#include "media/parts/Scenery.h"

namespace art::runlight_vandrelisk {

constexpr Hue jade{0xb4ffd8, 0x22b880, 0x07503a};
const RiverDragon jadeDragon{jade.body, jade.light, 0xffdc80};
constexpr Colour flame = 0xf04a1c, ember = 0xffb02c;

// ---------------------------------------------------------------- the four creatures

static void dragon(Figure& figure) {
    Sculpture beast;
    riverHead(beast, jadeDragon, Joint({44, 56, 0}, {.turn = .6, .nod = .05, .tilt = -.06}), 23, .34);
    beast.put(figure);
}

static void phoenix(Figure& figure) {
    Sculpture bird;
    for (const auto& [x, y, colour] : {std::tuple{8., 40., flame}, {5., 66., ember}, {20., 90., flame}}) {  // a train with eyes
        bird.mass(finish::feather, 1).limb({52, 64, -8}, 3, {x + 4, y, -8}, 8, colour);
        bird.mass(finish::lacquer, 0).ball({x + 4, y, -2}, {9, 9, 5}, 0xffe040).dye({x + 4, y, 4}, {6, 6, 6}, 0x18a0f0, .05).dye({x + 4, y, 4}, {3, 3, 6}, 0x2c1070, .05);
    }
    fowlWing(bird, Joint({52, 56, 8}), {.shoulder = {}, .length = 54, .side = -1, .angle = 1.5, .spread = 1.1, .near = 0xffd840, .middle = ember, .far = flame, .feathers = 6});
    bird.mass(finish::feather, 7).ball({60, 62, 0}, {22, 18, 15}, ember, -.4).limb({70, 52, 0}, 12, {74, 34, 2}, 10, ember).dye({74, 70, 14}, {16, 20, 20}, 0xffe890, .5);
    const Joint head({76, 30, 4}, {.turn = .7});
    Mass& plumes = fowlHead(bird, {.joint = head, .size = 17, .plumage = flame, .beak = 0xffc030, .length = .7, .deep = .34, .hook = .3, .open = .2, .iris = 0x2090f0, .eye = 1.3});
    for (const double side : {-.6, 0., .6}) plumes.blend(1).limb(Vec{side * .4, -.8, 0} * 17, 3, Vec{side, -1.5 + std::abs(side) * .3, -.3} * 17, 3.4, ember);
    bird.put(figure);
}

static void tortoise(Figure& figure) {
    Sculpture beast;
    const Colour skin = 0xd8d060;
    Mass& body = beast.mass(finish::hide, 4);
    for (const double x : {22., 62.}) body.limb({x, 64, 8}, 10, {x - 2, 84, 12}, 9, skin);
    body.limb({66, 62, 2}, 11, {80, 48, 8}, 11, skin).limb({14, 68, 0}, 6, {2, 76, 0}, 1.5, skin);
    beast.mass(finish::lacquer, 3).ball({42, 60, 0}, {39, 42, 32}, 0x2c78f0).blend(1).hollow({42, 106, 0}, {60, 38, 60}, 0x142c74).pattern([](Vec p, Colour before) {
        double nearest = 1e9, next = 1e9;
        for (const Point at : Line{"42,44 18,56 66,56 24,30 60,30 42,16 42,68"}) {
            const double far = std::hypot(p.x - at.x, p.y - at.y);
            if (far < nearest) next = nearest, nearest = far;
            else next = std::min(next, far);
        }
        return next - nearest < 4 ? Colour(0xffd848) : before;
    });
    beast.mass(finish::metal, 0).chain({{{4, 67, 6}, 4}, {{20, 71, 26}, 4}, {{42, 72, 32}, 4}, {{64, 71, 26}, 4}, {{80, 67, 6}, 4}}, 0xffc838);
    const Joint head({86, 38, 12}, {.turn = .5});
    Mass& face = beast.mass(finish::hide, 3).on(head).ball({}, {15, 14, 14}, skin).ball({0, 5, 8}, {11, 8, 9}, skin);
    grin(beast, face, head, {.at = {0, 7}, .half = 7, .open = .5});
    eyes(beast, face, head, {.at = {7, -4, 8}, .radius = 6, .iris = 0x6a3c10, .lid = skin * .9, .size = .8});
    beast.put(figure);
}

static void carp(Figure& figure) {
    cairo_translate(figure.canvas, 106, -4);  // it leaps to the right here
    cairo_scale(figure.canvas, -.76, .76);
    Sculpture fish;
    leapingCarp(fish, {.coat = 0xfffaf0, .patch = 0xff5a14, .fin = 0xffb04c});
    fish.put(figure);
    figure.view();
}

static void housing(Figure& figure) {
    std::vector<Shape> petals;
    for (int i = 0; i < 10; ++i) petals.push_back(disc(polar({50, 50}, 2 * pi * i / 10, 35), 15));
    figure.add(matter::forged(metal::gold, 4), together(petals));
}

static Sketch seal(const std::string& sign, Hue hue) {
    return [=](Figure& figure) {
        figure.add(matter::lacquer(6), plate(5, 5, 90, 90, 14), down(5, 95, {{0, hue.body}, {1, hue.deep}}), drawn(plate(13, 13, 74, 74, 8), 0xffe8a8, 3));
        const Font font{"Noto Serif CJK SC Bold", 62};
        figure.mark(lettering(sign, font, centred(sign, font, {50, 50})), 0xfff6d8);
    };
}

// ---------------------------------------------------------------- the court

static void temple(Layer& scene, Point foot, double size, Colour walls, Colour tiles) {
    Figure house(scene, Area{foot.x - 90 * size, foot.y - 150 * size, 180 * size, 160 * size});
    for (int storey = 0; storey < 3; ++storey) {
        const double half = (44 - 11 * storey) * size, top = foot.y - (38 + 36 * storey) * size;
        house.add(matter::lacquer(2), plate(foot.x - half * .72, top, half * 1.44, 38 * size, 2), down(top, top + 38 * size, {{0, walls * .6}, {1, walls}}),
            [=](cairo_t* c) {
            for (const double x : {-.42, 0., .42}) painted(plate(foot.x + (x - .13) * half, top + 14 * size, half * .26, 18 * size, 2), 0xffe488)(c);
        });
        tiledRoof(house, {foot.x, top + 5 * size}, half * 1.22, 22 * size, tiles);
    }
    house.canvas.put(scene);
}

// The night of the dance: a moon as large as the dragon's pearl, and lamps that the whole town has let go.
static void court(Layer& scene) {
    sky(scene, {{0, 0x0c3c78}, {.3, 0x1a80a0}, {.55, 0x6accb0}, {.72, 0xffdc9c}}, {{480, 290}, 0xfff0c0, .9}, {0xfff0d8, .4, 3, 420});
    fullMoon(scene, {480, 286}, 118);
    ridge(scene, {.y = 440, .height = 46, .width = 170, .crest = 0x3c9ca0, .foot = 0xb8e8c8, .fade = 70, .seed = 5});
    ridge(scene, {.y = 486, .height = 34, .width = 230, .crest = 0x1c7c70, .foot = 0x58bc98, .fade = 90, .seed = 2});
    for (const auto& [x, y, size] : {std::tuple{262., 486., .74}, {344., 508., .5}, {716., 490., .8}, {634., 512., .46}}) temple(scene, {x, y},
        size, 0xd8482c, 0x1c8a7c);
    mist(scene, 460, 560, 0xfff0d0, .5);
    ridge(scene, {.y = 566, .height = 26, .width = 110, .crest = 0x17705c, .foot = 0x0a3c40, .fade = 80, .seed = 8});
    Dice dice(5);
    Figure lamps(scene, Size{960, 640});
    std::vector<std::pair<Point, double>> lights;
    for (int i = 0; i < 74; ++i) {
        const Point at{dice.between(30, 930), dice.between(20, 560)};
        const double size = dice.between(5, 9) + (i % 4 == 0 ? 5 : 0);
        if (distance(at, {480, 300}) < 140) continue;  // where he looks out
        paperLamp(lamps, at, size, i % 3 == 0 ? 0xff5a3c : i % 3 == 1 ? 0xffb03c : 0xff8ab0, true);
        lights.emplace_back(at, size);
    }
    lamps.canvas.put(scene);
    for (const auto& [at, size] : lights) glowSpot(scene, at, size * 3.4, {0xffa040, .5});
}

// He runs round the whole ring, and carries the lamps on his back.
static void ringDragon(Layer& scene, const Shape&) {
    std::vector<Mass::Bead> spine;
    for (int i = 0; i <= 48; ++i) {
        const double way = .62 - i * 2 * pi / 49 * .98;
        spine.push_back({{480 + 398 * std::sin(way), 320 - 242 * std::cos(way), 0}, i < 40 ? 38. : 38. - (i - 40) * 4});
    }
    Figure body(scene, Size{960, 640});
    Sculpture beast;
    riverBody(beast, jadeDragon, spine, -1);
    const auto& [neck, thick] = spine.front();
    const Vec ahead = unit(neck - spine[1].at), across{-ahead.y, ahead.x, 0};
    Mass& tufts = beast.mass(finish::hair, 1);  // a mane, where his neck ends under the lamps
    for (int i = -3; i <= 3; ++i) {
        const Vec root = neck + across * (i * thick * .28) + Vec{0, 0, 10. - 3 * std::abs(i)};
        tufts.chain({{root - ahead * 14, 13}, {root + ahead * 24 + across * (i * 5), 11}, {root + ahead * (76 - 8 * std::abs(i)) + across * (i * 12), 1}}, i % 2 ? flame : ember);
    }
    beast.put(body);
    body.outline({0x02140e, .9}, 1.4);
    place(scene, body.canvas, 7);
}

// His head follows the light. On 330 x 320.
static void guardian(Figure& figure) {
    Sculpture beast;
    riverBody(beast, jadeDragon, {{{150, 150, -10}, 40}, {{112, 186, -14}, 40}, {{96, 226, -12}, 40}, {{104, 264, -10}, 40}, {{134, 296, -6}, 38}}, -1);
    for (const double side : {-1., 1.})
        paw(beast, {}, {.from = {120 + side * 30, 238, 10}, .elbow = {140 + side * 66, 246, 36}, .to = {140 + side * 62, 272, 50}, .width = 34, .coat = jade.body, .foot = jade.body, .way = {side * .2, .6, .8}, .claws = true}, jadeDragon.skin);
    riverHead(beast, jadeDragon, Joint({162, 134, 30}, {.turn = .3, .nod = .02, .tilt = -.05}), 58, .4);
    // He rises from a cloud.
    Mass& cloud = beast.mass({.gloss = .05, .fuzz = .6, .flesh = .4}, 9);
    for (const auto& [x, y, radius, z] : {std::tuple{36., 300., 17., 30.}, {62., 288., 22., 20.}, {92., 298., 20., 46.}, {126., 286., 24., 34.}, {152., 299., 20., 52.}, {188., 288., 25., 34.},
                                          {222., 299., 19., 46.}, {248., 290., 21., 26.}, {276., 301., 16., 34.}, {300., 307., 10., 26.}})
        cloud.ball({x, y, z}, {radius * 1.2, radius, radius}, 0xfffaf0);
    beast.put(figure);
}

// The evening before the dance: it winds round a pillar and looks for its pearl.
static void hall(Layer& scene) {
    const Point light{470, 176};
    perPixel(scene, [&](double x, double y) {
        const double vein = fractalNoise(x / 90, y / 130, 4, 7);
        return mix(mix(0x04281e, 0x1c8a62, std::exp(-distance(light, {x, y}) / 260)), 0x9af0c8, vein * vein * vein * .4);
    });
    // A moon door to the garden.
    Layer garden(scene, Area{340, 58, 260, 244});
    sky(garden, {0x24408c, 0x8a6ab8, 0xffb088}, {{500, 118}, 0xfff0c8, 1}, {0xffd0c0, .3});
    fullMoon(garden, {506, 112}, 20);
    ridge(garden, {.y = 196, .height = 34, .crest = 0x2c5a74, .foot = 0x8ab8b0});
    fade(garden, painted(disc({470, 176}, 104), white));
    garden.put(scene);
    for (const double x : {70., 252., 690., 866.}) {  // lattices, and the light of the next room behind them
        const Area window{x - 46, 92, 92, 150};
        painted(plate(window, 6), around({x, 170}, 90, {0xffe8a0, 0xf0983c, 0x8a3c14}), [&](cairo_t* c) {
            for (int i = 0; i < 8; ++i)
                for (int row = 0; row < 12; ++row) drawn(plate(window.x + 13. * i + 2, window.y + 13. * row + 2, 9, 9, 2), 0x4a1408, 2.2)(c);
        })(scene);
        drawn(plate(window, 6), 0xd89a30, 4)(scene);
    }
    Figure props(scene, Area{0, 58, 960, 244});
    props.add(matter::forged(metal::gold, 4), ring({470, 176}, 112, 102));
    for (int i = 0; i < 12; ++i) {  // a coffered ceiling
        const double x = i * 88. - 10;
        props.add(matter::lacquer(3), facet({{x, 58}, {x + 84, 58}, {x + 84 + (x - 440) * -.05, 78}, {x + (x - 440) * -.05, 78}}), i % 2 ? 0xb8281c : 0x1c6a5a);
    }
    for (const auto& [x, width] : {std::pair{300., 26.}, {640., 26.}, {196., 40.}, {744., 40.}, {40., 62.}, {884., 62.}}) {
        const Colour lit = mix(0x7a1c18, 0xe8482a, width / 62);
        column(props, {{x, 310}, 260, width, lit, lit * .4, &metal::gold});
    }
    for (const double x : {250., 690.}) {
        props.add(matter::silk, wire({{x, 58}, {x, 92}}, 2), 0xffd45c);
        props.add(matter::glass, oval({x, 116}, 25, 24), around({x, 118}, 30, {0xfff2b0, 0xff7a2c, 0xc01c14}),
            drawn(rungs({{x, 90}, {x, 142}}, 50, 50, 5, 0), {0x8a1010, .5}, 1.4));
        for (const double y : {92., 138.}) props.add(matter::forged(metal::gold, 2), plate(x - 11, y, 22, 6, 2));
    }
    place(scene, props.canvas, 3);
    for (const double x : {250., 690.}) glowSpot(scene, {x, 116}, 92, {0xff8a30, .5});
    Figure beast(scene, Area{640, 40, 320, 300});
    Sculpture winding;
    std::vector<Mass::Bead> spine;
    for (const Point at : Line{"790,140 838,158 872,130 920,118 944,160 900,204 848,224 856,262 920,284 980,262"}) spine.push_back({{at.x, at.y, 0}, 21});
    riverBody(winding, jadeDragon, spine, 1);
    riverHead(winding, jadeDragon, Joint({762, 140, 24}, {.turn = -.6, .tilt = .08}), 34, .34);
    winding.put(beast);
    pearl(beast, {676, 166}, 16, 0xf0e0c8);
    beast.outline({0x04241a, .9}, 1.4);
    place(scene, beast.canvas, 4);
    glowSpot(scene, {676, 166}, 60, {0xffe0a0, .3});
    motes(scene, 40, {60, 70}, {900, 230}, {0xffe8a8, 0xb4ffd8}, 3);
}

static void addBar(Gallery& gallery, const boards::BarSpec& bar) {
    for (const boards::BoardButton& one : bar.buttons) {
        using enum boards::Do;
        const Hue& hue = one.act == start       ? act::start
                         : one.act == automatic ? hue::violet  // as in the slots
                         : one.act == clear     ? act::clear
                                                : act::again;
        gallery.addButton(one.picture.key, [hue](cairo_t* c, const Wanted& wanted, bool pressed) {
            button(c, {2, 1, wanted.size.w - 4, wanted.size.h - 6}, {.hue = hue, .pressed = pressed, .corner = 22});
        });
    }
    for (const boards::AmountField* amount : {&bar.win, &bar.total})
        addSketch(gallery, amount->frame.picture.key, [](Figure& figure) {
            figure.add(matter::lacquer(3), plate(2, 1, 186, 62, 12), glazed(1, 63, jade));
            figure.mark(plate(7, 5, 176, 54, 9), down(5, 59, {0x021810, 0x063c2a}));
            for (const Point at : Line{"10,10 180,10 10,54 180,54"})
                figure.add(matter::cast(metal::gold), together({ring(at, 7, 3.6), disc(at, 1.8)}));
        });
}

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    static const LightLook look{{"runlight_vandrelisk", 0x0f7a56, 0x0a4632, 0xffb84a, &metal::gold, {}, {}, typeface::myth},
                                {dragon, phoenix, tortoise, carp}, housing, court, hall, {{0x0a6a4a, 0x3ce0a0, 0xfff0b0, 0xffffff}},
                                {seal("庄", hue::red), seal("闲", hue::blue), seal("和", hue::green)}, ringDragon};
    Gallery all = lightGallery(spec, look);
    addBar(all, spec.bar);
    // Past rounds name their side by a letter to those who don't read the seals.
    for (std::size_t side = 0; side < 3; ++side)
        all.add(boards::named(spec.row.side.key, boards::sides[side]), [side](cairo_t* c, const Wanted& wanted) {
            const std::string sign = wanted.language == "zh-cn" ? sideName(side, wanted.language) : std::string(boards::sides[side]);
            const Hue hues[] = {hue::red, hue::blue, hue::green};
            putSketch(c, seal(sign, hues[side]), middleOf(wanted), wanted.size.w * .96);
        });
    all.add("dragon", [](cairo_t* c, const Wanted& wanted) {
        putSketch(c, guardian, middleOf(wanted), wanted.size.w, 0, wanted.size);
    });
    all.add("pearl", [](cairo_t* c, const Wanted&) {  // its light lies on the lamp at which it points
        Layer ray(c);
        painted(facet("157,165 141,16 189,16 173,165"), down(16, 165, {{0, {0xfff4c0, 0}}, {.5, {0xfff0b0, .5}}, {1, {0xffffff, .9}}}))(ray);
        blur(ray, 3);
        ray.put(c);
    });
    return all;
}

static void hero(Figure& tile) {
    Sculpture beast;
    riverHead(beast, jadeDragon, Joint({80, 60, 0}, {.turn = .5, .nod = .05, .tilt = -.06}), 44, .34);
    beast.put(tile);
}

GameLook tile() {
    return {"runlight_vandrelisk", "Dragon Lamp Ring", 0x0f7a56, 0xff4a2a, metal::gold, hero, typeface::myth, "龙灯环舞"};
}

}  // namespace art::runlight_vandrelisk
