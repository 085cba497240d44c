/*
 * Builds the look of each listed game and finds it by id. `plainLook` derives a complete set of
 * simple drawings from the tile, and `dressed` then lets the game's own `dress` replace what it
 * wants. `slotLooks` does this once and keeps the results, and `slotLook` returns pointers into
 * that list. A new game needs an entry in the list and the two functions that it declares.
 */
#include "media/slots/SlotLook.h"

#include <algorithm>

#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Gems.h"
#include "media/parts/Panels.h"

namespace art {

// The hue goes from light to deep. It is computed on each call, so it follows a `base` that
// `dress` has changed.
Hue SlotLook::panelHue() const { return {mix(base, white, .35), base * .5, base * .2}; }

Hue SlotLook::fieldHue() const { return {panelHue().light, base * .3, base * .1}; }

// The order of the names matters: each symbol stores its position, ace 0 to nine 5, and passes it
// to `rankLetter`. Face and ranks are read when a letter is drawn, not when the list is made.
std::vector<Symbol> SlotLook::letters() const {
    std::vector<Symbol> all;
    for (const char* name : {"ace", "king", "queen", "jack", "ten", "nine"})
        all.push_back({name, [this, rank = int(all.size())](Figure& figure, double phase) {
                           rankLetter(figure, rank, face, ranks, phase);
                       }});
    return all;
}

// Declares both functions in a namespace named after the game, so that the list below can use them
// without a header for each game.
#define EACH(game) namespace game { TileLook tile(); void dress(SlotLook&); }
#include "media/slots/games.list"
#undef EACH

// The drawings copy the colours but refer to the tile's metal, which must therefore outlive the
// look. They keep the tile's colours even if `dress` later changes `base` or `accent`.
SlotLook plainLook(const TileLook& tile) {
    const Colour base = tile.base, accent = tile.accent;
    SlotLook look;
    look.id = tile.id;
    look.title = tile.title;
    look.base = look.cloth = base;
    look.accent = accent;
    look.metal = &tile.metal;
    look.face = tile.face;
    look.ranks = letters::enamelled(tile.metal);
    look.scene = [=](cairo_t* c, bool freeGames) {
        // Free games mix 70% of the accent into the light instead of 25%, so they differ from the
        // normal scene even without a drawing of their own.
        filled(around({480, 120}, 700, {{0, mix(base, accent, freeGames ? .7 : .25)}, {.5, base}, {1, base * .25}}))(c);
    };
    look.frame = {.metal = look.metal,
                  .enamel = {{0, base * 1.3}, {1, base * .5}},
                  .glow = accent,
                  .repeat = 16,
                  .relief = [](double length, int) { return disc({length / 2, 0}, 3.4); },
                  .inlay = {},
                  .corner = [=, &metal = tile.metal](Figure& figure, Point at, Point) { cabochon(figure, at, 13, 13, accent, metal); },
                  .crest = [=, &metal = tile.metal](Figure& figure, Point at) { cabochon(figure, at, 26, 17, accent, metal); }};
    // Both figures are the same medal until `dress` sets others.
    look.winner = look.companion = [=, &metal = tile.metal](cairo_t* c) {
        Figure medal(c);
        cabochon(medal, {150, 210}, 84, 84, accent, metal);
        medal.canvas.put(c);
    };
    look.winScenery = {.scene = filled(around({480, 336}, 640, {{0, mix(accent, white, .4)}, {.4, base}, {1, base * .2}})),
                       .halo = wheelOf(12, [](cairo_t* c, int) { painted(facet({{0, 0}, {90, -12}, {90, 12}}), fading({0, 0}, 92, {0xffffff, .6}))(c); }),
                       .shower = tumbling(painted(star({0, 0}, 4, 18, 7), accent)),
                       .board = [=, &metal = tile.metal](cairo_t* c, const Area& field) {
                        // The panel is 14 units larger than the field on each side, so its rim
                        // doesn't take room from what stands on the board.
                        panel(c, field.grown(14), 20, {base, base * .4, base * .1}, {&metal, 6});
                       },
                       .jackpotOrnament = {ornament::fan(21, ornament::ray(tile.metal))},
                       .ground = heapOf(40, 62, [=, &metal = tile.metal](Figure& heap, Point at, int) { cabochon(heap, at, 20, 16, accent, metal); })};
    look.pattern = [](Point centre, double size) { return star(centre, 4, size * .7, size * .25); };
    // The corners are 30% of the height, so the box keeps its form at any size.
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h * .3); };
    return look;
}

// `dress` has to run last, since the plain look would otherwise overwrite the game's settings.
static SlotLook dressed(const TileLook& tile, void (*dress)(SlotLook&)) {
    SlotLook look = plainLook(tile);
    dress(look);
    return look;
}

const std::vector<SlotLook>& slotLooks() {
    // The list is built on the first call and isn't changed afterwards, so pointers to its looks
    // stay valid until the program ends.
    static const std::vector<SlotLook> looks{
#define EACH(game) dressed(game::tile(), game::dress),
#include "media/slots/games.list"
#undef EACH
    };
    return looks;
}

// Searches the list from the start and compares the ids exactly. The end of the list becomes null,
// which callers have to check.
const SlotLook* slotLook(std::string_view id) {
    const auto found = std::ranges::find(slotLooks(), id, &SlotLook::id);
    return found == slotLooks().end() ? nullptr : &*found;
}

}  // namespace art
