/*
 * Finds or makes up the look of a slot game, and turns a look into sketches of its machine and
 * symbols. A game with no look of its own gets cut stones on a plain look taken from its lobby
 * tile. A look becomes a gallery of draw functions with a matching asset list; the functions are
 * stored and later called with the wanted size and frame. Looks and sketches are handed out by
 * reference from static storage.
 */
#include "media/slots/sketches.h"

#include <algorithm>
#include <mutex>

#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"

namespace art {

static SymbolArt stoneFor(std::string_view code, int number, const Tones& metal) {
    // The result outlives this call but keeps metal by reference and code as a view, so both must
    // stay alive as long as the look does.
    return [=, &metal](Figure& figure, double phase) {
        Line outline;
        // Four to eight corners, starting over at number 5. At swing 1 the stone has turned by .3
        // of a corner step: for number 3, with 7 corners, about 15 degrees.
        for (int i = 0, corners = 4 + number % 5; i < corners; i++)
            outline.push_back(polar({75, 64}, (i + .3 * swing(phase)) * fullTurn / corners - pi / 2, 56));
        cutGem(figure, outline, lineHue(1 + 3 * number));
        if (code == slots::wild) nameplate(figure, "WILD", wildGreen, metal);
        if (code == slots::scatter) nameplate(figure, "SCATTER", scatterViolet, metal);
        figure.outline({0x140626, .95});
    };
}

const SlotLook& lookFor(const slots::SlotSpec& spec) {
    if (const SlotLook* look = slotLook(spec.id)) return *look;
    static std::mutex mutex;
    static std::map<std::string_view, SlotLook> plain;
    // Held while the map is searched and filled. The reference handed out stays valid after
    // unlocking, since std::map does not move its entries when others are added.
    const std::lock_guard lock(mutex);
    if (plain.contains(spec.id)) return plain.at(spec.id);

    const TileLook& tile = *std::ranges::find(tileLooks(), spec.id, &TileLook::id);
    SlotLook& look = plain.emplace(spec.id, plainLook(tile)).first->second;
    // The last six symbols get no stone, but at least two stones are made: 11 symbols give 5, and
    // 7 give 2. The size becomes an int before the subtraction, because an unsigned one would wrap
    // below six.
    for (int i = 0; i < std::max<int>(2, int(spec.symbols.size()) - 6); i++)
        look.symbols.push_back({std::string(spec.symbols[i].picture), stoneFor(spec.symbols[i].code, i, tile.metal)});
    return look;
}

// The machine between spins, with all its pay lines or, in free games, with the bar of free games.
static void machineAtRest(cairo_t* c, const SlotGame& game, const std::vector<Symbol>& symbols, bool freeGames) {
    const slots::ReelSpec& reel = game.spec.reel;
    const slots::LineSpec& lines = game.spec.lines;
    const Gallery gallery = slotGallery(game.spec, game.look);
    const auto put = [&](std::string_view name, const ::Area& at, int frame = 0, double strength = 1) {
        const auto* work = gallery.find(name);
        if (name.empty() || !work || at.width <= 0) return;
        // Places count the header in, while this picture starts below it, so headerHeight comes
        // off y. The shift on the next line lets the work draw from its own corner.
        Layer picture(c, {at.x, at.y - headerHeight, at.width, at.height});
        cairo_translate(picture, at.x, at.y - headerHeight);
        work->draw(picture, {.size = {at.width, at.height}, .frame = frame});
        picture.put(c, strength);
    };
    const auto putArt = [&](const Art& art, Spot at) { put(art.key, {at.x, at.y, double(art.width), double(art.height)}); };
    const auto putAll = [&](slots::Role role) {
        for (const slots::Element& element : game.spec.scene)
            if (element.role == role) putArt(element.art, element.at);
    };

    placed([&](cairo_t* c) { cabinet(c, game, [&](cairo_t* c) { game.look.scene(c, freeGames); }); }, {0, 0})(c);
    const slots::Role back = freeGames && has(game.spec, slots::Role::freeBack) ? slots::Role::freeBack : slots::Role::back;
    for (const slots::Element& element : game.spec.scene)
        if (element.role == back) put(element.art.key, {0, headerHeight, sceneWidth, sceneHeight});
    std::size_t next = 0;
    // Symbols are dealt row by row and start over when used up: with 12 symbols on 5 columns, the
    // third cell of the third row shows the first again. The list must not be empty, or the
    // remainder would divide by zero.
    for (int row = 0; row < game.spec.grid.rows; row++)
        for (int column = 0; column < game.spec.grid.columns; column++)
            placed([&](cairo_t* c) { symbolAt(c, symbols[next++ % symbols.size()].draw, 0, {reel.cell.width, reel.cell.height}); },
                   {reel.at.x + column * reel.pitch.x, reel.at.y + row * reel.pitch.y - headerHeight})(c);
    // The more lines, the fainter: 5 are drawn in full, 10 at half strength, 20 or more at a
    // quarter.
    for (int line = 1; !freeGames && line <= lines.count; line++)
        put(numbered(lines.picture, line), slots::linePlace(game.spec, line), 0, std::clamp(5. / lines.count, .25, 1.));
    for (std::size_t side = 0; side < lines.boxes.size(); side++)
        for (int place = 0; const int line : lines.boxes[side])
            put(numbered(lines.box, line), {lines.boxX[side], lines.boxTop(side, place++), lines.boxSize.width, lines.boxSize.height},
                std::max(0, lines.frames.played));
    for (const slots::Meter& meter : game.spec.meters) putArt(meter.plate, meter.plateAt);
    if (freeGames) putArt(game.spec.free.bar.picture, {0, headerHeight});
    else putAll(slots::Role::logo);
}

static Sketches sketched(const SlotLook& look) {
    static const slots::SlotSpec usual{.reel = {.at = {110, 150}, .pitch = {150, 134}, .cell = {140, 134}}};
    const slots::SlotSpec* record = slots::find(look.id);
    const SlotGame game{record ? *record : usual, look};
    std::vector<Symbol> symbols = look.symbols;
    std::ranges::copy(look.letters(), std::back_inserter(symbols));

    Gallery gallery;
    AssetList assets;
    const auto add = [&](const std::string& name, Extent size, Gallery::Draw draw) {
        gallery.add(name, std::move(draw));
        assets.add(Asset::picture, name, size);
    };
    for (const bool freeGames : {false, true})
        add(freeGames ? "machine_free" : "machine", {sceneWidth, sceneHeight},
            [=](cairo_t* c, const Wanted&) { machineAtRest(c, game, symbols, freeGames); });
    // Holds look by reference, and sketchesOf keeps the result in a static map, so the look must
    // live as long as the sketches do.
    if (look.bonusScene) add("bonus_scene", {sceneWidth, sceneHeight}, [&](cairo_t* c, const Wanted&) { look.bonusScene(c); });
    if (record) return {gallery, assets.list};

    const auto addSymbol = [&](const std::string& name, const SymbolArt& art, int rows) {
        const Extent size{symbolWidth, rows * symbolHeight};
        // One function serves both the still picture and the clip: frame 0 is phase 0, and the
        // cast keeps the division from being cut to a whole number.
        const Gallery::Draw draw = [=](cairo_t* c, const Wanted& wanted) {
            symbolAt(c, art, double(wanted.frame) / winFrames, wanted.size, rows);
        };
        add(name, size, draw);
        gallery.addClip(name + "_", winFrames, draw);
        assets.add(Asset::clip, name + "_", size);
    };
    for (const Symbol& symbol : symbols) addSymbol(symbol.texture, symbol.draw, 1);
    if (look.standingWild) addSymbol("standing", look.standingWild, 3);
    if (look.reelCover) addSymbol("cover", look.reelCover, 1);
    return {gallery, assets.list};
}

const Sketches& sketchesOf(const SlotLook& look) {
    static std::map<std::string, Sketches> made;
    return made.try_emplace(look.id, sketched(look)).first->second;
}

}  // namespace art
