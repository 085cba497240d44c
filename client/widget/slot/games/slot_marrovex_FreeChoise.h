// Three cards with pilots. The player chooses the pilot who leads the free games.
#pragma once

#include "client/widget/slot/parts.h"
#include "records/slots/games/slot_marrovex.h"

#include <functional>
#include <vector>

class slot_marrovex_FreeChoise : public Node {
public:
    explicit slot_marrovex_FreeChoise(std::function<void(const slots::marrovex::Pilot&)> chosen);

    void playMenu();  // deals the cards; the player can choose one at once
    void offer(bool on);

private:
    std::vector<PictureButton*> cards;
};
