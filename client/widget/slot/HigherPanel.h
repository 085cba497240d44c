// One of four hidden cards is picked. Higher than the dealer's it doubles what is held, which may be staked again.
#pragma once

#include "client/widget/slot/DoubleUpPanel.h"

class HigherPanel : public DoubleUpPanel {
public:
    HigherPanel(const slots::DoubleUpSpec&, DoubleUp&, Ended);

    void setWinAmt(Money) override;
    Buttons& choice(int number) override { return *hidden.at(std::size_t(number)); }
    Buttons& take() override { return *takeBtn; }

private:
    void deal();
    void pick(int card);
    void showResult(int picked);
    void again();
    void collect();
    void pickable(bool);
    void decidable(bool);
    Image& put(const std::string& picture, int place);

    const slots::DoubleUpSpec& spec;
    DoubleUp& session;
    Ended ended;
    Node* cards = nullptr;
    std::vector<Buttons*> hidden;  // the four to pick from
    Buttons *takeBtn = nullptr, *stake = nullptr;
    Text *pickTxt = nullptr, *chooseTxt = nullptr, *winTxt = nullptr, *twiceTxt = nullptr;
};
