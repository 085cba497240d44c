// The bar below the reels of a slot. The player selects lines and stake there, sees the amounts of stake and win, and
// finds the buttons.
#pragma once

#include "client/widget/slot/parts.h"
#include "client/widget/slot/SlotState.h"
#include "engine/text/Text.h"
#include "records/slots/SlotSpec.h"

#include <map>

class ControlBar : public Node {
public:
    explicit ControlBar(const slots::SlotSpec&);

    bool has(slots::Role role) const { return buttons.contains(role); }
    PictureButton& button(slots::Role role) { return *buttons.at(role); }
    // GAMBLE and COLLECT exist in every game, but some games never show them.
    PictureButton& gambleButton() { return *gambleBtn; }
    PictureButton& collectButton() { return *collectBtn; }

    // Whether a finger taps a button that changes lines or stake. With two thumbs, a player may tap SPIN before he has
    // lifted the other one from there. He would pay the old bet. A thumb that rests there only holds the device.
    bool choosesBet() const;

    void apply(const Controls&);
    void lines(int);
    void bet(Money line, Money total);
    void win(Money);
    void celebrate();  // lights up the win field, when a win appears

    std::string_view shownWin() const { return winTxt->text(); }

private:
    void add(const slots::SlotSpec&, const slots::Element&, Spot at);
    Text& addText(const Caption&, Spot at);

    const slots::BarSpec& spec;
    Controls controls;
    std::map<slots::Role, PictureButton*> buttons;
    PictureButton *gambleBtn = nullptr, *collectBtn = nullptr;
    Text *lineTxt = nullptr, *betTxt = nullptr, *totalBetTxt = nullptr, *winTxt = nullptr;
};
