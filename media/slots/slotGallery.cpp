#include <algorithm>

#include "records/Languages.h"
#include "media/paint/Text.h"
#include "media/slots/Celebration.h"
#include "media/slots/FreeBar.h"
#include "media/slots/SlotFeatures.h"
#include "records/slots/celebration.h"

namespace art {

SymbolArt SlotGame::artOf(const slots::Symbol& wanted) const {
    const std::vector<Symbol> letters = look.letters();
    auto letter = letters.begin();
    for (const slots::Symbol& symbol : spec.symbols) {
        auto own = std::ranges::find(look.symbols, symbol.picture, &Symbol::texture);
        if (own == look.symbols.end()) own = std::ranges::find(look.symbols, symbol.code, &Symbol::texture);
        const Symbol* art = own != look.symbols.end() ? &*own : letter != letters.end() ? &*letter++ : nullptr;
        if (symbol.code == wanted.code) return art ? art->draw : SymbolArt{};
    }
    return {};
}

// One picture of a column that turns in place: symbols rush by, a little further on in each picture.
static void rushingColumn(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const auto& symbols = game.spec.symbols;
    const double pitch = game.spec.reel.pitch.y, length = 1.3 * slots::blurOverhang;
    for (int row = -1; row <= game.spec.grid.rows; row++) {
        const SymbolArt art = game.artOf(symbols[std::size_t((row + 1) * 5 + wanted.frame * 7) % symbols.size()]);
        if (art) placed([&](cairo_t* c) { smeared(c, art, {wanted.size.w, pitch + length}, length); }, {0, (row + wanted.frame % 3 / 3.) * pitch - length / 2})(c);
    }
}

void addSymbol(Gallery& gallery, const slots::Symbol& symbol, const SymbolArt& art) {
    gallery.add(symbol.picture, [art](cairo_t* c, const Wanted& wanted) { symbolAt(c, art, 0, wanted.size); });
    gallery.add(symbol.turning(), [art](cairo_t* c, const Wanted& wanted) { smeared(c, art, wanted.size, slots::blurOverhang); });
    gallery.addClip(symbol.clip, winFrames, [art, rise = symbol.rise](cairo_t* c, const Wanted& wanted) {
        // The symbol leaps, but stays within its frame.
        const double phase = double(wanted.frame) / winFrames, up = rise * .2 * std::sin(pi * phase);
        placed([&](cairo_t* c) { symbolAt(c, art, phase, {wanted.size.w, wanted.size.h - rise}); }, {0, rise - up})(c);
    });
}

// The light behind a won symbol: golden rays from the middle, and the game's own colour towards the rim.
static void winnersLight(cairo_t* c, const SlotLook& look, Size size) {
    const Point middle{size.w / 2, size.h / 2};
    const double reach = std::hypot(size.w, size.h) * .52;
    const Colour hue = brightestHue(look);
    const Shape window = plate(1, 1, size.w - 2, size.h - 2, 13);  // as round as the frame around it
    std::vector<Drawing> light{filled(around(middle, reach, {{0, mix(hue, 0xffe07c, .72)}, {.46, mix(hue, 0xffdc6a, .55)}, {.8, hue * .76}, {1, hue * .34}}))};
    constexpr int rays = 14;
    for (int i = 0; i < rays; i++)
        light.push_back(added(painted(facet({middle, middle + dial((i - .25) * 2 * pi / rays, reach), middle + dial((i + .25) * 2 * pi / rays, reach)}),
                                      around(middle, reach * 1.1, {{0, {0xffe9a0, 0}}, {.3, {0xffe9a0, .36}}, {1, {0xffe9a0, 0}}}))));
    light.push_back(drawn(window, alpha(hue * .2, .6), 6));
    clipped(window, all(std::move(light)))(c);
}

static void addSymbols(Gallery& gallery, const SlotGame& game) {
    for (const slots::Symbol& symbol : game.spec.symbols)
        if (const SymbolArt art = game.artOf(symbol)) addSymbol(gallery, symbol, art);
    gallery.addClip(game.spec.reel.spin.prefix, 6, [game](cairo_t* c, const Wanted& wanted) { rushingColumn(c, game, wanted); });
    const SlotLook& look = game.look;
    if (look.standingWild && !game.spec.winFrame.tall.empty())
        gallery.addClip(game.spec.winFrame.tall, winFrames, [&](cairo_t* c, const Wanted& wanted) {
            // The reel's background hides the symbols beneath the tall wild.
            reelBackground(c, {0, 0, wanted.size.w, wanted.size.h}, look, look.ground());
            symbolAt(c, look.standingWild, double(wanted.frame) / winFrames, wanted.size, 3);
        });
    for (const std::string_view name : {game.spec.winFrame.plate.key, slots::wonCell})
        gallery.add(name, [&look](cairo_t* c, const Wanted& wanted) { winnersLight(c, look, wanted.size); });
}

// Polishes a letter like metal: it reflects sky and ground, which meet in a sharp line.
static void polish(cairo_t* c, const std::string& letter, const Font& font, Point at) {
    const double half = inkOf("0", font).h / 2;
    painted(lettering(letter, font, at, 0), down(at.y - half, at.y + half, {{0, {0xffffe8, .8}}, {.42, {0xffe878, .25}}, {.5, {0xffd848, .1}}, {.52, {0xd87000, .45}},
                                                                            {.76, {0xffb020, .2}}, {1, {0xfff098, .6}}}))(c);
}

void addGoldenDigits(Gallery& gallery, const SlotLook& look, std::string_view font, double size) {
    if (std::ranges::count(languages, font, &Language::font) > 0) return;  // the font comes with the client
    // Digits are enlarged until they fill the box around them. Only the largest digits aren't, since their box is just
    // as high as they are.
    const double larger = size > 80 ? 1 : 1.1;
    // Both fonts are equally wide.
    const Font line{larger > 1 ? "Noto Sans Display Bold" : typeface::figures, size}, figures{typeface::figures, size * larger};
    const MetalLettering cast{.line = look.base * .1, .lineWidth = 3.4 * size / 80, .edge = 3.8 * size / 80};
    gallery.addFont(font, {line, [=](cairo_t* c, const std::string& letter, Point at) {
                               metalLabel(c, letter, figures, at, cast, 0);
                               polish(c, letter, figures, at);
                           }});
}

// Adds the digits of a counter that lies over the top of the reels. The client writes them in their usual place and
// size, but they are drawn lower, so that they end where the symbols begin. They are also narrower and closer together,
// to keep their proportions.
static void addLowDigits(Gallery& gallery, const SlotGame& game) {
    const ::Caption& number = game.spec.free.counter.games.number;
    const auto [above, high] = counterField(game);
    constexpr double size = 160, width = .68;
    const double low = .032 * number.size.points;  // how far the digits' middle lies below the middle of their line
    const double height = .9 * high / number.size.points, raised = (above + low) / number.size.points;
    // The client spaces the digits by the font `set`, which is as narrow as the drawn digits.
    const Font figures{typeface::figures, size}, set{"Noto Sans Display Extra-Condensed Thin", size};
    const MetalLettering cast{.line = game.look.base * .1, .lineWidth = 7, .edge = 7.6};
    gallery.addFont(number.font, {set, [=](cairo_t* c, const std::string& letter, Point at) {
                                      const Drawing figure = [&](cairo_t* c) { metalLabel(c, letter, figures, {0, 0}, cast, 0); };
                                      const double wider = inkOf(letter, figures).w * width - inkOf(letter, set).w;
                                      placed(figure, at - Point{wider / 2, size * raised}, width, height)(c);
                                  }});
}

// Adds the fonts for amounts: bright digits for the meters, digits like cast gold for free games.
static void addFonts(Gallery& gallery, const SlotGame& game) {
    const Colour ground = game.look.base * .1;
    const bool small = !game.spec.meters.empty() && std::ranges::all_of(game.spec.meters, smallInItsPlace);
    const Font meters{small ? typeface::heavy : typeface::figures, 40}, drawn{typeface::figures, small ? 48. : 37.};
    // The board that names a won line may cover the foot of a meter, so the digits stand a little higher.
    constexpr double raised = 2.4;
    const Ink bright{
        .fill = {{0, 0xffffff}, {.45, 0xfff3b0}, {1, 0xffb92e}}, .line = ground, .lineWidth = 1.6, .drop = 1.4};
    gallery.addFont("bonusFont", {meters, [=](cairo_t* c, const std::string& letter, Point at) {
                                      label(c, letter, drawn, at - Point{0, raised}, bright, 0);
                                  }});
    for (std::string_view name : {game.spec.free.bar.games.font, game.spec.free.counter.games.number.font, game.spec.total.total.font})
        addGoldenDigits(gallery, game.look, name);
    if (const ::Caption& total = game.spec.total.total; total.size.points > 160)
        addGoldenDigits(gallery, game.look, total.font, 160);
    if (game.spec.free.counter.retreatsTo.x != 0 || isCaptioned(game.spec)) addLowDigits(gallery, game);
}

void headline(cairo_t* c, const SlotLook& look, const std::string& text, Point middle, double size, double room,
              std::string_view language) {
    const Font font = fitted(text, signFace(look).at(size, 2, language), room);
    const double wide = widthOf(text, font) + size * 1.2, high = size * 1.35;
    const Hue glass{mix(look.base, white, .5), look.base, look.base * .4};
    panel(c, {middle.x - wide / 2, middle.y - high / 2, wide, high}, high * .4, glass, look.rim(size * .08));
    metalLabel(c, text, font, middle, {.line = look.base * .1, .lineWidth = size * .07, .edge = size * .06});
}

Gallery slotGallery(const slots::SlotSpec& spec, const SlotLook& look) {
    const SlotGame game{spec, look};
    Gallery gallery;
    addSymbols(gallery, game);
    addFonts(gallery, game);
    addCabinet(gallery, game);
    addLines(gallery, game);
    addBar(gallery, game);
    addFreeGames(gallery, game);
    addCelebration(gallery, game);
    addDoubleUp(gallery, game);
    addGuide(gallery, game);
    if (const SlotFeatures features = featuresOf(spec.id); features.pictures) features.pictures(gallery, game);
    if (look.more) look.more(gallery, game);
    return gallery;
}

}  // namespace art
