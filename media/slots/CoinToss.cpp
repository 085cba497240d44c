// Draws the double-up in which the player tosses a coin: the coin, its stage, the list of what each toss pays, and the
// hero who looks on.
#include "media/parts/Architecture.h"
#include "media/parts/Buttons.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/Celebration.h"
#include "media/slots/Machine.h"
#include "media/slots/words.h"

namespace art {

namespace {

constexpr int coinFrames = 6;  // pictures for one whole turn of the coin

const Hue& hueOfSide(std::string_view side) { return side == "T" ? hue::red : side == "H" ? hue::blue : hue::steel; }

Shape signOfSide(std::string_view side, Point middle, double radius) {
    return side == "T" ? star(middle, 5, radius, radius * .45) : ring(middle, radius * .82, radius * .5);
}

constexpr Point heroFoot{480, 528}, coinFoot{810, 458};  // where the hero and the coin stand

// A beam of light that falls from above onto the stage.
void spotlight(Figure& theatre, Point foot, double half) {
    const double from = 645 + (foot.x - 645) * .5;
    theatre.smudge(facet({{from - 22, -20}, {from + 22, -20}, {foot.x + half, foot.y}, {foot.x - half, foot.y}}),
                   down(0, foot.y, {{0, {0xfff4c8, .44}}, {1, {0xfff0b8, .1}}}), 16);
    theatre.smudge(oval(foot, half, half * .2), {0xfff0b8, .6}, 5);
}

// The stage of a theatre, with a panel for the score at the left. The backdrop is the scene of the game's win
// celebrations. One spotlight falls on the hero, another one on the coin.
void theatre(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    constexpr double boards = 430;
    const Size size = wanted.size;
    const double middle = (heroFoot.x + coinFoot.x) / 2;  // the middle of the stage, without the score at its left
    placed([&](cairo_t* c) { festiveScene(c, look); }, {middle - size.w / 2, 0})(c);
    Figure stage(c, size);
    stage.add(matter::lacquer(5), plate(-20, boards, size.w + 40, 170), down(boards, size.h, {0xd08a44, 0x7c4018, 0x3c1a0a}), [&](cairo_t* c) {
        for (int i = -12; i <= 12; i++) drawn(curve({{645. + i * 46, boards}, {645. + i * 86, size.h + 10}}), {0x2c1408, .6}, 2)(c);
    });
    stage.canvas.put(c);
    Figure light(c, size);
    spotlight(light, heroFoot, 150);
    spotlight(light, coinFoot, 118);
    added([&](cairo_t* c) { light.canvas.put(c); })(c);
    Figure cloths(c, size);
    // The curtain hangs straight behind the score.
    cloths.add(matter::silk, plate(-20, -20, 362, 620), 0xb81434, [](cairo_t* c) {
        for (double fold = -10; fold < 342; fold += 22) {
            drawn(curve({{fold, -20}, {fold, 600}}), {0x4c0414, .7}, 7)(c);
            drawn(curve({{fold + 10, -20}, {fold + 10, 600}}), {0xff8a9a, .4}, 4)(c);
        }
    });
    curtain(cloths, size.w - 84, size.w + 10, 0, 580, 0xb81434, true);
    for (double swag = 60; swag < size.w + 60; swag += 120) {
        cloths.add(matter::cast(metal::gold), oval({swag, -6}, 74, 50));
        cloths.add(matter::silk, oval({swag, -10}, 72, 48), 0xd01c3c, drawn(together({oval({swag, -10}, 56, 34), oval({swag, -10}, 38, 18)}), {0x500414, .5}, 2));
    }
    place(c, cloths.canvas, 6);
    panel(c, {5, 40, 318, 462}, 22, look.panelHue(), look.rim(5));
    headline(c, look, in(words::gamble, wanted.language), {164, 44}, 38, 240, wanted.language);
}

// The desk on which the coin lies. Its front has room for two buttons, one for each side of the coin. `at` is the
// picture's place on the stage.
void tossDesk(cairo_t* c, const SlotLook& look, const Spot& at, Size size) {
    const Point top = coinFoot - Point{at.x, at.y};
    // `back` and `front`: half the width of the desktop at its far and its near edge. `edge`: how far below the coin
    // the desk's front begins.
    constexpr double back = 124, front = 150, edge = 11;
    const double behind = top.y - 14, before = top.y + edge + 8;
    Figure desk(c, size);
    desk.add(matter::lacquer(4), facet({{top.x - back, behind}, {top.x + back, behind}, {top.x + front, before}, {top.x - front, before}}),
             glazed(top.y - 40, top.y + 20, look.panelHue()));
    desk.add(matter::cast(*look.metal), oval(top, 82, 11));
    desk.add(matter::cloth, oval(top - Point{0, 2}, 74, 8), 0xc81c3c);
    place(c, desk.canvas, 4);
    panel(c, {top.x - front, top.y + edge, 2 * front, size.h}, 12, look.panelHue(), look.rim(5));
}

// The hero on a platform, under one garland for each toss that was won.
void tossHero(cairo_t* c, const SlotLook& look, const SymbolArt& art, const Spot& at, int wins, Size size) {
    const Point foot = heroFoot - Point{at.x, at.y};
    glowSpot(c, foot - Point{0, 110}, 140 + 12 * wins, alpha(look.accent, .25 + .08 * wins));
    Figure niche(c, size);
    if (wins > 0)
        for (const double x : {12., size.w - 12}) {  // two posts hold the garlands
            niche.add(matter::forged(metal::gold, 4), wire({{x, 24}, {x, foot.y - 34}}, 9));
            niche.add(matter::cast(metal::gold), plate(x - 11, foot.y - 40, 22, 12, 4));
        }
    for (int garland = 0; garland < wins; garland++) {
        const double y = 46 + garland * 36;
        int number = 0;
        const Line places = placesAlong({{12, y}, {size.w / 2, y + 36}, {size.w - 12, y}}, 25);
        for (const Point flower : places)
            for (const double side : {-1., 1.}) greenLeaf(niche, flower, flower + Point{side * 17, 8}, 5);
        for (const Point flower : places) blossom(niche, flower, 11, number++ % 2 ? lineHue(1 + garland * 3) : Colour(0xfff4e8));
    }
    niche.add(matter::lacquer(5), plate(foot.x - 112, foot.y, 224, 30, 8), glazed(foot.y, foot.y + 30, look.panelHue()));
    niche.add(matter::cast(*look.metal), oval(foot, 122, 17));
    place(c, niche.canvas, 3);
    placed([&](cairo_t* c) { symbolAt(c, art, wins / 7., {300, 268}); }, {2, foot.y - 256})(c);
}

}  // namespace

// Draws the coin after it has turned by `turn` about its horizontal axis. At 0 the player sees `side`, after half a
// turn the other side.
void tossedCoin(cairo_t* c, Point middle, double radius, std::string_view side, double turn) {
    if (std::cos(turn) < 0) side = side == "T" ? "H" : "T";
    const double flat = std::abs(std::cos(turn)), thick = radius * (.05 + .1 * std::abs(std::sin(turn)));
    const auto tilted = [&](const Shape& shape) { return scaled(shape, middle, 1, flat); };
    Figure coin(c, Area{middle.x - radius, middle.y - radius, 2 * radius, 2 * radius}.grown(radius * .2));
    coin.add(matter::cast(metal::bronze), moved(tilted(disc(middle, radius)), {0, thick}));
    coin.add(matter::forged(metal::gold, radius * .1), tilted(disc(middle, radius)));
    coin.add(matter::enamel, tilted(disc(middle, radius * .78)), glazed(middle.y - radius, middle.y + radius, hueOfSide(side)));
    if (!side.empty()) coin.add(matter::chased(metal::gold, radius * .16), tilted(signOfSide(side, middle, radius * .66)));
    place(c, coin.canvas, radius * .03);
}

void addCoinToss(Gallery& gallery, const SlotGame& game) {
    const slots::TossPanelSpec& table = *game.spec.doubleUp.toss();
    const SlotLook& look = game.look;
    const auto lying = [](std::string_view side) {
        return [side](cairo_t* c, const Wanted& wanted) {
            tossedCoin(c, {wanted.size.w / 2, wanted.size.h * .47}, wanted.size.w * .44, side, fullTurn * wanted.frame / coinFrames);
        };
    };
    gallery.add(game.spec.doubleUp.background.key, [&look](cairo_t* c, const Wanted& wanted) { theatre(c, look, wanted); });
    gallery.add(table.stage.picture.key, [&look, &table](cairo_t* c, const Wanted& wanted) {
        tossDesk(c, look, table.stage.at, wanted.size);
    });
    gallery.add(table.back.key, lying(""));
    for (const slots::GuessPanelSpec::Choice& choice : table.choices) {
        const std::string_view side = choice.response;
        gallery.addClip(table.coin(side).prefix, coinFrames, lying(side));
        gallery.add(table.history.pictures.of(side), lying(side));
        gallery.addButton(choice.button.up.key, [&look, side](cairo_t* c, const Wanted& wanted, bool pressed) {
            const Area area{3, 3, wanted.size.w - 6, wanted.size.h - 11};
            button(c, area, {.hue = hueOfSide(side), .pressed = pressed, .metal = look.metal, .corner = 20, .sign = [&](cairo_t* c) {
                Figure sign(c, wanted.size);
                sign.add(matter::chased(metal::gold, 5), signOfSide(side, area.middle(), area.h * .4));
                place(c, sign.canvas, 2);
            }});
        });
    }
    gallery.addClip(table.step.prefix, 2, [&look](cairo_t* c, const Wanted& wanted) {
        const Hue lit{0xffb060, 0xe8500c, 0x8a2004};
        panel(c, Area{0, 0, wanted.size.w, wanted.size.h}.grown(-1.5), 9, wanted.frame ? lit : look.fieldHue(), look.rim(1.8));
    });
}

void addTossHero(Gallery& gallery, const SlotGame& game, const SymbolArt& hero) {
    const slots::TossPanelSpec* table = game.spec.doubleUp.toss();
    if (!table) return;
    gallery.addClip(table->progress.prefix, table->mostWins + 1, [&look = game.look, hero, at = table->progressAt](cairo_t* c, const Wanted& wanted) {
        tossHero(c, look, hero, at, wanted.frame, wanted.size);
    });
}

}  // namespace art
