// What the player reads on the stage, by its words alone.
#pragma once

#include "tour/World.h"

namespace tables {
class Chips;
}

const Node* labelled(const World&, std::string_view words);  // the text in sight that says exactly that; null: none
std::string errorText(std::string_view code);                // in the player's language, whatever the client has loaded
bool showsAmount(const World&, Money);                       // alone, in whatever figures; 0 counts as shown
Money balanceInHeader(const World&);  // of an open game; throws if it is written as no player of the brand reads it

// What chips are worth by their pictures, and by what the tray says of each. Odd amounts are filled up with chips that
// the tray lacks; what those are worth their owner tells. Throws if the topmost bears another chip's value.
Money worthOf(const Node& tray, const tables::Chips&);

// A jackpot that is paid leaves its board as fast as it reaches the player's balance.
class JackpotWatch {
public:
    void tick(const World&);  // throws if it leaves otherwise

private:
    Money left = 0, owned = 0;
};
