#include "media/mahjong/Tiles.h"

#include "media/multiplayer/characters.h"
#include "media/parts/Maple.h"
#include "media/parts/Plants.h"
#include "records/Mahjong.h"

namespace art {

namespace {

namespace mahjong = rules::mahjong;
using mahjong::nameOf;

constexpr Colour signRed = 0xd0182c, signGreen = 0x0c7a3c, signBlue = 0x1c3f9c, signBlack = 0x201c28;

// The face's outline around 0, 0, in the units of the client's records.
constexpr Area faceArea{-25, -38, 50, 68};
const Point faceMiddle = faceArea.middle();

void tileAt(cairo_t* c, Point middle, double width, double turn, const Drawing& details) {
    const double zoom = width / ::mahjongBack.width;
    Layer tile(c, Area{middle.x, middle.y, 0, 0}.grown(50 * zoom));
    cairo_translate(tile, middle.x, middle.y);
    cairo_rotate(tile, turn);
    cairo_scale(tile, zoom, zoom);
    const Shape face = plate(faceArea, 6), bone = moved(face, {0, 4}), jade = moved(face, {0, 7.5});
    drawn(together({face, jade}), {0x0c2018, .9}, 1.8)(tile);
    painted(jade, along({-25, 0}, {25, 0}, {0x34b07c, 0x128a58, 0x06502f}))(tile);
    painted(bone, along({-25, 0}, {25, 0}, {0xe8d8b4, 0xc8ac78, 0xa08458}))(tile);
    details(tile);
    shadow(c, tile, {0x020c08, .5}, {.6 * zoom, 1.4 * zoom}, 1.2 * zoom);
    tile.put(c);
}

void ivory(cairo_t* c) {
    painted(plate(faceArea, 6), along({-24, -38}, {24, 30}, {0xffffff, 0xfdf8ea, 0xeee2c6}))(c);
    drawn(plate(faceArea.grown(-.9), 5.2), along({-20, -38}, {20, 30}, {{0, {0xffffff, .9}}, {1, {0x6a4820, .25}}}), 1.4)(c);
}

// ---- the signs

void dot(cairo_t* c, Point at, double radius, Colour colour) {
    painted(disc(at, radius), colour)(c);
    drawn(disc(at, radius * .66), 0xfffaf0, radius * .17)(c);
    painted(disc(at, radius * .27), 0xfffaf0)(c);
}

void dots(cairo_t* c, int count) {
    if (count == 1) {
        dot(c, faceMiddle, 21, signGreen);
        for (int petal = 0; petal < 8; ++petal) painted(leaf(faceMiddle, faceMiddle + dial(petal * pi / 4, 12.5), 3.2), signRed)(c);
        return painted(disc(faceMiddle, 3.4), 0xffd040)(c);
    }
    struct Group {
        Line places;
        Colour colour;
    };
    struct Layout {
        double radius;
        std::vector<Group> groups;
    };
    static const Layout layouts[] = {
        {13, {{"0,-15", signGreen}, {"0,15", signBlue}}},
        {10, {{"-13,-21", signBlue}, {"0,0", signRed}, {"13,21", signGreen}}},
        {10, {{"-11,-16 11,16", signBlue}, {"11,-16 -11,16", signGreen}}},
        {8.6, {{"-13,-21 13,21", signBlue}, {"13,-21 -13,21", signGreen}, {"0,0", signRed}}},
        {8.6, {{"-10,-22 10,-22", signGreen}, {"-10,3 10,3 -10,22 10,22", signRed}}},
        {6.8, {{"-15,-26 0,-20 15,-14", signGreen}, {"-9,6 9,6 -9,23 9,23", signRed}}},
        {7, {{"-9,-24.5 9,-24.5 -9,-8.2 9,-8.2 -9,8.2 9,8.2 -9,24.5 9,24.5", signBlue}}},
        {7, {{"-16,-21 0,-21 16,-21", signGreen}, {"-16,0 0,0 16,0", signRed}, {"-16,21 0,21 16,21", signBlue}}}};
    const auto& [radius, groups] = layouts[count - 2];
    for (const auto& [places, colour] : groups)
        for (const Point place : places) dot(c, faceMiddle + place, radius, colour);
}

void character(cairo_t* c, const char* sign, Colour colour, double size = 44) {
    const Font font{"Noto Serif CJK TC Bold", size};
    const Shape cut = lettering(sign, font, centred(sign, font, faceMiddle + Point{0, size < 44 ? 0. : 4.}));
    painted(moved(cut, {.5, .9}), {0xffffff, .9})(c);
    painted(cut, colour)(c), drawn(cut, colour, .8)(c);
}

// A letter or a digit for players who can't read the sign.
void index(cairo_t* c, char letter, Colour colour) {
    painted(lettering({letter}, {typeface::figures, 17}, {-17, -28}), colour)(c);
}

void whiteDragon(cairo_t* c) {
    drawn(plate(faceArea.grown(-9), 3), signBlue, 4)(c);
    drawn(plate(faceArea.grown(-14.5), 1.5), signBlue, 1.6)(c);
}

void jester(cairo_t* c) {
    Figure head(c, Area{-28, -42, 56, 80});
    jesterHead(head, {0, -2}, 12.4, {0xd8202c, 0x18a858, 0x2c58c8, 0xffb820});
    head.canvas.put(c);
}

// ---- bonus tiles, each with its number

void flower(Figure& f, int number) {
    if (number == 0) {
        f.add(matter::wood, strand("-16,24 -4,8 8,-6 18,-10", 5, 2), 0x6a3c24);
        blossom(f, {-2, -6}, 13, 0xff6a9a), blossom(f, {9, 14}, 9, 0xff9ab8);
    } else if (number == 1) {
        for (const double x : {-18., -9., 12., 20.}) f.add(matter::leaf, strand({{0, 26}, {x * .5, 6}, {x, -2}}, 4, 1), 0x2f9a4c);
        blossom(f, {0, -4}, 14, 0xa860e0, 3), blossom(f, {0, -4}, 9, 0xd8a0ff, 3, pi / 3);
    } else if (number == 2) {
        f.add(matter::leaf, strand("0,28 -1,12 0,0", 4, 3), 0x2f8a3c);
        f.add(matter::petal, star({0, -2}, 14, 18, 9), 0xf08a10), f.add(matter::petal, star({0, -2}, 11, 12, 5, .2), 0xffc828);
        f.add(matter::petal, disc({0, -2}, 4), 0xfff0a0);
    } else {
        for (const double x : {-9., 3.})
            for (double y = -22; y < 24; y += 12) f.add(matter::lacquered, plate(x, y + x * .4, 7, 11.4, 2.4), 0x2fa04c);
        for (const Point tip : Line{"20,-14 22,2 -20,-2"}) f.add(matter::leaf, leaf({tip.x * .4, tip.y - 5}, tip, 3.4), 0x5fc060);
    }
}

void season(Figure& f, int number) {
    if (number == 0) {
        f.add(matter::leaf, strand("0,26 -1,12 0,-2", 5, 3), 0x3c9a3c);
        for (const Point tip : Line{"-18,-16 18,-18"}) f.add(matter::leaf, leaf({0, 2}, tip, 8), 0x66cc4c);
    } else if (number == 1) {
        f.add(matter::wax, star({0, 2}, 12, 21, 13), 0xff9a1c);
        f.add(matter::lacquered, disc({0, 2}, 11.5), 0xffd83c);
    } else if (number == 2) {
        f.add(matter::leaf, mapleLeaf({0, 2}, 21, .2), 0xe0481c);
    } else {
        for (int arm = 0; arm < 6; ++arm) {
            const Point tip = Point{0, 2} + dial(arm * pi / 3, 20), fork = Point{0, 2} + dial(arm * pi / 3, 12);
            f.mark(drawn(together({curve({{0, 2}, tip})}), 0x3a9ae0, 3.4));
            for (const double side : {-.8, .8}) f.mark(drawn(curve({fork, fork + dial(arm * pi / 3 + side, 7)}), 0x3a9ae0, 2.6));
        }
    }
}

void eyes(Figure& f, Point middle, double apart, double radius) {
    for (const double side : {-apart, apart})
        f.mark(disc(middle + Point{side, 0}, radius), signBlack), f.mark(disc(middle + Point{side - .6, -.8}, radius * .35), white);
}

void animal(Figure& f, int number) {
    if (number == 0) {  // cat
        for (const double side : {-1., 1.}) f.add(matter::fur, facet({{side * 17, -18}, {side * 16, 4}, {side * 2, -6}}), 0xf09a3c);
        f.add(matter::fur, oval({0, 6}, 18, 15), 0xffb050);
        eyes(f, {0, 3}, 7.5, 3);
        f.mark(facet("-3,9 3,9 0,12"), 0xd83850);
        for (const double side : {-1., 1.})
            f.mark(drawn(curve({{side * 8, 11}, {side * 20, 8}}), signBlack, 1.2)), f.mark(drawn(curve({{side * 8, 13}, {side * 20, 15}}), signBlack, 1.2));
    } else if (number == 1) {  // mouse
        for (const double side : {-13., 13.}) f.add(matter::fur, disc({side, -10}, 9), 0x8a90a8), f.mark(disc({side, -10}, 5.4), 0xffb0c0);
        f.add(matter::fur, blob("-14,2 0,-10 14,2 0,26"), 0xa8aec4);
        eyes(f, {0, 5}, 6, 2.6);
        f.mark(disc({0, 22}, 3.2), 0xe0506a);
    } else if (number == 2) {  // rooster
        f.add(matter::wax, blob("-10,-12 | -8,-26 -2,-18 2,-28 7,-18 13,-22 | 8,-8"), 0xe02030);
        f.add(matter::feather, blob("-12,-4 0,-16 12,-6 12,12 20,26 | -18,26 | -12,10"), 0xfff4e0);
        f.add(matter::horn, facet("10,-6 23,0 10,5"), 0xffa81c);
        f.add(matter::wax, oval({11, 9}, 3.6, 6), 0xe02030);
        eyes(f, {4, -4}, 0, 2.8);
    } else {  // centipede
        const Line spine = "16,-21 -6,-18 -13,-6 9,1 11,12 -12,18";
        for (const Point at : placesAlong(spine, 8)) f.mark(drawn(curve({{at.x, at.y - 8}, {at.x, at.y + 8}}), 0x7a2010, 2));
        for (const Point at : placesAlong(spine, 8)) f.add(matter::lacquered, disc(at, 5.2), 0xe0602c);
        eyes(f, {16, -22}, 2.2, 1.6);
    }
}

// Masks, as actors paint them on their faces.
void mask(Figure& f, int number) {
    const Colour colour = std::array<Colour, 4>{0xd8202c, 0x1c8a4c, 0x2450b0, 0xf0a81c}[std::size_t(number)];
    f.add(matter::porcelain, blob("0,-22 17,-12 15,12 0,27 -15,12 -17,-12"), colour);
    f.add(matter::porcelain, blob("0,-20 5,-6 4,10 0,14 -4,10 -5,-6"), 0xfff8ec);
    for (const double side : {-1., 1.}) {
        f.mark(leaf({side * 4, 0}, {side * 15, -7}, 4.6), white);
        f.mark(disc({side * 9, -3}, 2.6), signBlack);
        f.mark(drawn(curve({{side * 4, -9}, {side * 9, -14}, {side * 15, -13}}), signBlack, 2.4));
    }
    f.mark(leaf({-7, 18}, {7, 18}, 2.6), number % 2 ? signRed : signBlack);
}

void bonus(cairo_t* c, int family, int number) {
    static constexpr void (*draw[])(Figure&, int) = {flower, season, animal, mask};
    Figure figure(c, Area{-28, -42, 56, 80});
    draw[family](figure, number);
    figure.outline({0x201408, .7}, .8);
    place(c, figure.canvas, 0);
    index(c, char('1' + number), family % 2 ? signBlue : signRed);
}

void sign(cairo_t* c, mahjong::Tile tile) {
    struct Honour {
        const char* sign;
        char letter;
        Colour colour;
    };
    static const Honour honours[] = {{"東", 'E', signBlue}, {"南", 'S', signBlue}, {"西", 'W', signBlue}, {"北", 'N', signBlue},
                                     {"中", 'R', signRed},  {"發", 'G', signGreen}};
    constexpr mahjong::Tile white = mahjong::joker - 1;
    if (mahjong::isDot(tile)) return dots(c, tile + 1);
    if (tile == white) return whiteDragon(c);
    if (tile == mahjong::joker) return jester(c);
    if (mahjong::isBonus(tile)) return bonus(c, (tile - mahjong::firstBonus) / 4, (tile - mahjong::firstBonus) % 4);
    const auto& [character, letter, colour] = honours[tile - mahjong::firstWind];
    art::character(c, character, colour);
    index(c, letter, colour);
}

}  // namespace

void mahjongTile(cairo_t* c, Point middle, double width, mahjong::Tile tile, double turn) {
    tileAt(c, middle, width, turn, [tile](cairo_t* c) { ivory(c), sign(c, tile); });
}

void mahjongBack(cairo_t* c, Point middle, double width, double turn) {
    tileAt(c, middle, width, turn, [](cairo_t* c) {
        painted(plate(faceArea, 6), along({-24, -38}, {24, 30}, {0x7ff0b8, 0x24a870, 0x0c7048}))(c);
        drawn(plate(faceArea.grown(-5), 3.6), {0xd8ffe8, .6}, 1.6)(c);
        painted(star(faceMiddle, 4, 13, 5), {0xd8ffe8, .7})(c);
    });
}

void addMahjong(Gallery& gallery) {
    const auto middleOf = [](const Wanted& wanted) { return Point{wanted.size.w / 2, wanted.size.h / 2}; };
    for (mahjong::Tile tile = 0; tile < mahjong::tileKinds; ++tile)
        gallery.add(mahjongPicture(nameOf(tile)), [=](cairo_t* c, const Wanted& wanted) { mahjongTile(c, middleOf(wanted), wanted.size.w, tile); });
    gallery.add(::mahjongBack.key, [=](cairo_t* c, const Wanted& wanted) { mahjongBack(c, middleOf(wanted), wanted.size.w); });
}

}  // namespace art
