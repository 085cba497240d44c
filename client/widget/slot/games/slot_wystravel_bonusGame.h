// The lucky strike: each boulder that the player breaks shows the next of the symbols that turn wild.
#pragma once

#include "client/widget/slot/RevealStage.h"

class slot_wystravel_bonusGame : public RevealStage {
public:
    using AddSymbol = std::function<void(const Texture&)>;

    // The boulders show the prizes of the paid draw, whose words are codes of the game's symbols.
    slot_wystravel_bonusGame(const Playfield&, AddSymbol, Done);

private:
    void showPrize(int cover, const slots::Prize&, bool won) override;

    const Reel::Pictures& symbols;
    const AddSymbol addSymbol;
};
