// Finds texts and amounts on the stage as the player reads them.
#pragma once

#include "tour/World.h"

namespace tables {
class Chips;
}

// The visible text that is exactly these words; null if there is none.
const Node* labelled(const World&, std::string_view words);
// The message for this error code in the player's language, read from the file of texts instead of from the client.
std::string errorText(std::string_view code);
// Whether a text on the stage is this amount and nothing else; always true for 0.
bool showsAmount(const World&, Money);
Money balanceInHeader(const World&);  // in an open game; throws if the header doesn't write money as the brand does

// The sum of the chips' values, as written on the same chips in the tray. For odd amounts the tray may lack one of the
// chips; then `chips.amount()` is returned. Throws if the value on the topmost chip is another one than in the tray.
Money worthOf(const Node& tray, const tables::Chips&);

// While a jackpot is paid, its sign must count down as fast as the balance counts up.
class JackpotCheck {
public:
    void tick(const World&);  // throws if the two don't move together

private:
    Money left = 0, owned = 0;
};
