// A hidden card's colour or suit is guessed: the colour doubles what is held, the suit makes it four times as much.
#pragma once

#include "client/widget/slot/DoubleUpPanel.h"
#include "engine/motion/Timer.h"

class CardPanel : public DoubleUpPanel {
public:
    CardPanel(const slots::DoubleUpSpec&, DoubleUp&, Ended);

    void setWinAmt(Money) override;
    Buttons& choice(int number) override { return *choices.at(std::size_t(number)); }
    Buttons& take() override { return *takeBtn; }

private:
    void guess(std::string_view response);
    void reveal();
    void tell();
    void settle();
    void turnBack();
    void collect();
    void choosable(bool);
    void showAmounts();
    void showHistory();
    void glow();

    DoubleUp& session;
    Ended ended;
    std::vector<Buttons*> choices;
    Buttons* takeBtn = nullptr;
    Node *back = nullptr, *face = nullptr, *history = nullptr;
    Text *colourTxt = nullptr, *suitTxt = nullptr, *bankTxt = nullptr, *outcome = nullptr;
    Timer glowing;
};
