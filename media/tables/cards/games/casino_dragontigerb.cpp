// A shrine in a cave, by torchlight: a bronze door under green patina.
#include "media/parts/Coins.h"
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Rock.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_dragontigerb {

namespace {

constexpr Hue patina{0x58b8a0, 0x246a60, 0x0c2c2c};
constexpr double floorAt = 318;

// Dented by the hammer, and stained.
Drawing hammered(const Area& area, const Hue& hue) {
    return [=](cairo_t* c) {
        Layer sheet(c, area);
        perPixel(sheet, [&](double x, double y) {
            const double dent = noise(x / 6, y / 6, 5) - noise((x + 1.5) / 6, (y + 2) / 6, 5);
            const Colour stained = mix(hue.deep, hue.body, .25 + fractalNoise(x / 44, y / 60, 4, 3));
            return mix(stained, hue.light, std::clamp(.12 + dent * .5, 0., 1.));
        });
        sheet.put(c);
    };
}

void doorLeaf(Figure& figure, const Area& area, double stud) {
    figure.add(matter::forged(metal::bronze, stud * .8), plate(area, stud * .5));
    figure.add(matter::lacquer(stud * .4), plate(area.grown(-stud * 1.5), 2), white, hammered(area, patina));
    for (const double x : {area.x + stud * 3.4, area.x + area.w - stud * 3.4})
        for (double y = area.y + stud * 3.6; y < area.y + area.h - stud * 2; y += stud * 5.4) rivet(figure, {x, y}, stud, metal::bronze);
}

const Tones verdigris{0x030c10, 0x14485c, 0x4c90a0, 0xa4dce0, 0xf0ffff}, redCopper{0x140402, 0x5c180a, 0xb04c24, 0xf09c5c, 0xfff0d0};
const Matter relief = matter::cast(metal::bronze);

// Seen from the front, so that both halves are alike. On 210 x 210, like the whole knocker.
void dragonMask(Figure& figure) {
    for (const char* horn : {"70,56 46,36 40,8 52,-2", "52,30 36,28 24,16"}) figure.twins(relief, strand(horn, 15, 3));
    for (const char* lock : {"52,84 28,70 14,50", "46,102 20,98 4,82", "50,122 24,130 8,124", "62,140 42,156 26,158"}) figure.twins(relief,
        strand(lock, 20, 2));
    figure.add(relief, blob("105,34 136,40 158,66 160,100 146,124 148,146 | 126,162 105,166 84,162 | 62,146 64,124 50,100 52,66 74,40"));
    figure.mark(blob("72,138 | 105,130 138,138 | 134,156 105,162 76,156 |"), 0x0c0a08);
    for (const double x : {80., 92.}) figure.twins(matter::horn, facet({{x - 5, 136}, {x + 5, 135}, {x, x < 85 ? 158. : 148.}}), 0xffe8b8);
    figure.twins(relief, blob("60,72 | 72,58 90,64 100,80 | 88,78 72,78 |"));
    figure.twins(matter::gem, oval({80, 86}, 10, 7.5, .25), 0xffb020);
    figure.twins(matter::enamel, oval({81, 86}, 2.6, 6.6), 0x140804);
    figure.add(relief, blob("105,84 118,98 136,108 138,124 | 120,132 105,134 90,132 | 72,124 74,108 92,98"));
    figure.twins(matter::enamel, oval({92, 118}, 5.5, 4, -.5), 0x140c08);
    figure.twins(relief, strand("76,122 48,120 30,138 34,160 48,158", 7, 2));
    for (const double y : {50., 64., 78.}) figure.add(relief, oval({105, y}, 10 - (y - 50) * .1, 7));
}

void tigerMask(Figure& figure) {
    figure.twins(relief, disc({56, 44}, 22));
    figure.twins(matter::enamel, disc({58, 47}, 12), 0x3a1c10);
    for (const char* tuft : {"46,100 20,100 8,88", "46,116 22,124 10,118", "56,136 36,150 24,150"}) figure.twins(relief, strand(tuft, 20, 2));
    figure.add(relief, blob("105,28 140,34 164,66 162,104 148,132 | 130,160 105,166 80,160 | 62,132 48,104 46,66 70,34"));
    for (const char* stripe : {"56,66 74,70 84,78", "50,88 66,90 74,96", "56,110 70,108 78,112",
        "88,36 92,50 88,62"}) figure.twinMarks(painted(strand(stripe, 8, 1), 0x1c0c04));
    for (const double y : {40., 52., 64.}) figure.mark(wire({{95, y}, {115, y}}, 4.4), 0x1c0c04);
    figure.mark(wire("105,38 105,66", 4.4), 0x1c0c04);
    figure.mark(blob("76,134 | 105,126 134,134 | 130,154 105,160 80,154 |"), 0x0c0a08);
    figure.twins(matter::horn, facet("80,132 91,131 86,156"), 0xffe8b8);
    figure.twins(relief, blob("62,76 | 76,64 94,72 98,84 | 86,80 72,82 |"));
    figure.twins(matter::gem, oval({82, 89}, 9.5, 7.5, .2), 0xd8e83c);
    figure.twins(matter::enamel, disc({83, 89}, 3.4), 0x140804);
    figure.twins(relief, oval({88, 122}, 19, 14));
    figure.add(relief, blob("92,102 | 105,98 118,102 | 105,116 |"));
}

struct Knocker {
    void (*mask)(Figure&);
    const Tones& metal;
    Colour light;  // that burns behind it
    double left;   // of its leaf of the door
    bool opensLeft;
};

// The winner looks out of gold light where its leaf has swung open; of the board only its edge is seen, at the outer side.
void openLeaf(cairo_t* c, const Knocker& leaf) {
    const Area way{leaf.left, 2, 186, 206};
    Layer gap(c, Area{0, 0, 210, 210});
    const Point heart{way.middle().x + (leaf.opensLeft ? 20 : -20), 88};
    painted(plate(way), around(heart, 170, {{0, 0xffe890}, {.3, 0xffb838}, {.6, 0xc8580c}, {1, 0x3c1004}}))(gap);
    for (int i = 0; i < 20; i++)
        painted(facet({heart, polar(heart, i * pi / 10, 260), polar(heart, i * pi / 10 + .14, 260)}), {0xfff0b0, .22})(gap);
    Layer beast = gap.blank();
    const auto whole = [&](Figure& figure) {
        figure.view({-8, -12}, 226);
        leaf.mask(figure);
    };
    placed(toned(figureOf({210, 210}, whole, 0x060404), leaf.metal), heart - Point{81, 76}, .77)(beast);
    shadow(gap, beast, 0xfff0a0, {}, 7, 2, CAIRO_OPERATOR_ADD);
    beast.put(gap);
    fade(gap, painted(plate(way), white));
    const auto board = [&](double near, double far, double inset) {
        const Shape shape = facet({{way.x + near, 2 + near * .45 + inset}, {way.x + far, 2 + far * .45 + inset},
                                   {way.x + far, 208 - far * .45 - inset}, {way.x + near, 208 - near * .45 - inset}});
        return leaf.opensLeft ? shape : mirrored(shape, way.middle().x);
    };
    Figure edge(gap, Area{0, 0, 210, 210});
    edge.add(matter::forged(metal::bronze, 3), board(0, 40, 0));
    edge.add(matter::lacquer(2), board(8, 33, 9), white, hammered(way, patina));
    for (double y = 32; y < 180; y += 26) rivet(edge, {leaf.opensLeft ? way.x + 20 : way.x + way.w - 20, y}, 3.4, metal::bronze);
    edge.canvas.put(gap);
    gap.put(c);
}

// Light shines through the mask's eyes and mouth.
Drawing knocker(Knocker leaf, Luck luck) {
    return [=](cairo_t* c) {
        if (luck == Luck::glad) return openLeaf(c, leaf);
        Layer cast(c);
        placed(toned(figureOf({210, 210}, [=](Figure& figure) {
            leaf.mask(figure);
            ring(figure, {105, 176}, 27, 9, metal::bronze);
        }, 0x060404), leaf.metal), {8, 8}, .92)(cast);
        tint(cast, filled(around({leaf.opensLeft ? 210. : 0., 90}, 230, {{0, alpha(leaf.light, .2)}, {.35, {0, .1}}, {1, {0x02060c, .8}}})));
        if (luck == Luck::sorry) {
            tint(cast, filled({0x02060c, .66}));
            return cast.put(c);
        }
        const Shape eyes = together({oval({83, 87.6}, 9, 6.6, .22), oval({127, 87.6}, 9, 6.6, -.22)});
        const Shape mouth = blob("82,138 | 105,134 128,138 | 124,150 105,154 86,150 |");
        Layer light(c);
        painted(together({eyes, mouth}), mix(leaf.light, white, .75))(light);
        cast.put(c);
        shadow(c, light, leaf.light, {}, 13, 2.4, CAIRO_OPERATOR_ADD);
        shadow(c, light, leaf.light, {}, 4, 2, CAIRO_OPERATOR_ADD);
        light.put(c);
        painted(together({oval({83, 87.6}, 2, 6), oval({127, 87.6}, 2, 6)}), 0x0c0404)(c);
    };
}

void dragonHalf(cairo_t* c, Luck luck) { knocker({dragonMask, verdigris, 0x3c9cff, 14, true}, luck)(c); }
void tigerHalf(cairo_t* c, Luck luck) { knocker({tigerMask, redCopper, 0xffa028, 1, false}, luck)(c); }

void torch(Layer& stage, double x) {
    glowSpot(stage, {x, 176}, 120, {0xff8a28, .5});
    Figure figure(stage, Area{x - 60, 70, 120, 240});
    figure.add(matter::wood, strand({{x, 190}, {x, 250}}, 9, 5), 0x2c180c);
    bonfire(figure, {x, 188}, 20, 40, x < 480 ? .3 : -.3);
    figure.add(matter::forged(metal::bronze, 2), facet({{x - 13, 186}, {x + 13, 186}, {x + 6, 200}, {x - 6, 200}}));
    place(stage, figure.canvas, 4);
}

// Hewn blocks, warm near the torches and blue away from them.
void wall(Layer& stage) {
    Figure blocks(stage, Area{0, 60, 960, floorAt - 60});
    Dice chance(6);
    std::vector<Drawing> hewn;
    for (int row = 0; row < 5; row++)
        for (double x = row % 2 ? -60 : -10; x < 960;) {
            const double wide = chance.between(78, 120), y = 66 + row * 52;
            hewn.push_back(painted(plate(x + 1.5, y + 1.5, wide - 3, 49, 5), mix(0x545a54, 0x747464, chance.between(0, 1))));
            x += wide;
        }
    painted(plate(0, 60, 960, floorAt - 60), 0x080c0c)(stage);
    blocks.add(matter::stone, all(hewn));
    blocks.canvas.put(stage);
    clipped(plate(0, 60, 960, floorAt - 60), brokenRock({0, 60, 960, floorAt - 60}, 44, .16, 3))(stage);
    filled(around({480, 190}, 560, {{0, {0x02060c, .66}}, {.5, {0x02060c, .86}}, {1, {0x02060c, .93}}}))(stage);
}

// Between its leaves burns a line of light, and falls over the floor.
void scene(Layer& stage) {
    wall(stage);
    Figure door(stage, Area{230, 60, 500, 280});
    for (const double x : {250., 684.}) door.add(matter::stone, plate(x, 60, 26, floorAt - 56, 3), 0x3c4440);
    doorLeaf(door, {284, 76, 195, floorAt - 76}, 5);
    doorLeaf(door, {481, 76, 195, floorAt - 76}, 5);
    tint(door.canvas, filled(around({480, 190}, 260, {{0, {0x04080c, .1}}, {.4, {0x04080c, .5}}, {1, {0x04080c, .78}}})));
    place(stage, door.canvas, 6);

    Layer floor(stage, Area{0, floorAt, 960, 640 - floorAt});
    perPixel(floor, [](double x, double y) {
        const double near = (y - floorAt) / 320 + .5, row = 5 / near, across = (x - 480) / (near * 170) + std::floor(row) * .5;
        const double joint = smooth(0, .03, std::min(std::abs(across - std::round(across)), std::abs(row - std::round(row))));
        return mix(0x06090a, 0x1c201c, fractalNoise(x / 50, y / 22, 5, 4) * (1.7 - near)) * (.4 + .6 * joint);
    });
    floor.put(stage);
    Layer pool = stage.blank();
    painted(facet({{474, floorAt}, {486, floorAt}, {660, 600}, {300, 600}}),
        down(floorAt, 600, {{0, {0xffd868, .95}}, {.3, {0xffb040, .5}}, {1, {0xff9828, .14}}}))(pool);
    blur(pool, 7);
    added([&](cairo_t* c) { pool.put(c); })(stage);
    glowSpot(stage, {480, 200}, 190, {0xffb838, .75});
    Layer gap = stage.blank();
    painted(plate(476.5, 76, 7, floorAt - 76), 0xfffbe0)(gap);
    shadow(stage, gap, 0xffc040, {}, 9, 2.6, CAIRO_OPERATOR_ADD);
    gap.put(stage);
    for (const double x : {62., 886.}) torch(stage, x);
}

// A hammered plate in a cast rim; a small one is a coin.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double rim = std::min(8., area.h * .1);
    Figure figure(c, area.grown(2));
    figure.add(matter::forged(metal::bronze, rim * .6), plate(area, corner));
    figure.add(matter::lacquer(1.5), plate(area.grown(-rim), std::max(2., corner - rim)), white, hammered(area, hue));
    if (area.h >= 50 && corner * 2 < area.h)
        for (const double x : {area.x + 21, area.x + area.w - 21})
            for (const double y : {area.y + 21, area.y + area.h - 21}) rivet(figure, {x, y}, 5, metal::bronze);
    figure.canvas.put(c);
}

// A keyhole, and what burns behind it.
void keyhole(cairo_t* c, std::string_view bet, Size size) {
    const Colour light = bet == "dragon" ? Colour(0x3c9cff) : bet == "tiger" ? Colour(0xffa028) : Colour(0xffe070);
    const Point at{size.w / 2, 80};
    Layer hole(c);
    painted(together({disc(at, 17), facet({at + Point{-8, 8}, at + Point{8, 8}, at + Point{16, 46}, at + Point{-16, 46}})}), mix(light, white, .8))(hole);
    Layer rays(c);
    for (int i = 0; i < 16; i++)
        painted(facet({at + Point{0, 10}, polar(at + Point{0, 10}, i * pi / 8 + .1, 112), polar(at + Point{0, 10}, i * pi / 8 + .24, 112)}),
            around(at, 112, {{0, alpha(light, .8)}, {1, alpha(light, 0)}}))(rays);
    fade(rays, filled(down(0, size.h, {{0, white}, {.9, white}, {1, {0xffffff, 0}}})));
    rays.put(c, .7);
    shadow(c, hole, light, {}, 12, 2.2);
    hole.put(c);
}

// The double door with its two knockers.
void hero(Figure& figure) {
    doorLeaf(figure, {6, 6, 83, 108}, 2.4);
    doorLeaf(figure, {91, 6, 83, 108}, 2.4);
    figure.mark(placed([](cairo_t* c) { dragonHalf(c, Luck::calm); }, {2, 16}, .43));
    figure.mark(placed([](cairo_t* c) { tigerHalf(c, Luck::calm); }, {88, 16}, .43));
}

// Gold light pours out of the gate, and coins roll in it.
void winnersLight(cairo_t* c, Size size) {
    fallingLight(c, size, {0xfffbe0, 1}, {0xffa828, .6}, 12);
    Dice chance(5);
    for (int i = 0; i < 16; i++) {
        const double far = chance.between(.2, .95), half = size.w * .4 * far;
        starCoin(c, {size.w / 2 + chance.between(-half, half), size.h * far}, 5 + 9 * far,
            {chance.between(.3, 1.2), chance.between(0, 3), chance.between(0, 6)});
    }
}

}  // namespace

GameLook tile() { return {"casino_dragontigerb", "Bronze-Door Dragon Tiger", 0x2c7d70, 0xe09a4a, metal::bronze, hero, typeface::sport,
                          "铜门龙虎", "Rồng Hổ Cửa Đồng", {}, "เสือมังกร ประตูสำริด"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), [](Layer& plank) { hammered(extentOf(plank), {0xc88a48, 0x6c4420, 0x24140a})(plank); }, 0x3c9c88, 0x1e5852, 0xffb850),
            .back = {0x3c9c88, 0x1c5c54, 0x0a2828}, .ground = {0x24584e, 0x0e2c2a, 0x040f10},
            .sides = {{0xf07868, 0xa82428, 0x500c14}, {0xffc860, 0xc07818, 0x603008}}, .tie = {0x88d878, 0x388c38, 0x124018},
            .scene = scene, .surface = surface, .onlookers = {{"dragon", dragonHalf}, {"tiger", tigerHalf}}, .beam = winnersLight, .blazon = keyhole};
}

}  // namespace art::casino_dragontigerb
