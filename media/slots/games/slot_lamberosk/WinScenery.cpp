// The scenery of the win celebrations: an erupting volcano, and two large dinosaurs that look on.
#include "media/parts/Ground.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scales.h"
#include "media/parts/Shades.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

// Neck and shoulder of a dinosaur that eats from the treetops.
static void grazingGiant(cairo_t* c, const Line& neck, double root, double size, double faces, const Hue& hide) {
    const Point head = neck.back();
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size * faces, size), head); };
    Figure beast(c, Area{-80, 0, 1120, 640});
    for (const Point at : placesAlong(neck, 58 * size))  // a crest down its back
        if (distance(at, head) > 30 * size)
            beast.add(matter::horn, leaf(at + Point{-faces * root * .1, 0}, at + Point{-faces * (root * .32 + 30 * size), -24 * size}, 15 * size),
                      hide.light);
    beast.add(matter::hide, strand(neck, root, 26 * size), across(head - Point{faces * root, 0}, head + Point{faces * root, 0}, hide), [&](cairo_t* c) {
        scales({-80, 60}, {1040, 640}, 9 * size, 1.4, [&](Point at) { return mix(hide.body, hide.deep, .5 + .5 * std::sin(at.x * .09 + at.y * .05)); })(c);
        Line belly;  // the belly, lit by the volcano's fire
        for (const LinePoint& node : neck) belly.push_back(node + Point{faces * root * .3, 0});
        painted(strand(belly, root * .34, 8 * size), alpha(mix(hide.light, 0xffd0a0, .6), .8))(c);
        drawn(rungs(belly, root * .34, 8 * size, 17), alpha(hide.deep, .5), 2)(c);
    });
    beast.add(matter::hide, placed(blob("-22,-2 -10,-18 14,-20 34,-8 56,0 | 58,14 36,20 8,18 -14,16")), glazed(head.y - 20 * size, head.y + 20 * size, hide));
    beast.mark(drawn(placed(curve("56,8 36,12 20,8")), alpha(hide.deep, .8), 2));
    beast.mark(placed(disc({50, 3}, 2)), hide.deep);
    beast.mark(placed(disc({14, -7}, 5.4)), 0xffe070);
    beast.mark(placed(disc({16, -7}, 3)), 0x1c0c28);
    beast.canvas.put(c);
}

static void festiveScene(cairo_t* under) {
    constexpr Point crater{480, 196};
    Layer scene(under, {0, 0, 960, 640});
    filled(around({480, 300}, 620, {{0, 0xffe070}, {.3, 0xff9838}, {.62, 0xf04c60}, {1, 0x78308c}}))(scene);
    plume(scene, {.foot = crater, .height = 230, .width = 560, .drift = 60, .lit = 0xff9048, .shaded = 0xa03858, .strength = .95});
    glowSpot(scene, crater, 300, {0xffa030, .9});
    SeededRandom random(7);
    for (int i = 0; i < 34; i++) {  // every lump of lava flies on its own arc
        const double lean = random.between(-1, 1), high = random.between(60, 190) * (1.1 - std::abs(lean) * .5), far = lean * high * 1.3;
        const Line arc{crater, crater + Point{far * .4, -high * .86}, crater + Point{far * .8, -high * .92}, crater + Point{far * 1.16, -high * .6}};
        drawn(curve(arc), along(crater, arc.back(), {{0, 0xffffd0}, {.6, {0xffc040, .9}}, {1, {0xff5010, .8}}}), random.between(2, 5))(scene);
        painted(disc(arc.back(), random.between(3, 7)), 0xffe070)(scene);
    }
    Layer mountain = scene.blank();
    painted(blob("414,198 | 448,188 512,188 546,198 | 586,270 680,372 860,470 | 100,470 | 280,372 374,270"), down(190, 470, {0xa04c38, 0x602440}))(mountain);
    carve(mountain, {.width = 40, .ledge = 90, .light = 0xff8838, .shade = 0x381028, .strength = .6});
    mountain.put(scene);
    Figure lava(scene);
    for (const Line& path : {Line("450,194 430,260 380,320 350,400 280,468"), Line("482,196 490,270 470,350 500,430 480,470"),
        Line("514,194 540,262 590,320 610,390 690,468")})
        {
            lava.smudge(strand(path, 14, 46), {0xff5010, .8}, 5);
            lava.mark(strand(path, 8, 24), down(190, 470, {0xfff0a0, 0xffa828, 0xff6818}));
            lava.mark(strand(path, 3, 8), {0xfff8c0, .8});
        }
    lava.canvas.put(scene);
    for (const Point at : Line("430,260 380,330 490,290 480,380 545,270 600,350")) glowSpot(scene, at, 90, {0xff7018, .5});
    ridge(scene, {.y = 470, .height = 16, .width = 200, .crest = 0xa8d848, .foot = 0x146040, .fade = 90, .seed = 3});
    clipped(plate(0, 470, 960, 170), turf({.horizon = 440, .bottom = 640, .light = 0xd8f070, .shade = 0x0c4030}))(scene);
    constexpr Hue near{0x9c70e8, 0x5c34b0, 0x281060}, far{0xd080d8, 0x9850c0, 0x502080};
    backlit(scene, [&](cairo_t* c) { grazingGiant(c, {{996, 420}, {930, 350}, {880, 270}, {846, 196}, {806, 160}}, 76, .74, -1, far); }, {0xd84878, .3},
            {0xff9840, .95},
        {-1.6, -1});
    backlit(scene, [&](cairo_t* c) { grazingGiant(c, {{-60, 560}, {30, 430}, {66, 290}, {84, 180}, {132, 116}}, 150, 1.1, 1, near); }, {0x481c78, .2}, {0xffa040, 1},
            {2, -1});
    const auto ferns = [](cairo_t* c) {
        Figure leaves(c, Area{-40, -40, 1040, 720});
        for (const Line& stem : {Line("-10,650 30,520 130,470"), Line("20,660 110,560 220,540"), Line("970,650 930,500 840,440"),
            Line("950,660 860,560 750,530"), Line("970,-20 900,30 800,28")}) frond(leaves, stem, 48, 0x206030);
        leaves.canvas.put(c);
    };
    backlit(scene, ferns, {0x0c4830, .5}, {0xffb050, .8}, {0, -1.4});
    motes(scene, 120, {0, 0}, {960, 560}, {0xffa040, 0xfff0a0}, 3.4);
    grade(scene, .08, 1.08, .08);
    scene.put(under);
}

static void crozier(cairo_t* c, int number) {
    Line curl;
    const double far = number % 2 ? 74 : 90;
    for (int i = 0; i <= 5; i++) curl.push_back(polar({0, 0}, i * .05, 8 + i * (far - 24) / 5.));
    const Point eye = polar({0, 0}, .42, far - 22);
    for (int i = 1; i <= 12; i++) curl.push_back(polar(eye, -.6 + i * .62, 19 - i * 1.3));
    painted(strand(curl, 8, 2.4), around({0, 0}, 98, {{0, {0xfff4b0, .6}}, {1, {0xffb048, .3}}}))(c);
}

static void eggShard(cairo_t* c) {
    painted(blob("-19,-3 | -12,5 | -6,-4 | 1,6 | 7,-4 | 13,5 | 19,-3 | 16,-13 0,-20 -16,-13"), around({-4, -12}, 26, {0xffffff, 0xfff0c8, 0xd8a868}))(c);
    for (const Point at : Line("-9,-10 4,-14 10,-7 -2,-5")) painted(oval(at, 3.4, 2.6), 0x28b0c8)(c);
}

static void boneBoard(cairo_t* c, const Area& field) {
    Figure board(c, field.grown(38));
    board.add(matter::lacquer(6), plate(field.grown(12), 22), around(field.middle(), field.w * .6, {0x7c5a2c, 0x4c3618, 0x20160a}), [&](cairo_t* c) {
        for (const Line& crack : {Line("0,.3 .08,.26 .12,.4 .19,.42"), Line("1,.7 .93,.66 .9,.8 .84,.84"), Line("1,.12 .95,.2 .9,.16")})
            drawn(moved(scaled(curve(crack), {0, 0}, field.w, field.h), {field.x, field.y}), {0x060402, .6}, 3)(c);
    });
    const double left = field.x - 6, right = field.x + field.w + 6, top = field.y - 7, foot = field.y + field.h + 7;
    bone(board, {left, top + 6}, {left, foot - 6}, 15);
    bone(board, {right, top + 6}, {right, foot - 6}, 15);
    bone(board, {left - 2, top}, {right + 2, top}, 16);
    bone(board, {left - 2, foot}, {right + 2, foot}, 16);
    for (const double x : {left + 1, right - 1})
        for (const double y : {top, foot})
            for (const double off : {-5., 3.}) board.add(matter::leaf, wire({{x - 13, y + off - 8}, {x + 13, y + off + 9}}, 6), 0x58a830);
    board.outline({0x1c0c04, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void nestInFerns(cairo_t* c) {
    Figure nest(c, Area{-20, -60, 460, 160});
    for (const Line& stem : {Line("10,94 -2,40 20,-10"), Line("60,96 70,50 104,14"), Line("120,96 150,60 196,44"), Line("200,96 240,72 290,66"),
        Line("280,96 320,84 370,84")}) frond(nest, stem, 25, 0x38a838);
    speckledEgg(nest, {48, 62}, .78, -.2);
    speckledEgg(nest, {128, 74}, .62, .25);
    speckledEgg(nest, {206, 82}, .48, -.3);
    for (const Line& stem : {Line("-14,98 30,86 74,98"), Line("80,100 120,86 170,98"), Line("170,100 210,90 260,99")}) frond(nest, stem, 20, 0x60c840);
    nest.outline({0x0c2410, .9}, 1.2);
    place(c, nest.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(10, crozier), .shower = tumbling(eggShard), .board = boneBoard,
            .jackpotOrnament = {ornament::fan(15, ornament::frond({{0xd8ff80, 0x58b030, 0x145018}})), signs::arched},
            .ground = nestInFerns};
}

}  // namespace art::slot_lamberosk
