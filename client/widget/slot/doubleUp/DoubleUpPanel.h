// The panel of a double-up: shows the amount that the player holds, and sends the player's choices.
#pragma once

#include "client/widget/PictureButton.h"
#include "client/widget/slot/doubleUp/DoubleUp.h"
#include "client/widget/slot/doubleUp/Spectators.h"
#include "engine/text/Text.h"
#include "records/slots/SlotSpec.h"

#include <memory>
#include <vector>

class DoubleUpPanel : public Node {
public:
    // What the slot's screen gives to the panel.
    struct Host {
        const slots::DoubleUpSpec& spec;
        DoubleUp& session;
        std::function<void(slots::Event)> cue;
        std::function<void(Money collected)> ended;  // called once, when no more input is taken; 0: lost
    };

    void setWinAmt(Money);  // shows what is left while the win is counted into the balance

    PictureButton& choice(int number = 0) { return *choices.at(std::size_t(number)); }
    PictureButton& take() { return *takeBtn; }

protected:
    DoubleUpPanel(Host, const slots::PanelParts&);

    Node& putLabels(const slots::Labels&);
    PictureButton& putDecision(const TouchPictures&);  // adds a button that is grey while it is off; at first it is off
    Image& putCard(Node& into, std::string_view card, const slots::CardPictures&, const Area&) const;
    static std::string_view cardAt(const DoubleUp::Cards&, int place);  // from 0; empty beyond the last
    Node& putVerdict(Node& into, Spot middle);  // shows whether the latest guess was right, and plays the sound
    void showAmounts();                         // shows what the player holds
    void showStake();                           // shows what the player holds as the stake of the next guess
    void click() const;
    bool won() const { return host.session.held() > 0; }

    void offer(std::vector<PictureButton*>);  // enables these buttons and no others
    // Returns the callback for a request that a button sends, and disables all buttons until the answer comes. After a
    // refusal the same buttons work again; after an unknown answer only this button does, since the server may have
    // done what was asked.
    DoubleUp::Answered await(PictureButton&, Fn agreed);
    void collect();

    const Host host;
    std::vector<PictureButton*> choices;
    Node* coins = nullptr;  // coins that fly after a won guess, behind cards and words

private:
    void enable(const std::vector<PictureButton*>&, bool greyChoices);

    const slots::PanelParts& parts;
    Spectators* spectators = nullptr;
    std::vector<Text*> amounts;
    std::vector<PictureButton*> decisions, offered;
    PictureButton* takeBtn = nullptr;
};

std::unique_ptr<DoubleUpPanel> makePanel(DoubleUpPanel::Host);
