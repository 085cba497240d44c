// The sounds of one slot. Each sound that the game's record names gets the usual recipe for its part in the game,
// played by the instruments of the game's world. The game's file names the world and the sounds that differ from the
// usual ones. It needs to include only this header.
#pragma once

#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Song.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"

#include <string_view>

namespace slots { struct SlotSpec; }

namespace sound {

using Recipe = std::function<Clip(const World&)>;
Recipe always(Clip (*make)());                                                      // a recipe that sounds the same in every world
Recipe calls(const Instrument& player, const std::vector<int>& tones, double gap);  // see `motif`
Recipe spinsWith(const Instrument& figure);                                         // see `reelSpin`
Recipe untilNextSpin(const Recipe& win);                                            // for the sound of a win that is repeated until the next spin
bool isRepeated(const slots::SlotSpec&, std::string_view win);

using OwnSounds = std::vector<std::pair<std::string, Recipe>>;

struct SlotSounds {
    World world;
    // The game's own sounds by the record's names, which may leave out the game's id at their beginning. There are no
    // usual recipes for the sounds of a game's special features, such as its bonus, so all of these must be given here.
    OwnSounds own = {};
};

// Adds the sounds of a game. Throws if `sounds` has one that the game's record doesn't name. Adds nothing for a game
// without a record.
void addSlot(Packs& packs, std::string_view game, const SlotSounds& sounds);

// Gives slots without a file of their own one of the shared worlds.
void addOtherSlots(Packs& packs);

}  // namespace sound
