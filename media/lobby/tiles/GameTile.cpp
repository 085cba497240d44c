#include "media/lobby/tiles/GameTile.h"

#include "media/lobby/heroes/Heroes.h"
#include "media/lobby/tiles/Board.h"
#include "media/lobby/tiles/Emblems.h"
#include "media/paint/Text.h"

namespace art {

const std::vector<GameLook> gameLooks{
    {"slot_velmoriad", "Owlmoon Grove", 0x1a3a86, 0x7cf8b8, metal::gold, forestSpirit},
    {"slot_cadrivex", "Acacia Drumbeat", 0x6e3a0c, 0xf2dfa5, metal::copper, sunsetElephant},
    {"slot_quillomar", "Manta Moonrise", 0x04304e, 0x54f0e0, metal::seaSilver, moonManta},
    {"slot_lissoma", "Heartlock Waltz", 0x6c1c8a, 0xff9ccf, metal::roseGold, heartLocket},
    {"slot_gelvanor", "Bronze Oar Voyage", 0xa04a1a, 0x23b4e0, metal::oldBronze, oaredShip},
    {"roulette_36", "Roulette", 0x24a566, 0xf4e6a0, metal::gold, salonWheel},
    {"roulette_36a", "Blue Marble Roulette", 0x1f62b8, 0xe6ecf2, metal::seaSilver, sailWheel},
    {"roulette_36b", "Rosewood Roulette", 0xc4617a, 0xffd0c0, metal::roseGold, roseWheel},
    {"roulette_24", "Day-and-Night Roulette", 0x5a3fb4, 0xffb84a, metal::gold, sunMoonWheel},
    {"roulette_12", "Clockface Roulette", 0xb07a2c, 0xf6ead0, metal::brass, clockWheel},
};

const GameLook* gameLook(const std::string& id) {
    for (const GameLook& look : gameLooks)
        if (look.id == id) return &look;
    return nullptr;
}

namespace {

const Board board{.size = {180, 180}, .edge = 4, .corner = 17, .heart = {90, 66}};
const Size heroes{180, 130};  // the field that heroes and emblems are drawn on

struct Colours {
    Colour base, accent;
    const Tones& metal;
};

void ground(cairo_t* c, const Colours& look) {
    const Colour foot = look.base * .12;
    const Colour bright =
        saturated(mix(look.base, look.accent, .25) * 1.7, 1.35);  // in the base's hue: the accent alone turns it grey
    Layer layer(c, {0, 0, board.size.w, board.size.h});
    board.ground({{0, look.base * 1.1}, {.55, look.base * .75}, {1, look.base * .22}},
                 {.ray = alpha(bright, .5), .light = alpha(mix(bright, look.accent, .35), .75), .reach = 84})(layer);
    // Dark below, so that the title stands out on any colour.
    clipped(board.shape(1),
            painted(plate(0, 96, 180, 84), down(104, 140, {{0, alpha(foot, 0)}, {1, alpha(foot, .88)}})))(layer);
    innerShadow(layer, {0x02020c, .8}, {0, 0}, 6, 1.1);
    place(c, layer, 2);
}

// The jackpot meter covers it when a game has one.
void flourish(cairo_t* c, const Tones& metal) {
    Figure p(c, board.size);
    p.twins(matter::cast(metal), strand("80,161 50,161", 2.4, .6));
    p.add(matter::chased(metal, 3), facet("90,155 96,161 90,167 84,161"));
    place(c, p.canvas, 1);
}

void title(cairo_t* c, const std::string& text, const Colours& look) {
    label(c, text, fitted(text, {typeface::ornate, 22, .2}, 148), {90, 139},
          {.fill = {{0, white}, {.45, 0xfffbe8}, {1, mix(look.accent, 0xffe08a, .5)}},
           .line = look.base * .12,
           .lineWidth = 1.8,
           .shade = {0, .6},
           .drop = 1.6});
}

void tile(cairo_t* c, const std::string& text, const Colours& look, Size size,
          const std::function<void(Figure&)>& draw) {
    fit(c, board.size, size, [&](cairo_t* c) {
        ground(c, look);
        board.frame(c, look.metal, 4);
        placed(
            [&](cairo_t* c) {
                Figure hero(c, heroes);
                draw(hero);
                hero.outline(alpha(look.base * .15, .95));
                place(c, hero.canvas, 3);
            },
            {9, 9}, .9)(c);
        flourish(c, look.metal);
        title(c, text, look);
    });
}

}  // namespace

void gameTile(cairo_t* c, const GameLook& game, Size size) {
    tile(c, game.title, {game.base, game.accent, game.metal}, size, game.hero);
}

void plainTile(cairo_t* c, const std::string& text, std::uint32_t base, std::uint32_t accent, Emblem emblem,
               Size size) {
    const Colours look{base, accent, metal::gold};
    tile(c, text, look, size, [&](Figure& p) { drawEmblem(p, emblem, look.base, look.accent); });
}

}  // namespace art
