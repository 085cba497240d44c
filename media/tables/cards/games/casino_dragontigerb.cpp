// A shrine in a cave, with a green bronze door lit by torches.
#include "media/parts/Coins.h"
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Rock.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/CardScenery.h"

namespace art::casino_dragontigerb {

namespace {

constexpr Hue patina{0x58b8a0, 0x246a60, 0x0c2c2c};
constexpr Hue dragonsRed{0xf07868, 0xa82428, 0x500c14}, tigersGold{0xffc860, 0xc07818, 0x603008}, tiesGreen{0x88d878, 0x388c38, 0x124018};
// Wall, door and floor all measure from this height, where they meet; the floor's layer fills the
// remaining 322 units down to 640.
constexpr double floorAt = 318;

// Metal with dents from a hammer, and stains.
Drawing hammered(const Area& area, const Hue& hue) {
    // Area and hue are copied into the drawing, because it runs after this call has returned and
    // callers pass temporaries such as {15, 5, 180, 185}.
    return [=](cairo_t* c) {
        Layer sheet(c, area);
        perPixel(sheet, [&](double x, double y) {
            // The difference between the noise here and a little to the lower right is a slope,
            // not a height, so the dents look lit from one side. Both samples must use the same
            // scale and last number, or they no longer belong to one relief. Level metal gets .12
            // of the light colour, a slope of .5 gets .37.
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
    // Two columns of rivets, 3.4 studs in from the sides. On a leaf at y 76, 242 high with studs
    // of 5, the rows start at 94, step by 27 and stop before 308, which makes eight, the last at
    // 283.
    for (const double x : {area.x + stud * 3.4, area.x + area.w - stud * 3.4})
        for (double y = area.y + stud * 3.6; y < area.y + area.h - stud * 2; y += stud * 5.4) rivet(figure, {x, y}, stud, metal::bronze);
}

const Tones gilt{{0, 0x1c0c04}, {.2, 0x74340c}, {.42, 0xd07c18}, {.64, 0xffc44c}, {.84, 0xffee9c}, {1, 0xfffdf0}},
    silvered{{0, 0x08141c}, {.2, 0x2c4c5c}, {.42, 0x88a8b4}, {.64, 0xd0e4ec}, {.84, 0xf4fcff}, {1, 0xffffff}};

// Ties a head's drawing function to its metal and direction. The metal is held by reference, so
// the tones must outlive the beast, as gilt and silvered do at namespace scope.
struct Beast {
    Drawing (*in)(Luck luck, double foot);
    const Tones& metal;
    bool looksLeft;
};
const Beast dragon{dragonIn, gilt, false}, tiger{tigerIn, silvered, true};

// A beast's head on 210 x 210 units, like the whole door knocker.
Drawing headOf(const Beast& beast, Luck luck) {
    // The negative scale mirrors a beast that looks left, and the offset changes sides to match: x
    // 100 lands at 12 + 92 = 104 for the dragon and at 198 - 92 = 106 for the tiger, either side
    // of the shield's middle at 105.
    return placed(toned(beast.in(luck, 0), beast.metal), {beast.looksLeft ? 198. : 12., 8}, beast.looksLeft ? -.92 : .92, .92);
}

// A door knocker: a beast's head in a round shield with a ring. After a win, the beast's half of the gate opens and the
// head comes out.
void knocker(cairo_t* c, const Beast& beast, Luck luck) {
    constexpr Point middle{105, 98};
    if (luck == Luck::glad) {
        const double left = beast.looksLeft ? 6 : 18;
        Layer gap(c, Area{6, 2, 198, 206});
        painted(plate(left, 2, 186, 206, 4), around(middle, 130, {0xfffbe0, 0xffd860, 0xf08a1c, 0x5a2408}))(gap);
        // Eighteen rays, one every 20 degrees and about 9 degrees wide. They reach 220 units, past
        // the opening, so the fade has to come after them to cut them to its plate.
        for (int i = 0; i < 18; i++) painted(facet({middle, polar(middle, i * pi / 9, 220), polar(middle, i * pi / 9 + .16, 220)}), {0xffffff, .2})(gap);
        fade(gap, painted(plate(left, 2, 186, 206, 4), white));
        innerShadow(gap, {0x2a0c00, .9}, {0, 0}, 9, 1.3);
        gap.put(c);
        Layer head(c);  // the head comes out over the frame
        placed(headOf(beast, luck), {0, 6}, 1)(head);
        fade(head, filled(down(170, 206, {{0, white}, {1, {0xffffff, 0}}})));
        place(c, head, 6);
        return;
    }
    figureOf({210, 210}, [=](Figure& figure) {
        figure.add(matter::forged(metal::bronze, 5), disc(middle, 94));
        // The patina moved one step darker, with its body colour in the place of the light one, so
        // the shield stands out from the door leaf behind it.
        figure.add(matter::lacquer(2), disc(middle, 84), white, hammered({15, 5, 180, 185}, {patina.body, patina.deep, 0x061818}));
    }, 0x140c04)(c);
    Layer head(c);
    headOf(beast, luck)(head);
    if (luck == Luck::sorry) tint(head, filled({0x061420, .5}));
    // Horns and muzzle reach over the shield's rim.
    fade(head, painted(together({disc(middle, 84), plate(0, -10, 210, 108)}), white));
    place(c, head, 4);
    figureOf({210, 210}, [](Figure& figure) { ring(figure, {105, 178}, 24, 8, metal::bronze); }, 0x140c04)(c);
}

void dragonHalf(cairo_t* c, Luck luck) { knocker(c, dragon, luck); }
void tigerHalf(cairo_t* c, Luck luck) { knocker(c, tiger, luck); }

// The glow goes straight onto the stage and the torch is built on a figure above it. The fire is
// added after the shaft but before the bowl, so the bowl covers the foot of the flames. The fire's
// last number changes sign at x 480, the middle of the stage.
void torch(Layer& stage, double x) {
    glowSpot(stage, {x, 160}, 260, {0xff8a28, .42});
    Figure figure(stage, Area{x - 60, 70, 120, 240});
    figure.add(matter::wood, strand({{x, 190}, {x, 284}}, 15, 7), 0x5a3018);
    bonfire(figure, {x, 184}, 40, 78, x < 480 ? .3 : -.3);
    figure.add(matter::forged(metal::bronze, 3), facet({{x - 24, 178}, {x + 24, 178}, {x + 11, 204}, {x - 11, 204}}));
    figure.add(matter::cast(metal::bronze), together({plate(x - 13, 238, 26, 9, 3), plate(x - 4, 240, 8, 34, 2)}));
    place(stage, figure.canvas, 4);
}

// Stone blocks, lit warmly near the torches and blue farther away.
void wall(Layer& stage) {
    Figure blocks(stage, Area{0, 60, 960, floorAt - 60});
    SeededRandom chance(6);
    std::vector<Drawing> hewn;
    // Odd rows start 50 units farther left to break up the upright joints. Each block is drawn 3
    // units smaller than its place, and the dark plate put on the stage first shows through as the
    // joints.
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
    // The tint is weakest at both ends, where the torches stand, and strongest from x 240 to 720.
    // Door and floor are drawn later in scene(), so they stay untinted.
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
        // Perspective: near grows from .5 at the far edge to about 1.5 at the bottom, so a slab
        // widens from 85 to about 256 units, and row falls from 10 to about 3.3, which makes the
        // front rows taller. Alternate rows shift by half a slab; the jump comes at a whole row
        // number, where a joint hides it.
        const double near = (y - floorAt) / 320 + .5, row = 5 / near, across = (x - 480) / (near * 170) + std::floor(row) * .5;
        const double joint = smooth(0, .03, std::min(std::abs(across - std::round(across)), std::abs(row - std::round(row))));
        return mix(0x3c2c24, 0xa08460, fractalNoise(x / 50, y / 22, 5, 4) * (1.7 - near)) * (.4 + .6 * joint);
    });
    floor.put(stage);
    for (const double x : {62., 886.}) torch(stage, x);
    motes(stage, 40, {10, 76}, {950, 300}, {0xffb050, 0xff7a28}, 2.4);
}

// A field: a hammered plate in a cast rim. A small field looks like a coin.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double rim = std::min(8., area.h * .1);
    Figure figure(c, area.grown(2));
    figure.add(matter::forged(metal::bronze, rim * .6), plate(area, corner));
    figure.add(matter::lacquer(1.5), plate(area.grown(-rim), std::max(2., corner - rim)), white, hammered(area, hue));
    // Low fields, and those whose corners take up the whole height, get no rivets.
    if (area.h >= 50 && corner * 2 < area.h)
        for (const double x : {area.x + 21, area.x + area.w - 21})
            for (const double y : {area.y + 21, area.y + area.h - 21}) rivet(figure, {x, y}, 5, metal::bronze);
    figure.canvas.put(c);
}

// Pictures on the fields: the heads of the knockers as reliefs, on metal in the side's colour.
void faces(cairo_t* c, std::string_view bet, Size size) {
    const bool tie = bet == "tie";
    const Hue& own = bet == "dragon" ? dragonsRed : bet == "tiger" ? tigersGold : tiesGreen;
    const Area field = Area{0, 0, size.w, size.h}.grown(-11);
    const Point middle = field.middle();
    const double zoom = tie ? .8 : 1.12;
    clipped(plate(field, 6), [&](cairo_t* c) {
        hammered(field, own)(c);
        filled(around(middle, middle.x, {{0, alpha(own.light, .7)}, {1, alpha(own.light, 0)}}))(c);
        for (const Beast* beast : {&dragon, &tiger}) {
            if (bet == (beast == &dragon ? "tiger" : "dragon")) continue;
            const double aside = !tie ? 0 : beast == &dragon ? -64 : 64;
            Layer head(c);
            // Brings the head's point (105, 92) to 10 units below the field's middle whatever the
            // zoom. Only on a tie are both heads drawn, 64 units to either side.
            placed(headOf(*beast, Luck::calm), middle + Point{aside - 105 * zoom, 10 - 92 * zoom}, zoom)(head);
            place(c, head, 4);
        }
    })(c);
}

// The tile's picture: the double door with its two knockers.
void hero(Figure& figure) {
    doorLeaf(figure, {6, 6, 83, 108}, 2.4);
    doorLeaf(figure, {91, 6, 83, 108}, 2.4);
    figure.mark(placed([](cairo_t* c) { dragonHalf(c, Luck::calm); }, {2, 16}, .43));
    figure.mark(placed([](cairo_t* c) { tigerHalf(c, Luck::calm); }, {88, 16}, .43));
}

// The light on a winner's field: gold light and coins from the gate.
void winnersLight(cairo_t* c, Size size) {
    fallingLight(c, size, {0xfffbe0, 1}, {0xffa828, .6}, 12);
    SeededRandom chance(5);
    for (int i = 0; i < 16; i++) {
        // Lower coins spread wider and are larger, like a cone of light: at .2 of the height they
        // stay within .08 of the width from the middle at size 6.8, at .95 within .38 at about
        // 13.6.
        const double far = chance.between(.2, .95), half = size.w * .4 * far;
        starCoin(c, {size.w / 2 + chance.between(-half, half), size.h * far}, 5 + 9 * far,
            {chance.between(.3, 1.2), chance.between(0, 3), chance.between(0, 6)});
    }
}

}  // namespace

TileLook tile() { return {"casino_dragontigerb", "Bronze-Door Dragon Tiger", 0x2c7d70, 0xe09a4a, metal::bronze, hero, typeface::sport,
                          "铜门龙虎", "Rồng Hổ Cửa Đồng", {}, "เสือมังกร ประตูสำริด"}; }

// Hands the functions above to the card table as one set. The onlookers' keys are the same names
// that faces() tests a bet against.
CardLook look() {
    return {.table = tableLookOf(tile(), [](Layer& plank) { hammered(extentOf(plank), {0xc88a48, 0x6c4420, 0x24140a})(plank); }, 0x3c9c88, 0x1e5852, 0xffb850),
            .back = {0x3c9c88, 0x1c5c54, 0x0a2828}, .ground = {0x48b09c, 0x1c6a60, 0x0a3434},
            .sides = {dragonsRed, tigersGold}, .tie = tiesGreen,
            .scene = scene, .surface = surface, .onlookers = {{"dragon", dragonHalf}, {"tiger", tigerHalf}}, .beam = winnersLight, .blazon = faces};
}

}  // namespace art::casino_dragontigerb
