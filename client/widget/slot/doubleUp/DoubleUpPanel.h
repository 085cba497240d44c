// The face of a double-up: shows what is held, and passes the player's choices on.
#pragma once

#include "client/widget/PictureButton.h"
#include "client/widget/slot/doubleUp/Company.h"
#include "client/widget/slot/doubleUp/DoubleUp.h"
#include "engine/text/Text.h"
#include "records/slots/SlotSpec.h"

#include <memory>
#include <vector>

class DoubleUpPanel : public Node {
public:
    // What a panel has from its game.
    struct Host {
        const slots::DoubleUpSpec& spec;
        DoubleUp& session;
        std::function<void(slots::Event)> cue;
        std::function<void(Money collected)> ended;  // 0: lost. Called once; by then it takes no more input
    };

    void setWinAmt(Money);  // while it is counted into the balance

    PictureButton& choice(int number = 0) { return *choices.at(std::size_t(number)); }
    PictureButton& take() { return *takeBtn; }

protected:
    DoubleUpPanel(Host, const slots::PanelParts&);

    Node& putLabels(const slots::Labels&);
    PictureButton& putDecision(const TouchPictures&);  // a button that is grey while it is off, as it is at first
    Image& putCard(Node& into, std::string_view card, const slots::CardPictures&, const Area&) const;
    static std::string_view cardAt(const DoubleUp::Cards&, int place);  // from 0; empty beyond the last
    Node& putVerdict(Node& into, Spot middle);                          // of the latest guess, with its sound
    void showAmounts();                                                 // what is held
    void showStake();                                                   // what is held, as the stake of a guess
    void click() const;
    bool won() const { return host.session.held() > 0; }

    void offer(std::vector<PictureButton*>);  // these buttons and no others
    // For the request that a button makes. No button works while it is out. After a refusal all is as before; after an
    // unknown answer only that button is left, since the server may have done what it asked.
    DoubleUp::Answered await(PictureButton&, Fn agreed);
    void collect();

    const Host host;
    std::vector<PictureButton*> choices;
    Node* coins = nullptr;  // a won guess throws them, behind cards and words

private:
    void enable(const std::vector<PictureButton*>&, bool greyChoices);

    const slots::PanelParts& parts;
    Company* company = nullptr;
    std::vector<Text*> amounts;
    std::vector<PictureButton*> decisions, offered;
    PictureButton* takeBtn = nullptr;
};

std::unique_ptr<DoubleUpPanel> makePanel(DoubleUpPanel::Host);
