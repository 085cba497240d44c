#include "media/lobby/tiles/GameTile.h"

#include "media/lobby/heroes/Heroes.h"
#include "media/lobby/tiles/Board.h"
#include "media/lobby/tiles/Emblems.h"

namespace lobby {

using namespace art;

const std::vector<GameLook> gameLooks{
    {"slot_velmoriad", "Owlmoon Grove",          0x1a3a86, 0x7cf8b8, metal::gold,     forestSpirit},
    {"slot_cadrivex",  "Acacia Drumbeat",        0x6e3a0c, 0xf2dfa5, metal::copper,   sunsetElephant},
    {"slot_quillomar", "Manta Moonrise",         0x04304e, 0x54f0e0, metal::silver,   moonManta},
    {"slot_lissoma",   "Heartlock Waltz",        0x6c1c8a, 0xff9ccf, metal::roseGold, heartLocket},
    {"slot_gelvanor",  "Bronze Oar Voyage",      0xa04a1a, 0x23b4e0, metal::bronze,   oaredShip},
    {"roulette_36",    "Roulette",               0x24a566, 0xf4e6a0, metal::gold,     salonWheel},
    {"roulette_36a",   "Blue Marble Roulette",   0x1f62b8, 0xe6ecf2, metal::silver,   sailWheel},
    {"roulette_36b",   "Rosewood Roulette",      0xc4617a, 0xffd0c0, metal::roseGold, roseWheel},
    {"roulette_24",    "Day-and-Night Roulette", 0x5a3fb4, 0xffb84a, metal::gold,     sunMoonWheel},
    {"roulette_12",    "Clockface Roulette",     0xb07a2c, 0xf6ead0, metal::brass,    clockWheel},
};

const GameLook* gameLook(const std::string& id) {
    for (const GameLook& look : gameLooks)
        if (look.id == id) return &look;
    return nullptr;
}

namespace {

const Board board{.size = {180, 180}, .edge = 4, .corner = 17, .heart = {90, 66}};
const Size heroes{180, 130};  // the field that heroes and emblems are drawn on

struct Colours { C base, accent; const Stops& metal; };

Layer ground(const Colours& look) {
    const C foot = mul(look.base, .12);
    const C bright = sat(mul(mix(look.base, look.accent, .25), 1.7), 1.35);  // in the base's hue: the accent alone turns it grey
    const Stops depth{{0, mul(look.base, 1.1)}, {.55, mul(look.base, .75)}, {1, mul(look.base, .22)}};
    Layer l = board.ground(depth, {.ray = al(bright, .5), .glow = al(mix(bright, look.accent, .35), .75), .reach = 84});
    clipped(l.c, board.shape(1), [&](cairo_t* c) {  // dark below, so that the title stands out on any colour
        fill(c, plate(0, 96, 180, 84, 0), down(104, 140, {{0, al(foot, 0)}, {1, al(foot, .88)}}));
    });
    inner(l, hex(0x02020c, .8), 0, 0, 6, 1.1);
    return l;
}

// The jackpot meter covers it when a game has one.
Layer flourish(const Stops& metal) {
    Picture p(board.size.w, board.size.h);
    p.twins(matter::cast(metal), limb("80,161 50,161", 2.4, .6));
    p.add(matter::chased(metal, 3), facet("90,155 96,161 90,167 84,161"));
    return std::move(p.acc);
}

void title(cairo_t* c, const std::string& text, const Colours& look) {
    const Stops fill{{0, hex(0xffffff)}, {.45, hex(0xfffbe8)}, {1, mix(look.accent, hex(0xffe08a), .5)}};
    label(c, text, fitted(text, {DISPLAY, 22, .2}, 148), 90, 139, {fill, mul(look.base, .12), 1.8, hex(0, .6), 1.6});
}

Layer tile(const std::string& text, const Colours& look, Size size, const std::function<void(Picture&)>& draw) {
    return atSize(board.size, size, [&] {
        Layer hero = atSize(heroes, {162, 117}, [&] {
            Picture p(heroes.w, heroes.h);
            draw(p);
            return p.finished(al(mul(look.base, .15), .95));
        });
        Layer l = sheet(board.size);
        place(l.c, ground(look), {0, 0}, 2);
        place(l.c, board.frame(look.metal, 4), {0, 0});
        place(l.c, hero, {9, 9}, 3);
        place(l.c, flourish(look.metal), {0, 0}, 1);
        title(l.c, text, look);
        return l;
    });
}

}  // namespace

Layer gameTile(const GameLook& game, Size size) {
    return tile(game.title, {hex(game.base), hex(game.accent), game.metal}, size, game.hero);
}

Layer plainTile(const std::string& text, uint32_t base, uint32_t accent, Emblem emblem, Size size) {
    const Colours look{hex(base), hex(accent), metal::gold};
    return tile(text, look, size, [&](Picture& p) { drawEmblem(p, emblem, look.base, look.accent); });
}

}  // namespace lobby
