/*
 * Paints five heads, one function each, on a sketch whose middle line is x = 50 and whose y grows
 * downwards. Each function works from back to front: what stands behind the head, then the face
 * with its mood, then hair, helmet or jewels over its edges. The two beasts build their faces from
 * the eyes and mouth helpers, while the three human ones set up a Face and leave the mood to
 * humanFace. Symmetrical parts are mostly given as a left half and doubled, so a change to one
 * side reaches the other.
 */
#include "media/boards/games/runlight_tarquessel/Drawings.h"
#include "media/parts/Beards.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"

namespace art::runlight_tarquessel {

namespace {

constexpr Colour ink = 0x24100c;

// Joins a shape with its mirror image around x = 50: an oval at x = 10 gains a twin at 90. A half
// outline should begin and end on x = 50, or the halves leave a gap.
Shape both(const Shape& left) { return together({left, mirrored(left, 50)}); }

// The eyes sit at x = 36 and 64. Offsets multiplied by `side` are mirrored, so a positive one
// points away from the nose.
void eyes(Figure& figure, Mood mood, Colour iris, double y = 54, Colour brows = ink) {
    for (const double side : {-1., 1.}) {
        const Point at{50 + side * 14, y};
        if (mood == Mood::hurt) {
            // The corner points to the nose and both ends lie outside, which gives eyes squeezed
            // shut like > <.
            figure.mark(drawn(curve({at + Point{side * 6, -5}, {at - Point{side * 5, 0}, corner}, at + Point{side * 6, 5}}), ink, 3));
        } else if (mood == Mood::glad) {
            figure.mark(drawn(arc(at + Point{0, 3}, 6.5, pi + .3, 2 * pi - .3), ink, 3));
        } else {
            // Rim, white, iris, pupil and glint are stacked in this order. The white is smaller
            // and sits .6 lower, so the rim is 2 thick above and .8 below, like a heavy lid.
            figure.mark(oval(at, 8.4, mood == Mood::fierce ? 7 : 9), ink);
            figure.mark(oval(at + Point{0, .6}, 7.2, mood == Mood::fierce ? 5.6 : 7.6), white);
            figure.mark(disc(at + Point{-side, .8}, 5.4), around(at + Point{0, 4}, 8, {{0, iris}, {1, iris * .45}}));
            figure.mark(disc(at + Point{-side, .8}, 2.8), ink);
            // The -2 is not multiplied by `side`, so the glint lies left of the pupil's centre in
            // both eyes, as if from a single light.
            figure.mark(disc(at + Point{-side - 2, -1.8}, 1.9), white);
        }
        // A positive value lowers the brow's inner end and lifts the outer one. Fierce gives -6
        // inside and -15 outside; hurt gives -15 and -10.5, a worried slant.
        const double frown = mood == Mood::fierce ? 6 : mood == Mood::hurt ? -3 : 2;
        figure.mark(strand({at + Point{-side * 8, -12 + frown}, at + Point{side * 2, -13}, at + Point{side * 11, -12 - frown / 2}}, 4, 1.8), brows);
    }
}

// `lips` colours only the closed line of the calm mouth. Glad and fierce share the wide open
// shape, and hurt gets a round one.
void mouth(Figure& figure, Mood mood, double y = 75, Colour lips = ink) {
    if (mood == Mood::calm) return figure.mark(drawn(curve({{41, y - 1}, {50, y + 3}, {60, y - 2}}), lips, 2.6));
    const Shape open = mood == Mood::hurt ? oval({50, y + 2}, 6, 6) : blob({{39, y - 2, corner}, {61, y - 2, corner}, {56, y + 8}, {44, y + 8}});
    // The teeth are 28 wide against the mouth's 22, and the tongue hangs below its edge. Both are
    // therefore passed as details of the mouth's shape instead of being painted by themselves.
    figure.mark(painted(open, 0x5a0a14, all({painted(plate(36, y - 6, 28, 7), white), painted(disc({50, y + 11}, 6), 0xff6a78)})));
}

// The face of a foe in human shape.
void humanFace(Figure& figure, Mood mood, Face who) {
    // `who` is a copy, so what is set here doesn't reach the caller's Face. The turn has to agree
    // with the one in general, who lays out his beard from his own copy.
    who.turn = .1;
    who.smile = mood == Mood::glad ? 1 : mood == Mood::hurt ? 0 : .3;
    who.closed = mood == Mood::hurt;
    who.frown = mood == Mood::fierce ? 1.4 : mood == Mood::hurt ? -1 : .3;
    // The qualified name is needed because plain Mood means this game's own type here.
    if (mood == Mood::fierce) who.mood = art::Mood::shouting;
    face(figure, who);
}

}  // namespace

void monkey(Figure& figure, Mood mood) {
    mane(figure, {.centre = {50, 52}, .width = 46, .top = 46, .bottom = 45, .count = 18, .halfWidth = 10, .rootColour = 0x8a4010, .tipColour = 0xffc850});
    // The ears reach in to x = 20 while the head's fur starts at 13, so the fur painted next
    // covers their inner edges.
    figure.add(matter::skin, both(oval({10, 56}, 10, 13)), 0xf0b890, painted(both(oval({11, 57}, 5.5, 8)), 0xc8705c));
    figure.add(matter::fur, oval({50, 53}, 37, 38), down(16, 92, {0xf0a83c, 0x9c4a10}));
    figure.add(matter::skin, blob("50,40 | 60,31 78,36 81,54 74,68 50,76 26,68 19,54 22,36 40,31"), down(32, 76, {0xffe4c8, 0xf4b088}),
               painted(both(oval({35, 51}, 14, 12, .2)), {0xe8301c, .6}));
    eyes(figure, mood, 0xf0a010, 51, 0x5a2008);
    // The muzzle goes over the face before nostrils and mouth, which it would otherwise hide.
    figure.add(matter::skin, blob("50,58 60,60 76,72 74,88 50,97 26,88 24,72 40,60"), down(58, 97, {0xfff4e4, 0xf0c09c}));
    figure.mark(both(oval({46, 66}, 2.4, 1.6, .5)), 0x6a2410);
    mouth(figure, mood, 80);
    // The two halves of the circlet curl up at x = 48 and 52. The stone, reaching from 44 to 56,
    // closes the space between them.
    figure.add(matter::cast(metal::gold), both(wire("13,40 26,30 42,29 48,23 43,17 38,21", 6)));
    cabochon(figure, {50, 24}, 6, 7, 0xe0202c, metal::gold);
}

void seaDragon(Figure& figure, Mood mood) {
    // The horns come before mane and head, which cover their roots.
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
    humanFace(figure, mood, {.centre = {50, 54}, .size = 30, .skin = 0xecd8fa, .blush = 0xc060c0, .lips = 0x8a148c, .iris = 0x3cc020,
                             .lashes = 0x34145c, .lidColour = 0x7a3cc0, .eyeSize = .82, .skull = Skull::slender, .slant = .2});
    // The front hair is painted after the face and frames it. Its outline starts and ends on x =
    // 50, so the mirrored halves meet in a parting.
    figure.add(matter::silk, both(blob("50,36 | 40,38 24,44 15,66 | 13,34 30,16 50,14 |")), down(14, 66, {0x8a4cd0, 0x34145c}));
    for (const Point at : Line{"38,28 62,28 45,22 55,22"}) bead(figure, at, 3.4, 0xff2c4c);
}

void fanPrincess(Figure& figure, Mood mood) {
    // The crossed pins go under the hair, so only their ends show.
    figure.add(matter::cast(metal::gold), together({wire("12,8 88,24", 3), wire("88,8 12,24", 3)}));
    figure.add(matter::silk, together({oval({50, 52}, 39, 38), oval({50, 13}, 20, 13)}), down(0, 90, {0x44506c, 0x0e1020}));
    humanFace(figure, mood, {.centre = {50, 54}, .size = 30, .skin = 0xffe4d0, .lips = 0xe01c3c, .iris = 0x189870,
                             .lidColour = 0x28b890, .eyeSize = .82, .skull = Skull::slender, .slant = .1});
    figure.add(matter::silk, both(blob("50,26 | 38,38 22,46 16,62 | 14,34 30,18 50,16 |")), down(16, 62, {0x44506c, 0x14182c}));
    cabochon(figure, {50, 23}, 5, 6, 0x18c878, metal::gold);
    for (const double x : {11., 89.}) beadString(figure, {{x, 26}, {x, 46}}, 3, {0xff4a6a, 0xfff0d0});
}

void general(Figure& figure, Mood mood) {
    for (const Point tip : Line{"30,0 70,0 50,-4"}) lock(figure, {{50, 20}, tip, 7, 3, 0xa0101c, 0xff5a3c});
    figure.add(matter::forged(metal::silver, 3), both(blob("24,40 | 6,30 0,14 | 2,44 10,80 26,88 |")));
    // Kept in a variable because face and beard both need it, and the beard must fit the same
    // centre, size and jaw.
    const Face his{.centre = {50, 54}, .size = 29, .skin = 0xe8b888, .iris = 0x3a6ad8, .eyeSize = .76, .man = true, .skull = Skull::slender,
                   .nose = Nose::straight, .eyes = EyeCut::narrow, .jaw = 1.06, .chin = .14, .turn = .1};
    humanFace(figure, mood, his);
    trimmedBeard(figure, his, hairHue::black);
    figure.add(matter::cast(metal::silver), blob("14,52 | 20,22 50,10 80,22 86,52 | 74,34 50,27 26,34"));
    figure.add(matter::cast(metal::gold), wire("15,50 26,33 50,26 74,33 85,50", 3.6));
    // An upright third eye on the brow, painted after the helmet so that nothing covers it.
    figure.mark(painted(leaf({50, 50}, {50, 30}, 5), 0xb0141c, all({painted(leaf({50, 48}, {50, 32}, 3.4), 0xfff6c0), painted(disc({50, 40}, 2.4), ink)})));
}

}  // namespace art::runlight_tarquessel
