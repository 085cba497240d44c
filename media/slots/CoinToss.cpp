// The double-up on a coin: the coin, its stage, the ladder of what the tosses pay, and who watches them.
#include "media/parts/Architecture.h"
#include "media/parts/Buttons.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/Machine.h"
#include "media/slots/words.h"

namespace art {

namespace {

constexpr int coinFrames = 6;  // of a whole turn

const Hue& hueOfSide(std::string_view side) { return side == "T" ? hue::red : side == "H" ? hue::blue : hue::steel; }

Shape signOfSide(std::string_view side, Point middle, double radius) {
    return side == "T" ? star(middle, 5, radius, radius * .45) : ring(middle, radius * .82, radius * .5);
}

void scoreTable(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    filled(around({164, 120}, 600, {{0, look.base * 1.2}, {1, look.base * .2}}))(c);
    panel(c, {5, 40, 318, 462}, 22, look.glass(), look.rim(4));
    headline(c, look, in(words::gamble, wanted.language), {164, 44}, 36, 220, wanted.language);
}

void tossStage(cairo_t* c, const SlotLook& look, Size size) {
    const double x = 178;  // of the coin
    filled(around({x, 360}, 380, {{0, look.base * .9}, {1, look.base * .12}}))(c);
    Figure beam(c, size);
    beam.smudge(facet({{x - 26, -30}, {x + 26, -30}, {x + 112, 460}, {x - 112, 460}}), down(0, 460, {{0, {0xfff4d0, .5}}, {1, {0xfff4d0, .1}}}), 9);
    added([&](cairo_t* c) { beam.canvas.put(c); })(c);
    Figure stage(c, size);
    stage.add(matter::lacquer(4), plate(-10, 440, size.w + 20, 140), down(440, 570, {0xb8743c, 0x4a2410}), [](cairo_t* c) {
        for (double board = -4; board <= 4; board++) drawn(curve({{178 + board * 40, 440}, {178 + board * 62, 570}}), {0x2c1408, .6}, 1.6)(c);
    });
    stage.add(matter::cast(*look.metal), oval({x, 458}, 92, 15));
    stage.add(matter::cloth, oval({x, 454}, 84, 11), 0xc81c3c);
    curtain(stage, -14, 74, 0, 462, 0xb81434, false);
    curtain(stage, size.w - 56, size.w + 14, 0, 462, 0xb81434, true);
    for (double swag = 41; swag < size.w; swag += 82) {
        stage.add(matter::cast(metal::gold), oval({swag, 4}, 50, 44));
        stage.add(matter::silk, oval({swag, 0}, 48, 42), 0xd01c3c, drawn(together({oval({swag, 0}, 38, 30), oval({swag, 0}, 26, 18)}), {0x500414, .5}, 2));
    }
    stage.canvas.put(c);
}

void tossHero(cairo_t* c, const SlotLook& look, const SymbolArt& hero, int wins, Size size) {
    placed([&](cairo_t* c) { look.scene(c, true); }, {0, 0})(c);
    filled(alpha(look.base * .25, .55))(c);
    const Point middle{size.w / 2, 420};
    glowSpot(c, middle, 150 + 22 * wins, alpha(look.accent, .3 + .07 * wins));
    Figure niche(c, size);
    for (int garland = 0; garland < wins; garland++) {
        const double y = 10 + garland * 40;
        int number = 0;
        const Line places = placesAlong({{4, y}, {size.w / 2, y + 36}, {size.w - 4, y}}, 25);
        for (const Point at : places)
            for (const double side : {-1., 1.}) greenLeaf(niche, at, at + Point{side * 17, 8}, 5);
        for (const Point at : places) blossom(niche, at, 11, number++ % 2 ? lineHue(1 + garland * 3) : Colour(0xfff4e8));
    }
    niche.add(matter::lacquer(5), plate(middle.x - 112, 528, 224, 60, 8), glazed(528, 580, look.glass()));
    niche.add(matter::cast(*look.metal), oval({middle.x, 528}, 122, 17));
    for (const double x : {0., size.w - 7}) niche.add(matter::cast(*look.metal), plate(x, -10, 7, size.h + 20));
    place(c, niche.canvas, 2);
    placed([&](cairo_t* c) { symbolAt(c, hero, wins / 7., {300, 268}); }, {2, 272})(c);
}

}  // namespace

// It turns about its lying axis, and shows its other side on the way.
void tossCoin(cairo_t* c, Point middle, double radius, std::string_view side, double turn) {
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
    const slots::TossTable& table = *game.spec.doubleUp.toss();
    const SlotLook& look = game.look;
    const auto lying = [](std::string_view side) {
        return [side](cairo_t* c, const Wanted& wanted) {
            tossCoin(c, {wanted.size.w / 2, wanted.size.h * .47}, wanted.size.w * .44, side, fullTurn * wanted.frame / coinFrames);
        };
    };
    gallery.add(game.spec.doubleUp.background.key, [&look](cairo_t* c, const Wanted& wanted) { scoreTable(c, look, wanted); });
    gallery.add(table.stage.picture.key, [&look](cairo_t* c, const Wanted& wanted) { tossStage(c, look, wanted.size); });
    gallery.add(table.back.key, lying(""));
    for (const slots::GuessTable::Choice& choice : table.choices) {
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
        panel(c, Area{0, 0, wanted.size.w, wanted.size.h}.grown(-1.5), 9, wanted.frame ? lit : look.fieldGlass(), look.rim(1.8));
    });
}

void addTossHero(Gallery& gallery, const SlotGame& game, const SymbolArt& hero) {
    const slots::TossTable* table = game.spec.doubleUp.toss();
    if (!table) return;
    gallery.addClip(table->progress.prefix, table->mostWins + 1, [&look = game.look, hero](cairo_t* c, const Wanted& wanted) {
        tossHero(c, look, hero, wanted.frame, wanted.size);
    });
}

}  // namespace art
