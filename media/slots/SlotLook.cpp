#include "media/slots/SlotLook.h"

#include <algorithm>

#include "media/lobby/tiles/GameTile.h"

namespace art {

Hue SlotLook::glass() const { return {mix(base, white, .35), base * .5, base * .2}; }

Hue SlotLook::fieldGlass() const { return {glass().light, base * .3, base * .1}; }

std::vector<Symbol> SlotLook::letters() const {
    std::vector<Symbol> all;
    for (const char* name : {"ace", "king", "queen", "jack", "ten", "nine"})
        if (ranks)
            all.push_back({name, [this, rank = int(all.size())](Figure& figure, double phase) {
                               rankLetter(figure, rank, face, *metal, ranks, phase);
                           }});
    return all;
}

#define EACH(game) namespace game { GameLook tile(); void dress(SlotLook&); }
#include "media/slots/games.list"
#undef EACH

static SlotLook dressed(const GameLook& tile, void (*dress)(SlotLook&)) {
    SlotLook look;
    look.id = tile.id;
    look.title = tile.title;
    look.base = look.cloth = tile.base;
    look.accent = tile.accent;
    look.metal = &tile.metal;
    look.face = tile.face;
    dress(look);
    return look;
}

const std::vector<SlotLook>& slotLooks() {
    static const std::vector<SlotLook> looks{
#define EACH(game) dressed(game::tile(), game::dress),
#include "media/slots/games.list"
#undef EACH
    };
    return looks;
}

const SlotLook* slotLook(std::string_view id) {
    const auto found = std::ranges::find(slotLooks(), id, &SlotLook::id);
    return found == slotLooks().end() ? nullptr : &*found;
}

}  // namespace art
