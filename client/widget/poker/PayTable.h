// The table that shows what each hand pays at the present stake. It marks the hand that the player's cards make.
#pragma once

#include "client/widget/poker/AmountText.h"
#include "records/poker/PokerSpec.h"

namespace poker {

struct Pays {
    std::string hand;
    Money times = 0;
};

class PayTable : public Node {
public:
    PayTable(const PokerSpec&, const std::vector<Pays>&);

    void setOdds(Money stake, std::size_t stakesPaid);
    void setBonuses(std::vector<Money> times);  // sets the bonus for each number of stakes paid; `setOdds` shows them
    // Shows the rank that wins the bonus if a full house has three such cards; empty: none yet.
    void showBonusRank(std::string_view);

    // These functions count rows and bonuses from 1; 0 means none.
    void setPayline(std::size_t row);
    void setWinResult(std::size_t row, std::size_t bonus);
    std::size_t litRow() const;

    void setTotalBetAmount(Money);
    void setWinAmount(Money);

    void restartGame(Money stake);

private:
    struct Row {
        Node& light;
        AmountText amount;
    };
    AmountText putNamed(std::string_view key, const Area&, int size = 23);  // `size`: the font size of the amount
    void putBonuses(const BonusSpec&);
    void blink(Node&);

    const PayTableSpec& spec;
    const std::vector<Pays> pays;
    // Three layers, each of which is drawn in one call.
    Node &lights = make<Node>(), &names = make<Node>(), &amounts = make<Node>();
    std::vector<Money> bonusTimes;
    std::vector<Row> rows, bonuses;
    std::optional<AmountText> total, win;
    Node* winLight = nullptr;
    Text* bonusRank = nullptr;
};

}  // namespace poker
