// The base class of the panels on which the player can double a win. It shows the amount that the player holds, and
// sends the player's choices.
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
    // The data and functions that the slot's screen passes to the panel.
    struct Host {
        const slots::DoubleUpSpec& spec;
        DoubleUp& session;
        std::function<void(slots::Event)> cue;
        // `AllGame::whenWatched`, for answers and for the time in which a verdict stands.
        std::function<void(Scope& waiting, double seconds, Fn act)> whenWatched;
        // Called once, when the double-up is over; `collected`: 0 if the player has lost.
        std::function<void(Money collected)> ended;
    };

    void setWinAmt(Money);  // shows how much of the win remains to be counted into the balance

    PictureButton& choice(int number = 0) { return *choices.at(std::size_t(number)); }
    PictureButton& takeButton() { return *takeBtn; }

protected:
    DoubleUpPanel(Host, const slots::PanelParts&);

    Node& putLabels(const slots::Labels&);
    PictureButton& putDecision(const TouchPictures&);  // adds a button that is grey while it is disabled, as at first
    Image& putCard(Node& into, std::string_view card, const slots::CardPictures&, const Area&) const;
    // `place` counts from 0; empty if there is no such card.
    static std::string_view cardAt(const DoubleUp::Cards&, int place);
    // Shows whether the latest guess was right, and plays the matching sound.
    Node& putVerdict(Node& into, Spot middle);
    void showAmounts();  // shows the amount that the player holds
    void showStake();    // shows the amount that the player holds as the stake of the next guess
    void click() const;
    bool won() const { return host.session.held() > 0; }

    void offer(std::vector<PictureButton*>);  // enables these buttons and no others
    // Returns the callback for a request that this button sends, and disables all buttons until the answer comes. After
    // a refusal the same buttons work again. If no readable reply comes, only this button works: it repeats the
    // request, which the server may have accepted.
    DoubleUp::Answered lockUntilAnswered(PictureButton&, Fn agreed);
    void collect();

    const Host host;
    std::vector<PictureButton*> choices;
    Node* flyingCoins = nullptr;  // the coins that fly after a right guess, behind cards and words

private:
    void enable(const std::vector<PictureButton*>&, bool greysOthers);
    void showAmount(std::size_t place, Money);

    const slots::PanelParts& parts;
    Spectators* spectators = nullptr;
    std::vector<Text*> amounts;
    std::vector<PictureButton*> decisions, offered;
    PictureButton* takeBtn = nullptr;
};

std::unique_ptr<DoubleUpPanel> makePanel(DoubleUpPanel::Host);
