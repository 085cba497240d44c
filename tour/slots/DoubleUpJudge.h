// Holds a double-up's panel against the replies: the amounts in their places, the cards in theirs, and the verdict.
#pragma once

#include "client/widget/slot/doubleUp/DoubleUpPanel.h"
#include "tour/Visit.h"

#include <optional>

const slots::PanelParts& panelPartsOf(const slots::DoubleUpSpec&);

// What the player holds on the panel, read from the amount that is counted out in the end. Nothing: no panel is shown.
std::optional<Money> heldBy(const DoubleUpPanel*, const slots::DoubleUpSpec&);

// What a panel pays leaves it as fast as it reaches the player's balance.
class PanelWatch {
public:
    void tick(const World&, std::optional<Money> left);  // none: there is no panel. Throws if it leaves otherwise

private:
    std::optional<Money> owned;
    Money before = 0;
};

class DoubleUpJudge {
public:
    DoubleUpJudge(const Visit& visit, const DoubleUpPanel& panel, const slots::DoubleUpSpec& spec)
        : visit(visit), panel(panel), spec(spec) {}

    void opened(Money stake);
    void answered(const Json& game);          // judges a guess; waits until the outcome can be read
    void dealtAgain(const Json& game) const;  // all is staked on another pick: the dealer's new card lies there alone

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
    std::vector<std::string> promised;  // all that the panel told before the guess
};
