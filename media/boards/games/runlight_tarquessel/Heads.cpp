#include "media/boards/games/runlight_tarquessel/Cast.h"
#include "media/parts/Beards.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"

namespace art::runlight_tarquessel {

namespace {

constexpr Colour ink = 0x24100c;

Shape both(const Shape& left) { return together({left, mirrored(left, 50)}); }

void eyes(Figure& figure, Mood mood, Colour iris, double y = 54, Colour brows = ink) {
    for (const double side : {-1., 1.}) {
        const Point at{50 + side * 14, y};
        if (mood == Mood::hurt) {
            figure.mark(drawn(curve({at + Point{side * 6, -5}, {at - Point{side * 5, 0}, corner}, at + Point{side * 6, 5}}), ink, 3));
        } else if (mood == Mood::glad) {
            figure.mark(drawn(arc(at + Point{0, 3}, 6.5, pi + .3, 2 * pi - .3), ink, 3));
        } else {
            figure.mark(oval(at, 8.4, mood == Mood::fierce ? 7 : 9), ink);
            figure.mark(oval(at + Point{0, .6}, 7.2, mood == Mood::fierce ? 5.6 : 7.6), white);
            figure.mark(disc(at + Point{-side, .8}, 5.4), around(at + Point{0, 4}, 8, {{0, iris}, {1, iris * .45}}));
            figure.mark(disc(at + Point{-side, .8}, 2.8), ink);
            figure.mark(disc(at + Point{-side - 2, -1.8}, 1.9), white);
        }
        const double frown = mood == Mood::fierce ? 6 : mood == Mood::hurt ? -3 : 2;
        figure.mark(strand({at + Point{-side * 8, -12 + frown}, at + Point{side * 2, -13}, at + Point{side * 11, -12 - frown / 2}}, 4, 1.8), brows);
    }
}

void mouth(Figure& figure, Mood mood, double y = 75, Colour lips = ink) {
    if (mood == Mood::calm) return figure.mark(drawn(curve({{41, y - 1}, {50, y + 3}, {60, y - 2}}), lips, 2.6));
    const Shape open = mood == Mood::hurt ? oval({50, y + 2}, 6, 6) : blob({{39, y - 2, corner}, {61, y - 2, corner}, {56, y + 8}, {44, y + 8}});
    figure.mark(painted(open, 0x5a0a14, all({painted(plate(36, y - 6, 28, 7), white), painted(disc({50, y + 11}, 6), 0xff6a78)})));
}

void plainFace(Figure& figure, Colour skin, Colour shade) {
    figure.add(matter::skin, both(oval({17, 58}, 6, 9)), shade);
    figure.add(matter::skin, blob("50,20 76,28 83,56 74,80 50,92 26,80 17,56 24,28"), around({44, 46}, 52, {{.3, skin}, {1, shade}}));
    figure.smudge(both(disc({28, 69}, 6)), {0xff5a5a, .4}, 2);
    figure.mark(oval({50, 66}, 2.6, 1.8), shade * .75);
}

// Of a foe in human shape.
void grownFace(Figure& figure, Mood mood, Face who) {
    who.turn = .1;
    who.smile = mood == Mood::glad ? 1 : mood == Mood::hurt ? 0 : .3;
    who.closed = mood == Mood::hurt;
    who.frown = mood == Mood::fierce ? 1.4 : mood == Mood::hurt ? -1 : .3;
    if (mood == Mood::fierce) who.mood = art::Mood::shouting;
    face(figure, who);
}

}  // namespace

void monkey(Figure& figure, Mood mood) {
    mane(figure, {.centre = {50, 54}, .width = 45, .top = 47, .bottom = 42, .count = 16, .halfWidth = 10, .rootColour = 0xe09010, .tipColour = 0xfff08a});
    figure.add(matter::skin, both(disc({11, 56}, 11)), 0xffe0c8, painted(both(disc({12, 56}, 6)), 0xf0a088));
    figure.add(matter::fur, oval({50, 54}, 36, 37), down(16, 92, {0xffe468, 0xf0a018}));
    figure.add(matter::skin, blob("50,42 | 62,33 77,42 77,60 72,66 70,82 50,91 30,82 28,66 23,60 23,42 38,33"), down(34, 92, {0xfffaf0, 0xffe4cc}),
               painted(both(oval({35, 53}, 12, 12)), {0xf8584c, .45}));
    eyes(figure, mood, 0xffc020, 54, 0x7a3008);
    figure.mark(both(disc({47.4, 67}, 1.4)), 0x8a3418);
    mouth(figure, mood, 76);
    figure.add(matter::cast(metal::gold), both(wire("15,38 28,29 43,29 48,24 44,19 39,22", 5.5)), 0xfff0d0);
}

// His hair, brows and beard burn.
void fireLord(Figure& figure, Mood mood) {
    mane(figure, {.centre = {50, 52}, .width = 55, .top = 54, .bottom = 52, .inner = .4, .count = 15, .halfWidth = 15, .rootColour = 0xa80818, .tipColour = 0xff3c1c});
    plainFace(figure, 0xffdcc0, 0xe89878);
    for (const Point tip : Line{"22,44 78,44 36,36 64,36"}) lock(figure, {{50, 16}, tip, 9, 0, 0xff4a1c, 0xc00c14});
    for (const Point tip : Line{"20,84 80,84 32,98 68,98 50,106"}) lock(figure, {{50, 78}, tip, 12, 0, 0xf0301c, 0xa80818});
    eyes(figure, mood, 0xff5a1c, 53, 0xb00c10);
    mouth(figure, mood, 75, 0x5a0c08);
    for (const double side : {-1., 1.}) lock(figure, {{50, 68}, {50 + side * 27, 74}, 5, side * 5, 0xf0301c, 0xa80818});
}

void riverMonk(Figure& figure, Mood mood) {
    figure.add(matter::fur, both(blob("22,28 6,40 2,64 12,82 28,76")), 0x1c2a5c);
    figure.add(matter::skin, oval({50, 46}, 33, 40), around({42, 26}, 60, {0xf8d8a8, 0xb08450}));
    figure.add(matter::fur, blob("15,52 | 30,68 50,65 70,68 85,52 | 86,82 68,97 50,102 32,97 14,82"), down(56, 102, {0x3c58a8, 0x0c1438}));
    eyes(figure, mood, 0x6a3c14, 48, 0x141e48);
    figure.add(matter::skin, oval({50, 61}, 7, 5.4), 0xe0a070);
    mouth(figure, mood, 75, 0xffd0b0);
    figure.add(matter::cast(metal::silver), together({wire("19,31 50,25 81,31", 4.6), crescent({50, 17}, 9, pi / 2, .5)}));
    beadString(figure, "12,84 28,95 50,99 72,95 88,84", 5, {0xf4ead0});
}

void bullKing(Figure& figure, Mood mood) {
    figure.add(matter::horn, both(strand("32,32 12,28 5,14 12,1", 15, 2)), down(0, 38, {0xffffff, 0xe0c080}));
    figure.add(matter::hide, both(leaf({26, 44}, {1, 50}, 8)), 0x54466c);
    figure.add(matter::hide, blob("50,16 74,24 80,50 72,76 50,86 28,76 20,50 26,24"), down(16, 86, {0x7a6a98, 0x3a2e50}));
    for (const Point tip : Line{"38,34 62,34 50,38"}) lock(figure, {{50, 10}, tip, 7, 0, 0xff6a2a, 0xb01c14});
    eyes(figure, mood, 0xff2c1c, 49);
    figure.add(matter::hide, oval({50, 74}, 25, 16), down(58, 90, {0xe8c0b8, 0xb07c84}));
    figure.mark(both(oval({40, 72}, 4, 5, .4)), ink);
    figure.add(matter::cast(metal::gold), drawn(arc({50, 85}, 11, -.8, pi + .8), white, 4.4));
}

void seaDragon(Figure& figure, Mood mood) {
    figure.add(matter::horn, both(together({strand("36,28 26,12 12,2", 8, 2.4), strand("27,14 32,6 31,-1", 5, 2)})), 0xff8a7a);
    mane(figure, {.centre = {50, 58}, .width = 50, .top = 34, .bottom = 44, .count = 14, .halfWidth = 10, .rootColour = 0x8ab8e0, .tipColour = 0xffffff});
    figure.add(matter::hide, blob("50,20 74,27 80,50 70,72 50,80 30,72 20,50 26,27"), down(20, 80, {0x6ad8ff, 0x1c68d0}));
    eyes(figure, mood, 0xffd020, 47, white);
    figure.add(matter::hide, blob("50,57 66,58 75,70 66,86 50,89 34,86 25,70 34,58"), down(56, 90, {0xb8f0ff, 0x4a9ce8}));
    figure.mark(both(oval({41, 65}, 3.4, 2.4, .4)), 0x0c2466);
    mouth(figure, mood, 76);
    figure.add(matter::cast(metal::gold), both(strand("31,68 16,66 8,78 14,92", 3.6, 1.4)));
    figure.add(matter::forged(metal::gold, 2), facet("37,27 34,12 43,17 50,6 57,17 66,12 63,27"));
    pearl(figure, {50, 20}, 4.4);
}

void spider(Figure& figure, Mood mood) {
    figure.add(matter::silk, together({blob("50,8 82,18 92,56 96,94 | 50,80 4,94 | 8,56 18,18"), both(disc({22, 14}, 13))}), down(0, 94, {0x7a3cc0, 0x240c48}));
    grownFace(figure, mood, {.centre = {50, 54}, .size = 30, .skin = 0xecd8fa, .blush = 0xc060c0, .lips = 0x8a148c, .iris = 0x3cc020,
                             .lashes = 0x34145c, .lidColour = 0x7a3cc0, .eyeSize = .82, .skull = Skull::slender, .slant = .2});
    figure.add(matter::silk, both(blob("50,36 | 40,38 24,44 15,66 | 13,34 30,16 50,14 |")), down(14, 66, {0x8a4cd0, 0x34145c}));
    for (const Point at : Line{"38,28 62,28 45,22 55,22"}) bead(figure, at, 3.4, 0xff2c4c);
}

void fanPrincess(Figure& figure, Mood mood) {
    figure.add(matter::cast(metal::gold), together({wire("12,8 88,24", 3), wire("88,8 12,24", 3)}));
    figure.add(matter::silk, together({oval({50, 52}, 39, 38), oval({50, 13}, 20, 13)}), down(0, 90, {0x44506c, 0x0e1020}));
    grownFace(figure, mood, {.centre = {50, 54}, .size = 30, .skin = 0xffe4d0, .lips = 0xe01c3c, .iris = 0x189870,
                             .lidColour = 0x28b890, .eyeSize = .82, .skull = Skull::slender, .slant = .1});
    figure.add(matter::silk, both(blob("50,26 | 38,38 22,46 16,62 | 14,34 30,18 50,16 |")), down(16, 62, {0x44506c, 0x14182c}));
    cabochon(figure, {50, 23}, 5, 6, 0x18c878, metal::gold);
    for (const double x : {11., 89.}) beadString(figure, {{x, 26}, {x, 46}}, 3, {0xff4a6a, 0xfff0d0});
}

void general(Figure& figure, Mood mood) {
    for (const Point tip : Line{"30,0 70,0 50,-4"}) lock(figure, {{50, 20}, tip, 7, 3, 0xa0101c, 0xff5a3c});
    figure.add(matter::forged(metal::silver, 3), both(blob("24,40 | 6,30 0,14 | 2,44 10,80 26,88 |")));
    const Face his{.centre = {50, 54}, .size = 29, .skin = 0xe8b888, .iris = 0x3a6ad8, .eyeSize = .76, .man = true, .skull = Skull::slender,
                   .nose = Nose::straight, .eyes = EyeCut::narrow, .jaw = 1.06, .chin = .14, .turn = .1};
    grownFace(figure, mood, his);
    trimmedBeard(figure, his, hairHue::black);
    figure.add(matter::cast(metal::silver), blob("14,52 | 20,22 50,10 80,22 86,52 | 74,34 50,27 26,34"));
    figure.add(matter::cast(metal::gold), wire("15,50 26,33 50,26 74,33 85,50", 3.6));
    figure.mark(painted(leaf({50, 50}, {50, 30}, 5), 0xb0141c, all({painted(leaf({50, 48}, {50, 32}, 3.4), 0xfff6c0), painted(disc({50, 40}, 2.4), ink)})));
}

}  // namespace art::runlight_tarquessel
