// Free games: the lead-in, the bar with what is left and won, and the total.
#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/parts/Coins.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/Machine.h"
#include "media/slots/words.h"

namespace art {

namespace {

void caption(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room) {
    label(c, text, fitted(text, {typeface::heavy, size, .6}, room), at,
          {.fill = {{0, white}, {1, mix(look.glass().light, white, .4)}},
           .line = look.base * .15,
           .lineWidth = 1.2,
           .drop = 1.2});
}

// A value's box, seen around the place where the screen writes.
void valueBox(cairo_t* c, const SlotLook& look, const ::Area& at, double above) {
    field(c, {at.x - 9, at.y - above, at.width + 18, at.height + 2 * above}, 12, look.fieldGlass());
}

// ---------------------------------------------------------------- bar

void freeBar(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const SlotLook& look = game.look;
    const slots::FreeBar& bar = game.spec.free.bar;
    const Size size = wanted.size;
    const Hue glass{mix(look.accent, white, .3), mix(look.base, look.accent, .18), look.base * .3};
    panel(c, {-12, -14, size.w + 24, size.h + 6}, 16, glass, look.rim(4));
    const double middle = bar.games.at.y + bar.games.at.height / 2;
    valueBox(c, look, bar.games.at, -4);
    caption(c, look, in(words::freeGames, wanted.language), 24, {(bar.games.at.x + 4) / 2, middle},
            bar.games.at.x - 40);
    valueBox(c, look, bar.win.at, -4);
    const double left =
        std::max(bar.games.at.x + bar.games.at.width, bar.multiplier.at.x + bar.multiplier.at.width * .8);
    caption(c, look, in(words::win, wanted.language), 24, {(left + bar.win.at.x) / 2 + 10, middle},
            bar.win.at.x - left - 36);
    coin(c, {(bar.win.at.x + bar.win.at.width + size.w) / 2, middle}, 22);
}

// ---------------------------------------------------------------- total

void totalFrame(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const SlotLook& look = game.look;
    const slots::TotalWinSpec& total = game.spec.total;
    const Size size = wanted.size;
    const Hue glass = look.glass();
    panel(c, {14, 36, size.w - 28, size.h - 50}, 30, glass, look.rim(7), .97);
    clipped(plate(24, 46, size.w - 48, size.h - 70, 22), [&](cairo_t* c) {
        for (int i = 0; i < 18; i++) {
            const Point sun{size.w / 2, 60};
            painted(facet({sun, sun + dial(i * pi / 9, 520), sun + dial((i + .5) * pi / 9, 520)}),
                    fading(sun, 420, alpha(look.accent, .2)))(c);
        }
    })(c);
    for (auto [name, at] : {std::pair{words::gameWin, &total.game.at}, {words::featureWin, &total.feature.at}}) {
        valueBox(c, look, *at, 0);
        caption(c, look, in(name, wanted.language), 18, {at->x + at->width / 2, at->y - 17}, at->width);
    }
    valueBox(c, look, total.total.at, 4);
    headline(c, look, in(words::totalWin, wanted.language), {size.w / 2, 44}, 46, 400, wanted.language);
}

// ---------------------------------------------------------------- lead-in

constexpr int introFrames = 15;

// Coins and sparks fly out from behind the words.
void burst(cairo_t* c, Size size, const SlotLook& look, double t) {
    const Point middle{size.w / 2, size.h / 2};
    Dice dice(11);
    for (int i = 0; i < 26; i++) {
        const double angle = dice.between(0, 2 * pi), far = dice.between(.45, 1) * (.25 + .75 * t),
                     size2 = dice.between(7, 15), spin = dice.between(0, 3);
        const Point at = middle + Point{std::cos(angle) * far * size.w * .47, std::sin(angle) * far * size.h * .44};
        if (i % 3)
            glowSpot(c, at, size2 * 1.6 * (1 - .5 * t), alpha(mix(look.accent, white, .3), .9));
        else
            starCoin(c, at, size2, {spin + t * 4, angle, t * 3});
    }
}

// The words spring up, shine, and stay for the last moments.
void lead(cairo_t* c, const SlotGame& game, const Wanted& wanted, double t) {
    const SlotLook& look = game.look;
    const Size size = wanted.size;
    const double grown = t < .2 ? smooth(0, .2, t) * 1.12 : 1 + .12 * smooth(.34, .2, t);
    const Point middle{size.w / 2, size.h / 2};
    glowSpot(c, middle, size.h * .5 * grown, alpha(look.accent, .6 * grown));
    burst(c, size, look, smooth(0, 1, t));
    struct Row {
        std::string text;
        Font font;
        double y;
    };
    const std::string games = in(words::freeGames, wanted.language);
    const Row rows[] = {{std::to_string(game.spec.free.award), {look.face.ranks, size.h * .54, 2}, -size.h * .17},
                        {games, fitted(games, look.face.at(size.h * .27, 2, wanted.language), size.w - 110),
                         size.h * .23}};
    const double gleam = lerp(-size.w * .7, size.w * .7, smooth(.3, .8, t));
    const Drawing words = [&](cairo_t* c) {
        for (const Row& row : rows) {
            castLabel(c, row.text, row.font, {0, row.y},
                      {.line = look.base * .1, .lineWidth = 6, .edge = row.font.size * .075});
            added(painted(lettering(row.text, row.font, {0, row.y}),
                          along({gleam - 50, 0}, {gleam + 50, 24},
                                {{0, {0xffffff, 0}}, {.5, {0xffffff, .8}}, {1, {0xffffff, 0}}})))(c);
        }
    };
    placed(words, middle, std::max(.05, grown))(c);
}

void banner(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    panel(c, {12, 12, wanted.size.w - 24, wanted.size.h - 30}, 34, game.look.glass(), game.look.rim(6), .92);
    lead(c, game, wanted, 1);
}

}  // namespace

void addFreeGames(Gallery& gallery, const SlotGame& game) {
    const slots::FreeSpec& free = game.spec.free;
    gallery.add(free.bar.picture.key, [game](cairo_t* c, const Wanted& wanted) { freeBar(c, game, wanted); });
    gallery.add(game.spec.total.frame.key, [game](cairo_t* c, const Wanted& wanted) { totalFrame(c, game, wanted); });
    gallery.add(free.banner.key, [game](cairo_t* c, const Wanted& wanted) { banner(c, game, wanted); });
    gallery.addClip(free.intro, introFrames, [game](cairo_t* c, const Wanted& wanted) {
        lead(c, game, wanted, double(wanted.frame) / (introFrames - 1));
    });
    addWordedButton(gallery, game.look, game.spec.total.button.key, words::goOn, hue::green);
}

}  // namespace art
