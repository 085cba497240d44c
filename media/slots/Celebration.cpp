#include "media/slots/Celebration.h"

#include "media/paint/Text.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "media/slots/Logo.h"
#include "records/slots/celebration.h"

namespace art {

Colour blaze(const SlotLook& look) {
    const auto [least, most] = std::minmax({look.base.r, look.base.g, look.base.b});
    const bool dull = most - least < .63 * most;  // such a ground has no hue worth the name
    Colour vivid = saturated(dull ? look.accent : look.base, 1.3);
    if (vivid.r > vivid.g) vivid.g = std::min(vivid.g, .7 * vivid.r);  // amber: yellow turns to olive in the dark
    return vivid * (1 / std::max({vivid.r, vivid.g, vivid.b}));
}

static constexpr Colour gold = 0xffc02a;

// Broad and narrow wedges of light, which end before `reach`.
static Drawing sunburst(Point sun, double reach, int rays, const Tones& light) {
    std::vector<Drawing> wedges;
    for (int i = 0; i < rays; i++) {
        const double at = i * 2 * pi / rays, half = pi / rays * (i % 2 ? .32 : .62);
        wedges.push_back(painted(facet({sun, sun + dial(at - half, reach), sun + dial(at + half, reach)}), around(sun, reach, light)));
    }
    return all(std::move(wedges));
}

void sunrise(Layer& scene, const SlotLook& look, Point sun, double radius) {
    const Colour hue = blaze(look);
    Layer light = scene.blank(), glow = scene.blank();
    filled(around(sun, 620, {{0, alpha(hue * .7, .7)}, {.5, alpha(hue * .36, .84)}, {1, alpha(hue * .09, .94)}}))(scene);
    sunburst(sun, 680, 22, {{0, alpha(hue, .9)}, {.5, alpha(hue * .86, .8)}, {1, alpha(hue * .6, .12)}})(light);
    blur(light, 1.6);
    scene.merge(light);
    painted(disc(sun, radius * 1.4), fading(sun, radius * 1.4, alpha(gold, .9)))(glow);
    scene.merge(glow, CAIRO_OPERATOR_SCREEN);
    painted(disc(sun, radius), around(sun, radius, {{0, 0xfff4c0}, {.5, alpha(gold, .85)}, {1, alpha(gold, 0)}}))(scene);
}

namespace {

constexpr Size stage{960, 640};
constexpr Point heart{480, 336};  // where what is won stands

// The game's scene, far out of focus. Behind what is won the sun rises.
void night(cairo_t* c, const SlotLook& look, Size size) {
    cairo_scale(c, size.w / stage.w, size.h / stage.h);
    const double scale = stage.h / sceneHeight;
    Layer scene(c);
    placed([&](cairo_t* c) {
        cairo_scale(c, scale, scale);
        look.scene(c, true);
    }, {(stage.w - sceneWidth * scale) / 2, 0})(scene);
    blur(scene, 7);
    sunrise(scene, look, heart, 330);
    scene.put(c);
}

// They turn before the night's own.
void rays(cairo_t* c, Size size) {
    Layer day(c);
    sunburst({size.w / 2, size.h / 2}, size.w / 2, 16, {{0, {0xfff6c8, .7}}, {.4, {0xffe070, .4}}, {.9, {0xffd040, 0}}, {1, {0xffd040, 0}}})(day);
    blur(day, size.w / 480);
    day.put(c);
}

// ---------------------------------------------------------------- guests

// Gold that lies highest at the outer edge and runs out towards the middle.
void bank(cairo_t* c, Size size, double side) {
    Dice dice(side > 0 ? 3 : 14);
    const double outer = side > 0 ? size.w : 0;
    for (int row = 5; row >= 0; row--)
        for (double in = -8; in < size.w - 26; in += 25) {
            const double up = row * 12 + dice.between(-3, 3), shift = dice.between(-7, 7);
            const CoinPose lying{dice.between(.55, 1.25), pi / 2 + dice.between(-.5, .5), dice.between(0, 3)};
            if (up < 62 * std::pow(1 - in / size.w, 1.2)) starCoin(c, {outer - side * (in + shift), size.h - 6 - up}, 20, lying);
        }
}

// The game's hero and a companion stand knee-deep in gold, in front of what is won.
void guest(cairo_t* c, Size size, double side, const Drawing& who) {
    Layer body(c);
    who(body);
    Layer halo = body.blank();
    shadow(halo, body, alpha(gold, .8), {0, 0}, 9, 1.6);
    fade(halo, filled(down(0, 22, {{0, alpha(white, 0)}, {1, white}})));  // before the picture's edge cuts it
    halo.put(c);
    place(c, body, 4);
    bank(c, size, side);
}

constexpr double cheering = 300;  // wide

Drawing winnerOf(const SlotLook& look) {
    if (look.winner) return look.winner;
    return [&look](cairo_t* c) { heroOf(c, look, {-6, 98, 296, 214}); };
}

// Its second picture: the first is often the hero himself.
Drawing companionOf(const SlotGame& game) {
    if (game.look.companion) return game.look.companion;
    return [game](cairo_t* c) {
        SymbolArt art;
        int pictures = 0;
        for (const slots::Symbol& symbol : game.spec.symbols)  // scatters, wilds and the like have longer codes
            if (symbol.code.size() == 1 && ++pictures == 2) art = game.artOf(symbol);
        if (!art) return;
        constexpr double zoom = 210 / symbolHeight;
        placed([&](cairo_t* c) { drawnSymbol(c, art).put(c); }, {cheering - symbolWidth * zoom - 4, 100}, zoom)(c);
    };
}

// ---------------------------------------------------------------- jackpots

// Its field waits for the amount. Above that lies the title.
void jackpotBoard(cairo_t* c, const SlotGame& game, Size size) {
    rayedBoard(c, game.look, size);
    const ::Area& sum = slots::celebration.amount.at;
    const Spot corner = slots::celebration.plate.at;
    const Area place{sum.x - corner.x + 16, sum.y - corner.y - 2, sum.width - 32, sum.height};
    field(c, place, 24, game.look.fieldGlass());
    drawn(plate(place, 24), alpha(toneAt(*game.look.metal, .8), .9), 3)(c);
}

void jackpotTitle(cairo_t* c, const SlotLook& look, const std::string& name, const Hue& hue, Size size) {
    panel(c, {6, 6, size.w - 12, size.h - 16}, 40, {hue.light, hue.body, hue.deep}, look.rim(7));
    const auto line = [&](const std::string& text, double high, double y) {
        castLabel(c, text, fitted(text, look.face.at(high, 3), size.w - 70), {size.w / 2, y}, {.line = hue.deep * .3, .lineWidth = 4, .edge = high * .065});
    };
    if (name.empty()) return line("JACKPOT", 90, size.h / 2 - 2);
    line(name, 84, size.h * .37);
    line("JACKPOT", 42, size.h * .75);
}

}  // namespace

void addCelebration(Gallery& gallery, const SlotGame& game) {
    using slots::celebration;
    gallery.add(celebration.night.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { night(c, look, wanted.size); });
    gallery.add(celebration.rays.picture.key, [](cairo_t* c, const Wanted& wanted) { rays(c, wanted.size); });
    gallery.add(celebration.hero.picture.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        guest(c, wanted.size, -1, winnerOf(look));
    });
    gallery.add(celebration.companion.picture.key, [game](cairo_t* c, const Wanted& wanted) {
        guest(c, wanted.size, 1, placed(companionOf(game), {wanted.size.w - cheering, 0}));
    });
    gallery.add(celebration.plate.picture.key, [game](cairo_t* c, const Wanted& wanted) { jackpotBoard(c, game, wanted.size); });
    gallery.add(celebration.title.picture.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        jackpotTitle(c, look, "", hue::violet, wanted.size);
    });
    for (const slots::Meter& meter : game.spec.meters)
        gallery.add(slots::titleOf(meter.role), [&look = game.look, named = meterLook(meter.role)](cairo_t* c, const Wanted& wanted) {
            jackpotTitle(c, look, named.name, named.hue, wanted.size);
        });
    gallery.add(slots::totalBoard.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        rayedBoard(c, look, wanted.size);
    });
}

}  // namespace art
