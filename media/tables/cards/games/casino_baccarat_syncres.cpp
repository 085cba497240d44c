// The saloon of a riverboat on an evening trip: the shore's lights pass its windows.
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

constexpr double waterline = 132;
constexpr Point searchlight{118, 128};

// A dark river, a few lit windows on its far side.
void river(Layer& stage) {
    filled(down(70, waterline, {0x040820, 0x0c1844, 0x1c2c68}))(stage);
    stars(stage, 70, 110);
    Dice chance(3);
    for (double x = -10; x < 970;) {
        const double wide = chance.between(18, 46), high = chance.between(5, 17);
        painted(plate(x, waterline - high, wide, high + 2), 0x060a20)(stage);
        if (chance.between(0, 1) < .55) painted(plate(x + wide * .4, waterline - high * .6, 3, 3), 0xffc860)(stage);
        x += wide;
    }
    sea(stage, {waterline, 300, 0x14245c, 0x040818, {480, 120}, 0x5c7cc8, .5});
}

// Its narrow beam crosses the whole night.
void beam(Layer& stage) {
    Layer light = stage.blank();
    painted(facet({searchlight, {980, 74}, {980, 156}}),
        along(searchlight, {980, 110}, {{0, {0xfffbe0, .95}}, {.3, {0xfff0b8, .6}}, {1, {0xffe8a0, .16}}}))(light);
    blur(light, 2);
    light.put(stage);
    Dice chance(6);
    for (int i = 0; i < 90; i++) {  // dust in it
        const double far = chance.between(.1, 1), x = lerp(searchlight.x, 980, far);
        painted(disc({x, lerp(searchlight.y, 115, far) + chance.between(-38, 38) * far}, chance.between(.5, 1.5)), {0xffffff, .8})(stage);
    }
    painted(oval({700, waterline + 16}, 250, 9), fading({700, waterline + 16}, 250, {0xffe8a0, .5}))(stage);
}

// Shoulder to shoulder along the rail, black before the beam, a thin line of light on each.
void guests(Layer& stage) {
    Layer party(stage, Area{150, 60, 820, 200});
    Dice chance(9);
    std::vector<Shape> people;
    for (const auto& [from, to] : {std::pair{206., 392.}, {572., 930.}})
        for (double x = from; x < to; x += chance.between(35, 46)) {
            const double high = chance.between(124, 140), kind = chance.between(0, 1), lean = chance.between(-5, 5);
            people.push_back(oval({x + lean, high}, 10.5, 13));
            people.push_back(plate(x + lean * .5 - 5, high + 6, 10, 20, 3));
            people.push_back(blob({{x - 27, 250, corner}, {x - 26, high + 38}, {x - 21, high + 26}, {x - 8, high + 20}, {x + 8, high + 20}, {x + 21, high + 26},
                                   {x + 26, high + 38}, {x + 27, 250, corner}}));
            if (kind < .3) people.push_back(together({plate(x + lean - 9, high - 27, 18, 18, 2), plate(x + lean - 16, high - 12, 32, 4, 2)}));  // a top hat
            else if (kind < .45) people.push_back(disc({x + lean + 4, high - 13}, 6));
            else if (kind < .6) people.push_back(oval({x + lean, high + 2}, 13, 16));
            else if (kind < .75) people.push_back(blob({{x + lean - 21, high - 5, corner}, {x + lean, high - 18}, {x + lean + 21, high - 7, corner},
                {x + lean, high - 6}}));
        }
    painted(together(people), 0x04061a)(party);
    innerShadow(party, {0xffd070, 1}, {1.3, 1.5}, .7, 1.5);
    party.put(stage);
}

void deck(Layer& stage) {
    Figure ship(stage, Area{0, 60, 960, 240});
    ship.add(matter::wood, plate(-4, 190, 968, 8, 3), 0x4c2414);
    for (const double x : {8., 952.}) ship.add(matter::lacquer(4), plate(x - 9, 60, 18, 240, 3), 0x101838);
    const auto there = [](const char* line) { return moved(blob(line), searchlight); };
    ship.add(matter::cast(metal::brass), together({plate(searchlight.x - 5, 150, 10, 42, 2), plate(searchlight.x - 19, 184, 38, 8, 3)}), 0xc89858);
    ship.add(matter::lacquered, there("14,-31 | 14,31 | -14,27 -34,16 -40,0 -34,-16 -14,-27"),
        down(searchlight.y - 34, searchlight.y + 34, {0xf0c070, 0x9a6428, 0x3c2008}));
    ship.add(matter::cast(metal::brass), plate(searchlight.x + 11, searchlight.y - 35, 9, 70, 3));
    place(stage, ship.canvas, 3);
    painted(oval(searchlight + Point{20, 0}, 6, 31), white)(stage);
    glowSpot(stage, searchlight + Point{24, 0}, 62, {0xfff0b0, .9});
}

std::function<void(Layer&)> saloon(Colour cloth, Colour shade) {
    return [=](Layer& stage) {
        river(stage);
        beam(stage);
        guests(stage);
        deck(stage);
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

// Woven into the cloth.
void helm(cairo_t* c) {
    constexpr Point hub{85, 66};
    Layer print(c);
    for (const Shape& part : {ring(hub, 45, 40), spokes(hub, 18, 50, 8, 3), spokes(hub, 52, 58, 8, 6), ring(hub, 21, 18)}) painted(part, lampGold)(print);
    print.put(c, .3);
}

// The captain himself.
Croupier host() {
    return {.face = {.centre = {110, 40}, .size = 18.5, .skin = 0xe8a078, .blush = 0xf05848, .iris = 0x2f6ab0, .smile = .9, .man = true, .skull = Skull::round,
                     .nose = Nose::broad, .mood = Mood::laughing, .turn = .2, .gaze = {.2, .1}},
            .hair = {{0xf0f0f8, 0xb0a8b0, 0x5c5468}, Cut::cropped}, .coat = {0x5a70c0, 0x1c2c70, 0x0a1038}, .rim = dealersRim,
            .dress = [](Figure& figure, const Croupier& who) {
                dinnerJacket(figure, who, 0x243a8c, 0x101430);
                for (const double side : {-1., 1.}) {
                    figure.add(matter::cast(metal::gold), wire({who.at(side * 1.3, 2.02), who.at(side * 2, 2.35)}, 5));
                    for (const double y : {2.7, 3.15}) figure.add(matter::cast(metal::gold), disc(who.at(side * 1.15, y), 2.2));
                }
            },
            .adorn = [](Figure& figure, const Croupier& who) {
                const auto at = [&](double x, double y, bool sharp = false) { return who.at(x, y, sharp); };
                for (const double side : {-1., 1.}) figure.add(matter::fur, strand({at(.05, .62), at(side * .4, .66), at(side * .82, .46)}, 6, 1.4), 0xd8d0d8);
                figure.add(matter::cloth, blob({at(-1.2, -.95, true), at(-1.45, -1.45), at(-.8, -1.85), at(0, -1.95), at(.8, -1.85), at(1.45, -1.45),
                    at(1.2, -.95, true), at(0, -1.15)}), paintWhite);
                figure.add(matter::cloth, blob({at(-1.14, -1.06, true), at(0, -1.3), at(1.14, -1.06, true), at(1.1, -.74, true), at(0, -.98),
                    at(-1.1, -.74, true)}), 0x141c48);
                figure.add(matter::lacquered, blob({at(-1, -.82, true), at(0, -1.02), at(1, -.82, true), at(.55, -.6), at(0, -.62), at(-.55, -.6)}), 0x0c1028);
                figure.add(matter::cast(metal::gold), star(at(0, -1.3), 5, 4.6, 2));
            }};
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

// The searchlight has found it; dust glitters in its cone.
void winnersLight(cairo_t* c, Size size) {
    fallingLight(c, size, {0xffffff, 1}, {0xfff0b4, .66}, 3);
    Dice chance(7);
    for (int i = 0; i < 110; i++) {
        const double far = chance.between(.1, 1), half = size.w * .46 * far;
        painted(disc({size.w / 2 + chance.between(-half, half), size.h * far}, chance.between(.6, 1.8)), {0xffffff, .9})(c);
    }
}

}  // namespace

GameLook tile() { return {"casino_baccarat_syncres", "Baccarat Together", 0x7f88c4, 0xffcf70, metal::gold, hero, typeface::saloon, "多人百家乐",
                          "Baccarat Chung Bàn", "Baccarat Bersama", "บาคาร่า ร่วมโต๊ะ"}; }

CardLook look() {
    CardLook first{.table = tableLookOf(tile(), planked({0xa8683c, 0x7a4422, 0x4c2610}, 24, {0x1c0c04, .7}), 0x7f88c4, 0x34387c, lampGold),
                   .back = riverRed, .ground = {0x5a64b0, 0x282c6c, 0x12143c},
                   .sides = {{0x5a9ae8, 0x1c4ca0, 0x0e2460}, {0xe8505a, 0x981828, 0x500a1c}}, .tie = {0x40b888, 0x107050, 0x083c30},
                   .scene = saloon(0x2c3a88, 0x0a1034), .surface = surface, .emblems = {{"table_icon", helm}}, .onlookers = {{"dealer", dealer(host)}},
                       .beam = winnersLight};
    first.otherTables = {like(first, [](CardLook& second) { second.scene = saloon(0x18485c, 0x061824); })};
    return first;
}

}  // namespace art::casino_baccarat_syncres
