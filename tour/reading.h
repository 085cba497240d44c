// Finds texts and amounts on the stage as the player reads them.
#pragma once

#include "tour/World.h"

namespace tables {
class Chips;
}

// The visible text that is exactly these words; null if there is none.
const Node* labelled(const World&, std::string_view words);
std::string errorText(std::string_view code);  // in the player's language, read from the file and not from the client
bool showsAmount(const World&, Money);         // whether some text is just this amount; always true for 0
Money balanceInHeader(const World&);           // in an open game; throws if the header writes it as this brand doesn't

// The worth of chips, by the labels of the same chips in the tray. If the tray lacks one of them, as it may for odd
// amounts, `chips.amount()` is returned instead. Throws if the topmost chip bears another chip's value.
Money worthOf(const Node& tray, const tables::Chips&);

// While a jackpot is paid, its board must count down as fast as the balance counts up.
class JackpotWatch {
public:
    void tick(const World&);  // throws if it doesn't

private:
    Money left = 0, owned = 0;
};
