// A bonus game in which the player breaks boulders. Each shows the next one of the symbols that turn wild in the free
// games.
#pragma once

#include "client/widget/slot/RevealStage.h"

class slot_wystravel_bonusGame : public RevealStage {
public:
    using AddSymbol = std::function<void(const Texture&)>;

    // The boulders show the prizes of the paid draw. The `word` of each prize is the code of a symbol.
    slot_wystravel_bonusGame(const Playfield&, AddSymbol, Done);

private:
    void showPrize(int cover, const slots::Prize&, bool won) override;

    const Reel::Pictures& symbols;
    const AddSymbol addSymbol;
};
