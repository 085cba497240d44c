// What a pack holds: the names that the client asks for, and who makes each sound.
#pragma once

#include "media/sound/recipes/World.h"

#include <functional>
#include <string>
#include <utility>
#include <vector>

namespace sound {

using Sheet = std::vector<std::pair<std::string, std::function<Clip()>>>;

using Event = std::function<Clip(const World&)>;
Event always(Clip (*make)());  // the same in every world
Event calls(const Instrument& player, const std::vector<int>& tones, double gap);
Event spinsWith(const Instrument& figure);

// A slot's sounds. Its names begin with the game's id; `line` and `scatter` are followed by a number.
struct SlotSounds {
    std::string world;
    std::string line;
    int lines;
    std::string scatter;  // for columns with a scatter; "" where the game has none
    std::vector<std::pair<std::string, Event>> events;

    Sheet sheet(const std::string& game) const;
};

extern const SlotSounds slot_velmoriad, slot_cadrivex, slot_quillomar, slot_lissoma, slot_gelvanor;

Sheet lineSounds(const std::string& prefix, const World&, int lines);
Sheet defaultMedia();
Sheet lobby();
Sheet luckyWheel();
Sheet treasureBox();
Sheet roulette(int highestNumber, const std::vector<std::string>& chips);

}  // namespace sound
