// Tessalin and Corbaxe have made peace over their winnings, and he drinks to it.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Fur.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

void cheeringTessalin(Figure& figure) {
    constexpr Hue hair{0x606888, 0x242840, 0x0c0c1c};
    const Cheerer her{.face = {.centre = {90, 146}, .size = 31, .skin = 0xffd4ac, .iris = 0x38803c, .lidColour = 0x98a048, .eyeSize = 1.14, .smile = 1,
                               .chin = .12, .turn = .32, .frown = -.2, .wry = .7},
                      .cloth = {0xffffff, 0xf0f2fa, 0xa0a8cc}, .broad = 1.12, .sleeve = .86, .cuff = 0xe02828};
    const Point left[]{{-2, .6}, {-1.7, -1.1}}, right[]{{2.75, 3.05}, {1.75, 3.8}};
    tail(figure, {{78, 100}, {46, 92}, {20, 124}, {8, 170}}, 27, 5, hair);
    const Point grip = gripOf(her, left[0], left[1]);
    const auto sword = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .5), grip); };
    figure.add(matter::chased(metal::silver, 4), sword(blob("-7,-16 | -6,-80 4,-116 | 11,-94 8,-16 |")));
    figure.add(matter::cast(metal::gold), sword(oval({0, -15}, 17, 5.4)));
    figure.add(matter::cloth, sword(wire("0,-10 0,26", 10)), 0x902020);
    raisedArm(figure, her, -1, left[0], left[1], Palm::clenched);
    trunk(figure, her, 340, [](cairo_t* c) {
        drawn(together({curve("70,190 94,232 130,262"), curve("110,190 92,226")}), 0xd82828, 8)(c);
        painted(plate(20, 258, 140, 26), 0xe02828)(c);
    });
    raisedArm(figure, her, 1, right[0], right[1], Palm::clenched);  // on her hip
    {
        const LargeHead head(figure, her.face, 1.3);
        ears(figure, her.face);
        face(figure, her.face);
        partedHair(figure, her.face, hair, .5);
        knot(figure, {88, 92}, 17, 14, hair);
        figure.add(matter::silk, wire("72,102 88,105 104,101", 7), 0xe83028);
    }
}

void cheeringCorbaxe(Figure& figure) {
    constexpr Hue hair{0x7c5c50, 0x3c2820, 0x140c0a};
    const Cheerer him{.face = {.centre = {208, 158}, .size = 32, .skin = 0xd89468, .iris = 0x8c4818, .lashes = 0x180c08, .smile = 1, .man = true,
                               .skull = Skull::square, .nose = Nose::broad, .jaw = 1.14, .chin = .16,
                               .mood = Mood::laughing, .turn = -.3, .frown = .2},
                      .cloth = {0xe05848, 0x9c2420, 0x480c10}, .broad = 1.16, .sleeve = 0};
    const Point left[]{{-2.55, 2.9}, {-2.35, .95}}, right[]{{2.4, 3.7}, {1.95, 2.75}};
    // The axe leans on his shoulder.
    const Point a{262, 130}, b = gripOf(him, right[0], right[1]);
    const auto axe = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, angleOf(a, b)), a); };
    figure.add(matter::wood, axe(wire({{-44, 0}, {distance(a, b) + 40, 0}}, 10)), 0x8c5428);
    for (const double side : {-1., 1.})
        figure.add(matter::chased(metal::steel, 7), axe(scaled(blob("-38,5 | -44,18 -58,32 | -34,44 -10,32 | -22,18 -24,5 |"), {0, 0}, 1, side)));
    figure.add(matter::forged(metal::bronze, 3), axe(plate(-41, -9, 20, 18, 3)));
    figure.add(matter::fur, blob("140,196 | 176,180 240,180 276,196 | 296,260 290,344 | 126,344 | 120,260"), down(180, 340, {0xa89088, 0x5c4c4c, 0x2c2024}),
               folds({208, 140}, 1, 240, 15, {0x100c10, .5}, {0xd8c8b8, .4}));
    trunk(figure, him, 340);
    figure.add(matter::cast(metal::iron), blob("170,208 | 208,226 246,208 | 246,282 | 208,300 170,282 |"), white,
               drawn(together({curve("208,226 208,300"), curve("172,240 208,256 244,240")}), {0x000000, .4}, 2.4));
    figure.add(matter::wood, axe(wire({{40, 0}, {distance(a, b) + 40, 0}}, 10)), 0x8c5428);
    raisedArm(figure, him, 1, right[0], right[1], Palm::clenched);
    // His drinking horn foams over.
    const Point horn = gripOf(him, left[0], left[1]);
    figure.add(matter::horn, strand({horn + Point{4, -46}, horn + Point{3, -10}, horn + Point{14, 20}, horn + Point{36, 34}}, 40, 5),
               along(horn - Point{20, 0}, horn + Point{24, 0}, {0xfff4d8, 0xe0b070, 0x7c4820}));
    figure.add(matter::cast(metal::gold), wire({horn + Point{-17, -46}, horn + Point{25, -46}}, 9));
    for (const Point foam : Line("-14,-54 2,-60 18,-55 -19,-44 26,-46 -20,-32")) figure.add(matter::petal, disc(horn + foam, 14), 0xfffaf0);
    raisedArm(figure, him, -1, left[0], left[1], Palm::clenched);
    {
        const LargeHead head(figure, him.face, 1.2);
        ears(figure, him.face);
        face(figure, him.face);
        partedHair(figure, him.face, hair, -.2);
        const Face& look = him.face;
        const auto at = [&](double x, double y, bool sharp = false) { return Node(onHead(look, x, y), sharp); };
        figure.add(matter::fur, blob({at(-1, .1, true), at(-.86, .6), at(-.58, .72), at(-.46, 1.16), at(0, 1.4), at(.46, 1.16), at(.58, .72), at(.86, .6),
                                      at(1, .1, true), at(1.16, .9),
                                      at(.8, 1.8), at(.3, 2.1), at(0, 2.4, true), at(-.3, 2.1), at(-.8, 1.8), at(-1.16, .9)}),
                   hair.body, folds(onHead(look, 0, -.4), 1, 90, 15, {0x000000, .5}, {0xa88470, .7}));
        for (const double side : {-1., 1.}) figure.add(matter::fur, strand({at(side * .04, .56), at(side * .44, .56), at(side * .84, .82)}, 11, 2), hair.body);
    }
}

}  // namespace art::slot_brennark
