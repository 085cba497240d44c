// A slot's sounds. Whatever its record names gets the usual recipe for its part in the game, in the voice of the game's
// world; the game's file names that world and what sounds otherwise. This is all that such a file needs to include.
#pragma once

#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/instruments/Travellers.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Song.h"
#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"

#include <string_view>

namespace slots { struct SlotSpec; }

namespace sound {

using Recipe = std::function<Clip(const World&)>;
Recipe always(Clip (*make)());  // the same in every world
Recipe calls(const Instrument& player, const std::vector<int>& tones, double gap);
Recipe spinsWith(const Instrument& figure);
Recipe goesOn(const Recipe& win);  // for one that is repeated until the next spin
bool isRepeated(const slots::SlotSpec&, std::string_view win);

using OwnSounds = std::vector<std::pair<std::string, Recipe>>;

struct SlotSounds {
    World world;
    // By the record's names, which may leave out the game's id at their beginning. What a mechanism plays stands here.
    OwnSounds own = {};
};

// Throws for a sound of its own that the record doesn't ask for. Without a record it adds nothing.
void addSlot(Packs& packs, std::string_view game, const SlotSounds& sounds);

// Gives the slots that have no file one of the shared worlds.
void addOtherSlots(Packs& packs);

}  // namespace sound
