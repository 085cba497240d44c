// A judge of the double-up, in which a player stakes a win again. Compares its panel with the server's replies: the
// amounts, the cards and the verdict, each in its place.
#pragma once

#include "client/widget/slot/doubleUp/DoubleUpPanel.h"
#include "tour/Visit.h"

#include <optional>

const slots::PanelParts& panelPartsOf(const slots::DoubleUpSpec&);

// The money that the player holds on the panel: the amount that is counted into the balance at the end. Empty if no
// panel is shown.
std::optional<Money> heldBy(const DoubleUpPanel*, const slots::DoubleUpSpec&);

// While a panel pays, its amount must go down as fast as the balance goes up.
class PanelCheck {
public:
    // `left`: what the panel still holds, empty without a panel. Throws if the balance gains another amount than the
    // panel loses.
    void tick(const World&, std::optional<Money> left);

private:
    std::optional<Money> owned;
    Money before = 0;
};

class DoubleUpJudge {
public:
    DoubleUpJudge(const Visit& visit, const DoubleUpPanel& panel, const slots::DoubleUpSpec& spec)
        : visit(visit), panel(panel), spec(spec) {}

    void opened(Money stake);
    void answered(const Json& game);  // judges a guess, once its outcome can be read
    // Called when the player has staked the win on a new deal: of all cards, only the dealer's new one may lie in the
    // dealer's place.
    void dealtAgain(const Json& game) const;

private:
    const slots::PanelParts& parts() const { return panelPartsOf(spec); }
    void mustAsk(bool toPick) const;
    std::string amountsDiffer(Money held) const;  // what differs; "": nothing
    std::string cardsDiffer(const Json& game) const;
    Spot verdictAt(const Json& game) const;
    bool lies(const std::string& picture, Spot middle) const;

    const Visit& visit;
    const DoubleUpPanel& panel;
    const slots::DoubleUpSpec& spec;
    Money staked = 0, held = 0;
    std::size_t guesses = 0;
    std::vector<std::string> promised;  // all texts on the panel before the guess
};
