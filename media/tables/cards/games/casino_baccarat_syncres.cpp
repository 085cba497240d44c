// The saloon of a riverboat in the evening, with a view of the lit shore.
#include "media/parts/Bulbs.h"
#include "media/parts/Fittings.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/Hosts.h"
#include "media/tables/cards/CardScenery.h"
#include "records/skins/Picture.h"

namespace art::casino_baccarat_syncres {

namespace {

constexpr Colour lampGold = 0xffcf70, paintWhite = 0xfaf4e8;
// Shared by the card backs, the dealer's fan and the steamer on the tile.
constexpr Hue riverRed{0xe8604c, 0xa82024, 0x540c18};

// The town stands on this line and the sea begins at it.
constexpr double waterline = 126;

// The view: a lit town on the shore, the moon over the water, distant fireworks.
void river(Layer& stage) {
    const Point moon{300, 104};
    sky(stage, {{0, 0x10144c}, {.06, 0x3c3488}, {.1, 0xc0689c}, {1, 0xffb080}}, {moon, 0xfff0d0, .8}, {0x2a2468, .35, 4, 110, 4});
    stars(stage, 60, 105);
    fullMoon(stage, moon, 25);
    for (const auto& [at, radius, colour] : {std::tuple{Point{690, 94}, 21., Colour(0xff8ab0)}, {{742, 88}, 14., Colour(0x9fe8ff)}})
        for (int i = 0; i < 22; i++) {
            // The 22 rays alternate between the full radius and .7 of it. With a radius of 21 they
            // reach 21 and 14.7, and each begins at .4 of its own reach.
            const double angle = i * 2 * pi / 22, reach = radius * (i % 2 ? 1 : .7);
            // The outer ends drop by 2, as if the sparks had begun to fall.
            painted(strand({polar(at, angle, reach) + Point{0, 2}, polar(at, angle, reach * .4)}, 1.8, .3), alpha(colour, .9))(stage);
        }
    // The fixed seed gives the same town each time. Houses, windows and glitter draw from one
    // sequence, so an extra call to chance changes whatever comes after it.
    SeededRandom chance(3);
    // Starts left of the stage and runs past its right edge, so that no gap shows at either side.
    for (double x = -10; x < 970;) {
        const double wide = chance.between(14, 34), high = chance.between(8, 26);
        // The walls go 2 below the waterline, where the sea hides them. The roof juts out 2 on
        // both sides and rises 7.
        painted(together({plate(x, waterline - high, wide, high + 2),
            facet({{x - 2, waterline - high}, {x + wide / 2, waterline - high - 7}, {x + wide + 2, waterline - high}})}), 0x241c50)(stage);
        // A house 20 wide gets columns at 4, 10 and 16. One 26 high gets three rows, and one 8
        // high gets a single row.
        for (double window = x + 4; window < x + wide - 3; window += 6)
            for (double y = waterline - high + 4; y < waterline - 3; y += 7)
                if (chance.between(0, 1) < .6) painted(plate(window, y, 3, 3.6), mix(0xffb040, 0xffeca0, chance.between(0, 1)))(stage);
        // Neighbours overlap by up to 2 or stand up to 5 apart. A house is at least 14 wide, so x
        // always moves on and the loop ends.
        x += wide + chance.between(-2, 5);
    }
    sea(stage, {waterline, 300, 0x8a5a98, 0x101a50, moon, 0xffe8b8, 1.3});
    glitter(stage, chance, moon.x, waterline + 2, 220, 30, 0xfff0c0, 90);
    // Reflections of the shore lamps, one every 23 units, each shifted by up to 8 so that they
    // don't look like a row.
    for (double x = 12; x < 960; x += 23) glitter(stage, chance, x + chance.between(-8, 8), waterline + 2, waterline + 34, 4, lampGold, 9);
}

enum class Ears { pointed, round, hanging };

struct Passenger {
    double x;
    Ears ears;
    Tones coat;
    Colour inner;  // colour of the inner ears
    Hue dress;
    double side;  // the side on which a guest holds the glass
};

// Called before the face is drawn, so that the head covers the roots of the ears.
void earsOf(Figure& figure, const Passenger& who, Point head) {
    for (const double side : {-1., 1.}) {
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(head + Point{side * x, y}, sharp); };
        const Shape ear = who.ears == Ears::pointed ? blob({at(20, -5, corner), at(22, -18), at(20, -28, corner), at(10, -22), at(3, -15, corner)})
                          : who.ears == Ears::round ? disc(at(16, -16), 8)
                                                    : blob({at(8, -17), at(20, -22), at(30, -10), at(31, 8), at(25, 16), at(20, 2), at(15, -10)});
        // The inner ear is the same shape, shrunk around a point inside it. That point lies lower
        // for hanging ears, whose middle is further down.
        figure.add(matter::fur, ear, who.coat[1].colour, painted(scaled(ear, at(16, who.ears == Ears::hanging ? 0 : -14), .55, .6), who.inner));
    }
}

// Guests at the railing who raise their glasses to the player. Their heads stay below the light bulbs.
void guests(Layer& stage) {
    const Tones ginger{0xffd090, 0xf09038, 0xa8500c}, snow{0xffffff, 0xf4f4fc, 0xb0b0d0}, brown{0xd8a070, 0xa06838, 0x5c3414}, grey{0xd0d4e4, 0x9098b0, 0x4c5468};
    constexpr Colour rose = 0xff9cb0;
    // Places run from left to right and leave the middle clear between 344 and 614. Neighbours
    // with opposite sides raise their glasses to each other: 62 and 126 hold them at 99 and 89.
    const Passenger all[] = {{62, Ears::pointed, ginger, rose, {0x9ae8ff, 0x2c98d8, 0x0c3c70}, 1},
                             {126, Ears::round, brown, 0xffc8a0, {0xfff4e0, 0xe8d8c0, 0x9a8878}, -1},
                             {230, Ears::hanging, snow, rose, {0xff8aa8, 0xd0285c, 0x6a0c34}, 1},
                             {288, Ears::round, grey, rose, {0x8a9cf0, 0x3448a8, 0x141c5c}, -1},
                             {344, Ears::pointed, snow, rose, {0x8af0d0, 0x18a088, 0x06483c}, 1},
                             {614, Ears::pointed, grey, rose, {0xffe08a, 0xf0a01c, 0x8a4c06}, -1},
                             {672, Ears::hanging, brown, 0xffc8a0, {0x8af0d0, 0x18a088, 0x06483c}, 1},
                             {732, Ears::pointed, ginger, rose, {0xd8a8ff, 0x8038c8, 0x38105c}, -1}};
    Layer party(stage, Area{0, 60, 810, 240});
    for (const Passenger& who : all) {
        // A figure for each guest puts the outline around that guest alone, and later guests
        // overlap earlier ones.
        Figure figure(party);
        // The two guests at the far left stand 10 lower than the others.
        const Point head{who.x, who.x < 180 ? 137. : 127};
        // Mirrors by the guest's side, so that arm and glass change sides together.
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(head + Point{who.side * x, y}, sharp); };
        figure.add(matter::cloth, blob({at(-30, 80, corner), at(-28, 30), at(-12, 17), at(12, 17), at(28, 30), at(30, 80, corner)}), glazed(head.y + 14, head.y + 70, who.dress));
        earsOf(figure, who, head);
        furryFace(figure, {.middle = head, .size = 21, .coat = who.coat, .iris = 0x604020, .nose = 0x40202c}, Luck::glad);
        for (const double side : {-1., 1.}) figure.add(matter::silk, facet({at(0, 21), at(side * 9, 17), at(side * 9, 26)}), who.dress.light);
        const Point hand = at(37, 2);
        // The glass is offset from the hand without mirroring, which works because it is
        // symmetrical.
        figure.add(matter::glass, together({facet({hand + Point{-6, -26}, hand + Point{6, -26}, hand + Point{0, -12}}), plate(hand.x - 1, hand.y - 13, 2, 12)}), 0xffe890);
        // The sleeve follows the glass and the paw follows both, so that the paw closes around the
        // stem.
        figure.add(matter::cloth, strand({at(22, 32), at(36, 28), hand}, 15, 10), glazed(head.y - 4, head.y + 44, who.dress));
        figure.add(matter::fur, disc(hand, 7), who.coat[0].colour);
        figure.outline({0x140c30, .8}, 1);
        figure.canvas.put(party);
    }
    party.put(stage);
}

// White posts with carved ornaments, and the railing outside.
void gingerbread(Layer& stage) {
    Figure deck(stage, Area{0, 60, 960, 240});
    const Paint white = down(70, 280, {0xfff8ec, 0xd8b8a0});
    // The balusters begin at 196, behind the rail added next, which runs from 190 to 198 and hides
    // their tops.
    for (double x = 6; x < 960; x += 16) deck.add(matter::enamel, plate(x, 196, 4, 90, 2), 0xc8b8c0);
    deck.add(matter::wood, plate(-4, 190, 968, 8, 3), 0x8a4420);
    // Six posts, 192 apart. The first and the last stand on the edges of the stage, so only half
    // of each shows.
    for (double x = 0; x <= 960; x += 192) {
        std::vector<Shape> fret;
        for (const double side : {-1., 1.}) {
            fret.push_back(curve({{x + side * 8, 140}, {x + side * 26, 102}, {x + side * 70, 84}}));
            fret.push_back(disc({x + side * 21, 95}, 9));
            fret.push_back(disc({x + side * 39, 88}, 4.5));
        }
        // The carvings come before the post, which covers the ends that touch its sides.
        deck.add(matter::enamel, drawn(together(fret), paintWhite, 3.6));
        deck.add(matter::lacquer(4), plate(x - 8, 66, 16, 230, 3), white);
        for (const double y : {140., 178.}) deck.add(matter::cast(metal::brass), plate(x - 10.5, y, 21, 6, 3));
    }
    // Added after the posts, so that the beam covers their tops.
    deck.add(matter::lacquer(3), plate(-4, 60, 968, 22), white);
    deck.outline({0x1c1030, .5});
    place(stage, deck.canvas, 2);
    Figure lights(stage, Area{0, 60, 960, 90});
    // Each string hangs from the side of one post to the side of the next, x + 8 to x + 184, and
    // sags by 14. The lights have their own figure, so the outline of the woodwork leaves them
    // alone.
    for (double x = 0; x < 960; x += 192) bulbString(lights, {{x + 8, 86}, {x + 96, 100}, {x + 184, 86}}, 26, 3.6, {lampGold, 0xfff4d8});
    lights.canvas.put(stage);
}

// Compass roses in gold thread, at both sides of the steering wheel.
void roses(cairo_t* c) {
    for (const double aside : {-370., -250., -130., 130., 250., 370.}) {
        // Lower towards the sides to follow the bend of the table: about 267 at 130 from the
        // middle, 276 at 250 and 290 at 370.
        const Point middle{480 + aside, 264 + 26 * std::pow(aside / 370, 2)};
        // A long star and a short one turned by 45 degrees give a rose with eight points.
        painted(together({ring(middle, 22, 19.5), star(middle, 4, 37, 7), star(middle, 4, 19, 7, pi / 4)}), alpha(lampGold, .7))(c);
    }
}

// Returns the scene as a function, so that tables can share it and differ in cloth. The colours
// are copied into it, since it is called after this function has returned.
std::function<void(Layer&)> saloon(Colour cloth, Colour shade) {
    return [=](Layer& stage) {
        river(stage);
        // The guests come between the view and the woodwork, so that the railing hides their lower
        // halves.
        guests(stage);
        gingerbread(stage);
        tableTop(stage, {cloth, shade, 0x6a2c14, &metal::brass,
                         all({drawn(curve(farEdge(27)), alpha(lampGold, .7), 2.4), drawn(curve(farEdge(34)), alpha(lampGold, .35), 1.2), roses})});
    };
}

// A field: an enamel plate in a riveted brass frame.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    // The frame is 2.8 wide on a field 40 high and stops growing at 4, which it reaches at a
    // height of about 57.
    panel(c, area, corner, hue, {&metal::brass, std::min(4., area.h * .07)});
    // Low fields have no room for rivets, and fields with round ends have no corners to put them
    // in.
    if (area.h < 50 || corner * 2 >= area.h) return;
    Figure rivets(c, area);
    for (const double x : {area.x + 14, area.x + area.w - 14}) rivet(rivets, {x, area.y + 14}, 3.2, metal::brass);
    rivets.canvas.put(c);
}

Shape spokes(Point hub, double from, double to, int count, double width) {
    std::vector<Shape> all;
    for (int i = 0; i < count; i++) all.push_back(wire({polar(hub, i * 2 * pi / count, from), polar(hub, i * 2 * pi / count, to)}, width));
    return together(all);
}

// A ship's steering wheel, woven into the cloth.
void helm(cairo_t* c) {
    constexpr Point hub{85, 66};
    // The parts overlap where the spokes cross the rim. Painted opaque here and faded together at
    // the end, they show no brighter spots at the crossings.
    Layer print(c);
    // The thin spokes pass through the rim and end at 50. The thicker pieces from 52 to 58 are the
    // handles.
    for (const Shape& part : {ring(hub, 45, 40), spokes(hub, 18, 50, 8, 3), spokes(hub, 52, 58, 8, 6), ring(hub, 21, 18)}) painted(part, lampGold)(print);
    print.put(c, .8);
}

// The dealer: a polar bear, the captain.
void captain(Figure& figure, Luck luck) {
    const Point middle = hostsHead + Point{0, 8};
    constexpr double size = 36;
    // Places are given in units of the head's size, so (1, 0) lies 36 right of its middle, and the
    // cap grows with the head.
    const auto at = [=](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x, y} * size, sharp); };
    const Tones coat{0xffffff, 0xf6f8ff, 0xa8b4d4};
    // The ears go behind the face, while the parts of the cap follow it and cover the forehead.
    // Luck changes only the face.
    for (const double side : {-1., 1.}) figure.add(matter::fur, disc(at(side * .86, -.62), size * .28), coat[1].colour, painted(disc(at(side * .88, -.6), size * .15), 0xffb0bc));
    furryFace(figure, {.middle = middle, .size = size, .coat = coat, .iris = 0x2f6ab0, .nose = 0x1c1c2c}, luck);
    figure.add(matter::cloth, blob({at(-.8, -.62, true), at(-1, -1), at(-.55, -1.26), at(0, -1.32), at(.55, -1.26), at(1, -1), at(.8, -.62, true), at(0, -.8)}), paintWhite);
    figure.add(matter::cloth, blob({at(-.78, -.74, true), at(0, -.92), at(.78, -.74, true), at(.76, -.48, true), at(0, -.66), at(-.76, -.48, true)}), 0x141c48);
    figure.add(matter::lacquered, blob({at(-.7, -.54, true), at(0, -.7), at(.7, -.54, true), at(.4, -.38), at(0, -.4), at(-.4, -.38)}), 0x0c1028);
    figure.add(matter::cast(metal::gold), star(at(0, -.96), 5, 6, 2.6));
}

void uniform(Figure& figure) {
    figure.add(matter::cloth, facet("92,74 128,74 116,100 104,100"), 0xfffaf2);
    figure.add(matter::silk, facet("106,80 114,80 117,112 103,112"), 0x101430);
    for (const double side : {-1., 1.}) {
        // The shoulder pieces are 26 wide and centred 44 from the middle line at 110.
        figure.add(matter::cast(metal::gold), plate(110 + side * 44 - 13, 82, 26, 7, 3));
        figure.add(matter::cast(metal::gold), disc({110 + side * 20, 96}, 3));
    }
}

// The tile's picture: a card shoe as a paddle steamer, with cards as smoke.
void hero(Figure& figure) {
    // The smoke is stamped first, so that the funnels stand in front of it. The cards grow as they
    // drift away: 19, 24, then 27 wide.
    figure.stamp([](cairo_t* c) { card(c, {140, 24}, 27, {9, Suit::heart}, .55); });
    figure.stamp([](cairo_t* c) { card(c, {114, 19}, 24, {8, Suit::spade}, .2); });
    figure.stamp([](cairo_t* c) { cardBack(c, {90, 17}, 19, riverRed, -.15); });
    for (const double x : {62., 82.}) {
        figure.add(matter::lacquered, plate(x, 30, 11, 34, 2), 0x24202c);
        figure.add(matter::cast(metal::gold), facet({{x - 3, 24}, {x + 2, 28}, {x + 5.5, 23}, {x + 9, 28}, {x + 14, 24}, {x + 11, 34}, {x, 34}}));
    }
    figure.add(matter::lacquer(3), facet("52,56 146,56 146,94 22,94"), down(56, 94, {0xffffff, 0xd8d0e0}));
    figure.add(matter::paper, facet("46,60 58,60 34,92 20,92"), glazed(50, 100, riverRed), drawn(curve("50,64 29,89"), lampGold, 1.4));
    for (double x = 60; x < 110; x += 14) figure.add(matter::glass, plate(x, 66, 9, 15, 4.5), down(66, 81, {0xfff4c0, 0xf0a030}));
    figure.add(matter::lacquer(2), plate(48, 52, 102, 6, 3), 0xc82c2c);
    figure.add(matter::lacquered, blob("8,90 | 160,90 | 154,108 | 30,108 | 16,102"), down(90, 108, {0x3a4a9c, 0x141c50}),
               drawn(curve("8,95 160,95"), lampGold, 2));
    constexpr Point axle{140, 86};
    // The spokes reach 28, just beyond the rim at 27, so their tips stick out like paddles. They
    // all start at the axle, where the gold disc hides the crossing.
    figure.add(matter::lacquered, together({ring(axle, 27, 21), spokes(axle, 0, 28, 10, 3.6)}), glazed(50, 130, riverRed));
    figure.add(matter::cast(metal::gold), disc(axle, 6.5));
    // Added last, because the foam has to cover the lower edge of the wheel, which reaches down to
    // 113.
    foam(figure, "10,108 50,112 100,111 140,112 170,106", 7);
}

// The lanterns shine on the winner's field.
void winnersLight(cairo_t* c, Size size) { fallingLight(c, size, {0xfff8dc, .9}, {0xffd070, .4}, 12); }

}  // namespace

TileLook tile() { return {"casino_baccarat_syncres", "Baccarat Together", 0x7f88c4, 0xffcf70, metal::gold, hero, typeface::saloon, "多人百家乐",
                          "Baccarat Chung Bàn", "Baccarat Bersama", "บาคาร่า ร่วมโต๊ะ"}; }

CardLook look() {
    // The captain gets a coat of his own, but his cards use riverRed like the backs on the table.
    const AnimalHost host{{0x5a70c0, 0x1c2c70, 0x0a1038}, {0xffffff, 0xf6f8ff, 0xa8b4d4}, 0xf4bc38, captain, uniform, fanOfCards(riverRed)};
    CardLook first{.table = tableLookOf(tile(), planked({0xa8683c, 0x7a4422, 0x4c2610}, 24, {0x1c0c04, .7}), 0x7f88c4, 0x34387c, lampGold),
                   .back = riverRed, .ground = {0x5a64b0, 0x282c6c, 0x12143c},
                   .sides = {{0x5a9ae8, 0x1c4ca0, 0x0e2460}, {0xe8505a, 0x981828, 0x500a1c}}, .tie = {0x40b888, 0x107050, 0x083c30},
                   .scene = saloon(0x6478dc, 0x303c98), .surface = surface, .emblems = {{"table_icon", helm}}, .onlookers = {{"dealer", animalDealer(host)}},
                   .beam = winnersLight};
    // The second table copies the finished first look and replaces only the scene, with a bluer
    // cloth. The copy is made before the assignment, so its own otherTables is still empty.
    // Changes to the first look belong above this line to reach both tables.
    first.otherTables = {copyWith(first, [](CardLook& second) { second.scene = saloon(0x2c68b8, 0x143870); })};
    return first;
}

}  // namespace art::casino_baccarat_syncres
