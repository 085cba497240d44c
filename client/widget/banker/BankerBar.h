// The bar at the bottom of a table where the player plays against the banker. It shows the bets, the win and the chosen
// chip, and has the buttons.
#pragma once

#include "client/widget/casino/splitIntoChips.h"
#include "client/widget/PictureButton.h"
#include "records/banker/BankerSpec.h"

class Button;

namespace banker {

class BankerBar : public Node {
public:
    explicit BankerBar(const BankerSpec&);

    Signal<ButtonAct> tapped;
    Signal<> chipTapped;

    void show(const std::vector<ButtonAct>&);  // only these buttons, from right to left
    void enable(bool);                         // all buttons
    PictureButton& button(ButtonAct act) const { return *buttons.at(act); }

    void changeChip(const tables::ChipShown&);
    void enableChip(bool);

    void total(Money staked) { totalField.show(staked); }
    void win(Money won) { winField.show(won); }

private:
    struct Field {
        Caption caption;
        Text& text;
        void show(Money) const;
    };
    Field putField(Name name, double y);

    const BankerSpec& spec;
    const Field totalField, winField;
    Button& chosenChip;
    std::map<ButtonAct, PictureButton*> buttons;
};

}  // namespace banker
