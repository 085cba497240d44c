// The scenery of the win celebrations: a huge red moon over a town, with two ninjas on its roofs.
#include "media/parts/Maple.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_emberlund/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_emberlund {

// Everything is painted into a layer of its own, from the sky forward to the motes, and reaches
// the canvas only with the last put, after grade has gone over the finished layer.
static void festiveScene(cairo_t* under) {
    constexpr Point moon{480, 296};
    Layer scene(under, winStage);
    sky(scene, {{0, 0x2c1458}, {.35, 0x8c2468}, {.7, 0xf06038}, {1, 0xf06038}}, {moon, 0xff5028, .9},
        {.colour = 0x6c2868, .amount = .45, .stretch = 6, .lowest = 460, .seed = 6});
    fullMoon(scene, moon, 262, 0xffb860, 0xf07038);
    glowSpot(scene, moon, 420, {0xff6030, .5});
    ridge(scene, {.y = 440, .height = 40, .width = 150, .crest = 0x681c28, .foot = 0x30101c, .fade = 80, .seed = 5});
    mist(scene, 380, 500, 0xff7040, .5);
    const auto ninja = [](auto& pose) {
        // Only a reference to the pose is kept; that holds because the poses are functions, which
        // outlive the lambda. The phase is fixed at 0, so the ninjas stand still.
        return [&pose](Figure& figure, double) { pose(figure, nightSuit, 0xf02430, 0); };
    };
    const Drawing roofs = [](cairo_t* c) {
        Figure town(c, winStage);
        house(town, 300, 660, 432, 34, 0x483858);  // a house farther away
        for (const double x : {150., 650.}) house(town, x, x + 160, 366, 42, 0x504060);
        house(town, -190, 214, 262, 92, 0x605878);
        house(town, 752, 1150, 246, 96, 0x605878);
        house(town, -190, 250, 452, 84, 0x585070);
        house(town, 716, 1150, 446, 84, 0x585070);
        house(town, 180, 780, 492, 74, 0x605878);
        town.canvas.put(c);
    };
    const Paint night = down(200, 620, {{0, {0x301858, 0}}, {1, {0x281048, .3}}});
    // The ninjas' points at y 268 and 252 lie 6 below the ridges at 262 and 246, and the roofs
    // follow afterwards and hide that overlap.
    for (const Drawing& who : {standing(ninja(crouchingNinja), {104, 268}, .9), standing(ninja(craneNinja), {858, 252}, -.9)})
        backlit(scene, who, {0x301050, .14}, {0xffa060, .95}, {1.6, 1});
    backlit(scene, roofs, night, {0xff8848, .95}, {0, -2});
    motes(scene, 120, {0, 60}, {960, 600}, {0xff8030, 0xffc060}, 4);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

static void starOfLight(cairo_t* c, int number) {
    // Long and short rays take turns. The wheel in winScenery needs an even count for this, such
    // as its 8; an odd one would put two rays of one length side by side.
    const double far = number % 2 ? 40 : 66;
    painted(blob({{3, -3.4, corner}, {far * .4, -3}, {far, 5, corner}, {far * .42, 3.4}, {3, 3.4, corner}}),
            along({0, 0}, {far, 0}, {{0, {0xffe8d0, .2}}, {.6, {0xffc8a0, .36}}, {1, {0xffffff, .6}}}))(c);
}

static void glowingLeaf(cairo_t* c) {
    painted(disc({0, 0}, 23), fading({0, 0}, 23, {0xff5010, .55}))(c);
    painted(mapleLeaf({0, -1}, 17), around({0, 2}, 18, {0xffffa8, 0xffa020, 0xe83010}))(c);
}

static void paperScreen(Figure& board, const Area& field) {
    board.add(matter::lacquer(1), plate(field.grown(4)), darkerAtEdges(field, 0x5c2424), [&](cairo_t* c) {
        // Seven uprights at the eighths and three crossbars at the quarters make 32 panes; they
        // run 4 beyond the field, as far as the paper does.
        for (int i = 1; i < 8; i++) drawn(curve({{field.x + i * field.w / 8, field.y - 4}, {field.x + i * field.w / 8, field.y + field.h + 4}}),
                                          {0x100408, .55}, 3)(c);
        for (int i = 1; i < 4; i++) drawn(curve({{field.x - 4, field.y + i * field.h / 4}, {field.x + field.w + 4, field.y + i * field.h / 4}}),
                                          {0x100408, .55}, 3)(c);
    });
    board.add(matter::lacquer(4), drawn(plate(field.grown(10), 3), 0x3c2028, 18));
    board.add(matter::enamel, drawn(plate(field.grown(2), 2), 0xf04820, 2.4));
    for (const Point at : edgeOf(field.grown(10))) board.add(matter::chased(metal::silver, 5), star(at, 4, 25, 9, pi / 4));
}

// One of the leaves that the wind has swept off the roofs; some of them are coins.
static void fallenLeaf(Figure& heap, Point middle, int number) {
    // Numbers 2, 7, 12 and so on become coins, one in five.
    if (number % 5 == 2) {
        heap.add(matter::forged(metal::gold, 3), disc(middle, 16));
        return heap.add(matter::chased(metal::gold, 2), mapleLeaf(middle, 11, .3));
    }
    constexpr Hue hues[] = {{0xffc848, 0xf07818, 0xa83010}, {0xff8848, 0xe03018, 0x88101c}, {0xfff078, 0xf8a820, 0xb85010}};
    const Hue& hue = hues[number % 3];
    // The veins are turned by the same 1.7 radians per number, about 97 degrees, before they are
    // moved; otherwise they would leave the leaf's own axis.
    heap.add(matter::leaf, mapleLeaf(middle, 27, number * 1.7), around(middle, 28, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}),
             drawn(moved(turned(together({curve("0,-20 0,22"), curve("-17,-8 0,6 17,-8")}), {0, 0}, number * 1.7), middle), alpha(hue.deep, .6), 1.4));
}

// Swords that would lie behind the amounts are left out: only their pommels would be seen.
static ornament::Rib drawnSwords(int count) {
    // The count is copied into the lambda, which outlives this call. With 15, ribs 1 to 13 are
    // drawn and 0 and 14 stay empty, so the fan must be given the same count.
    return [=, sword = ornament::blade(metal::steel, 0x882030)](Figure& fan, double length, int number) {
        if (number > 0 && number < count - 1) sword(fan, length, number);
    };
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(8, starOfLight), .shower = tumbling(glowingLeaf), .board = boardOf(paperScreen, 0x0c0408),
            .jackpotOrnament = {ornament::fan(15, drawnSwords(15)), signs::cut},
            .ground = heapOf(36, 58, fallenLeaf)};
}

}  // namespace art::slot_emberlund
