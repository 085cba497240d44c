// What the player reads on the stage, by its words alone.
#pragma once

#include "tour/World.h"

namespace tables {
class Chips;
}

const Node* labelled(const World&, std::string_view words);  // the text in sight that says exactly that; null: none
std::string errorText(std::string_view code);                // in the player's language, whatever the client has loaded
bool showsAmount(const World&, Money);                       // some text is just this amount; 0 always counts as shown
Money balanceInHeader(const World&);  // of an open game; throws if it is written as no player of the brand reads it

// What chips are worth: the tray tells the value of each picture. If the tray lacks one of them, as it may for odd
// amounts, `chips.amount()` is believed. Throws if the topmost chip bears another chip's value.
Money worthOf(const Node& tray, const tables::Chips&);

// A jackpot that is paid leaves its board as fast as it reaches the player's balance.
class JackpotWatch {
public:
    void tick(const World&);  // throws if it leaves otherwise

private:
    Money left = 0, owned = 0;
};
