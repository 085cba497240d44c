// What the player reads on the stage, by its words alone.
#pragma once

#include "tour/World.h"

namespace tables {
class Chips;
}

const Node* labelled(const World&, std::string_view words);  // the text in sight that says exactly that; null: none
std::string errorText(std::string_view code);                // in his language, whatever the client has loaded
bool showsAmount(const World&, Money);                       // alone, in whatever figures; 0 counts as shown
Money balanceInHeader(const World&);  // of an open game; throws if it is written as no player of the brand reads it

// By the pictures of the chips that lie there, and what the tray says that each is worth. Chips that it lacks fill up
// odd amounts; those are told by their owner. Throws if the topmost bears another chip's value.
Money worthOf(const Node& tray, const tables::Chips&);

// A jackpot that is paid leaves its board as fast as it reaches the player's balance.
class JackpotWatch {
public:
    void tick(const World&);  // throws if it doesn't

private:
    Money left = 0, owned = 0;
};
