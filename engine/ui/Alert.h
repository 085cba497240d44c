// A message over everything, with one or two buttons. A tap on any button closes it.
//
//     Alert::show(*stage(), {"Sorry", "The table is full."}, {{"OK"}});
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Group.h"
#include "engine/ui/PopUps.h"
#include "engine/ui/Scroller.h"

#include <functional>
#include <string>
#include <vector>

class Alert : public Control {
public:
    struct Words {
        std::string title, message;
    };
    struct Choice {
        std::string label;
        std::function<void()> then = {};  // called after the alert has closed
    };
    struct Look {
        Skin background;
        TextStyle title, message;
        Padding padding;
        double gap = 0;  // between title, message and buttons
        double buttonGap = 0;
        std::string button;         // style name
        Size largest = {700, 500};  // a message that needs more room wraps, then scrolls
    };

    Alert(Words, std::vector<Choice>);

    // Shows an alert above everything. It stays until the player has tapped a button, or until the owner's scope
    // closes.
    static Alert& show(Stage&, Words, std::vector<Choice>, Scope* owner = nullptr);

    const Look& look() const { return look_; }
    Look& look();
    const Words& words() const { return words_; }
    Button& button(int index) { return *buttons.at(std::size_t(index)); }  // exists once the alert is styled

protected:
    const std::type_info& kind() const override { return typeid(Alert); }
    void resetLook() override { look() = {}; }
    void usePlainLook() override;
    void compose() override;
    Size measure(Size given) const override;
    void layOut() override;

private:
    struct Plan {
        Size title, message, all;
    };
    Plan plan() const;
    void choose(std::size_t index);

    Look look_;
    Words words_;
    std::vector<Choice> choices;
    Image& background;
    Text& title;
    Scroller& page;
    Text& message;
    Group& row;
    std::vector<Button*> buttons;
    TextSize titleSize, messageSize;
};
