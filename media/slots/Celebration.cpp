#include "media/slots/Celebration.h"

#include "media/paint/Text.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "records/slots/celebration.h"

namespace art {

Layer byNight(cairo_t* c, const SlotLook& look, Point lit) {
    Layer scene(c);
    bonusScenery(scene, look);
    blur(scene, 2);
    filled(around(lit, 620, {{0, alpha(look.base * .5, .66)}, {.5, alpha(look.base * .3, .6)}, {1, alpha(look.base * .1, .82)}}))(scene);
    return scene;
}

void onlookers(cairo_t* c, const SlotLook& look, Size board, double title) {
    constexpr Size seat{104, 93};
    if (look.symbols.size() < 2 || board.w < title + 2 * seat.w) return;
    placed([&](cairo_t* c) { symbolAt(c, look.symbols[0].draw, 0, seat); }, {4, 2})(c);
    placed([&](cairo_t* c) { symbolAt(c, look.symbols[1].draw, 0, seat); }, {board.w - seat.w - 4, 2})(c);
}

namespace {

// As large as the whole stage.
void night(cairo_t* c, const SlotLook& look, Size size) {
    const double scale = std::max(size.w / sceneWidth, size.h / sceneHeight);
    const Point middle{size.w / 2, size.h / 2 + 30};  // of what is seen below the header
    Layer scene(c), light = scene.blank();
    placed([&](cairo_t* c) {
        cairo_scale(c, scale, scale);
        look.scene(c, true);
    }, {(size.w - sceneWidth * scale) / 2, size.h - sceneHeight * scale})(scene);
    blur(scene, 1.6);
    filled(around(middle, 620, {{0, alpha(look.base * .4, .4)}, {.5, alpha(look.base * .2, .36)}, {1, alpha(look.base * .08, .66)}}))(scene);
    painted(disc(middle, 400), fading(middle, 400, alpha(saturated(look.accent, 1.2), .5)))(light);
    scene.merge(light, CAIRO_OPERATOR_COLOR_DODGE);
    scene.put(c);
}

// Broad and narrow ones in turn, which fade before the edge.
void rays(cairo_t* c, const SlotLook& look, Size size) {
    constexpr int broad = 12;
    const Point middle{size.w / 2, size.h / 2};
    const double reach = size.w / 2;
    const Colour light = mix(look.accent, white, .45);
    Layer day(c);
    for (int i = 0; i < broad; i++)
        for (const auto& [offset, half] : {std::pair{0., .2}, {.5, .08}}) {
            const double at = (i + offset) * 2 * pi / broad, wide = half * 2 * pi / broad;
            painted(facet({middle, middle + dial(at - wide, reach), middle + dial(at + wide, reach)}),
                    around(middle, reach, {{0, alpha(light, .6)}, {.3, alpha(light, .34)}, {.8, alpha(light, 0)}}))(day);
        }
    blur(day, reach / 240);
    day.put(c);
}

// ---------------------------------------------------------------- jackpots

// Its field waits for the amount. Above that lies the title, between the game's scatter and wild.
void jackpotBoard(cairo_t* c, const SlotGame& game, Size size) {
    rayedBoard(c, game.look, size);
    const ::Area& sum = cashAward.amount.at;
    const Spot corner = slots::celebration.plate.at;
    const Area place{sum.x - corner.x + 16, sum.y - corner.y - 2, sum.width - 32, sum.height};
    field(c, place, 24, game.look.fieldGlass());
    drawn(plate(place, 24), alpha(toneAt(*game.look.metal, .8), .9), 3)(c);
    onlookers(c, game.look, size, 400);
}

void jackpotTitle(cairo_t* c, const SlotLook& look, const std::string& name, const Hue& hue, Size size) {
    panel(c, {6, 6, size.w - 12, size.h - 16}, 40, {hue.light, hue.body, hue.deep}, look.rim(7));
    const auto line = [&](const std::string& text, double high, double y) {
        castLabel(c, text, fitted(text, look.face.at(high, 3), size.w - 70), {size.w / 2, y}, {.line = hue.deep * .3, .lineWidth = 4, .edge = high * .065});
    };
    if (name.empty()) return line("JACKPOT", 74, size.h / 2 - 2);
    line(name, 68, size.h * .37);
    line("JACKPOT", 34, size.h * .74);
}

}  // namespace

void addCelebration(Gallery& gallery, const SlotGame& game) {
    using slots::celebration;
    gallery.add(celebration.night.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { night(c, look, wanted.size); });
    gallery.add(celebration.rays.picture.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { rays(c, look, wanted.size); });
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
        onlookers(c, look, wanted.size, 560);
    });
}

}  // namespace art
