// The saloon of a riverboat on an evening trip: the shore's lights pass its windows.
#include "media/parts/Bulbs.h"
#include "media/parts/Fittings.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"
#include "records/skins/Picture.h"

namespace art::casino_baccarat_syncres {

namespace {

constexpr Colour lampGold = 0xffcf70, paintWhite = 0xfaf4e8;
constexpr Hue riverRed{0xe8604c, 0xa82024, 0x540c18};

void river(Layer& stage) {
    const Point moon{480, 128};
    sky(stage, {{0, 0x1c1c58}, {.12, 0x4a3c8c}, {.24, 0xe88878}, {1, 0xffc080}}, {moon, 0xfff0d0, .5}, {0x3a2c70, .3, 4, 150, 4});
    stars(stage, 70, 125);
    fullMoon(stage, moon, 12);
    const Ridge shore{.y = 152, .height = 11, .width = 90, .crest = 0x2a2050, .foot = 0x1c1840, .roughness = .5, .seed = 4};
    ridge(stage, shore);
    sea(stage, {164, 300, 0x8a6aa0, 0x1c2460, moon, 0xffe0a8});
    Dice chance(3);
    for (int house = 0; house < 46; house++) {
        const Point window{chance.between(0, 960), chance.between(156, 162)};
        painted(plate(window.x, window.y, 3, 2), lampGold)(stage);
        if (house % 4 == 0) glitter(stage, chance, window.x, 166, 200, 4, lampGold, 8);
    }
}

// White posts with fretwork between them, and the deck's railing outside.
void gingerbread(Layer& stage) {
    Figure deck(stage, Area{0, 60, 960, 240});
    const Paint white = down(70, 280, {0xfff8ec, 0xd8b8a0});
    for (double x = 6; x < 960; x += 16) deck.add(matter::enamel, plate(x, 196, 4, 90, 2), 0xc8b8c0);
    deck.add(matter::wood, plate(-4, 190, 968, 8, 3), 0x8a4420);
    for (double x = 0; x <= 960; x += 192) {
        std::vector<Shape> fret;
        for (const double side : {-1., 1.}) {
            fret.push_back(curve({{x + side * 8, 140}, {x + side * 26, 102}, {x + side * 70, 84}}));
            fret.push_back(disc({x + side * 21, 95}, 9));
            fret.push_back(disc({x + side * 39, 88}, 4.5));
        }
        deck.add(matter::enamel, drawn(together(fret), paintWhite, 3.6));
        deck.add(matter::lacquer(4), plate(x - 8, 66, 16, 230, 3), white);
        for (const double y : {140., 178.}) deck.add(matter::cast(metal::brass), plate(x - 10.5, y, 21, 6, 3));
    }
    deck.add(matter::lacquer(3), plate(-4, 60, 968, 22), white);
    deck.outline({0x1c1030, .5});
    place(stage, deck.canvas, 2);
    Figure lights(stage, Area{0, 60, 960, 90});
    for (double x = 0; x < 960; x += 192) bulbString(lights, {{x + 8, 86}, {x + 96, 100}, {x + 184, 86}}, 26, 3.6, {lampGold, 0xfff4d8});
    lights.canvas.put(stage);
}

std::function<void(Layer&)> saloon(Colour cloth, Colour shade) {
    return [=](Layer& stage) {
        river(stage);
        gingerbread(stage);
        tableTop(stage, {cloth, shade, 0x6a2c14, &metal::brass,
                         all({drawn(curve(farEdge(27)), alpha(lampGold, .7), 2.4), drawn(curve(farEdge(34)), alpha(lampGold, .35), 1.2)})});
    };
}

// An enamel plate in a riveted frame of brass.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    panel(c, area, corner, hue, {&metal::brass, std::min(4., area.h * .07)});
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

void helm(cairo_t* c) {
    constexpr Point hub{85, 66};
    Layer print(c);
    for (const Shape& part : {ring(hub, 45, 36), spokes(hub, 18, 50, 8, 4.4), spokes(hub, 52, 58, 8, 8), ring(hub, 21, 17),
                              suitShape(Suit::spade, hub, 24)})
        painted(part, lampGold)(print);
    print.put(c, .85);
}

// A card shoe as a paddle steamer, cards for smoke.
void hero(Figure& figure) {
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
    figure.add(matter::lacquered, together({ring(axle, 27, 21), spokes(axle, 0, 28, 10, 3.6)}), glazed(50, 130, riverRed));
    figure.add(matter::cast(metal::gold), disc(axle, 6.5));
    foam(figure, "10,108 50,112 100,111 140,112 170,106", 7);
}

}  // namespace

GameLook tile() { return {"casino_baccarat_syncres", "Baccarat Together", 0x7f88c4, 0xffcf70, metal::gold, hero, typeface::saloon, "多人百家乐",
                          "Baccarat Chung Bàn", "Baccarat Bersama", "บาคาร่า ร่วมโต๊ะ"}; }

CardLook look() {
    CardLook first{.table = tableLookOf(tile(), 0x7f88c4, 0x34387c, lampGold),
                   .back = riverRed, .ground = {0x5a64b0, 0x282c6c, 0x12143c},
                   .sides = {{0x5a9ae8, 0x1c4ca0, 0x0e2460}, {0xe8505a, 0x981828, 0x500a1c}}, .tie = {0x40b888, 0x107050, 0x083c30},
                   .scene = saloon(0x4c58b0, 0x1c2060), .surface = surface, .emblems = {{"table_icon", helm}}};
    first.otherTables = {like(first, [](CardLook& second) { second.scene = saloon(0x1f3f78, 0x0a1838); })};
    return first;
}

}  // namespace art::casino_baccarat_syncres
