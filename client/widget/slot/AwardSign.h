// A sign that shows and pays the award for one symbol that fills many cells.
#pragma once

#include "client/global.h"
#include "client/widget/slot/FreeGames.h"
#include "records/slots/AwardSpec.h"

class AwardSign : public Node {
public:
    AwardSign(const Playfield&, FreeGames&, const slots::AwardSpec&, std::string_view symbol, Money);

    // Counts the award from the win field into the balance or, in free games, into their total. Then the sign
    // disappears.
    void pay(Done);

private:
    void shine(Node& lightLayer, bool once);
    void showAmount(Money);
    void count(Done);

    const Playfield field;
    FreeGames& freeGames;
    const slots::AwardSpec& spec;
    const Money amount;
    Text& text;
    Node* title;  // the game's title, hidden as long as the sign is shown; null if it was hidden before
    Timer textTimer{scope(), everyTick, 0, [this] { showAmount(freeGames.counted()); }};
};
