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
constexpr Hue dragonsRed{0xf07868, 0xa82428, 0x500c14}, tigersGold{0xffc860, 0xc07818, 0x603008}, tiesGreen{0x88d878, 0x388c38, 0x124018};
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

const Tones castBronze{{0, 0x0c1c1c}, {.2, 0x1c5046}, {.4, 0x7a4a1c}, {.66, 0xd88c40}, {.85, 0xffd890}, {1, 0xfff4d8}},
    oldBronze{{0, 0x04100e}, {.22, 0x14483e}, {.4, 0x3c7c68}, {.52, 0x6c4418}, {.7, 0xb87430}, {.86, 0xf0b860}, {1, 0xfff0c8}};  // green in its hollows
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

// Its ring hangs in its teeth. When it wins, its half of the gate opens before the beast, awake in gold.
Drawing knocker(void (*mask)(Figure&), Luck luck, double left, Drawing alive) {
    return [=](cairo_t* c) {
        if (luck == Luck::glad) {
            Layer gap(c, Area{6, 2, 198, 206});
            painted(plate(left, 2, 186, 206, 4), around({105, 96}, 130, {0xfffbe0, 0xffd860, 0xf08a1c, 0x5a2408}))(gap);
            for (int i = 0; i < 18; i++) painted(facet({{105, 96}, polar({105, 96}, i * pi / 9, 220), polar({105, 96}, i * pi / 9 + .16, 220)}),
                {0xffffff, .2})(gap);
            toned(alive, castBronze)(gap);
            fade(gap, painted(plate(left, 2, 186, 206, 4), white));
            innerShadow(gap, {0x2a0c00, .9}, {0, 0}, 9, 1.3);
            gap.put(c);
            return;
        }
        Layer cast(c);
        figureOf({210, 210}, [=](Figure& figure) {
            figure.add(matter::forged(metal::bronze, 5), disc({105, 96}, 92));
            figure.add(matter::lacquer(2), disc({105, 96}, 82), white, hammered({15, 5, 180, 185}, {patina.body, patina.deep, 0x061818}));
        }, 0x140c04)(cast);
        toned(figureOf({210, 210}, [=](Figure& figure) {
            mask(figure);
            ring(figure, {105, 176}, 27, 9, metal::bronze);
        }, 0x140c04), oldBronze)(cast);
        for (const double x : {81., 129.}) {  // stones that catch the torchlight
            painted(oval({x, 87}, 9, 6.6, x < 105 ? .22 : -.22), around({x - 2, 85}, 10, {0xfff8c0, 0xffb020, 0x9c3804}))(cast);
            painted(oval({x, 87}, 2.2, 6), 0x140804)(cast);
        }
        tint(cast, filled(around({60, 40}, 230, {{0, {0xffa840, .16}}, {.4, {0x0c3c38, .12}}, {1, {0x06282c, .78}}})));  // patina in the hollows below
        if (luck == Luck::sorry) tint(cast, filled({0x061420, .5}));
        cast.put(c);
    };
}

void dragonHalf(cairo_t* c, Luck luck) { knocker(dragonMask, luck, 18, placed(dragonIn(Luck::glad), {12, 22}, .92))(c); }
void tigerHalf(cairo_t* c, Luck luck) { knocker(tigerMask, luck, 6, placed(tigerIn(Luck::glad), {198, 22}, -.92, .92))(c); }

void torch(Layer& stage, double x) {
    glowSpot(stage, {x, 160}, 260, {0xff8a28, .42});
    Figure figure(stage, Area{x - 60, 70, 120, 240});
    figure.add(matter::wood, strand({{x, 190}, {x, 284}}, 15, 7), 0x5a3018);
    bonfire(figure, {x, 184}, 40, 78, x < 480 ? .3 : -.3);
    figure.add(matter::forged(metal::bronze, 3), facet({{x - 24, 178}, {x + 24, 178}, {x + 11, 204}, {x - 11, 204}}));
    figure.add(matter::cast(metal::bronze), together({plate(x - 13, 238, 26, 9, 3), plate(x - 4, 240, 8, 34, 2)}));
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
            hewn.push_back(painted(plate(x + 1.5, y + 1.5, wide - 3, 49, 5), mix(0x9c8464, 0xc8a880, chance.between(0, 1))));
            x += wide;
        }
    painted(plate(0, 60, 960, floorAt - 60), 0x080c0c)(stage);
    blocks.add(matter::stone, all(hewn));
    blocks.canvas.put(stage);
    clipped(plate(0, 60, 960, floorAt - 60), brokenRock({0, 60, 960, floorAt - 60}, 44, .16, 3))(stage);
    filled(along({0, 0}, {960, 0}, {{0, {0x2c1838, .05}}, {.25, {0x2c1838, .34}}, {.75, {0x2c1838, .34}}, {1, {0x2c1838, .05}}}))(stage);
}

void scene(Layer& stage) {
    wall(stage);
    Figure door(stage, Area{230, 60, 500, 280});
    door.add(matter::stone, plate(250, 60, 460, floorAt - 56, 6), 0xa89070);
    std::vector<Shape> frame;
    for (const double x : {250., 686.})
        for (double y = 62; y < floorAt; y += 32) frame.push_back(plate(x + 1, y + 1, 22, 30, 3));
    door.add(matter::stone, together(frame), 0xd0b488);
    doorLeaf(door, {284, 76, 195, floorAt - 76}, 5);
    doorLeaf(door, {481, 76, 195, floorAt - 76}, 5);
    place(stage, door.canvas, 6);

    Layer floor(stage, Area{0, floorAt, 960, 640 - floorAt});
    perPixel(floor, [](double x, double y) {
        const double near = (y - floorAt) / 320 + .5, row = 5 / near, across = (x - 480) / (near * 170) + std::floor(row) * .5;
        const double joint = smooth(0, .03, std::min(std::abs(across - std::round(across)), std::abs(row - std::round(row))));
        return mix(0x3c2c24, 0xa08460, fractalNoise(x / 50, y / 22, 5, 4) * (1.7 - near)) * (.4 + .6 * joint);
    });
    floor.put(stage);
    for (const double x : {62., 886.}) torch(stage, x);
    motes(stage, 40, {10, 76}, {950, 300}, {0xffb050, 0xff7a28}, 2.4);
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

// The faces of the knockers, in a glow of their own colour.
void faces(cairo_t* c, std::string_view bet, Size size) {
    const bool tie = bet == "tie";
    const Hue& own = bet == "dragon" ? dragonsRed : bet == "tiger" ? tigersGold : tiesGreen;
    const Point middle{size.w / 2, size.h / 2 + 16};
    placed(painted(disc({}, 1), around({}, 1, {{0, own.light}, {.5, alpha(own.body, .8)}, {1, alpha(own.body, 0)}})), middle, middle.x, size.h - middle.y)(c);
    const double zoom = tie ? .5 : .58;
    for (void (*mask)(Figure&) : {dragonMask, tigerMask}) {
        if (bet == (mask == dragonMask ? "tiger" : "dragon")) continue;
        const double aside = !tie ? 0 : mask == dragonMask ? -56 : 56;
        placed(toned(figureOf({210, 210}, mask, 0x140c04), castBronze), middle + Point{aside - 105 * zoom, -94 * zoom}, zoom)(c);
    }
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
            .back = {0x3c9c88, 0x1c5c54, 0x0a2828}, .ground = {0x48b09c, 0x1c6a60, 0x0a3434},
            .sides = {dragonsRed, tigersGold}, .tie = tiesGreen,
            .scene = scene, .surface = surface, .onlookers = {{"dragon", dragonHalf}, {"tiger", tigerHalf}}, .beam = winnersLight, .blazon = faces};
}

}  // namespace art::casino_dragontigerb
