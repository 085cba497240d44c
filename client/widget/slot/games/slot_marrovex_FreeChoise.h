// Three pilots of whom the player follows one.
#pragma once

#include "client/widget/slot/parts.h"
#include "records/slots/games/slot_marrovex.h"

#include <functional>
#include <vector>

class slot_marrovex_FreeChoise : public Node {
public:
    explicit slot_marrovex_FreeChoise(std::function<void(const slots::marrovex::Pilot&)> chosen);

    void playMenu();  // deals the cards, which the player can take then
    void offer(bool on);

private:
    std::vector<PictureButton*> cards;
};
